/*
 * Provides the centred heading and the small footnote of these pages; a caller's style comes last
 * and wins.
 */
import { Text, type TextProps } from '@/components/Text/Text'
import { Spacing } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'

/**
 * This sets all four sides, so a caller that passes only marginVertical keeps Spacing.L at the
 * left and right.
 */
const title = { textAlign: 'center', margin: Spacing.L } as const
const footnote = { textAlign: 'center', fontWeight: FontWeight.REGULAR } as const

export const Title = ({
  children,
  fontStyle = FontStyle.HEADING_ONE,
  style,
}: Pick<TextProps, 'children' | 'fontStyle' | 'style'>) => (
  <Text fontStyle={fontStyle} accessibilityRole="header" style={[title, style]}>
    {children}
  </Text>
)

export const Footnote = ({ children, style }: Pick<TextProps, 'children' | 'style'>) => (
  <Text fontStyle={FontStyle.SMALL} style={[footnote, style]}>
    {children}
  </Text>
)

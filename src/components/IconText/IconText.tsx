/*
 * Puts an optional icon to the left of a text, with both aligned at the top.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text, type TextProps } from '../Text/Text'

type IconTextProps = {
  iconTextTestId?: string
  /**
   * A finished element, which keeps its own size and colour. Without it the wrapper is left out
   * too, so the text starts at the edge without a margin.
   */
  Icon?: ReactNode
  style?: StyleProp<ViewStyle>
} & Pick<
  TextProps,
  'children' | 'fontStyle' | 'numberOfLines' | 'accessibilityLabel' | 'accessibilityHint'
> & { isReadWhole?: boolean }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  // The top margin aligns the icon with the first line of text.
  icon: { marginTop: 2, marginRight: Spacing.S },
})

/**
 * Props that are not named here go on to `Text`, including `children` and `isReadWhole`.
 */
export const IconText = ({
  iconTextTestId: id,
  Icon,
  style,
  fontStyle = FontStyle.MEDIUM,
  ...text
}: IconTextProps) => (
  <View testID={`${id}-container`} style={[styles.row, style]}>
    {Icon && (
      <View testID={`${id}-icon`} style={styles.icon}>
        {Icon}
      </View>
    )}
    <Text {...text} fontStyle={fontStyle} textTestId={id} />
  </View>
)

import type { TextProps } from '@/components/Text/Text'
import { ownEntry } from '@/composer/ownEntry'
import { Spacing } from '@/theme/sizes'
import { TextWidget, type TextProperties } from '../Text/TextWidget'

type TitleProps = {
  properties?: Pick<TextProperties, 'text' | 'size' | 'align' | 'accessibility'>
  style?: TextProps['style']
}

const gaps: Record<string, number> = { h1: Spacing.M, h2: Spacing.M, h3: Spacing.S, h4: Spacing.S }

/** A heading with a margin below it. */
export function Title({ properties, style }: TitleProps) {
  const { accessibility, text, align, size } = properties ?? {}
  const heading = size ?? 'h1'
  return (
    <TextWidget
      accessibilityRole="header"
      properties={{ accessibility, text, align, size: heading }}
      style={[{ marginBottom: ownEntry(gaps, heading) ?? 0 }, style]}
    />
  )
}

import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text, type TextProps } from '../Text/Text'

type FormErrorProps = { error?: string; formErrorTestId?: string; style?: TextProps['style'] }

/** What is wrong with the field above. */
export function FormError({ error, formErrorTestId, style }: FormErrorProps) {
  if (!error) return null
  return (
    <Text
      fontStyle={FontStyle.SMALL}
      textTestId={formErrorTestId}
      accessibilityLabel={error}
      accessibilityHint={translateTemplate`This input field has an error`}
      style={[{ marginTop: Spacing.XS, color: Colours.ERROR }, style]}
    >
      {error}
    </Text>
  )
}

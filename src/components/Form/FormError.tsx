import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { ERROR_TEXT } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text, type TextProps } from '../Text/Text'

type FormErrorProps = { error?: string; formErrorTestId?: string; style?: TextProps['style'] }

/** The error message below a field. To be announced, it must be inside a live region that is already mounted. */
export function FormError({ error, formErrorTestId, style }: FormErrorProps) {
  const color = useColour(ERROR_TEXT)
  useAnnouncement(error)
  if (!error) return null
  return (
    <Text
      fontStyle={FontStyle.SMALL}
      textTestId={formErrorTestId}
      accessibilityLabel={error}
      accessibilityHint={translateTemplate`This input field has an error`}
      style={[{ marginTop: Spacing.XS, color }, style]}
    >
      {error}
    </Text>
  )
}

import { View } from 'react-native'
import { useAnimatedStyle } from 'react-native-reanimated'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { LiveRegion } from '../LiveRegion/LiveRegion'
import { TextInput, type TextInputProps } from '../TextInput/TextInput'
import { Caption } from './Caption'
import { FormError } from './FormError'
import { useErrorColour } from './useErrorColour'

export type FormInputProps = Omit<
  TextInputProps,
  'Icon' | 'iconOrder' | 'rightIcon' | 'style' | 'inputTestId' | 'autoFocus' | 'accessibilityRole'
> & {
  label?: string
  error?: string
  required?: boolean
  formInputTestId?: string
}

const requiredText = (text: string) => translateTemplate`${text} required`

/** A text field with its caption above and its error below. */
export function FormInput({
  label = '',
  error,
  required = false,
  enablesReturnKeyAutomatically = false,
  accessibilityLabel = label,
  accessibilityHint = '',
  formInputTestId: id,
  ...rest
}: FormInputProps) {
  const hasError = Boolean(error)
  const borderColour = useErrorColour(hasError, Colours.BORDER, Colours.ERROR)
  const border = useAnimatedStyle(() => ({ borderColor: borderColour.get() }))
  const hint = required ? requiredText(accessibilityHint) : accessibilityHint
  return (
    // Otherwise iOS flattens this view, and the group below hides the form's other fields from screen readers too.
    <View collapsable={false}>
      <Caption label={label} required={required} hasError={hasError} captionTestId={`${id}-label`} />
      <View accessibilityViewIsModal>
        <TextInput
          {...rest}
          enablesReturnKeyAutomatically={enablesReturnKeyAutomatically}
          inputTestId={id}
          accessibilityLabel={required ? requiredText(accessibilityLabel) : accessibilityLabel}
          // The error is in the hint, so that screen readers repeat it when the shopper returns to the field.
          accessibilityHint={[error, hint].filter(Boolean).join('. ')}
          aria-invalid={hasError}
          style={border}
        />
        <LiveRegion>
          <FormError error={error} formErrorTestId={`${id}-error`} />
        </LiveRegion>
      </View>
    </View>
  )
}

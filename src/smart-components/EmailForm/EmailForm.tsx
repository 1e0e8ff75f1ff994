import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { object } from 'valibot'
import { FormGroup } from '@/components/Form/FormGroup'
import { Text } from '@/components/Text/Text'
import { FormField } from '@/forms/FormField'
import { useFormHandle, type FormHandle } from '@/forms/formHandle'
import { emailAddress } from '@/forms/rules'
import { autofill } from '@/platform/autofill'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'

export const EmailFormFields = { EMAIL: 'email' } as const
export type EmailFormValues = { [EmailFormFields.EMAIL]: string }

type EmailFormProps = {
  onSubmit: (values: EmailFormValues) => unknown
  innerRef?: Ref<FormHandle<EmailFormValues>>
  /** The initial value of the field. */
  formValues?: { email?: string | null }
  disabled?: boolean
  /** Explains why the field is disabled. */
  disabledText?: string
  /** The style of the field's container. */
  style?: StyleProp<ViewStyle>
}

const rules = () => object({ [EmailFormFields.EMAIL]: emailAddress() })

/** A form with one email field. The parent submits it. */
export function EmailForm({ formValues, disabled, disabledText, ...props }: EmailFormProps) {
  const form = useFormHandle<EmailFormValues>({
    // This is not passed as `initial`, so that what the shopper has typed survives a change of the parent's values.
    empty: { email: formValues?.email ?? '' },
    schema: rules(),
    onSubmit: props.onSubmit,
    handle: props.innerRef,
  })
  return (
    <FormGroup>
      <FormField
        {...autofill.email}
        form={form}
        name={EmailFormFields.EMAIL}
        fullWidth
        required
        disabled={disabled}
        returnKeyType="done"
        enablesReturnKeyAutomatically
        formInputTestId="email-form-input"
        label={translateTemplate`Email`}
        accessibilityLabel={translateTemplate`Input your email address`}
        accessibilityHint={translateTemplate`Input text to insert the email to be registered`}
        style={props.style}
      >
        {disabled && !!disabledText && (
          <Text
            textTestId="email-form-input-disabled-text"
            accessibilityRole="alert"
            accessibilityLabel={disabledText}
            accessibilityHint={disabledText}
            style={{ marginTop: Spacing.S }}
          >
            {disabledText}
          </Text>
        )}
      </FormField>
    </FormGroup>
  )
}

import type { Ref } from 'react'
import { Controller, useWatch } from 'react-hook-form'
import { check, nonEmpty, object, pipe, string } from 'valibot'
import { FormGroup } from '@/components/Form/FormGroup'
import { FormField } from '@/forms/FormField'
import { useFormHandle, type FormHandle } from '@/forms/formHandle'
import { filledIn } from '@/forms/rules'
import { autofill } from '@/platform/autofill'
import { useLocalisation } from '@/regional/locales'
import { translateTemplate } from '@/regional/translation'
import { CollectionOptions } from '../CollectionOptions/CollectionOptions'
import { getPhoneNumberRegex } from '@/forms/countryRules'

export const CollectionFormFields = {
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  PHONE_NUMBER: 'phoneNumber',
  OPTION: 'option',
} as const
type CollectionFormField = (typeof CollectionFormFields)[keyof typeof CollectionFormFields]
export type CollectionFormValues = Record<CollectionFormField, string>

type CollectionFormProps = {
  checkoutId: string
  onSubmit: (values: CollectionFormValues) => unknown
  formRef?: Ref<FormHandle<CollectionFormValues>>
  /** The initial values of the fields. */
  initialValues?: CollectionFormValues
}

const empty: CollectionFormValues = { firstName: '', lastName: '', phoneNumber: '', option: '' }

const rules = (countryCode: string) =>
  object({
    firstName: filledIn(),
    lastName: filledIn(),
    phoneNumber: pipe(
      string(),
      check(
        (number) => !number || getPhoneNumberRegex(countryCode).test(number),
        translateTemplate`Please enter a valid phone number`,
      ),
      nonEmpty(translateTemplate`This field can't be empty`),
    ),
    option: pipe(string(), nonEmpty(translateTemplate`Please add a collection address`)),
  })

/** The form for who collects an order, and where. The parent submits it. */
export function CollectionForm({ checkoutId, onSubmit, formRef, initialValues }: CollectionFormProps) {
  const { countryCode } = useLocalisation().locales
  const form = useFormHandle<CollectionFormValues>({
    // These are not passed as `initial`, so that what the shopper has typed survives a change of the parent's values.
    empty: initialValues ?? empty,
    schema: rules(countryCode),
    onSubmit,
    handle: formRef,
  })
  const { control, errors, clearError } = form
  const option = useWatch({ control, name: CollectionFormFields.OPTION })
  const field = (name: CollectionFormField) => ({ form, name, required: true })
  return (
    <FormGroup>
      <FormField
        {...field(CollectionFormFields.FIRST_NAME)}
        {...autofill.firstName}
        formInputTestId="collection-form-first-name"
        label={translateTemplate`First name`}
      />
      <FormField
        {...field(CollectionFormFields.LAST_NAME)}
        {...autofill.lastName}
        formInputTestId="collection-form-last-name"
        label={translateTemplate`Last name`}
      />
      <FormField
        {...field(CollectionFormFields.PHONE_NUMBER)}
        {...autofill.phoneNumber}
        fullWidth
        formInputTestId="collection-form-phone-number"
        label={translateTemplate`Phone number`}
      />
      <Controller
        control={control}
        name={CollectionFormFields.OPTION}
        render={({ field: { onChange, ref } }) => (
          <CollectionOptions
            innerRef={ref}
            checkoutId={checkoutId}
            selectedOption={option}
            onSelectOption={(id) => {
              onChange(id)
              if (id) clearError(CollectionFormFields.OPTION)
            }}
            resetErrors={() => clearError(CollectionFormFields.OPTION)}
            error={errors.option}
          />
        )}
      />
    </FormGroup>
  )
}

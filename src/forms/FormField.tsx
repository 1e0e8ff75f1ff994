import { Controller, useWatch, type FieldValues, type Path } from 'react-hook-form'
import { FormGroup } from '@/components/Form/FormGroup'
import { FormInput, type FormInputProps } from '@/components/Form/FormInput'
import type { useFormHandle } from './formHandle'

type Form<Values extends FieldValues> = ReturnType<typeof useFormHandle<Values>>

type FormFieldProps<Values extends FieldValues> = Omit<FormInputProps, 'value' | 'onChangeText' | 'error'> & {
  form: Pick<Form<Values>, 'control' | 'errors' | 'focus'>
  name: Path<Values>
  /** Gets the keyboard from the return key, as long as it is empty. */
  next?: Path<Values>
  fullWidth?: boolean
}

/** A text of a form, with its place in the form and the message of the rule that it fails. */
export function FormField<Values extends FieldValues>({
  form,
  name,
  next,
  fullWidth,
  ...input
}: FormFieldProps<Values>) {
  const isNextEmpty = useWatch({ control: form.control, name: next ?? name }) === ''
  const goesOn = Boolean(next) && isNextEmpty
  return (
    <FormGroup.Item fullWidth={fullWidth}>
      <Controller
        control={form.control}
        name={name}
        render={({ field }) => (
          <FormInput
            placeholder={input.label}
            // Names of people and places are no mistakes.
            autoCorrect={false}
            returnKeyType={goesOn ? 'next' : 'default'}
            // Else a phone's keyboard leaves and comes back for the next field.
            blurOnSubmit={goesOn ? false : undefined}
            onSubmitEditing={() => goesOn && next && form.focus(next)}
            {...input}
            error={form.errors[name]}
            value={field.value}
            onChangeText={field.onChange}
            innerRef={field.ref}
          />
        )}
      />
    </FormGroup.Item>
  )
}

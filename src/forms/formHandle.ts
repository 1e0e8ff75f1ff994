import { valibotResolver } from '@hookform/resolvers/valibot'
import { useEffect, useImperativeHandle, useRef, type Ref, type RefObject } from 'react'
import {
  useForm,
  type Control,
  type DefaultValues,
  type FieldValues,
  type Path,
  type PathValue,
  type UseFormReturn,
} from 'react-hook-form'
import type { GenericSchema } from 'valibot'
import { closeKeyboard } from '@/platform/softKeyboard'

/** Maps each invalid field to the message of the first rule that it fails. */
export type FormErrors<Values> = Partial<Record<keyof Values, string>>

/** The component that owns a form reads and controls it through this handle. */
export type FormHandle<Values> = {
  readonly values: Values
  readonly errors: FormErrors<Values>
  setFieldValue<Name extends keyof Values>(name: Name, value: Values[Name]): void
  /** Replaces all error messages. An empty record clears them. */
  setErrors(errors: FormErrors<Values>): void
  /** Validates, shows the messages at their fields and returns them. The record is empty if the form is valid. */
  validate(): Promise<FormErrors<Values>>
  /**
   * Validates, and passes the values to `onSubmit` if they are valid. It rejects if `onSubmit` does. A second call
   * during a submission only waits for the first.
   */
  submitForm(): Promise<void>
  /** Focuses a field, provided that it was rendered with the `ref` of its `Controller`. */
  focus(name: keyof Values): void
}

type Options<Values extends FieldValues> = {
  empty: Values
  /** The form is reset whenever the content of these values changes. */
  initial?: Values
  /** Rules run in the order written, and the first that fails gives the message. */
  schema: GenericSchema<Values>
  onSubmit(values: Values): unknown
  handle?: Ref<FormHandle<Values>>
}

const textsOf = <Values extends FieldValues>(errors: object = {}) =>
  Object.fromEntries(
    Object.entries(errors).map(([name, error]) => [
      name,
      (error as { message?: string } | undefined)?.message,
    ]),
  ) as FormErrors<Values>

// This is defined outside the hook, because the React Compiler skips a hook that contains getters.
const handleOf = <Values extends FieldValues>(
  form: UseFormReturn<Values>,
  errors: RefObject<FormErrors<Values>>,
  onSubmit: RefObject<(values: Values) => unknown>,
  submission: RefObject<Promise<void> | undefined>,
): FormHandle<Values> => ({
  get values() {
    return form.getValues()
  },
  get errors() {
    return errors.current
  },
  setFieldValue: (name, value) =>
    form.setValue(name as unknown as Path<Values>, value as PathValue<Values, Path<Values>>),
  setErrors(next) {
    form.clearErrors()
    for (const [name, message] of Object.entries(next)) {
      if (message) form.setError(name as Path<Values>, { message })
    }
  },
  async validate() {
    await form.trigger()
    return errors.current
  },
  // The second of two quick presses comes before a button is disabled.
  submitForm: () =>
    (submission.current ??= form
      .handleSubmit((values) => onSubmit.current(values) as Promise<void>)()
      .finally(() => (submission.current = undefined))),
  focus(name) {
    // A field that still has the focus would ignore this. It would not come into view, and screen readers would stay away.
    closeKeyboard()
    form.setFocus(name as unknown as Path<Values>)
  },
})

/**
 * Holds the state of a form. It validates only on submission, not on typing or leaving a field, and a message stays until the
 * next validation or until the owner clears it. Render text fields with `FormField`, which clears a message once the text
 * changes, and others with the form library's `Controller`.
 */
export function useFormHandle<Values extends FieldValues>(
  options: Options<Values>,
): {
  control: Control<Values>
  errors: FormErrors<Values>
  clearError(name: keyof Values): void
  /** Validates now, for a form that also checks while it is being filled in. */
  validate(): void
  /** Works like `FormHandle.focus`. */
  focus(name: keyof Values): void
} {
  const form = useForm<Values>({
    resolver: valibotResolver(options.schema as GenericSchema<FieldValues>) as never,
    mode: 'onSubmit',
    reValidateMode: 'onSubmit',
    // Otherwise a rule about two fields would not be reported while any other field is invalid.
    criteriaMode: 'all',
    shouldFocusError: false,
    defaultValues: options.empty as DefaultValues<Values>,
    values: options.initial,
  })
  const errors = useRef<FormErrors<Values>>({})
  const onSubmit = useRef(options.onSubmit)
  useEffect(() => {
    onSubmit.current = options.onSubmit
  })
  const submission = useRef<Promise<void>>(undefined)
  const { subscribe } = form
  useEffect(
    () =>
      subscribe({
        formState: { errors: true },
        callback: ({ errors: next }) => {
          errors.current = textsOf<Values>(next)
        },
      }),
    [subscribe],
  )
  useImperativeHandle(options.handle, () => handleOf(form, errors, onSubmit, submission), [form])
  return {
    control: form.control,
    errors: textsOf<Values>(form.formState.errors),
    clearError: (name) => form.clearErrors(name as unknown as Path<Values>),
    validate: () => void form.trigger(),
    focus: (name) => form.setFocus(name as unknown as Path<Values>),
  }
}

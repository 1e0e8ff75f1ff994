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

/** By field, the message of the first rule that it fails. */
export type FormErrors<Values> = Partial<Record<keyof Values, string>>

/** Through this the owner of a form works with it. */
export type FormHandle<Values> = {
  readonly values: Values
  readonly errors: FormErrors<Values>
  readonly isValid: boolean
  setFieldValue<Name extends keyof Values>(name: Name, value: Values[Name]): void
  /** Takes the place of all messages shown: an empty record clears them. */
  setErrors(errors: FormErrors<Values>): void
  /** The messages, which then show at their fields; an empty record when all is well. */
  validate(): Promise<FormErrors<Values>>
  /**
   * Validates, and hands the values to `onSubmit` when all is well. Rejects with what that rejects with. While that is
   * under way, another call only waits for it.
   */
  submitForm(): Promise<void>
  /** Gives a field the keyboard, if it was drawn with the `ref` of its `Controller`. */
  focus(name: keyof Values): void
}

type Options<Values extends FieldValues> = {
  empty: Values
  /** The form starts afresh when their content changes. */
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

// Outside of the hook: the React Compiler skips one that holds getters.
const handleOf = <Values extends FieldValues>(
  form: UseFormReturn<Values>,
  errors: RefObject<FormErrors<Values>>,
  onSubmit: RefObject<(values: Values) => unknown>,
  underWay: RefObject<Promise<void> | undefined>,
): FormHandle<Values> => ({
  get values() {
    return form.getValues()
  },
  get errors() {
    return errors.current
  },
  get isValid() {
    return Object.values(errors.current).every((message) => !message)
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
    (underWay.current ??= form
      .handleSubmit((values) => onSubmit.current(values) as Promise<void>)()
      .finally(() => (underWay.current = undefined))),
  focus: (name) => form.setFocus(name as unknown as Path<Values>),
})

/**
 * The state of a form. It validates on submission only: typing and leaving a field check nothing, and a message stays
 * until the next time or until the owner clears it. Fields are drawn by the form library's `Controller`.
 */
export function useFormHandle<Values extends FieldValues>(
  options: Options<Values>,
): {
  control: Control<Values>
  errors: FormErrors<Values>
  clearError(name: keyof Values): void
  /** For the one form that also checks while it is filled in. */
  validate(): void
  /** As that of the handle. */
  focus(name: keyof Values): void
} {
  const form = useForm<Values>({
    resolver: valibotResolver(options.schema as GenericSchema<FieldValues>) as never,
    mode: 'onSubmit',
    reValidateMode: 'onSubmit',
    // Or a rule about two fields would keep silent as long as any other field is wrong.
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
  const underWay = useRef<Promise<void>>(undefined)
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
  useImperativeHandle(options.handle, () => handleOf(form, errors, onSubmit, underWay), [form])
  return {
    control: form.control,
    errors: textsOf<Values>(form.formState.errors),
    clearError: (name) => form.clearErrors(name as unknown as Path<Values>),
    validate: () => void form.trigger(),
    focus: (name) => form.setFocus(name as unknown as Path<Values>),
  }
}

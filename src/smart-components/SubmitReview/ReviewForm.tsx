/*
 * Builds the fields of a review and the rules they have to pass, on top of react-hook-form.
 * `useFormHandle` ties together the starting values, the rules and `onSubmit`, and takes
 * `innerRef`, through which the parent reaches the form. The four text inputs share the props made
 * by `field`, whereas the rating and the terms go through `Controller`. Text fields lose their
 * error on focus, the other two on change.
 */
import type { Ref } from 'react'
import { Controller, useWatch } from 'react-hook-form'
import { Keyboard } from 'react-native'
import { literal, number, object } from 'valibot'
import { FormGroup } from '@/components/Form/FormGroup'
import { LinkedCheckBox } from '@/components/Form/LinkedCheckBox'
import { RatingInput } from '@/components/RatingInput/RatingInput'
import { FormField } from '@/forms/FormField'
import { useFormHandle, type FormHandle } from '@/forms/formHandle'
import { useKeptOpen } from '@/forms/useKeptOpen'
import { emailAddress, filledIn } from '@/forms/rules'
import { autofill } from '@/platform/autofill'
import { translateTemplate } from '@/regional/translation'
import { useAuthentication } from '@/utils/authentication'
import { TermsAndConditions } from './TermsAndConditions'

/**
 * These values are the names under which the form stores its fields, so they have to match the
 * literal keys of `empty` below. They also end the test ids of the text fields, as in
 * `review-form-title`.
 */
export const ReviewFields = {
  RATING: 'rating',
  TEXT: 'text',
  TITLE: 'title',
  NICKNAME: 'nickname',
  EMAIL: 'email',
  TERMS_AND_CONDITIONS: 'termsAndConditions',
} as const

export type ReviewValues = {
  /** "" until a star is chosen. */
  [ReviewFields.RATING]: number | ''
  [ReviewFields.TEXT]: string
  [ReviewFields.TITLE]: string
  [ReviewFields.NICKNAME]: string
  /**
   * Starts with the address of the signed-in account, or as "" if there is none.
   */
  [ReviewFields.EMAIL]: string
  /**
   * Can be false while the form is filled in, but the rules let only `true` pass.
   */
  [ReviewFields.TERMS_AND_CONDITIONS]: boolean
}

type ReviewFormProps = {
  onSubmit: (values: ReviewValues) => unknown
  innerRef?: Ref<FormHandle<ReviewValues>>
}

/**
 * A function, so the messages are translated when the form renders and not once when the module
 * loads. The rating starts as "", which is not a number, so it fails with the "can't be empty"
 * message until a star is chosen.
 */
const rules = () =>
  object({
    [ReviewFields.RATING]: number(translateTemplate`This field can't be empty`),
    [ReviewFields.TITLE]: filledIn(),
    [ReviewFields.TEXT]: filledIn(),
    [ReviewFields.NICKNAME]: filledIn(),
    [ReviewFields.EMAIL]: emailAddress(),
    [ReviewFields.TERMS_AND_CONDITIONS]: literal(
      true,
      translateTemplate`You must agree with the terms & conditions`,
    ),
  })

/**
 * The sample goes in as a value, which keeps it apart from the words to translate.
 */
const example = (text: string) => translateTemplate`Example: ${text}`

/**
 * The fields that are typed in, and the only ones `field` accepts. A new key in `ReviewValues`
 * counts as one of them unless it is excluded here.
 */
type TextField = Exclude<keyof ReviewValues, 'rating' | 'termsAndConditions'>

/** The form for a product review. The parent submits it. */
export function ReviewForm({ onSubmit, innerRef }: ReviewFormProps) {
  const { user } = useAuthentication()
  const form = useFormHandle<ReviewValues>({
    empty: {
      rating: '',
      title: '',
      text: '',
      nickname: '',
      email: user?.email ?? '',
      termsAndConditions: false,
    },
    schema: rules() as never,
    onSubmit,
    handle: innerRef,
  })
  const { control, errors, clearError } = form
  useKeptOpen(control)
  // Only the names of the filled fields are watched. Watching their texts would re-render all fields on each keystroke.
  const filled = useWatch({
    control,
    // A title "Hi", an empty text and unticked terms give `['title']`: an empty string and `false`
    // are both falsy, and `flatMap` drops the empty arrays. A lone space already counts as filled.
    compute: (values) => Object.entries(values).flatMap(([name, value]) => (value ? name : [])),
  })

  /** The return key does something once there is text. */
  const field = (name: TextField, returnKeyType?: 'next' | 'done', onReturn?: () => void) => {
    // Undefined for an empty field and for one without `onReturn`, such as the review text.
    // `blurOnSubmit` is then undefined too, which leaves the input's default in place. Otherwise
    // it is false, so the input does not blur by itself and `onReturn` decides what follows: the
    // title moves on to the text, the nickname to the email, and the email closes the keyboard.
    const press = filled.includes(name) ? onReturn : undefined
    return {
      form,
      name,
      fullWidth: true,
      required: true,
      enablesReturnKeyAutomatically: true,
      returnKeyType: filled.includes(name) ? 'default' : returnKeyType,
      blurOnSubmit: press && false,
      onSubmitEditing: () => press?.(),
      // Clears the error as soon as the shopper comes back to the field, before anything is typed.
      onFocus: () => clearError(name),
      formInputTestId: `review-form-${name}`,
    } as const
  }

  return (
    <FormGroup>
      <FormGroup.Item fullWidth>
        <Controller
          control={control}
          name={ReviewFields.RATING}
          render={({ field }) => (
            <RatingInput
              label={translateTemplate`Overall Rating`}
              required
              error={errors.rating}
              onChange={(rating) => {
                // This `field` comes from `Controller` and hides the helper of the same name
                // above. It stores the number, after which the old error no longer applies.
                field.onChange(rating)
                clearError(ReviewFields.RATING)
              }}
            />
          )}
        />
      </FormGroup.Item>
      <FormField
        {...field(ReviewFields.TITLE, 'next', () => form.focus(ReviewFields.TEXT))}
        autoCorrect
        label={translateTemplate`Review Title`}
        placeholder={translateTemplate`Example: Great features!`}
        accessibilityHint={translateTemplate`Write a review title`}
      />
      <FormField
        {...field(ReviewFields.TEXT)}
        autoCorrect
        label={translateTemplate`Review`}
        placeholder={translateTemplate`Example: I bought this a month ago and I am so happy that I did it ...`}
        accessibilityHint={translateTemplate`Write a review text`}
        multiline
        numberOfLines={2}
      />
      <FormField
        {...field(ReviewFields.NICKNAME, 'next', () => form.focus(ReviewFields.EMAIL))}
        label={translateTemplate`Nickname`}
        placeholder={translateTemplate`Example: bob27`}
        accessibilityHint={translateTemplate`Enter your nickname`}
      />
      <FormField
        {...field(ReviewFields.EMAIL, 'done', Keyboard.dismiss)}
        {...autofill.email}
        label={translateTemplate`Email`}
        placeholder={example('bob@example.com')}
        accessibilityHint={translateTemplate`Enter your email address`}
      />
      <FormGroup.Item fullWidth>
        <Controller
          control={control}
          name={ReviewFields.TERMS_AND_CONDITIONS}
          render={({ field: { value, onChange } }) => (
            <LinkedCheckBox
              formCheckBoxContainerTestId="review-form-terms-checkbox"
              value={value}
              error={Boolean(errors.termsAndConditions)}
              accessibilityLabel={translateTemplate`Terms and conditions acceptance checkbox`}
              accessibilityHint={translateTemplate`Tap to accept or not the terms and conditions`}
              onChange={(isAccepted) => {
                // Any change of the box clears the error, unticking it included; the rules still
                // refuse an unticked box.
                onChange(isAccepted)
                clearError(ReviewFields.TERMS_AND_CONDITIONS)
              }}
            >
              <TermsAndConditions />
            </LinkedCheckBox>
          )}
        />
      </FormGroup.Item>
    </FormGroup>
  )
}

import { useRef, type Ref } from 'react'
import { Controller, type Control } from 'react-hook-form'
import { Keyboard, type TextInput } from 'react-native'
import { literal, number, object } from 'valibot'
import { FormGroup } from '@/components/Form/FormGroup'
import { FormInput, type FormInputProps } from '@/components/Form/FormInput'
import { LinkedCheckBox } from '@/components/Form/LinkedCheckBox'
import { RatingInput } from '@/components/RatingInput/RatingInput'
import { useFormHandle, type FormHandle } from '@/forms/formHandle'
import { emailAddress, filledIn } from '@/forms/rules'
import { translateTemplate } from '@/regional/translation'
import { useAuthentication } from '@/utils/authentication'
import { TermsAndConditions } from './TermsAndConditions'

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
  [ReviewFields.EMAIL]: string
  [ReviewFields.TERMS_AND_CONDITIONS]: boolean
}

type ReviewFormProps = {
  onSubmit: (values: ReviewValues) => unknown
  innerRef?: Ref<FormHandle<ReviewValues>>
}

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

const example = (text: string) => translateTemplate`Example: ${text}`

type TextField = Exclude<keyof ReviewValues, 'rating' | 'termsAndConditions'>

type ReviewInputProps = FormInputProps & {
  control: Control<ReviewValues>
  name: TextField
  /** For the return key, once there is text. */
  onReturn?: () => void
}

const ReviewInput = ({ control, name, onReturn, returnKeyType, ...input }: ReviewInputProps) => (
  <FormGroup.Item fullWidth>
    <Controller
      control={control}
      name={name}
      render={({ field }) => (
        <FormInput
          {...input}
          required
          formInputTestId={`review-form-${name}`}
          value={field.value}
          onChangeText={field.onChange}
          enablesReturnKeyAutomatically
          returnKeyType={field.value ? 'default' : returnKeyType}
          // Else a phone's keyboard leaves and comes back for the next field.
          blurOnSubmit={field.value && onReturn ? false : undefined}
          onSubmitEditing={() => field.value && onReturn?.()}
        />
      )}
    />
  </FormGroup.Item>
)

/** What a shopper thinks of a product. Its owner submits it. */
export function ReviewForm({ onSubmit, innerRef }: ReviewFormProps) {
  const { user } = useAuthentication()
  const { control, errors, clearError } = useFormHandle<ReviewValues>({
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
  const text = useRef<TextInput>(null)
  const email = useRef<TextInput>(null)

  const field = (name: TextField) => ({
    name,
    control,
    error: errors[name],
    onFocus: () => clearError(name),
  })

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
                field.onChange(rating)
                clearError(ReviewFields.RATING)
              }}
            />
          )}
        />
      </FormGroup.Item>
      <ReviewInput
        {...field(ReviewFields.TITLE)}
        label={translateTemplate`Review Title`}
        placeholder={translateTemplate`Example: Great features!`}
        accessibilityHint={translateTemplate`Write a review title`}
        returnKeyType="next"
        onReturn={() => text.current?.focus()}
      />
      <ReviewInput
        {...field(ReviewFields.TEXT)}
        innerRef={text}
        label={translateTemplate`Review`}
        placeholder={translateTemplate`Example: I bought this a month ago and I am so happy that I did it ...`}
        accessibilityHint={translateTemplate`Write a review text`}
        multiline
        numberOfLines={2}
      />
      <ReviewInput
        {...field(ReviewFields.NICKNAME)}
        label={translateTemplate`Nickname`}
        placeholder={translateTemplate`Example: bob27`}
        accessibilityHint={translateTemplate`Enter your nickname`}
        returnKeyType="next"
        onReturn={() => email.current?.focus()}
      />
      <ReviewInput
        {...field(ReviewFields.EMAIL)}
        innerRef={email}
        label={translateTemplate`Email`}
        placeholder={example('bob@example.com')}
        accessibilityHint={translateTemplate`Enter your email address`}
        keyboardType="email-address"
        autoCapitalize="none"
        textContentType="username"
        autoCompleteType="email"
        returnKeyType="done"
        onReturn={Keyboard.dismiss}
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

/*
 * Draws the registration fields and binds them to one form, created here and exposed to the parent
 * through `innerRef`. Text fields take their shared props from `field`, while the choices go
 * through `Controller`, which hands a value and a change handler to each control. Two values are
 * watched because they alter other parts of the form: the repeated password sets its own return
 * key, and the loyalty preference sets the wording of the terms. A feature flag decides whether
 * the club appears as a question or as a list of benefits.
 */
import type { Ref } from 'react'
import { Controller, useWatch } from 'react-hook-form'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { FormCheckBox } from '@/components/Form/FormCheckBox'
import { FormGroup } from '@/components/Form/FormGroup'
import { Text } from '@/components/Text/Text'
import { FormField } from '@/forms/FormField'
import { useFormHandle, type FormHandle } from '@/forms/formHandle'
import { useKeptOpen } from '@/forms/useKeptOpen'
import { autofill } from '@/platform/autofill'
import { useWindowSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import {
  CustomerRegistrationFields,
  emptyRegistration,
  RegisterCustomerPayloadLoyaltyPreference,
  registrationRules,
  type CustomerRegistrationValues,
  type RegistrationTextField,
} from '../registrationFields'
import { LoyaltyChoice } from './LoyaltyChoice'
import { OCLBenefitsList } from './OCLBenefitsList'
import { TermsField, type TermsLinks } from './TermsField'

type CustomerRegistrationFormProps = TermsLinks & {
  /**
   * The result is `unknown` so that an async function fits, such as the `register` that the screen
   * passes.
   */
  onSubmit: (values: CustomerRegistrationValues) => unknown
  innerRef?: Ref<FormHandle<CustomerRegistrationValues>>
}

/**
 * Splits off the five text fields; the loyalty preference, both marketing consents and the terms
 * remain in `choices`. A field added to `CustomerRegistrationFields` lands in `choices` unless it
 * is named here.
 */
const { FIRST_NAME, LAST_NAME, EMAIL, PASSWORD, CONFIRM_PASSWORD, ...choices } = CustomerRegistrationFields

/** The fields for a new account. The parent component submits the form. */
export function CustomerRegistrationForm({ onSubmit, innerRef, ...links }: CustomerRegistrationFormProps) {
  // With the flag on, the loyalty question isn't rendered, so the preference keeps the `OPT_IN` of
  // `emptyRegistration` unless something else has set it. Membership on registration therefore
  // depends on that default, and so does the mention of the club's terms.
  const isClubIncluded = useFeatureEnabled(DecisionKeys.ENABLE_OCL_AUTO_ENROL)
  // The rules are built during rendering, so their messages are translated then and not when the
  // module loads.
  const form = useFormHandle<CustomerRegistrationValues>({
    empty: emptyRegistration,
    schema: registrationRules(),
    onSubmit,
    handle: innerRef,
  })
  const { control, errors } = form
  useKeptOpen(control)
  // Watched so that the return key can change while typing: an empty field shows `done`, and from
  // the first character it shows `default`.
  const confirmation = useWatch({ control, name: CONFIRM_PASSWORD })
  // Only `OPT_IN` adds the club's terms to the consent text. After a switch to `ALREADY_JOINED` or
  // `OPT_OUT`, `withClub` is false and that link disappears.
  const preference = useWatch({ control, name: choices.LOYALTY_PREFERENCE })

  // `next` names the field that follows, so the calls form a chain from first name through last
  // name, email and password to the repeated password, which has no successor. Keep the chain in
  // step with the order on screen when moving a field. The result is spread first, so props
  // written after it win.
  const field = (name: RegistrationTextField, next?: RegistrationTextField) => ({
    form,
    name,
    next,
    required: true,
    enablesReturnKeyAutomatically: true,
    // The old message goes as soon as the shopper returns to the field, before anything is
    // corrected.
    onFocus: () => form.clearError(name),
  })
  // Dividing the width by the font scale measures the window in terms of the enlarged text. A
  // width of 390 at scale 1 stays 390, so the password fields may share a row; at scale 1.2 it
  // counts as 325, which is below 340, and each takes the full width.
  const { width, fontScale } = useWindowSize()
  // Shared by both password fields so that they look and behave alike. Automatic capitals are off
  // because a changed first letter would make a different password. `as const` keeps texts such as
  // `'none'` as literal types, where a plain object would widen them to `string`.
  const password = {
    // On a narrow screen one caption would wrap, and two fields side by side would be misaligned.
    fullWidth: width / fontScale < 340,
    secureTextEntry: true,
    autoCapitalize: 'none',
    textContentType: 'password',
    autoCompleteType: 'new-password',
  } as const

  // The terms come last, which places them just above the parent's button. The screen relies on
  // this when it leaves their error out of its decision to scroll up, so moving them means
  // changing `hasErrorAtTop` too.
  return (
    <>
      <FormGroup divide>
        <FormField
          {...field(FIRST_NAME, LAST_NAME)}
          {...autofill.firstName}
          formInputTestId="registration-form-first-name"
          label={translateTemplate`First name`}
          accessibilityLabel={translateTemplate`Input your first name`}
          accessibilityHint={translateTemplate`Input your first name to create your account`}
        />
        <FormField
          {...field(LAST_NAME, EMAIL)}
          {...autofill.lastName}
          formInputTestId="registration-form-last-name"
          label={translateTemplate`Last name`}
          accessibilityLabel={translateTemplate`Input your last name`}
          accessibilityHint={translateTemplate`Input your last name to create your account`}
        />
        <FormField
          {...field(EMAIL, PASSWORD)}
          {...autofill.email}
          fullWidth
          formInputTestId="registration-form-email"
          label={translateTemplate`Email`}
          accessibilityLabel={translateTemplate`Input your email address`}
          accessibilityHint={translateTemplate`Input your email address to create your account`}
        />
        <FormField
          {...field(PASSWORD, CONFIRM_PASSWORD)}
          {...password}
          formInputTestId="registration-form-password"
          label={translateTemplate`Password`}
          accessibilityLabel={translateTemplate`Input a password`}
          accessibilityHint={translateTemplate`Input a password to create your account`}
        />
        <FormField
          {...field(CONFIRM_PASSWORD)}
          {...password}
          returnKeyType={confirmation ? 'default' : 'done'}
          formInputTestId="registration-form-confirm-password"
          label={translateTemplate`Confirm password`}
          accessibilityLabel={translateTemplate`Input the same password again`}
          accessibilityHint={translateTemplate`Input the same password again to create your account`}
        />
      </FormGroup>

      <FormGroup divide>
        {isClubIncluded ? (
          <FormGroup.Item fullWidth>
            <OCLBenefitsList />
          </FormGroup.Item>
        ) : (
          <Controller
            control={control}
            name={choices.LOYALTY_PREFERENCE}
            render={({ field: { value, onChange } }) => <LoyaltyChoice value={value} onChange={onChange} />}
          />
        )}
      </FormGroup>

      <FormGroup divide>
        <Text style={{ marginBottom: Spacing.S }}>
          {translateTemplate`I would like to receive exclusive discounts and health news from Fernhall.`}
        </Text>
        <FormGroup.Item>
          <Controller
            control={control}
            name={choices.MARKETING_CONSENT_EMAIL}
            render={({ field: { value, onChange } }) => (
              <FormCheckBox
                formCheckBoxContainerTestId="registration-form-email-marketing-consent-checkbox"
                label={translateTemplate`Email`}
                accessibilityLabel={translateTemplate`Tap to accept marketing consent via email`}
                accessibilityHint={translateTemplate`Tap to receive exclusive discounts and health news from Fernhall via email`}
                value={value}
                onChange={onChange}
              />
            )}
          />
        </FormGroup.Item>
        <FormGroup.Item>
          <Controller
            control={control}
            name={choices.MARKETING_CONSENT_SMS}
            render={({ field: { value, onChange } }) => (
              <FormCheckBox
                formCheckBoxContainerTestId="registration-form-sms-marketing-consent-checkbox"
                label={translateTemplate`SMS`}
                accessibilityLabel={translateTemplate`Tap to accept marketing consent via SMS`}
                accessibilityHint={translateTemplate`Tap to receive exclusive discounts and health news from Fernhall via SMS`}
                value={value}
                onChange={onChange}
              />
            )}
          />
        </FormGroup.Item>
      </FormGroup>

      <FormGroup>
        <FormGroup.Item fullWidth>
          <Controller
            control={control}
            name={choices.TERMS_AND_CONDITIONS}
            render={({ field: { value, onChange } }) => (
              <TermsField
                {...links}
                accepted={value}
                error={errors.termsAndConditions}
                withClub={preference === RegisterCustomerPayloadLoyaltyPreference.OPT_IN}
                onChange={onChange}
              />
            )}
          />
        </FormGroup.Item>
      </FormGroup>
    </>
  )
}

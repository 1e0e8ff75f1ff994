import { DecisionKeys, useFeatureCheck } from '@/analytics/experiments'
import { trackAuth0CreateAccount } from '@/analytics/tracking/authentication'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { AuthenticationStackScreens, MainStackScreens } from '@/navigation/service/routes'
import { useOnceOnTop } from '@/navigation/service/useOnceOnTop'
import { useReplaceScreen } from '@/navigation/service/useReplaceScreen'
import { useAuthentication, type RegisterCustomerPayload } from '@/utils/authentication'
import {
  RegisterCustomerPayloadLoyaltyPreference,
  type CustomerRegistrationValues,
} from './registrationFields'

/** The values are sent exactly as they were typed. */
const payloadOf = (values: CustomerRegistrationValues): RegisterCustomerPayload => ({
  signupDetails: {
    email: values.email,
    firstName: values.firstName,
    lastName: values.lastName,
    password: values.password,
  },
  loyalty: { preference: values.loyaltyPreference },
  userPreferences: {
    marketingPreferences: { email: values.marketingConsentEmail, sms: values.marketingConsentSms },
    consentPreferences: { privacyPolicy: values.termsAndConditions },
  },
})

/** Creates the account, then replaces the current screen with the next one. */
export function useRegistration() {
  const { register } = useAuthentication()
  const isVerificationPageOn = useFeatureCheck(DecisionKeys.EMAIL_VERIFICATION_PAGE_ENABLED)
  const replaceScreen = useReplaceScreen()
  const onceOnTop = useOnceOnTop()

  const showNext = (mustConfirm: boolean, { email, loyaltyPreference }: CustomerRegistrationValues) => {
    if (mustConfirm) return replaceScreen(MainStackScreens.VERIFY_EMAIL_AFTER_REGISTRATION)
    // Replaces rather than navigates: the sign-in prompt of the checkout may be beneath, and navigating would go back
    // to it.
    replaceScreen(MainStackScreens.AUTHENTICATION, {
      screen: AuthenticationStackScreens.REGISTRATION_CONFIRMATION,
      params: { email, isOcl: loyaltyPreference === RegisterCustomerPayloadLoyaltyPreference.OPT_IN },
    })
  }

  return useAsyncStatus(async (values: CustomerRegistrationValues) => {
    const { wasGuest } = await register(payloadOf(values))
    void trackAuth0CreateAccount(values.marketingConsentEmail, values.marketingConsentSms)
    // A former guest has to confirm the email address before the orders placed with it are shown.
    const mustConfirm = wasGuest && (await isVerificationPageOn())
    onceOnTop(() => showNext(mustConfirm, values))
  })
}

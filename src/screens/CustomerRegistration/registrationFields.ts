/*
 * Holds the names, types, starting values and validation rules of the registration form. The rules
 * check each field by itself and then compare the two passwords. The same keys run through all of
 * these, so a new field has to be added to each.
 */
import { boolean, check, enum as enumOf, forward, minLength, object, pipe, regex } from 'valibot'
import { emailAddress, filledIn } from '@/forms/rules'
import { translateTemplate } from '@/regional/translation'

/** The shopper's choice about Orchard Club membership when registering. */
export const RegisterCustomerPayloadLoyaltyPreference = {
  OPT_IN: 'OPT_IN',
  /** The shopper has already joined in a store. */
  ALREADY_JOINED: 'ALREADY_JOINED',
  OPT_OUT: 'OPT_OUT',
} as const
/**
 * Shares its name with the constant, so one import serves as both value and type. The union is
 * derived from the constant and grows with it.
 */
export type RegisterCustomerPayloadLoyaltyPreference =
  (typeof RegisterCustomerPayloadLoyaltyPreference)[keyof typeof RegisterCustomerPayloadLoyaltyPreference]

/**
 * `as const` keeps the literal names, which lets the compiler match them to the keys of the form's
 * values.
 */
export const CustomerRegistrationFields = {
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  EMAIL: 'email',
  PASSWORD: 'password',
  CONFIRM_PASSWORD: 'confirmPassword',
  LOYALTY_PREFERENCE: 'loyaltyPreference',
  MARKETING_CONSENT_SMS: 'marketingConsentSms',
  MARKETING_CONSENT_EMAIL: 'marketingConsentEmail',
  TERMS_AND_CONDITIONS: 'termsAndConditions',
} as const

export type RegistrationTextField = 'firstName' | 'lastName' | 'email' | 'password' | 'confirmPassword'
export type CustomerRegistrationValues = Record<RegistrationTextField, string> & {
  loyaltyPreference: RegisterCustomerPayloadLoyaltyPreference
  marketingConsentSms: boolean
  marketingConsentEmail: boolean
  termsAndConditions: boolean
}

/**
 * Both marketing consents start unticked, so they are given only by a deliberate tap. The terms
 * start unaccepted, which the rules refuse.
 */
export const emptyRegistration: CustomerRegistrationValues = {
  firstName: '',
  lastName: '',
  email: '',
  password: '',
  confirmPassword: '',
  loyaltyPreference: RegisterCustomerPayloadLoyaltyPreference.OPT_IN,
  marketingConsentSms: false,
  marketingConsentEmail: false,
  termsAndConditions: false,
}

/**
 * Password rules report in the order written, so the most basic complaint comes first: "aB3d" has
 * both cases and a digit and fails on length alone. The two lookaheads each search from the start,
 * so upper and lower case may come in either order. `forward` attaches a mismatch to
 * `confirmPassword`; without it the issue would belong to the whole object and to no field.
 */
export const registrationRules = () =>
  pipe(
    object({
      firstName: filledIn(),
      lastName: filledIn(),
      email: emailAddress(),
      password: pipe(
        filledIn(),
        minLength(8, translateTemplate`Password needs to have at least 8 characters`),
        regex(
          /^(?=.*[a-z])(?=.*[A-Z])/,
          translateTemplate`Password must include at least one upper case and one lower case letter`,
        ),
        regex(/\d/, translateTemplate`Password must include a number`),
      ),
      confirmPassword: filledIn(),
      loyaltyPreference: enumOf(RegisterCustomerPayloadLoyaltyPreference),
      marketingConsentSms: boolean(),
      marketingConsentEmail: boolean(),
      termsAndConditions: pipe(
        boolean(),
        check((isAccepted) => isAccepted, translateTemplate`You must agree to the terms & conditions`),
      ),
    }),
    forward(
      check(
        ({ password, confirmPassword }) => password === confirmPassword,
        translateTemplate`Those passwords didn't match`,
      ),
      ['confirmPassword'],
    ),
  )

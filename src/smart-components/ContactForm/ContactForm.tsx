/*
 * Renders the recipient's name and phone number and, on request, the address inputs, all bound to
 * one form object. `useFormHandle` builds that object from the starting values, the rules for the
 * shopper's country and the parent's callback, and gets the parent's ref, since no submit button
 * is drawn here. The `field` helper then ties each input to the form and names the input that
 * follows it. An effect clears old errors when the parent passes another values object.
 */
import { useEffect, useEffectEvent, type Ref } from 'react'
import { FormGroup } from '@/components/Form/FormGroup'
import { FormField } from '@/forms/FormField'
import { useFormHandle, type FormHandle } from '@/forms/formHandle'
import { autofill } from '@/platform/autofill'
import { useLocalisation } from '@/regional/locales'
import { translateTemplate } from '@/regional/translation'
import {
  ContactFormFields,
  contactRules,
  emptyContact,
  type ContactFormField,
  type ContactFormValues,
} from './contactFields'

type ContactFormProps = {
  /** Gets the texts as they were typed. */
  onSubmit: (values: ContactFormValues) => unknown
  /**
   * Hides the inputs only. `contactRules` is not told of this flag, so a hidden address still has
   * to be valid and must come in through `formValues`. Without it the postcode is '', which the
   * rules for GB refuse.
   */
  showAddressFields: boolean
  /** The form resets when these values change. A new object with the same values only clears the errors. */
  formValues?: ContactFormValues
  formRef?: Ref<FormHandle<ContactFormValues>>
  /**
   * Reaches the inputs as `disabled`. Neither the rules nor the form handle receive it.
   */
  readOnly?: boolean
}

/** The form for an order's recipient and, optionally, the address. The parent submits it. */
export function ContactForm({
  onSubmit,
  showAddressFields,
  formValues,
  formRef,
  readOnly = false,
}: ContactFormProps) {
  // Decides which postcode and phone number patterns apply. The rules are built during render, so
  // another country takes effect with the next one.
  const { countryCode } = useLocalisation().locales
  const form = useFormHandle<ContactFormValues>({
    empty: emptyContact,
    initial: formValues,
    schema: contactRules(countryCode),
    onSubmit,
    handle: formRef,
  })
  // An effect event sees the latest `form` without being a dependency, so a new form object alone
  // does not clear the errors. `forEach` also passes the index and the array to `clearError`, so a
  // second parameter added there would receive the index.
  const clearErrors = useEffectEvent(() => Object.values(ContactFormFields).forEach(form.clearError))
  // Runs after mounting and then whenever `formValues` is another object, compared by identity. A
  // parent that builds the object inline would therefore wipe the errors each time it renders, so
  // it should keep the same object while nothing has changed.
  useEffect(() => clearErrors(), [formValues])

  // Leave out `next` for the last visible input. The phone number shows why: it leads to the house
  // number only if the address is shown, as otherwise that input does not exist.
  const field = (name: ContactFormField, next?: ContactFormField) => ({
    form,
    name,
    next,
    disabled: readOnly,
  })

  // The `next` links must follow the order on screen: first name, last name, phone number, the two
  // address lines, town, postcode. The `required` props repeat by hand what `contactRules`
  // demands. Only `streetName` may stay empty there, so only its input lacks the prop, and a
  // change to one side needs the same change to the other.
  return (
    <>
      <FormGroup>
        <FormField
          {...field(ContactFormFields.FIRST_NAME, ContactFormFields.LAST_NAME)}
          {...autofill.firstName}
          required
          formInputTestId="contact-form-first-name"
          label={translateTemplate`First name`}
          accessibilityLabel={translateTemplate`Enter the first name`}
          accessibilityHint={translateTemplate`Fill with the first name of the person who will receive the order`}
        />
        <FormField
          {...field(ContactFormFields.LAST_NAME, ContactFormFields.PHONE_NUMBER)}
          {...autofill.lastName}
          required
          formInputTestId="contact-form-last-name"
          label={translateTemplate`Last name`}
          accessibilityLabel={translateTemplate`Enter the last name`}
          accessibilityHint={translateTemplate`Fill with the last name of the person who will receive the order`}
        />
        <FormField
          {...field(
            ContactFormFields.PHONE_NUMBER,
            showAddressFields ? ContactFormFields.HOUSE_NUMBER : undefined,
          )}
          {...autofill.phoneNumber}
          fullWidth
          required
          formInputTestId="contact-form-phone-number"
          label={translateTemplate`Phone number`}
          accessibilityLabel={translateTemplate`Enter the phone number`}
          accessibilityHint={translateTemplate`Enter the number you'd like to use for order correspondence`}
        />
      </FormGroup>
      {showAddressFields && (
        <FormGroup formGroupTestId="contact-form-address-fields">
          <FormField
            {...field(ContactFormFields.HOUSE_NUMBER, ContactFormFields.STREET_NAME)}
            {...autofill.addressLine1}
            fullWidth
            required
            formInputTestId="contact-form-house-number"
            label={translateTemplate`Address line 1`}
            accessibilityLabel={translateTemplate`The first line of the address to be entered`}
            accessibilityHint={translateTemplate`Enter your first line of address`}
          />
          <FormField
            {...field(ContactFormFields.STREET_NAME, ContactFormFields.TOWN_CITY)}
            {...autofill.addressLine2}
            fullWidth
            formInputTestId="contact-form-street-name"
            label={translateTemplate`Address line 2`}
            accessibilityLabel={translateTemplate`The second line of the address to be entered`}
            accessibilityHint={translateTemplate`Optionally add the second line of the address`}
          />
          <FormField
            {...field(ContactFormFields.TOWN_CITY, ContactFormFields.POSTCODE)}
            {...autofill.town}
            required
            formInputTestId="contact-form-town-city"
            label={translateTemplate`Town/city`}
            accessibilityLabel={translateTemplate`Enter the town or city`}
            accessibilityHint={translateTemplate`The city or town of the address you want the order to be sent to`}
          />
          <FormField
            {...field(ContactFormFields.POSTCODE)}
            {...autofill.postcode}
            required
            autoCapitalize="characters"
            formInputTestId="contact-form-postcode"
            label={translateTemplate`Post code`}
            accessibilityLabel={translateTemplate`Enter the post code`}
            accessibilityHint={translateTemplate`Fill with the post code to where the order should be sent`}
          />
        </FormGroup>
      )}
    </>
  )
}

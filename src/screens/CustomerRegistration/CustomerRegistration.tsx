/*
 * Shows the sign-up screen and submits its form from outside the form component. A press on the
 * button runs `signUp`, which submits through the ref to the form's handle; the form is given
 * `register` as its `onSubmit`, and the status of that call drives both the button and the lock
 * around the fields. A failed submission becomes text above the button, while field errors are
 * read back from the handle to decide whether to scroll up.
 */
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { trackBeginAccountRegistration } from '@/analytics/tracking/authentication'
import { NoAnswer, NoRecord } from '@/backend/failures'
import { ButtonGroup } from '@/components/ButtonGroup/ButtonGroup'
import { FormError } from '@/components/Form/FormError'
import { SaveLock } from '@/components/Form/SaveLock'
import { LiveRegion } from '@/components/LiveRegion/LiveRegion'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import type { FormErrors, FormHandle } from '@/forms/formHandle'
import { useTellIfLeft } from '@/hooks/useTellIfLeft'
import { push } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import type { RouteParams } from '@/navigation/service/routeParams'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { useOnMount } from '@/utils/useOnMount'
import { CustomerRegistrationForm } from './components/CustomerRegistrationForm'
import type { CustomerRegistrationValues } from './registrationFields'
import { useRegistration } from './useRegistration'

/**
 * Route and params are both optional, so the screen also opens without them, and the email field
 * then starts empty.
 */
type CustomerRegistrationProps = { route?: { params?: RouteParams['CustomerRegistration'] } }

/**
 * `error` is applied only while there is a message, so an empty live region adds no margin above
 * the button.
 */
const styles = StyleSheet.create({
  content: { ...formColumn, paddingVertical: Spacing.M },
  error: { alignItems: 'center', marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M },
  errorText: { textAlign: 'center' },
})

/**
 * The waypoint around the form and the scroll in `signUp` must use the same id, or the scroll has
 * no target.
 */
const FORM = 'form'

const openResource = (resourceType: ResourceType) => push(MainStackScreens.RESOURCE, { resourceType })

/** Returns the backend's reason for refusing a registration. Server and network errors give an empty string. */
function reasonOf(failure: unknown): string {
  // After a timeout or a firewall's page, the button's brief error text is easily missed.
  if (failure instanceof NoAnswer || failure instanceof NoRecord)
    return translateTemplate`Something went wrong`
  // Anything can be thrown, even null, and destructuring null would throw again inside the catch
  // handler; hence the fallback to an empty object.
  const { errorMessage } = (failure ?? {}) as { errorMessage?: unknown }
  // The cast above checks nothing at run time, so the type is tested here: `{ errorMessage: 42 }`
  // gives an empty string, which the screen treats as no error.
  return typeof errorMessage === 'string' ? errorMessage : ''
}

/** The terms are next to the button; all other validated fields are at the top. */
const hasErrorAtTop = ({ termsAndConditions: _, ...errors }: FormErrors<CustomerRegistrationValues> = {}) =>
  Object.values(errors).some(Boolean)

/** Creates an online account. */
export function CustomerRegistration({ route }: CustomerRegistrationProps) {
  // Null until the form has set its handle, which is why each use goes through `?.`.
  const form = useRef<FormHandle<CustomerRegistrationValues>>(null)
  const [error, setError] = useState('')
  const [register, { status }] = useRegistration()
  const tellIfLeft = useTellIfLeft()

  // Filling in the email needs the form's handle to be set by now; with a null ref the optional
  // call would drop the address silently.
  useOnMount(() => {
    const email = route?.params?.email
    if (email) form.current?.setFieldValue('email', email)
    void trackBeginAccountRegistration()
  })

  // `scrollTo` exists only inside the scroll view's render function, so the button passes it in.
  const signUp = async (scrollTo: (id: string) => void) => {
    // Removes the refusal of the previous attempt, so that it isn't shown beside a new one.
    setError('')
    // Catching here lets the function continue to the scroll check after a refusal. The errors are
    // read through the ref only after this wait, so that they can reflect this submission. If only
    // `termsAndConditions` has an error, the page stays put; if `email` has one too, it scrolls to
    // the form.
    await tellIfLeft(form.current?.submitForm()).catch((failure: unknown) => setError(reasonOf(failure)))
    // On a phone, the fields at the top are off screen.
    if (hasErrorAtTop(form.current?.errors)) scrollTo(FORM)
  }

  return (
    <Screen analyticsName="Create Account" screenTestId="registration-screen">
      <ScrollView avoidsKeyboard style={styles.content}>
        {(scrollTo) => (
          <>
            <ScrollView.Waypoint id={FORM}>
              <SaveLock isSaving={status === AsyncStatus.LOADING}>
                <CustomerRegistrationForm
                  innerRef={form}
                  onSubmit={register}
                  onPressTermsLink={() => openResource(ResourceType.TERMS_CONDITIONS)}
                  onPressOclTermsLink={() => openResource(ResourceType.OCL_TERMS_CONDITIONS)}
                  onPressPrivacyLink={() => openResource(ResourceType.DATA_PRIVACY)}
                />
              </SaveLock>
            </ScrollView.Waypoint>
            <LiveRegion style={!!error && styles.error}>
              <FormError error={error} formErrorTestId="registration-error-text" style={styles.errorText} />
            </LiveRegion>
            <ButtonGroup>
              <RequestButton
                type="primary"
                requestButtonTestId="customer-signup-submit-button"
                buttonText={translateTemplate`Sign up`}
                accessibilityLabel={translateTemplate`Submits your registration form`}
                accessibilityHint={translateTemplate`Tap to submit your registration`}
                status={status}
                onPress={() => signUp(scrollTo)}
              />
            </ButtonGroup>
          </>
        )}
      </ScrollView>
    </Screen>
  )
}

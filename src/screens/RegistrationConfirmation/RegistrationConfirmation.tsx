/*
 * Renders the page that follows a successful registration: two fixed lines, an optional line about
 * club points, and a login button. The route parameters feed both ends of it, since isOcl selects
 * the club line and email is handed to the sign-in. Pressing the button runs three steps in order:
 * check that the screen still has focus, go back on the parent navigator, start the login. All
 * three happen synchronously within the press.
 */
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { Button } from '@/components/Button/Button'
import { ButtonGroup } from '@/components/ButtonGroup/ButtonGroup'
import { ConfirmationScreen } from '@/components/ConfirmationScreen/ConfirmationScreen'
import { Text } from '@/components/Text/Text'
import type { RouteParams } from '@/navigation/service/routeParams'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { useLocalisation } from '@/regional/locales'
import { StoreCountry } from '@/regional/regionConfig'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { useAuthentication } from '@/utils/authentication'

/**
 * Both props and their contents are optional. Without params the club text falls back to the
 * version for shoppers who have not joined, and the login starts without an email.
 */
type RegistrationConfirmationProps = {
  route?: { params?: Partial<RouteParams['Authentication:RegistrationConfirmation']> }
  navigation?: { getParent(): { goBack(): void } | undefined }
}

const text = { marginBottom: Spacing.L, textAlign: 'center' } as const

/** Returns the text about the new account's Orchard Club membership. */
function useClubText(hasJoined = false): string | undefined {
  // Both hooks run before the first branch, so their order stays the same on each render whatever
  // the flag says.
  const isClubIncluded = useFeatureEnabled(DecisionKeys.ENABLE_OCL_AUTO_ENROL)
  const { countryCode } = useLocalisation().locales
  if (isClubIncluded) {
    // With automatic enrolment the route's isOcl value plays no part. A GB shopper reads about the
    // 300 points, and for another country the result is undefined, which leaves the line out.
    return countryCode === StoreCountry.GB
      ? translateTemplate`Here's 300 points to get you started with Orchard Club.`
      : undefined
  }
  return hasJoined
    ? translateTemplate`Looks like you also registered for Orchard Club. Great! Here's 300 points to get you started.`
    : translateTemplate`Also, don't forget to join Orchard Club to start earning points. We'll convert your points to coupons for you to spend.`
}

/** Welcomes a shopper who has registered, then returns to the previous screen and starts the sign-in. */
export function RegistrationConfirmation({ route, navigation }: RegistrationConfirmationProps) {
  // A missing isOcl arrives as undefined, which triggers the default of false in useClubText.
  const { email, isOcl } = route?.params ?? {}
  const { initLogin } = useAuthentication()
  const clubText = useClubText(isOcl)

  // This is a function to call at press time. Calling it during render would give an answer that
  // is out of date by the second press.
  const isOpen = useFocusCheck()
  const logIn = () => {
    // The second of two quick presses must not close what lies beneath.
    if (!isOpen()) return
    // Going back on the parent leaves the whole nested navigator, not just its top screen. If
    // there is no parent, nothing closes but the login still starts.
    navigation?.getParent()?.goBack()
    // This must not be deferred: a browser opens the sign-in window only in direct response to a press.
    void initLogin(email)
  }

  return (
    <ConfirmationScreen
      analyticsName="Registration Confirmation"
      screenTestId="registration-confirmation"
      title={translateTemplate`Account Created`}
      titleAccessibilityLabel={translateTemplate`Successfully registered for an account`}
      titleAccessibilityHint={translateTemplate`Successfully registered for an account`}
      footer={
        <ButtonGroup>
          <Button
            type="primary"
            textTestId="registration-confirmation-login-label"
            text={translateTemplate`Log in`}
            accessibilityLabel={translateTemplate`Log in`}
            accessibilityHint={translateTemplate`Tap to navigate to the log in screen`}
            onPress={logIn}
          />
        </ButtonGroup>
      }
    >
      {[
        translateTemplate`Your Fernhall account is ready. Log in now to track orders, manage subscriptions, edit your saved addresses and loads more.`,
        translateTemplate`Click the button below to log in and begin using your account.`,
        clubText,
      ].map(
        (line) =>
          line && (
            <Text
              key={line}
              textTestId="registration-confirmation-text"
              display="dark"
              accessibilityHint={line}
              style={text}
            >
              {line}
            </Text>
          ),
      )}
    </ConfirmationScreen>
  )
}

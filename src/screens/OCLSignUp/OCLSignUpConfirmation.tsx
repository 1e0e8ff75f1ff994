/*
 * Confirms the sign-up and offers a single way on: signing out and logging in again. SignOutButton
 * calls signInAgain through onSignOut, which first closes the sign-up flow and then starts the
 * login. The two paragraphs of text are rendered from one list, with each text serving as its own
 * key, so they have to differ.
 */
import { ButtonGroup } from '@/components/ButtonGroup/ButtonGroup'
import { ConfirmationScreen } from '@/components/ConfirmationScreen/ConfirmationScreen'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { SignOutButton } from '@/smart-components/SignOutButton/SignOutButton'
import { Spacing } from '@/theme/sizes'
import { useAuthentication } from '@/utils/authentication'

const picture = require('../../../assets/images/graphics/graphic-6.svg')

/**
 * These texts are functions so that they are translated on each render, not once when the module
 * loads. The \n sets the line break, so a translation decides its own.
 */
const title = () => translateTemplate`Welcome to\nOrchard Club!`
const cardText = () => translateTemplate`We've set up your card\nand added your bonus 300 points`
const signOutText = () =>
  translateTemplate`In order to start using your card, we just need to sign you out of your account and log you back in.`

type OCLSignUpConfirmationProps = {
  /**
   * Optional at both steps: without a navigation prop or a parent navigator nothing is closed, but
   * the login still starts.
   */
  navigation?: { getParent(): { goBack(): void } | undefined }
}

/** Welcomes a new member and asks them to sign in again, because the card arrives with the next sign-in. */
export function OCLSignUpConfirmation({ navigation }: OCLSignUpConfirmationProps) {
  // The login is started by hand because signing out alone would leave the shopper without the new
  // card.
  const { initLogin } = useAuthentication()
  const signInAgain = () => {
    // The whole flow closes.
    navigation?.getParent()?.goBack()
    // Not awaited: the button's callback returns at once, while the login carries on.
    void initLogin()
  }

  return (
    <ConfirmationScreen
      analyticsName="OCL Confirmation"
      screenTestId="ocl-sign-up-confirmation"
      title={title()}
      titleAccessibilityLabel={title()}
      titleAccessibilityHint={translateTemplate`Successfully signed up for Orchard Club`}
      picture={picture}
      footer={
        <ButtonGroup>
          <SignOutButton
            buttonType="primary"
            accessibilityLabel={translateTemplate`Sign out`}
            accessibilityHint={translateTemplate`Tap to sign out and navigate to the log in screen`}
            onSignOut={signInAgain}
          />
        </ButtonGroup>
      }
    >
      {[cardText(), signOutText()].map((text) => (
        <Text
          key={text}
          textTestId="ocl-sign-up-confirmation-text"
          display="dark"
          accessibilityHint={text}
          style={{ marginBottom: Spacing.L, textAlign: 'center' }}
        >
          {text}
        </Text>
      ))}
    </ConfirmationScreen>
  )
}

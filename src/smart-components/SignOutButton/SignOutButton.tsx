/*
 * Renders a button that signs the current account out. A press turns the loader on and calls
 * `logout`; success hands over to `onSignOut`, while failure turns the loader off again and
 * notifies the shopper.
 */
import { useState } from 'react'
import { Button, type ButtonProps } from '@/components/Button/Button'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { translateTemplate } from '@/regional/translation'
import { useAuthentication } from '@/utils/authentication'

type SignOutButtonProps = {
  buttonType?: ButtonProps['type']
  /** Called once the shopper is signed out. The button stays busy, as it is about to leave the screen. */
  onSignOut?: () => void
  accessibilityLabel?: string
  accessibilityHint?: string
}

export function SignOutButton({ buttonType = 'danger', onSignOut, ...rest }: SignOutButtonProps) {
  const { logout } = useAuthentication()
  const notifyFailure = useNotifyFailure()
  const [isSigningOut, setSigningOut] = useState(false)

  const signOut = () => {
    setSigningOut(true)
    // Both handlers go to one `then`, so an error thrown by `onSignOut` is not taken for a failed
    // sign-out, as it would be with a `catch` chained after it.
    logout().then(
      () => onSignOut?.(),
      () => {
        setSigningOut(false)
        notifyFailure()
      },
    )
  }

  return (
    <Button
      type={buttonType}
      touchableTestId="sign-out-button"
      textTestId="sign-out-button-label"
      text={translateTemplate`Sign out`}
      showLoader={isSigningOut}
      accessibilityLabel={rest.accessibilityLabel ?? translateTemplate`Sign out`}
      accessibilityHint={rest.accessibilityHint ?? translateTemplate`Tap to sign out the current account`}
      onPress={signOut}
    />
  )
}

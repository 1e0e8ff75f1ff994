import { useState } from 'react'
import { Button, type ButtonProps } from '@/components/Button/Button'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { FontStyle } from '@/theme/typeScale'
import { useAuthentication } from '@/utils/authentication'

type SignOutButtonProps = {
  buttonType?: ButtonProps['type']
  /** Once the shopper is signed out. The button stays busy: it is about to leave the screen. */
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
      showLoader={isSigningOut}
      accessibilityLabel={rest.accessibilityLabel ?? translateTemplate`Sign out`}
      accessibilityHint={rest.accessibilityHint ?? translateTemplate`Tap to sign out the current account`}
      onPress={signOut}
    >
      <Text textTestId="sign-out-button-label" fontStyle={FontStyle.BUTTON} display="light">
        {translateTemplate`Sign out`}
      </Text>
    </Button>
  )
}

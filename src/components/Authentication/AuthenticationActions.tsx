/*
 * Renders up to two buttons, one above the other, and an optional element below them. It holds no
 * state: handlers and loading flags come from the caller, and each press goes straight to the
 * matching handler. The presence of the sign-up handler also decides how prominent the login
 * button looks.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Button } from '../Button/Button'
import { ButtonGroup } from '../ButtonGroup/ButtonGroup'

export type AuthenticationActionsProps = {
  /** Each button is shown only if it has a handler. */
  onPressSignUp?(): void
  onPressLogin?(): void
  signUpIsLoading?: boolean
  loginIsLoading?: boolean
  /**
   * Affects the sign-up button only, which stays in view but disabled. To remove it, leave out
   * `onPressSignUp`.
   */
  disableRegistration?: boolean
  /** Under the buttons. */
  tertiaryAction?: ReactNode
}

/**
 * Prefix of the test ids of both buttons and their labels, so a change here reaches all four.
 */
const id = 'authentication-prompt-actions'

const styles = StyleSheet.create({
  signUp: { marginBottom: Spacing.M },
  tertiary: { alignItems: 'center', marginTop: Spacing.M, marginHorizontal: SPACING_OUTSIDE },
})

/** The buttons to sign in and to register. */
export function AuthenticationActions(props: AuthenticationActionsProps) {
  const { onPressSignUp, onPressLogin, tertiaryAction } = props
  // The first button shown is the primary one. With both handlers, sign-up is primary and login
  // secondary; with `onPressLogin` alone, login becomes primary.
  return (
    <>
      {onPressSignUp && (
        <ButtonGroup style={styles.signUp}>
          <Button
            type="primary"
            disabled={props.disableRegistration}
            showLoader={props.signUpIsLoading}
            accessibilityLabel={translateTemplate`Tap to create an account`}
            accessibilityHint={translateTemplate`Creates an account with Fernhall`}
            touchableTestId={`${id}-create-account-button`}
            textTestId={`${id}-create-account-label`}
            text={translateTemplate`Create account`}
            onPress={onPressSignUp}
          />
        </ButtonGroup>
      )}
      {onPressLogin && (
        <ButtonGroup>
          <Button
            type={onPressSignUp ? 'secondary' : 'primary'}
            showLoader={props.loginIsLoading}
            accessibilityLabel={translateTemplate`Tap to log in`}
            accessibilityHint={translateTemplate`Log in with the inputted email`}
            touchableTestId={`${id}-login-button`}
            textTestId={`${id}-login-label`}
            text={translateTemplate`Sign in`}
            onPress={onPressLogin}
          />
        </ButtonGroup>
      )}
      {tertiaryAction && <View style={styles.tertiary}>{tertiaryAction}</View>}
    </>
  )
}

/*
 * Shows a logo, a title and a description above two buttons, one for registration and one for
 * login. The component keeps no state and does not navigate: each press goes straight to the
 * callback from its parent. The labels are passed as `Text` children, so that each can carry its
 * own accessibility label and hint.
 */
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Button } from '../../Button/Button'
import { ButtonGroup } from '../../ButtonGroup/ButtonGroup'
import { Text } from '../../Text/Text'
import { AccountLogo } from '../AccountLogo/AccountLogo'

/**
 * Both are required, since the prompt has no behaviour of its own to fall back on.
 */
type AccountAuthenticationPromptProps = { onPressRegistration(): void; onPressLogin(): void }

/**
 * Prefix of the test ids below, so changing it renames them all, for example
 * "account-authentication-prompt-login-label".
 */
const id = 'account-authentication-prompt'

const styles = StyleSheet.create({
  body: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.L },
  title: { marginTop: Spacing.M, marginBottom: Spacing.S, textAlign: 'center' },
  description: { textAlign: 'center' },
})

/**
 * A function, so the text is translated during each render and not once when the module loads. It
 * serves as both the visible text and the accessibility hint, which keeps the two the same.
 */
const description = () =>
  translateTemplate`Track your online orders and sign up for our Orchard Club scheme to receive rewards and exclusive offers`

/** Invites a guest to sign in or register. */
export const AccountAuthenticationPrompt = (props: AccountAuthenticationPromptProps) => (
  <>
    <View style={styles.body}>
      <AccountLogo />
      <Text fontStyle={FontStyle.EXTRA_LARGE} textTestId={`${id}-overview-title`} style={styles.title}>
        {translateTemplate`Making it easier to shop`}
      </Text>
      <Text
        textTestId={`${id}-description`}
        accessibilityLabel={translateTemplate`Earn exclusive rewards when you register`}
        accessibilityHint={description()}
        style={styles.description}
      >
        {description()}
      </Text>
    </View>
    <ButtonGroup>
      <Button
        type="secondary"
        touchableTestId={`${id}-create-account-touchable`}
        onPress={props.onPressRegistration}
      >
        <Text
          fontStyle={FontStyle.BUTTON}
          display="light"
          textTestId={`${id}-create-account-label`}
          accessibilityLabel={translateTemplate`Sign up`}
          accessibilityHint={translateTemplate`Tap to navigate to the sign up screen`}
        >
          {translateTemplate`Sign up`}
        </Text>
      </Button>
      <Button type="primary" touchableTestId={`${id}-login-touchable`} onPress={props.onPressLogin}>
        <Text
          fontStyle={FontStyle.BUTTON}
          display="light"
          textTestId={`${id}-login-label`}
          accessibilityLabel={translateTemplate`Log in`}
          accessibilityHint={translateTemplate`Tap to navigate to the log in screen`}
        >
          {translateTemplate`Log in`}
        </Text>
      </Button>
    </ButtonGroup>
  </>
)

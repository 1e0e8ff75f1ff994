/*
 * Offers sign-in and registration, and moves on to the checkout without a further press once the
 * shopper is signed in. The buttons only begin the login or registration, and their results are
 * not read here. Instead, the handover hook listens for the `userLoggedIn` event, starts the
 * checkout and replaces this screen.
 */
import { StyleSheet, View } from 'react-native'
import { AuthenticationActions } from '@/components/Authentication/AuthenticationActions'
import { AuthenticationScreen } from '@/components/Authentication/AuthenticationScreen'
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage'
import { Logo } from '@/components/Logo/Logo'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { useIsDark } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useAuthentication } from '@/utils/authentication'
import { useCheckoutHandover } from './useCheckoutHandover'

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  logo: { marginBottom: Spacing.L },
  title: { textAlign: 'center' },
})

/** Shown between the basket and the checkout when the shopper is not signed in. */
export function AuthenticationPrompt() {
  const { initLogin, initRegistration, loading } = useAuthentication()
  // `tryAgain` is undefined unless a start has failed, so its presence decides which footer is
  // shown. A new attempt clears the failure, which brings the buttons back, with the login button
  // loading until the request ends.
  const { isStarting, tryAgain } = useCheckoutHandover()
  const isDark = useIsDark()
  return (
    <AuthenticationScreen
      analyticsName="Order Details"
      authScreenTestId="authentication-prompt-screen"
      footer={
        tryAgain ? (
          <ErrorMessage onAction={tryAgain} />
        ) : (
          <AuthenticationActions
            onPressSignUp={() => void initRegistration()}
            onPressLogin={() => void initLogin()}
            loginIsLoading={loading || isStarting}
          />
        )
      }
    >
      <View style={styles.content}>
        <Logo size={55} mode={isDark ? 'light' : 'dark'} style={styles.logo} />
        <Text fontStyle={FontStyle.HEADING_THREE} accessibilityRole="header" style={styles.title}>
          {translateTemplate`Secure checkout`}
        </Text>
      </View>
    </AuthenticationScreen>
  )
}

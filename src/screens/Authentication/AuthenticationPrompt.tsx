import { StyleSheet, View } from 'react-native'
import { AuthenticationActions } from '@/components/Authentication/AuthenticationActions'
import { AuthenticationScreen } from '@/components/Authentication/AuthenticationScreen'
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
  const { isStarting, hasFailed } = useCheckoutHandover()
  const isDark = useIsDark()
  return (
    <AuthenticationScreen
      analyticsName="Order Details"
      authScreenTestId="authentication-prompt-screen"
      error={hasFailed ? translateTemplate`Something went wrong` : undefined}
      footer={
        <AuthenticationActions
          onPressSignUp={() => void initRegistration()}
          onPressLogin={() => void initLogin()}
          loginIsLoading={loading || isStarting}
        />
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

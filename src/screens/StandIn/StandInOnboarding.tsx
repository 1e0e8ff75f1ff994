/*
 * Shows a logo, a heading and one button in the middle of a page; pressing the button marks
 * onboarding as completed and then swaps this route for the main tabs.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Logo } from '@/components/Logo/Logo'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { MainStackScreens } from '@/navigation/service/routes'
import { setOnboardingCompleted } from '@/regional/onboarding'
import { translateTemplate } from '@/regional/translation'
import { useIsDark } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/**
 * Just `replace` is asked of the navigator, so a plain object with that method is enough to render
 * the page.
 */
type Props = { navigation: { replace(route: string): void } }

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.L, padding: Spacing.L },
})

/** Welcomes and lets in; the pages that ask for permissions are still missing. */
export const StandInOnboarding = ({ navigation }: Props) => (
  <Screen analyticsName={null} screenTestId="stand-in-onboarding">
    <View style={styles.page}>
      <Logo mode={useIsDark() ? 'light' : 'dark'} />
      <Text fontStyle={FontStyle.HEADING_ONE} accessibilityRole="header">
        {translateTemplate`Welcome`}
      </Text>
      <View>
        <Button
          type="primary"
          text={translateTemplate`Start shopping`}
          touchableTestId="stand-in-onboarding-done"
          onPress={() => {
            // Nothing is awaited here, so the tabs open without waiting for any result of this
            // call.
            setOnboardingCompleted()
            // Replacing takes this page out of the history, so going back from the tabs does not
            // lead to the welcome again.
            navigation.replace(MainStackScreens.MAIN_TABS)
          }}
        />
      </View>
    </View>
  </Screen>
)

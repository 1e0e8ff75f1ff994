import { ScrollView, StyleSheet, View } from 'react-native'
import { Image } from '@/components/Image/Image'
import { SplitBackgroundScreen } from '@/components/SplitBackgroundScreen/SplitBackgroundScreen'
import { SuccessAnimation } from '@/components/SuccessAnimation/SuccessAnimation'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { SignOutButton } from '@/smart-components/SignOutButton/SignOutButton'
import { Colours } from '@/theme/colours'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useAuthentication } from '@/utils/authentication'

const picture = require('../../../assets/images/graphics/graphic-6.svg')

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: Spacing.M },
  animation: { marginBottom: Spacing.S },
  title: { marginBottom: Spacing.M, textAlign: 'center' },
  text: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.L, textAlign: 'center' },
  // Gives way on a small screen.
  gap: { flexShrink: 1, height: Spacing.XXL },
  room: { flexGrow: 1, flexShrink: 1, minHeight: 140, marginHorizontal: SPACING_OUTSIDE },
  picture: { flex: 1 },
  button: { marginHorizontal: SPACING_OUTSIDE, marginVertical: Spacing.M },
})

const title = () => translateTemplate`Welcome to\nOrchard Club!`
const cardText = () => translateTemplate`We've set up your card\nand added your bonus 300 points`
const signOutText = () =>
  translateTemplate`In order to start using your card, we just need to sign you out of your account and log you back in.`

type OCLSignUpConfirmationProps = {
  navigation?: { getParent(): { goBack(): void } | undefined }
}

/** Welcomes a new member. The card comes with the next sign-in, so it asks for that. */
export function OCLSignUpConfirmation({ navigation }: OCLSignUpConfirmationProps) {
  const { initLogin } = useAuthentication()
  const signInAgain = () => {
    // The whole flow closes.
    navigation?.getParent()?.goBack()
    void initLogin().catch(() => undefined)
  }

  return (
    <SplitBackgroundScreen
      analyticsName="OCL Confirmation"
      splitBackgroundScreenTestId="ocl-sign-up-confirmation"
      topBackgroundColor={Colours.MINT_75_TINT}
      bottomBackgroundColor={Colours.MINT}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <SuccessAnimation testID="ocl-sign-up-confirmation-icon" style={styles.animation} />
        <Text
          textTestId="ocl-sign-up-confirmation-title"
          fontStyle={FontStyle.HEADING_ONE}
          display="dark"
          accessibilityRole="header"
          accessibilityLabel={title()}
          accessibilityHint={translateTemplate`Successfully signed up for Orchard Club`}
          style={styles.title}
        >
          {title()}
        </Text>
        {[cardText(), signOutText()].map((text) => (
          <Text
            key={text}
            textTestId="ocl-sign-up-confirmation-text"
            display="dark"
            accessibilityHint={text}
            style={styles.text}
          >
            {text}
          </Text>
        ))}
        <View style={styles.gap} />
        <View style={styles.room}>
          <Image
            source={picture}
            resizeMode="contain"
            imageTestID="ocl-sign-up-confirmation-image"
            accessibilityIgnoresInvertColors
            style={styles.picture}
          />
        </View>
        <View style={styles.button}>
          <SignOutButton
            buttonType="primary"
            accessibilityLabel={translateTemplate`Sign out`}
            accessibilityHint={translateTemplate`Tap to sign out and navigate to the log in screen`}
            onSignOut={signInAgain}
          />
        </View>
      </ScrollView>
    </SplitBackgroundScreen>
  )
}

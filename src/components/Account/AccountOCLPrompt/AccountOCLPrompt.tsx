/*
 * Stacks the scheme's logo, its list of benefits and one button that leads to more information. It
 * does not check whether the shopper is a member, so the parent must decide when to show it and
 * what the press opens.
 */
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Button } from '../../Button/Button'
import { OCLBenefitsList } from '../../OCL/OCLBenefitsList/OCLBenefitsList'
import { OCLLogo } from '../../OCL/OCLLogo/OCLLogo'

/**
 * The button gets its side margins here, while the logo and the list are placed without any from
 * this component.
 */
const styles = StyleSheet.create({
  logo: { marginBottom: Spacing.L },
  button: { marginTop: Spacing.M, marginHorizontal: SPACING_OUTSIDE },
})

/** Presents the loyalty programme to shoppers who have not joined it. */
export const AccountOCLPrompt = ({ onPressOCLCta }: { onPressOCLCta(): void }) => (
  <>
    <OCLLogo style={styles.logo} />
    <OCLBenefitsList />
    <View style={styles.button}>
      <Button
        touchableTestId="account-ocl-cta-touchable"
        textTestId="account-ocl-cta-label"
        text={translateTemplate`Find out more`}
        accessibilityLabel={translateTemplate`Tap to find out more about OCL`}
        accessibilityHint={translateTemplate`Navigate to a screen with more OCL information`}
        onPress={onPressOCLCta}
      />
    </View>
  </>
)

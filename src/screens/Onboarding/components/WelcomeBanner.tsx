import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { trackWelcomeBannerTap } from '@/analytics/tracking/onboarding'
import { useCmsWelcomeBannerQuery } from '@/backend/documents/cmsWelcomeBanner.generated'
import { PromotionalBanner } from '@/components/PromotionalBanner/PromotionalBanner'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { useLogger } from '@/utils/log'

const styles = StyleSheet.create({
  banner: { marginBottom: Spacing.M },
  // Reserves the height of two titles and the code, so that the picture above does not move. A grey placeholder would
  // stand out too much here.
  expected: {
    justifyContent: 'center',
    minHeight: 4 * Spacing.S + 2 * LineHeight.SMALL + LineHeight.LARGE + 2 * Spacing.XS + 4,
    opacity: 0.3,
  },
})

/** Shows a new shopper's discount code. Onboarding continues even if the code cannot be loaded. */
export function WelcomeBanner() {
  const { data, loading, error } = useCmsWelcomeBannerQuery()
  const { warn } = useLogger()
  const errorMessage = error?.message
  useEffect(() => {
    if (errorMessage === undefined) return
    warn({
      scope: 'Onboarding',
      message: 'Failed to retrieve welcome discount code',
      meta: { errorMessage },
    })
  }, [errorMessage, warn])

  const { title, subtitle, buttonText, promotionalCode, accessibilityDescription, isEnabled } =
    data?.cmsWelcomeBanner ?? {}
  return (
    <PromotionalBanner
      promotionalBannerTestId="welcome-code-banner"
      titleText={title ?? ''}
      title2Text={subtitle ?? ''}
      buttonText={buttonText ?? ''}
      promotionalCode={promotionalCode ?? ''}
      accessibilityDescription={accessibilityDescription ?? ''}
      isEnabled={isEnabled === true && !error}
      loading={loading}
      onButtonPress={trackWelcomeBannerTap}
      backgroundColor={Colours.MINT}
      textColor={Colours.DARK_GREEN}
      buttonColor={Colours.MINT_75_TINT}
      borderColor={Colours.MINT_75_TINT}
      buttonTextColor={Colours.DARK_GREEN}
      containerStyles={[styles.banner, loading && styles.expected]}
    />
  )
}

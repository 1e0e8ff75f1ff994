import { useEffect } from 'react'
import { trackWelcomeBannerTap } from '@/analytics/tracking/onboarding'
import { useCmsWelcomeBannerQuery } from '@/backend/documents/cmsWelcomeBanner.generated'
import { PromotionalBanner } from '@/components/PromotionalBanner/PromotionalBanner'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { useLogger } from '@/utils/log'

/** The code that a new shopper starts with. Without it the welcome goes on all the same. */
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
      buttonColor={Colours.MINT_75_TINT}
      borderColor={Colours.MINT_75_TINT}
      buttonTextColor={Colours.DARK_GREEN}
      containerStyles={{ marginBottom: Spacing.M }}
    />
  )
}

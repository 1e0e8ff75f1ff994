/*
 * Builds the full slide list from the sign-in, loyalty, experiment and language state, lets
 * chooseSlides pick from it, and stores the result once that promise resolves.
 */
import { useEffect, useState } from 'react'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { trackViewScreen } from '@/analytics/track'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { useTranslation } from '@/regional/useTranslation'
import { useAuthentication } from '@/utils/authentication'
import { chooseSlides } from './chooseSlides'
import { getOnboardingSlides, type OnboardingSlideData } from './onboardingSlides'

/**
 * Returns the slides for the current shopper, and chooses them again when the shopper changes. The list is empty until
 * the permissions are known.
 */
export function useOnboardingSlides(): OnboardingSlideData[] {
  // Reduced to a boolean so that a new user object for a shopper who is still signed in does not
  // run the effect again.
  const isLoggedIn = Boolean(useAuthentication().user)
  const { hasOCL } = useLoyalty()
  const isProvisional = useFeatureEnabled(DecisionKeys.PROVISIONAL_NOTIFICATIONS)
  const { t7e } = useTranslation()
  const [slides, setSlides] = useState<OnboardingSlideData[]>([])

  useEffect(() => {
    let isLatest = true
    const all = getOnboardingSlides(t7e, isLoggedIn, isProvisional, hasOCL)
    void chooseSlides(all, isProvisional).then((chosen) => {
      // An earlier choice can finish after a newer one has started. It must then be neither
      // tracked nor stored, or it would replace the newer list.
      if (!isLatest) return
      trackViewScreen(`Onboarding - ${chosen[0]?.title}`)
      setSlides(chosen)
    })
    // Runs before the next effect and on unmount, which marks the pending choice as outdated.
    return () => void (isLatest = false)
  }, [t7e, isLoggedIn, isProvisional, hasOCL])

  return slides
}

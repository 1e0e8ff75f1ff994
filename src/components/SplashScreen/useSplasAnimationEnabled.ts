import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'

/** Tells whether the logo on the splash screen moves. */
export const useSplasAnimationEnabled = () => ({
  isSplashAnimationEnabled: useFeatureEnabled(DecisionKeys.ENABLE_SPLASH_ANIMATION),
})

import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'

/** Tells whether joining the club starts on a page of the content service instead of the app's own. */
export const useNewOclLandingPageEnabled = () => ({
  isNewOclLandingPageEnabled: useFeatureEnabled(DecisionKeys.COMPOSER_OCL_LANDING_PAGE),
})

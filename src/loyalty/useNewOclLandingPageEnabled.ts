import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'

/** Whether the content service lays out the page on which a shopper joins the club. */
export const useNewOclLandingPageEnabled = () => ({
  isNewOclLandingPageEnabled: useFeatureEnabled(DecisionKeys.COMPOSER_OCL_LANDING_PAGE),
})

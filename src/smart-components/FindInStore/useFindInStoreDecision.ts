import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'

/** Tells whether a product page offers to look for the product in stores. */
export const useFindInStoreDecision = () => ({
  isFindInStoreEnabled: useFeatureEnabled(DecisionKeys.FIND_IN_STORE),
})

import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'

/** Tells whether a product page offers its bundle. */
export const useProductBundlesDecision = () => ({
  isProductBundlesEnabled: useFeatureEnabled(DecisionKeys.PRODUCT_BUNDLES),
})

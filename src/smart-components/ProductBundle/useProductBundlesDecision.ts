import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'

/** Whether the product page offers what is often bought together. */
export const useProductBundlesDecision = () => ({
  isProductBundlesEnabled: useFeatureEnabled(DecisionKeys.PRODUCT_BUNDLES),
})

import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'

/** Tells whether the shop tab is called "Search" and has the new icon. */
export const useNewShopTabIconTextEnabled = () => ({
  isNewShopTabIconTextEnabled: useFeatureEnabled(DecisionKeys.NEW_SHOP_TAB_ICON_TITLE_ENABLED),
})

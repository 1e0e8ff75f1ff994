export { analyticsEvent, handleAnalyticsEvent } from '@/analytics/composerEvents'

/** The names of the widgets' analytics events. `analyticsEvent` prefixes them with the layout's name. */
export const AnalyticsEvents = {
  TAP_TOP_BRAND: 'tap_top_brand',
  TAP_TOP_CATEGORY: 'tap_top_category',
  TAP_TRENDING_CATEGORY: 'tap_trending_category',
  TAP_GLOBAL_USE_CODE: 'tap_global_use_code',
  TAP_GLOBAL_TNC: 'tap_global_tnc',
  TAP_GLOBAL_USE_IN_STORE: 'tap_global_use_in_store',
  TAP_HERO_BANNER: 'tap_hero_banner',
  TAP_CAROUSEL_BANNER: 'tap_carousel_banner',
  TAP_NAV_CAROUSEL_BANNER: 'tap_nav_carousel_banner',
  TAP_SHARE: 'tap_share',
  TAP_USE_IN_STORE: 'tap_use_in_store',
  TAP_USE_CODE: 'tap_use_code',
  TAP_MANAGE_REWARDS: 'tap_manage_rewards',
  BASKET_ADD_TO_CART_CUSTOM: 'add_to_cart_custom',
} as const

/**
 * Keys of the feature flags, exactly as the experiments service holds them ("spash" and mixed dashes included).
 */
export const DecisionKeys = {
  /** Social-proof bubbles on the product page: first design, second design, or none */
  PDP_SOCIAL_PROOF_2: 'mob-1634__enable_social_proof_on_pdp_-_phase_2',
  /** Social-proof bubbles on listing tiles */
  PLP_SOCIAL_PROOF_ENABLED: 'mob-768__enable-social-proof-bubbles-plp',
  /** The notify-me button on out-of-stock products in listings, product lists, the basket action sheet, favourites, guided-selling results and promotion pages */
  NOTIFY_ME_WHEN_AVAILABLE_ENABLED: 'mob-741__notify_me_when_available',
  /** Barcode-scanner button in the search input */
  BARCODE_SCANNER_ENABLED: 'enable-barcode-scanner',
  /** Product bundles on the product page */
  PRODUCT_BUNDLES: 'mob-1130__enable_pdp_bundles',
  /** Recommendations below the basket */
  BASKET_RECOMMENDATIONS_ENABLED: 'enable-basket-recommendations',
  /** Place of the basket summary and total */
  BASKET_MOVE_TOTALS_TO_BOTTOM: 'mob-1582__enable_basket_move_totals_to_bottom',
  /** The notify-me form asks for push permission first */
  NOTIFY_ME_PUSH_SUBSCRIPTION: 'mob-741__enable_notify_me_push_subscription',
  /** The Leafline tab button; Leafline content suggestions in search */
  LEAFLINE_TAB_ENABLED: 'mob-1720__enable_leafline_tab',
  HIDE_GUEST_CHECKOUT_ENABLED: 'mob-1996__enable_hide_guest_checkout',
  /** Title and icon of the browse tab */
  NEW_SHOP_TAB_ICON_TITLE_ENABLED: 'mob-1847__enable_new_shop_tab_icon_title',
  /** Design of the search-suggestion rows */
  SEARCH_SUGGESTIONS_ICON_CHANGES: 'mob-1580__enable_search_suggestions_icon_changes',
  /** The customer-messaging SDK switched on or off at start; the messaging identity of a guest in checkout */
  ENABLE_BRAZE_SDK: 'mob-1550__enable_braze_sdk',
  /** Find-in-store button on the product page */
  FIND_IN_STORE: 'mob-735__enable_find_in_store_on_pdp',
  /** Compact upsell carousel in the basket and its place */
  ENABLE_BASKET_UPSELL_CAROUSEL_COMPACT: 'mob-2063__enable_basket_upsell_carousel_compact',
  /** Further personalised carousels on the product page */
  ENABLE_PDP_2_MORE_P13N_CAROUSELS: 'mob-2035__enable_pdp_2_more_p13n_carousels',
  /** The update-prompt screen after start */
  UPDATE_ENCOURAGER: 'mob-670__enable_update_encourager',
  /** Charity donation block in the basket */
  CHARITY_DONATION: 'mob-772__charity_donation',
  /** The spin-the-wheel game can be played */
  SPIN_THE_WHEEL: 'mob-780__spin_the_wheel',
  /** Click-and-collect selectable in checkout */
  CHECKOUT_CLICK_COLLECT: 'mob-936__checkout_click_collect',
  DELETE_ACCOUNT: 'mob-1169__delete_account',
  /** Onboarding slides and early permission set-up */
  PROVISIONAL_NOTIFICATIONS: 'mob-1127__provisional_notifications',
  /** The hidden developer menu reachable from settings */
  SECRET_DEV_MENU: 'mob-718__secret_dev_menu',
  /** The feedback prompt after app opens; the feedback entry of the help centre */
  USABILLA_REVIEW: 'mob-477__usabilla_review_native',
  /** Region choice before onboarding; fetching the site locations at first start */
  ENABLE_NL_APP: 'mob-600__enable_nl_app',
  /** E-mail verification pages after sign-in and registration */
  EMAIL_VERIFICATION_PAGE_ENABLED: 'mob-2232__enable_email_verification_page',
  /** Loyalty auto-enrolment in registration */
  ENABLE_OCL_AUTO_ENROL: 'mob-2297__enable_ocl_auto_enrol',
  /** Animated logo on the splash screen */
  ENABLE_SPLASH_ANIMATION: 'mob-2413__enable_spash_animation',
  /** Help-centre categories open composer pages */
  COMPOSER_ENABLED: 'mob-915__enable_composer_help_centre_poc',
  COMPOSER_ACCOUNT_ENABLED: 'mob-878__enable_me_tab_on_composer',
  /** Composer landing page at the start of the loyalty sign-up */
  COMPOSER_OCL_LANDING_PAGE: 'mob-1201__enable_ocl_landing_page_on_composer',
  COMPOSER_HOME_ENABLED: 'mob-2009__enable_home_on_composer',
  COMPOSER_FOOD_DRINK_LANDING_ENABLED: 'mob-2240__enable_food_cdp_linking',
  COMPOSER_SHOP_ENABLED: 'mob-2021__enable_shop_on_composer',
  /** Paying through the web payment page instead of the native drop-in */
  ENABLE_WEB_PAYMENT: 'mob-2506__enable_web_payment',
} as const

export type DecisionKey = (typeof DecisionKeys)[keyof typeof DecisionKeys]

/** A variation's key is the flag's key followed by one of these. */
export const DecisionVariationKeys = {
  VARIATION_ENABLED: '__variation',
  VARIATION_1_ENABLED: '__variation1',
  VARIATION_2_ENABLED: '__variation2',
  VARIATION_DISABLED: '__control',
} as const

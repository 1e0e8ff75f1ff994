/**
 * The route names that navigators register and navigation states carry, odd spellings included. Always use these
 * constants instead of string literals.
 */
export const MainStackScreens = {
  AUTHENTICATION: 'Authentication',
  CUSTOMER_REGISTRATION: 'CustomerRegistration',
  CHECKOUT: 'Checkout',
  DELIVERY_INFORMATION_MODAL: 'DeliveryInformationModal',
  FIND_IN_STORE: 'FindInStore',
  HELP_CENTER: 'HelpCentre',
  IMAGE_CAROUSEL_MODAL: 'ImageCarouselModal',
  MAIN_TABS: 'MainTabs',
  MESSAGES: 'Messages',
  ONBOARDING: 'Onboarding',
  PROMOTION_LANDING: 'PromotionLanding',
  RESOURCE: 'Resource',
  REVIEWS: 'Reviews',
  SUBMIT_REVIEW: 'SubmitReview',
  OCL_SIGN_UP: 'OCLSignUp',
  SECRET_DEV_MENU: 'SecretDevMenu',
  STORE_INFORMATION: 'StoreInformation',
  STORE_LOCATOR: 'StoreLocator',
  WEBVIEW_FEEDBACK: 'WebviewFeedback',
  SPIN_THE_WHEEL: 'SpinTheWheel',
  UPDATE_ENCOURAGER: 'UpdateEncourager',
  STORYBOOK: 'Storybook',
  CQA: 'CustomerQualityAssurance',
  OUTOFSTOCK: 'OutofStock',
  PROMOTIONAL_CODES: 'PromotionalCodes',
  PROMOTIONAL_OVERLAY: 'PromotionalOverlay',
  BARCODE_SCANNER: 'BarcodeScanner',
  BARCODE_SCANNER_INFO: 'BarcodeScannerInfo',
  COMPOSER_PREVIEW: 'ComposerPreview',
  COMPOSER_PLAYGROUND: 'ComposerPlayground',
  REGION: 'Region',
  VERIFY_EMAIL_AFTER_SIGNIN: 'VerifyEmailAfterSignin',
  VERIFY_EMAIL_AFTER_REGISTRATION: 'VerifyEmailRegistration',
} as const

/**
 * `getCurrentStateForTab` finds a tab's state by comparing these values with the route names
 * inside "MainTabs". BROWSE is also where `pushInBrowse` opens a page if no stack within reach can
 * take it.
 */
export const MainTabsScreens = {
  ACCOUNT: 'Account',
  BASKET: 'Basket',
  BROWSE: 'Browse',
  DISCOVER: 'Discover',
  HOME: 'Home',
  LEAFLINE: 'Leafline',
} as const

/**
 * SUBCATEGORIES and COMPOSER_SUBCATEGORIES share one value, so a route's name in the navigation
 * state cannot tell which of the two keys opened it.
 */
export const BrowseStackScreens = {
  BRANDS: 'Browse:Brands',
  CATEGORIES: 'Browse:Categories',
  SUBCATEGORIES: 'Browse:SubCategories',
  DETAIL: 'Browse:Detail',
  LANDING: 'Browse:Landing',
  LISTING: 'Browse:Listing',
  SEARCH: 'Browse:Search',
  PROMOTIONS: 'Browse:Promotions',
  GUIDED_SELLING: 'Browse:GuidedSelling',
  COMPOSER_SUBCATEGORIES: 'Browse:SubCategories',
  SPIN_THE_WHEEL: 'Browse:SpinTheWheel',
} as const

/**
 * BROWSE names a browse stack nested in another stack. Where 'Account:Browse' is within reach but
 * 'Browse:Listing' is not, `pushInBrowse` pushes the former with the listing as its `screen`.
 */
export const AccountStackScreens = {
  ACCOUNT: 'Account:Account',
  BROWSE: 'Account:Browse',
  SETTINGS: 'Account:Settings',
  ORDER: 'Account:Order',
  ORDERS: 'Account:Orders',
  SAVED_CARDS: 'Account:SavedCards',
  ADDRESSES: 'Account:Addresses',
  DETAILS: 'Account:Details',
  SUBSCRIPTIONS: 'Account:Subscriptions',
  SUBSCRIPTION: 'Account:Subscription',
  OCL: 'Account:OCL',
  DELETE: 'Account:Delete',
  MESSAGES: 'Account:Messages',
  LEAFLINE: 'Account:Leafline',
  FAVOURITES: 'Account:Favourites',
  REGION: 'Account:Region',
  OFFERS: 'Account:Offers',
} as const

/**
 * BROWSE takes the page to show as its parameters, such as `{ screen: 'Browse:Detail', params }`;
 * BASKET takes none.
 */
export const BasketStackScreens = {
  BASKET: 'Basket:Basket',
  BROWSE: 'Basket:Browse',
} as const

/**
 * The confirmation cannot be opened without `email` and `isOcl`, which `RouteParams` makes
 * mandatory.
 */
export const AuthenticationStackScreens = {
  AUTHENTICATION_PROMPT: 'Authentication:AuthenticationPrompt',
  REGISTRATION_CONFIRMATION: 'Authentication:RegistrationConfirmation',
} as const

/** `PAYMENT` is the step for the billing details; the page that takes the payment is `CHECKOUT_PAYMENT`. */
export const CheckoutStackScreens = {
  DETAILS: 'Checkout:Details',
  CHECKOUT: 'Checkout:Checkout',
  DELIVERY: 'Checkout:Delivery',
  PAYMENT: 'Checkout:Billing',
  CONFIRMATION: 'Checkout:OrderConfirmation',
  PENDING: 'Checkout:OrderPending',
  CHECKOUT_PAYMENT: 'Checkout:Payment',
} as const

/**
 * The prefix keeps 'Home:Account' apart from the tab 'Account'. That matters because states are
 * searched by name alone.
 */
export const HomeStackScreens = {
  HOME: 'Home:Home',
  BROWSE: 'Home:Browse',
  LEAFLINE: 'Home:Leafline',
  GUIDED_SELLING: 'Home:GuidedSelling',
  ACCOUNT: 'Home:Account',
} as const

export const OCLSignUpStackScreens = {
  OCL_SIGN_UP: 'OCLSignUp:OCLSignUp',
  OCL_SIGN_UP_CONFIRMATION: 'OCLSignUp:OCLSignUpConfirmation',
} as const

/**
 * The question's parameters include a function, `setCachedParams`. `isPushedTwice` compares
 * parameters as JSON, which drops functions, so two quick pushes that differ only in that function
 * count as one.
 */
export const GuidedSellingStackScreens = {
  GUIDED_SELLING: 'GuidedSelling:GuidedSelling',
  GUIDED_SELLING_QUESTION: 'GuidedSelling:GuidedSellingQuestion',
} as const

/**
 * BROWSE has no prefix and equals the tab's name. `isWithinReach` matches names in navigators of
 * type "stack" only, so 'Browse' is found in a stack that registers it, never in the tab navigator
 * itself.
 */
export const LeaflineStackScreens = {
  BROWSE: 'Browse',
  ARTICLES_WEB: 'Leafline:Web',
  SEARCH: 'Leafline:Search',
} as const

/**
 * FAQ_DETAIL and FAQS_LIST receive the questions and answers themselves as parameters, so the
 * caller must have them already. Q_AND_A needs only a `path`.
 */
export const HelpCentreScreens = {
  HELP_CENTER: 'HelpCentre:HelpCentre',
  FAQ_DETAIL: 'HelpCentre:FAQ',
  FAQS_LIST: 'HelpCentre:FAQs',
  Q_AND_A: 'HelpCentre:Q&A',
} as const

/**
 * DETAIL needs an `id` and a `title`. Its `url` and `html` are both optional in the type, so the
 * compiler does not check that one is given.
 */
export const MessagesStackScreens = {
  INBOX: 'Messages:MessagesInbox',
  DETAIL: 'Messages:MessageDetail',
} as const

/** The expert advice, which the app also calls CQA. */
export const CQAStackScreens = {
  ExpertAdvice: 'CQA:ExpertAdvice',
  NutritionistAdvice: 'CQA:NutritionistAdvice',
  BookACall: 'CQA:BookACall',
  HelpCenter: 'CQA:HelpCentre',
} as const

/** No navigator registers these routes. */
export const DiscoverStackScreens = {
  LANDING: 'Discover:Landing',
  GUIDED_SELLING: 'Discover:GuidedSelling',
  LEAFLINE: 'Discover:Leafline',
  BROWSE: 'Discover:Browse',
} as const

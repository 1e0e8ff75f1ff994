/** Experiments count kinds of these screens, not each one: every product page is "PDP". The first that fits counts. */
export const screenFamilies = [
  'PDP',
  'Store Information',
  'PLP',
  'Sub category',
  'Find In Store',
  'The Leafline Detail',
  'FAQs',
  'FAQ',
] as const

/**
 * The other screens. The experiments client drops the views of a name that its data file does not list, and the sandbox
 * makes that file from this table. Pages of the content service bring names of their own.
 */
export const screenNames = [
  'Barcode scanner',
  'Basket',
  'Brands',
  'CQA Book a Call',
  'CQA Expert Advice',
  'CQA Nutritionist Advice',
  'Checkout',
  'Click & Collect',
  'Create Account',
  'Crash reporting permissions',
  'Customer reviews terms & conditions',
  'Data privacy',
  'Delivery Information',
  'Discounts explained',
  'Feedback - Webview',
  'GuidedSelling',
  'GuidedSellingQuestion',
  'Help Center',
  'Home',
  'Image Modal',
  'Newsletter terms & conditions',
  'OCL Confirmation',
  'OCL Sign Up',
  'OCL Summary',
  'OCL Terms & conditions',
  'Onboarding - Create an account',
  "Onboarding - Let's keep in touch",
  'Onboarding - Orchard Club',
  'Onboarding - Personalising your experience',
  'Onboarding - Welcome',
  'Order Confirmation',
  'Order Details',
  'Order Pending',
  'Promotion Landing',
  'Registration Confirmation',
  'Reviews',
  'Search',
  'Social Media terms & conditions',
  'Spin the wheel',
  'Spin the wheel ended',
  'Store Locator',
  'SubmitReview',
  'Terms & conditions',
  'Update Encourager',
  'barcode-scanner-info',
] as const

export type ScreenName =
  | (typeof screenNames)[number]
  | `${(typeof screenFamilies)[number]}${string}`
  | `${string} - Webview`
  // With the slide's title as the shopper reads it.
  | `Onboarding - ${string}`

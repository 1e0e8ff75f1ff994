/** Experiments count these screens by kind, so every product page is "PDP". The first family that matches is used. */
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
 * Lists all other screens. The experiments client drops views whose name is not in its data file, and the sandbox
 * builds that file from this table. Pages of the content service bring their own names.
 */
export const screenNames = [
  'Account Subscription',
  'Barcode scanner',
  'Basic',
  'Basket',
  'Billing',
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
  'Delete account',
  'Delivery - Delivery',
  'Delivery - Collection',
  'Delivery Information',
  'Discounts explained',
  'Favourites',
  'Feedback - Webview',
  'Fernhall Messages',
  'GuidedSelling',
  'GuidedSellingQuestion',
  'Help Center',
  'Home',
  'Image Modal',
  'Message Detail',
  'My Saved Payments',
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
  'Order Detail',
  'Order Details',
  'Order Pending',
  'Orders List',
  'Promotion Landing',
  'Registration Confirmation',
  'Reviews',
  'Search',
  'Settings',
  'Social Media terms & conditions',
  'Spin the wheel',
  'Spin the wheel ended',
  'Store Locator',
  'SubmitReview',
  'Terms & conditions',
  'The Leafline Web (Home)',
  'Update Encourager',
  'barcode-scanner-info',
] as const

export type ScreenName =
  | (typeof screenNames)[number]
  | `${(typeof screenFamilies)[number]}${string}`
  | `${string} - Webview`
  | `The Leafline Web (${string})`
  // The name ends in the slide's title as the shopper reads it.
  | `Onboarding - ${string}`

/** Returns the name that experiments use for a screen. Only the first "&" and the first double space are removed. */
export function updateScreenNameForOptimizely(screenName: string): string {
  const name = screenName.replace('&', '').replace('  ', ' ')
  return screenFamilies.find((family) => name.startsWith(family)) ?? name
}

import type { Product } from '@/products/products'
import type { KnownStore } from '@/stores/storeInformation'

/** What a listing was opened from, for its analytics. */
export type ListAnalytics = { listId?: string; listName?: string; listIndex?: number }

/** A facet of the listing's filters. */
export type Facet = { name: string; id: string; values?: string[] }

/** The parameters that open a screen of the stack or tab nested in a route. */
export type Nested = { screen?: RouteName; params?: object; initial?: boolean } | undefined

/** As much of the product as the opening screen knows. `id` is the SKU's id. */
export type ProductData = Omit<Product, 'socialMessaging'> & {
  slug?: string | null
  primaryCategory?: { slug?: string | null } | null
  isSubscribable?: boolean | null
}

type Category = { name: string; link?: string; image?: { url: string }; categories?: Category[] }

/** A frequently asked question, with its answer as HTML. */
type Question = { title: string; content: string }

/** Names one page of a guided-selling quiz. */
type QuizPage = { campaign?: string; questionGroup?: string; questionNumber?: string; resultsKey?: string }

/** The parameters of each route. `undefined` means that a route has none. */
export type RouteParams = {
  Authentication: Nested
  CustomerRegistration: { email?: string } | undefined
  Checkout: Nested
  DeliveryInformationModal: undefined
  FindInStore: {
    skuId: string
    productId: string
    coordinates?: { latitude: number; longitude: number }
    storeId?: string
    isModal?: boolean
  }
  HelpCentre: Nested
  /** `images` holds all pictures. The index skips the first one, which is meant for tiles. */
  ImageCarouselModal: { images: NonNullable<Product['images']>; selectedIndex: number }
  MainTabs: Nested
  Messages: Nested
  Onboarding: undefined
  PromotionLanding: undefined
  Resource: { resourceType: string }
  Reviews: { productData: ProductData }
  SubmitReview: { productId: string }
  OCLSignUp: Nested
  SecretDevMenu: undefined
  StoreInformation: {
    storeId: string
    storeName: string
    storeAddress?: string
    optimistic?: KnownStore
    isModal?: boolean
  }
  StoreLocator: { isModal?: boolean } | undefined
  WebviewFeedback: undefined
  SpinTheWheel: undefined
  UpdateEncourager: undefined
  Storybook: undefined
  CustomerQualityAssurance: Nested
  OutofStock: { skuId: string; productName: string }
  PromotionalCodes: undefined
  PromotionalOverlay: undefined
  /** `screen` is the route that the scanner was opened from. */
  BarcodeScanner: { screen: RouteName } | undefined
  BarcodeScannerInfo: undefined
  ComposerPreview: { path: string }
  ComposerPlayground: undefined
  Region: undefined
  VerifyEmailAfterSignin: undefined
  VerifyEmailRegistration: undefined

  Account: Nested
  Basket: Nested
  Browse: Nested
  Discover: Nested
  Home: Nested
  Leafline: Nested

  'Browse:Brands': undefined
  'Browse:Categories': undefined
  'Browse:SubCategories': Category
  'Browse:Detail': { productData: ProductData; analytics?: ListAnalytics }
  'Browse:Landing': { path: string }
  'Browse:Listing': {
    brand?: { slug: string; name?: string }
    categorySlug?: string
    query?: string
    promotion?: { slug: string; name?: string }
    productGroupPath?: string
    path?: string
    title?: string
    filters?: Facet[]
    sort?: string
  }
  'Browse:Search': undefined
  'Browse:Promotions': undefined
  'Browse:GuidedSelling': Nested
  'Browse:SpinTheWheel': undefined

  'Account:Account': undefined
  'Account:Browse': Nested
  'Account:Settings': undefined
  'Account:Order': { orderId: string }
  'Account:Orders': undefined
  'Account:SavedCards': undefined
  'Account:Addresses': undefined
  'Account:Details': undefined
  'Account:Subscriptions': undefined
  'Account:Subscription': { subscriptionId: string }
  'Account:OCL': undefined
  'Account:Delete': undefined
  'Account:Messages': Nested
  'Account:Leafline': Nested
  'Account:Favourites': undefined
  'Account:Region': undefined
  'Account:Offers': undefined

  'Basket:Basket': undefined
  'Basket:Browse': Nested

  'Authentication:AuthenticationPrompt': undefined
  /** `email` is the registered address; `isOcl` says whether the shopper joined the loyalty programme. */
  'Authentication:RegistrationConfirmation': { email: string; isOcl: boolean }

  'Checkout:Details': { checkoutId: string }
  'Checkout:Checkout': { checkoutId: string }
  'Checkout:Delivery': { checkoutId: string; method: 'DELIVERY' | 'STORE' }
  'Checkout:Billing': { checkoutId: string }
  'Checkout:OrderConfirmation': { checkoutId: string }
  'Checkout:OrderPending': { checkoutId: string; email: string }
  'Checkout:Payment': undefined

  'Home:Home': undefined
  'Home:Browse': Nested
  'Home:Leafline': Nested
  'Home:GuidedSelling': Nested
  'Home:Account': Nested

  'OCLSignUp:OCLSignUp': undefined
  'OCLSignUp:OCLSignUpConfirmation': undefined

  'GuidedSelling:GuidedSelling': QuizPage
  'GuidedSelling:GuidedSellingQuestion': QuizPage & { setCachedParams(results: QuizPage): void }

  /** `path` is relative to the magazine's path, and is left out for the front page. */
  'Leafline:Web': { path?: string; hideBackButton?: boolean } | undefined
  'Leafline:Search': undefined

  'HelpCentre:HelpCentre': undefined
  'HelpCentre:FAQ': Question
  'HelpCentre:FAQs': { title: string; faqs: Question[] }
  'HelpCentre:Q&A': { path: string }

  'Messages:MessagesInbox': undefined
  /** A message has either the URL of a page or an HTML document. */
  'Messages:MessageDetail': { id: string; title: string; url?: string; html?: string }

  'CQA:ExpertAdvice': undefined
  'CQA:NutritionistAdvice': undefined
  'CQA:BookACall': undefined
  'CQA:HelpCentre': Nested

  'Discover:Landing': undefined
  'Discover:GuidedSelling': Nested
  'Discover:Leafline': Nested
  'Discover:Browse': Nested
}

export type RouteName = keyof RouteParams

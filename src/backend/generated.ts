// Made by "npm run generate" from sandbox/schema: what the app compares with, and hands over.
/** Period and frequency make it a subscription. */
export type NativeBasketItemInput = {
  /**
   * Undefined drops the key from the request's JSON, while null is sent as null. The compiler
   * accepts both alike, so choose between them on purpose.
   */
  skuId?: string | null | undefined;
  quantity?: number | null | undefined;
  /**
   * NONE is sent as a value of its own and is not the same as null or a missing key.
   */
  period?: NativeBasketPeriod | null | undefined;
  frequency?: NativeBasketFrequency | null | undefined;
};

/**
 * The object exists at run time and holds the exact strings that travel to and from the backend.
 * The type of the same name disappears on compiling. One import brings both, as TypeScript keeps
 * values and types apart.
 */
export const NativeBasketPeriod = {
  Months: 'MONTHS',
  None: 'NONE',
  Weeks: 'WEEKS'
} as const;

/**
 * Indexing the object's type by its own keys gives the union 'MONTHS' | 'NONE' | 'WEEKS', so the
 * plain literal 'WEEKS' is accepted as well as NativeBasketPeriod.Weeks. Without "as const" above,
 * the union would widen to string.
 */
export type NativeBasketPeriod = typeof NativeBasketPeriod[keyof typeof NativeBasketPeriod];
/**
 * The members are in alphabetical order and not by size: Object.values gives FIVE, FOUR, NONE,
 * SIX, THREE, TWO. Code that sorts or calculates with them needs its own mapping to numbers.
 */
export const NativeBasketFrequency = {
  Five: 'FIVE',
  Four: 'FOUR',
  None: 'NONE',
  Six: 'SIX',
  Three: 'THREE',
  Two: 'TWO'
} as const;

export type NativeBasketFrequency = typeof NativeBasketFrequency[keyof typeof NativeBasketFrequency];
export type SearchInput = {
  config?: string | null | undefined;
  /**
   * The list may be null, and so may an entry in it, so code that reads such a value needs both
   * checks.
   */
  skuIds?: Array<string | null | undefined> | null | undefined;
  brandSlug?: string | null | undefined;
  promotionSlug?: string | null | undefined;
  categoryPath?: string | null | undefined;
  productGroupPath?: string | null | undefined;
  query?: string | null | undefined;
  sortBy?: string | null | undefined;
  filters?: Array<SearchFilterInput | null | undefined> | null | undefined;
};

export type SearchFilterInput = {
  name?: string | null | undefined;
  id?: string | null | undefined;
  values?: Array<string | null | undefined> | null | undefined;
};

export const ProductAvailabilityStatus = {
  Emwa: 'EMWA',
  Error: 'ERROR',
  Instock: 'INSTOCK',
  Lowinstock: 'LOWINSTOCK',
  Notavailable: 'NOTAVAILABLE',
  Notfound: 'NOTFOUND',
  Outofstock: 'OUTOFSTOCK'
} as const;

/**
 * Each of these strings also occurs in NativeBasketItemStatusAvailability, so a value of this type
 * can be assigned to that one. The other way round does not compile, as ADDED, for example, is
 * missing here.
 */
export type ProductAvailabilityStatus = typeof ProductAvailabilityStatus[keyof typeof ProductAvailabilityStatus];
export type CheckoutCustomerIdentityInput = {
  email?: string | null | undefined;
  customerId?: string | null | undefined;
  ochId?: string | null | undefined;
  /**
   * The two consents have three states. A truthiness test treats a missing answer like false, so
   * compare with false where the difference matters.
   */
  emailMarketingConsent?: boolean | null | undefined;
  smsMarketingConsent?: boolean | null | undefined;
  contact?: IdentityContactInput | null | undefined;
};

export type IdentityContactInput = {
  firstName?: string | null | undefined;
  lastName?: string | null | undefined;
};

export type CheckoutCoordinatesInput = {
  /**
   * Coordinates travel as text, so a numeric position has to be converted first.
   */
  latitude?: string | null | undefined;
  longitude?: string | null | undefined;
};

export type CheckoutContactInput = {
  firstName?: string | null | undefined;
  lastName?: string | null | undefined;
  phoneNumber?: string | null | undefined;
};

export type CheckoutAddressInput = {
  addressLine1?: string | null | undefined;
  addressLine2?: string | null | undefined;
  addressLine3?: string | null | undefined;
  city?: string | null | undefined;
  country?: string | null | undefined;
  postalCode?: string | null | undefined;
};

export type CheckoutDeliveryAddressMetaDataInput = {
  defaultContact?: boolean | null | undefined;
  defaultDelivery?: boolean | null | undefined;
  externalId?: string | null | undefined;
};

export const SectionTypes = {
  Appexclusives: 'APPEXCLUSIVES',
  Brandscarousel: 'BRANDSCAROUSEL',
  Categorycards: 'CATEGORYCARDS',
  Cqa: 'CQA',
  Leaflinebanner: 'LEAFLINEBANNER',
  Herocarousel: 'HEROCAROUSEL',
  Productrecommendations: 'PRODUCTRECOMMENDATIONS',
  Promotionalbanner: 'PROMOTIONALBANNER',
  Recentlyviewed: 'RECENTLYVIEWED',
  Toparticles: 'TOPARTICLES',
  Topproducts: 'TOPPRODUCTS',
  Usps: 'USPS'
} as const;

/**
 * The union holds only while compiling. A string that the backend adds later still arrives at run
 * time, so a switch over it needs a branch for values that are not listed.
 */
export type SectionTypes = typeof SectionTypes[keyof typeof SectionTypes];
export const AreaTypes = {
  Bundle: 'BUNDLE',
  Cards: 'CARDS',
  Faqaccordion: 'FAQACCORDION',
  Hero: 'HERO',
  Heroresults: 'HERORESULTS',
  Imagecarousel: 'IMAGECAROUSEL',
  Multiplechoice: 'MULTIPLECHOICE',
  Spotlightproduct: 'SPOTLIGHTPRODUCT',
  Spproductcarousel: 'SPPRODUCTCAROUSEL',
  Textarea: 'TEXTAREA'
} as const;

export type AreaTypes = typeof AreaTypes[keyof typeof AreaTypes];
export type PaymentCustomerInput = {
  deliveryAddress?: PaymentAddressInput | null | undefined;
  billingAddress?: PaymentAddressInput | null | undefined;
  shopperName?: IdentityContactInput | null | undefined;
  shopperReference?: string | null | undefined;
  email?: string | null | undefined;
};

/**
 * This has no addressLine3, unlike BillingAddressInput. A variable of that type can still be
 * passed here, because TypeScript looks for surplus keys only in object literals, but a GraphQL
 * server rejects input fields that its schema does not define. Copy the fields one by one.
 */
export type PaymentAddressInput = {
  addressLine1?: string | null | undefined;
  addressLine2?: string | null | undefined;
  city?: string | null | undefined;
  state?: string | null | undefined;
  postalCode?: string | null | undefined;
  country?: string | null | undefined;
};

export type CheckoutPaymentInformationInput = {
  transactionId?: string | null | undefined;
  paymentReference?: string | null | undefined;
  /**
   * Unknown already includes null and undefined, and the compiler checks nothing about what is put
   * here.
   */
  paymentDetails?: unknown;
  address?: BillingAddressInput | null | undefined;
};

export type BillingAddressInput = {
  addressLine1?: string | null | undefined;
  addressLine2?: string | null | undefined;
  addressLine3?: string | null | undefined;
  postalCode?: string | null | undefined;
  city?: string | null | undefined;
  country?: string | null | undefined;
  state?: string | null | undefined;
};

export type MarketingPreferencesInput = {
  email?: boolean | null | undefined;
  sms?: boolean | null | undefined;
};

export type ReviewSubmitInput = {
  productId?: string | null | undefined;
  rating?: number | null | undefined;
  title?: string | null | undefined;
  reviewText?: string | null | undefined;
  userNickname?: string | null | undefined;
  deviceFingerprint?: string | null | undefined;
};

export const NativeBasketItemStatusAvailability = {
  Added: 'ADDED',
  AddedMaxquantity: 'ADDED_MAXQUANTITY',
  AddedPartial: 'ADDED_PARTIAL',
  Emwa: 'EMWA',
  Error: 'ERROR',
  ErrorMaxQuantityExceeded: 'ERROR_MAX_QUANTITY_EXCEEDED',
  ErrorStockExceeded: 'ERROR_STOCK_EXCEEDED',
  Instock: 'INSTOCK',
  Lowinstock: 'LOWINSTOCK',
  Notavailable: 'NOTAVAILABLE',
  Notfound: 'NOTFOUND',
  Outofstock: 'OUTOFSTOCK',
  Updated: 'UPDATED'
} as const;

export type NativeBasketItemStatusAvailability = typeof NativeBasketItemStatusAvailability[keyof typeof NativeBasketItemStatusAvailability];
export const HelpfulnessVote = {
  Negative: 'NEGATIVE',
  Positive: 'POSITIVE'
} as const;

export type HelpfulnessVote = typeof HelpfulnessVote[keyof typeof HelpfulnessVote];
/**
 * Alphabetical order again puts ONE_STAR between FOUR_STAR and THREE_STAR, so a list of filters on
 * screen needs an order of its own.
 */
export const ReviewsFilterOption = {
  All: 'ALL',
  FiveStar: 'FIVE_STAR',
  FourStar: 'FOUR_STAR',
  OneStar: 'ONE_STAR',
  ThreeStar: 'THREE_STAR',
  TwoStar: 'TWO_STAR'
} as const;

export type ReviewsFilterOption = typeof ReviewsFilterOption[keyof typeof ReviewsFilterOption];
/**
 * The direction is part of the value. Only the rating can be sorted both ways.
 */
export const ReviewsSortOption = {
  HelpfulnessDescending: 'HELPFULNESS_DESCENDING',
  RatingAscending: 'RATING_ASCENDING',
  RatingDescending: 'RATING_DESCENDING',
  SubmissionTimeDescending: 'SUBMISSION_TIME_DESCENDING'
} as const;

export type ReviewsSortOption = typeof ReviewsSortOption[keyof typeof ReviewsSortOption];
export const SuggestionType = {
  Brand: 'BRAND',
  Category: 'CATEGORY',
  Content: 'CONTENT',
  Product: 'PRODUCT'
} as const;

export type SuggestionType = typeof SuggestionType[keyof typeof SuggestionType];
/**
 * These strings have an underscore: IN_STOCK here is not the INSTOCK of ProductAvailabilityStatus.
 * The two types share no value, so one cannot stand in for the other.
 */
export const AvailabilityStatus = {
  InStock: 'IN_STOCK',
  OutOfStock: 'OUT_OF_STOCK'
} as const;
export type AvailabilityStatus = (typeof AvailabilityStatus)[keyof typeof AvailabilityStatus];
export const OrderStatusIcon = {
  Delivery: 'DELIVERY',
  Info: 'INFO',
  Parcel: 'PARCEL',
  Success: 'SUCCESS',
  Warning: 'WARNING'
} as const;
/**
 * A Record keyed by this type makes the compiler report an icon that has no entry after a member
 * is added.
 */
export type OrderStatusIcon = (typeof OrderStatusIcon)[keyof typeof OrderStatusIcon];

import type { TypePolicies } from '@apollo/client'
import {
  checkoutItemsVar,
  collectionCacheItemsVar,
  deliveryNominatedDayIdVar,
  deliveryOptionVar,
  recentlyViewedProductsVar,
} from './localState'

/** What the cache knows a record by: createCacheIdRef('NativeBasket')('7') is "NativeBasket:7". */
export const createCacheIdRef = (typeName: string) => (id: string) => `${typeName}:${id}`

/** Records are known by type and id. These have no id, or come with other fields each time. */
export const cacheTypePolicies: TypePolicies = {
  Query: {
    fields: {
      // Held on the device; documents select them with @client.
      checkoutCacheItems: () => checkoutItemsVar(),
      collectionCacheItems: () => collectionCacheItemsVar(),
      recentlyViewedCacheItems: () => recentlyViewedProductsVar(),
      deliveryNominatedDayId: () => deliveryNominatedDayIdVar(),
      deliveryOption: () => deliveryOptionVar(),
      checkoutDeliveryAddresses: { merge: false },
      // The product page asks for the countdown, the delivery sheet for its texts.
      cmsDeliveryInformation: { merge: true },
    },
  },
  // Each checkout has a place of delivery of its own: the next one must not show the last one's name and address.
  CheckoutDeliveryLocation: { keyFields: false },
  CheckoutStoreLocation: { keyFields: false },
  Checkout: { fields: { location: { merge: true }, customer: { merge: true } } },
  NativeBasketShipping: { keyFields: ['deliveryType'] },
  NativeBasket: {
    fields: {
      items: { merge: false },
      promotions: { merge: false },
      promotionWarnings: { merge: false },
      voucherOrCouponWarnings: { merge: false },
      // A write answers with only a part of these, and an add names the card without its id.
      oclCard: { merge: true },
      shipping: { merge: true },
    },
  },
  // All pages of a listing are one record; each holds its own products.
  SearchResults: { merge: false, fields: { products: { merge: false } } },
  SearchResultsPrimaryCategory: { merge: true },
  SearchResultsSocialMessaging: { merge: true },
  // Lists ask for the name alone. Without this they would take the rest from an open product page, which loads again.
  Brand: { merge: true },
}

/** The kinds of what can be one of several. The cache warns of one that is missing here. */
export const possibleTypes = {
  AnyResult: [
    'BrandSuggestionResult',
    'CategorySuggestionResult',
    'ContentSuggestionResult',
    'ProductSuggestionResult',
  ],
  CheckoutLocation: ['CheckoutDeliveryLocation', 'CheckoutStoreLocation'],
  ScreenSections: [
    'AppExclusivesSection',
    'BrandsCarouselSection',
    'CategoryCardsSection',
    'CQASection',
    'LeaflineBannerSection',
    'HeroCarouselSection',
    'ProductsSection',
    'PromotionalBannerSection',
    'RecentlyViewedSection',
    'TopArticlesSection',
    'UspsSection',
  ],
  PageTemplateAreas: [
    'CardsArea',
    'FAQAccordionArea',
    'HeroArea',
    'HeroResultsArea',
    'ImageCarouselArea',
    'MultipleChoiceAnswer',
    'MultipleChoiceArea',
    'ProductBundleArea',
    'SpotlightProductArea',
    'SPProductCarouselArea',
    'TextArea',
  ],
}

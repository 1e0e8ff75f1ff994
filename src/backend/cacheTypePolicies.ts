import type { TypePolicies } from '@apollo/client'
import {
  checkoutItemsVar,
  collectionCacheItemsVar,
  deliveryNominatedDayIdVar,
  deliveryOptionVar,
  recentlyViewedProductsVar,
} from './localState'

/** Builds a record's cache id: createCacheIdRef('NativeBasket')('7') is "NativeBasket:7". */
export const createCacheIdRef = (typeName: string) => (id: string) => `${typeName}:${id}`

/**
 * The cache identifies records by type and id. The types below have no id, share one with other records, or arrive with
 * different fields each time.
 */
export const cacheTypePolicies: TypePolicies = {
  Query: {
    fields: {
      // These fields are local state, which documents select with @client.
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
  // Locations are stored inside their checkout, so that the next one does not show the last one's name and address.
  CheckoutDeliveryLocation: { keyFields: false },
  CheckoutStoreLocation: { keyFields: false },
  Checkout: { fields: { location: { merge: true }, customer: { merge: true } } },
  // The id is the product's, so the lines of other orders have it too.
  ParcelItem: { keyFields: false },
  NativeBasketShipping: { keyFields: ['deliveryType'] },
  NativeBasket: {
    fields: {
      items: { merge: false },
      promotions: { merge: false },
      promotionWarnings: { merge: false },
      voucherOrCouponWarnings: { merge: false },
      // A mutation returns only some fields of these, and adding a product returns the card without its id.
      oclCard: { merge: true },
      shipping: { merge: true },
    },
  },
  // All pages of a listing are one record; each holds its own products.
  SearchResults: { merge: false, fields: { products: { merge: false } } },
  SearchResultsPrimaryCategory: { merge: true },
  SearchResultsSocialMessaging: { merge: true },
  // Lists select only the name. Without merging they would erase the other fields, and an open product page would
  // reload.
  Brand: { merge: true },
}

/** Lists the members of each union and interface. The cache warns if one is missing here. */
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

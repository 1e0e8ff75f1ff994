import {
  defaultDataIdFromObject,
  InMemoryCache,
  isReference,
  type FieldMergeFunction,
  type Reference,
  type StoreObject,
  type TypePolicies,
} from '@apollo/client'
import {
  checkoutItemsVar,
  collectionCacheItemsVar,
  deliveryNominatedDayIdVar,
  deliveryOptionVar,
  recentlyViewedProductsVar,
} from './localState'

/** Builds a record's cache id: createCacheIdRef('NativeBasket')('7') is "NativeBasket:7". */
export const createCacheIdRef = (typeName: string) => (id: string) => `${typeName}:${id}`

/** For fields that some queries leave out. Otherwise their answers would make pages reload that select these fields. */
const orNull = (known: unknown = null) => known

type Part = StoreObject | Reference | null

/**
 * A list and a product's page select different parts of this record, so a null from one must not erase what the other
 * shows: it holds only for the parts that its query selected.
 */
const mergeSocialMessaging: FieldMergeFunction<Part, Part> = (known, incoming, { field, mergeObjects }) => {
  if (!known) return incoming
  const selected = field?.selectionSet?.selections ?? []
  const nothing = Object.fromEntries(selected.map((part) => ['name' in part ? part.name?.value : '', null]))
  return mergeObjects(known, incoming ?? { ...nothing, __typename: 'SearchResultsSocialMessaging' })
}

/**
 * The cache identifies records by type and id. The types below have no id, share one with other records, or arrive with
 * different fields each time.
 */
const typePolicies: TypePolicies = {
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
  // Locations are stored inside their checkout, so that the next one does not show the last one's name and address. Some
  // queries ask for only a part of these.
  CheckoutLocation: { keyFields: false, fields: { contact: { merge: true }, address: { merge: true } } },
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
  SearchResultsSocialMessaging: { fields: { bubbles: orNull, purchases: orNull } },
  SearchResultsProduct: {
    fields: {
      socialMessaging: { merge: mergeSocialMessaging },
      // The promotions page selects the ids of the variants, the product's page does not.
      variants: {
        merge: (_, incoming: Part[] | null) =>
          incoming?.map((part) => (part && !isReference(part) ? { id: null, ...part } : part)) ?? null,
      },
    },
  },
  // Some answers name a brand or a product without its id. Without merging they would erase its other fields, and an
  // open page that shows those would reload.
  AnyType: { fields: { brand: { merge: true }, product: { merge: true }, resolution: orNull } },
}

/** Lists the members of each union and interface. The cache warns if one is missing here. */
const possibleTypes = {
  // A pattern that fits every name, for rules about types whose names only the backend knows.
  AnyType: ['.'],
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

/**
 * A filter's value is no record of its own, because another filter may have one with the same id: skin can be "dry",
 * and hair too. Such values are the only objects with a count.
 */
const dataIdFromObject: typeof defaultDataIdFromObject = (record, context) =>
  'count' in record ? undefined : defaultDataIdFromObject(record, context)

export const createCache = () => new InMemoryCache({ typePolicies, possibleTypes, dataIdFromObject })

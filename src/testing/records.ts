import type { NativeBasket, NativeBasketItem } from '@/basket/basketState'
import type { UserDataFragment } from '@/backend/documents/GetUserData.generated'
import type { ListedProduct } from '@/screens/Listing/productList'

// Sample records as the backend sends them. A test names only the fields that it is about.

export const aShopper = (fields: Partial<UserDataFragment> = {}): UserDataFragment => ({
  id: 'user-1',
  atgId: 'atg-1',
  ochId: 'och-1',
  ochIdHash: 'hash-1',
  firstName: 'Ann',
  lastName: 'Fields',
  email: 'ann@example.com',
  mobileNumber: '07700900123',
  digitalIdHash: 'digital-1',
  ...fields,
})

export const aBasketLine = (fields: Partial<NativeBasketItem> = {}) => ({
  __typename: 'NativeBasketItem',
  id: 'tea',
  category: 'herbal-tea',
  productId: 'teas',
  product: { __typename: 'ParentProduct', id: 'teas', name: 'Tea' },
  name: 'Tea',
  deposit: null,
  size: { __typename: 'Quantity', unit: 'bags', value: 20, hasMultiplier: false },
  pricePerUom: null,
  unitWasPrice: 2,
  unitNowPrice: 2,
  subtotal: 2,
  total: 2,
  quantity: 1,
  isSubscribable: false,
  images: [],
  promoAttractMessage: null,
  promoNames: [],
  message: null,
  isAvailable: true,
  isActive: true,
  isPublished: true,
  subscription: null,
  benefits: [],
  ...fields,
})

export const aBasket = (fields: Partial<NativeBasket> = {}) => ({
  __typename: 'NativeBasket',
  id: 'basket-1',
  defaultDeliveryOption: null,
  deliveryQualification: null,
  shipping: null,
  isStaff: false,
  hasSubscription: false,
  totalItems: 0,
  totalUniqueItems: 0,
  promotions: [],
  promotionWarnings: [],
  rewardPoints: 0,
  couponTotal: 0,
  discount: 0,
  subtotal: 0,
  total: 0,
  totalDeposit: 0,
  charityDonation: null,
  items: [],
  oclCard: null,
  ...fields,
})

export const aListedProduct = (fields: Partial<ListedProduct> = {}) => ({
  __typename: 'SearchResultsProduct',
  id: 'sku-1',
  name: 'Tea',
  availability: null,
  images: null,
  product: null,
  promotions: null,
  primaryCategory: null,
  pricePerUom: null,
  finalPrice: 3,
  listPrice: 3,
  rating: null,
  numberOfReviews: null,
  quantity: null,
  brand: null,
  stockPromotionThreshold: null,
  seasonal: null,
  flags: null,
  socialMessaging: null,
  ...fields,
})

export const aSearchResult = (products: ReturnType<typeof aListedProduct>[], fields: object = {}) => ({
  __typename: 'SearchResults',
  id: 'results-1',
  name: null,
  category: null,
  totalProducts: products.length,
  selectedFilters: null,
  availableFilters: null,
  availableSortOptions: null,
  currentSortOption: null,
  products,
  ...fields,
})

/** A store where an order can be collected. */
export const aCollectionOption = (
  storeId: string,
  { name = storeId, inStock = true }: { name?: string; inStock?: boolean } = {},
) => ({
  __typename: 'CheckoutCollectionOption',
  id: `collect-${storeId}`,
  type: 'STORE',
  price: null,
  cutoff: null,
  timeWindow: null,
  storeDetails: {
    __typename: 'StoreDetails',
    storeId,
    name,
    address: null,
    inStock,
    coordinates: null,
    distance: null,
    storeTimes: null,
  },
})

// The following records are the parts of a checkout.
export const contact = {
  __typename: 'CheckoutContact',
  title: null,
  firstName: 'Ann',
  lastName: 'Fields',
  phoneNumber: '07700900123',
}
export const address = {
  __typename: 'CheckoutAddress',
  addressLine1: '1 High Street',
  addressLine2: '',
  addressLine3: '',
  city: 'Wrenford',
  postalCode: 'ZW1 1AA',
  country: 'GB',
  state: '',
}
export const homeDelivery = {
  __typename: 'CheckoutDeliveryLocation',
  type: 'DELIVERY',
  contact,
  address,
  metadata: null,
  instructions: null,
  deliveryOption: { __typename: 'CheckoutDeliveryOption', id: 'standard', label: 'Standard', price: null },
}

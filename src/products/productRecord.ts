import { createCacheIdRef } from '@/backend/cacheTypePolicies'

export const RESULTS_TYPE_NAME = 'SearchResults'
export const PRODUCT_TYPE_NAME = 'SearchResultsProduct'

/** What the cache knows the results of a search by. */
export const getIDForSearchResults = createCacheIdRef(RESULTS_TYPE_NAME)

/** What the cache knows a product by. The id is the SKU's. */
export const getIDForSearchResultsProduct = createCacheIdRef(PRODUCT_TYPE_NAME)

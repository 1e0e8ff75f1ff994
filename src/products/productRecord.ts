import { createCacheIdRef } from '@/backend/cacheTypePolicies'

export const RESULTS_TYPE_NAME = 'SearchResults'
export const PRODUCT_TYPE_NAME = 'SearchResultsProduct'

/** Builds the cache id of a search's results. */
export const getIDForSearchResults = createCacheIdRef(RESULTS_TYPE_NAME)

/** Builds the cache id of a product from its SKU id. */
export const getIDForSearchResultsProduct = createCacheIdRef(PRODUCT_TYPE_NAME)

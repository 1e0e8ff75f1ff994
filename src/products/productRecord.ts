import { createCacheIdRef } from '@/backend/cacheTypePolicies'

/** What the cache knows a product by. The id is the SKU's. */
export const getIDForSearchResultsProduct = createCacheIdRef('SearchResultsProduct')

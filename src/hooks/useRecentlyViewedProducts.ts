import { useReactiveVar } from '@apollo/client/react'
import { useEffect, useState } from 'react'
import { useGetProductsQuery } from '@/backend/documents/GetProducts.generated'
import { recentlyViewedProductsVar } from '@/backend/localState'
import { useLocalisation } from '@/regional/locales'
import { parseTexts } from '@/utils/storedTexts'
import { getRecentlyViewed, transformSearchResultsProducts } from './recentlyViewed'

/** Returns the products last viewed on this device in the shopper's country. */
export function useRecentlyViewedProducts() {
  const { countryCode } = useLocalisation().locales
  const changed = useReactiveVar(recentlyViewedProductsVar)
  const [skuIds, setSkuIds] = useState<string[]>([])
  useEffect(() => {
    let isWanted = true
    getRecentlyViewed(countryCode).then(
      (stored) => isWanted && setSkuIds(parseTexts(stored)),
      () => isWanted && setSkuIds([]),
    )
    return () => {
      isWanted = false
    }
  }, [countryCode, changed])

  const { data, previousData, loading, error } = useGetProductsQuery({
    variables: { input: { config: 'plp-mobile', skuIds }, pageSize: 10, pageNumber: 1 },
    skip: !skuIds.length,
    fetchPolicy: 'no-cache',
  })
  // The previous products stay visible while the changed list is fetched.
  const shown = skuIds.length ? (data ?? previousData) : undefined
  return {
    products: transformSearchResultsProducts(shown?.searchResults?.products),
    loading: loading && !shown,
    error,
  }
}

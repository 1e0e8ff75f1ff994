import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { useState } from 'react'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import { ProductDetailDocument, useProductDetailQuery } from '@/backend/documents/ProductDetail.generated'
import type { ProductData } from '@/navigation/service/routeParams'
import { MINUTE } from '@/utils/freshness'
import type { LoadedProduct } from './shownProduct'

/** Loads the page's product, in the variant that was chosen last. */
export function useProduct(passed: ProductData) {
  const [variables, setVariables] = useState({ skuId: passed.id, productId: passed.product?.id })
  const { data, loading, error, refetch } = useProductDetailQuery({
    ...askAgainIfNull(ProductDetailDocument, variables),
    // The basket and the favourites always show the latest price, and this page must not show another.
    outdatedAfter: MINUTE,
  })
  // The last product is kept in state: Apollo's `previousData` would be overwritten by an unknown variant.
  const [shown, setShown] = useState<{ product: LoadedProduct; asked: typeof variables }>()
  const current = data?.productDetail ?? undefined
  const isShown = shown?.asked === variables
  if (current && !(isShown && current === shown.product)) setShown({ product: current, asked: variables })
  const loaded = current ?? shown?.product

  const isUnknown = !error && data !== undefined && !current
  return {
    loaded,
    loading,
    // A failed refetch keeps the product that is shown.
    hasFailed: !loading && (error ? !isShown : !current),
    isAnswered: !loading && !error,
    /** The server has no such product, so a retry would not help. */
    isUnavailable: isUnknown || (!loaded && CombinedGraphQLErrors.is(error)),
    /** The variant that was chosen and is loading while the previous one is still shown. */
    awaitedSkuId: loading && shown && !current ? variables.skuId : undefined,
    /** Resolves to false when the request failed. */
    reload: () =>
      refetch().then(
        () => true,
        () => false,
      ),
    chooseVariant: (skuId: string, productId: string) => setVariables({ skuId, productId }),
  }
}

import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { useState } from 'react'
import { useProductDetailQuery } from '@/backend/documents/ProductDetail.generated'
import type { ProductData } from '@/navigation/service/routeParams'
import type { LoadedProduct } from './shownProduct'

/** The product of the page, and of its variants the one that was chosen last. */
export function useProduct(passed: ProductData) {
  const [variables, setVariables] = useState({ skuId: passed.id, productId: passed.product?.id })
  const { data, loading, error, refetch } = useProductDetailQuery({ variables })
  // Kept by hand: an unknown variant in between would take the place of the client's own last answer.
  const [shown, setShown] = useState<{ product: LoadedProduct; asked: typeof variables }>()
  const current = data?.productDetail ?? undefined
  const isShown = shown?.asked === variables
  if (current && !(isShown && current === shown.product)) setShown({ product: current, asked: variables })
  const loaded = current ?? shown?.product

  const isUnknown = !error && data !== undefined && !current
  return {
    loaded,
    loading,
    // What is on show stays when it cannot be had anew.
    hasFailed: !loading && (error ? !isShown : !current),
    isAnswered: !loading && !error,
    /** The server knows of no such product, so that another try would be of no use. */
    isUnavailable: isUnknown || (!loaded && CombinedGraphQLErrors.is(error)),
    /** The variant that was chosen while the one before is still on show. */
    awaitedSkuId: loading && shown && !current ? variables.skuId : undefined,
    /** Gives false when nothing came. */
    reload: () =>
      refetch().then(
        () => true,
        () => false,
      ),
    chooseVariant: (skuId: string, productId: string) => setVariables({ skuId, productId }),
  }
}

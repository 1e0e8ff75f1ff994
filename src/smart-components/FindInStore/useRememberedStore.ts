import { useFragment } from '@apollo/client/react'
import { useState } from 'react'
import { createCacheIdRef } from '@/backend/cacheTypePolicies'
import { useCheckoutId } from '@/checkout/checkoutState'
import { coordinatesOf, useCachedCollection } from '@/checkout/collection'
import { present } from '@/utils/present'
import {
  CheckoutCollectionOptionFragmentDocument,
  useGetCollectionOptionsQuery,
} from './GetCollectionOptions.generated'

const getIDForCollectionOption = createCacheIdRef('CheckoutCollectionOption')

/** The store that was chosen last, and what is known of a product's stock there. */
export function useRememberedStore(skuId: string) {
  const [{ collectionId, searchCriteria, storeId }] = useCachedCollection()
  const { checkoutId } = useCheckoutId()
  const { data: held, complete } = useFragment({
    fragment: CheckoutCollectionOptionFragmentDocument,
    from: getIDForCollectionOption(collectionId ?? ''),
  })
  const isHeldForProduct = searchCriteria.skuId === skuId

  const { data, loading, error } = useGetCollectionOptionsQuery({
    variables: {
      // The search that found the store is in the cache without a checkout.
      checkoutId: isHeldForProduct ? '' : (checkoutId ?? ''),
      coordinates: coordinatesOf(searchCriteria.coordinates),
      skuId,
    },
    skip: !collectionId,
    // If another product's response were cached, it would replace the stock of the one for which the store was chosen.
    fetchPolicy: isHeldForProduct ? 'cache-first' : 'no-cache',
  })
  const answer = !collectionId || loading || error ? undefined : data
  const fresh = present(answer?.checkoutCollectionOptions).find(
    ({ storeDetails }) => storeDetails?.storeId === storeId,
  )

  // Only the first load counts as loading, so that the card stays while another variant is looked up.
  const [hasSettled, setSettled] = useState(false)
  if (!loading && !hasSettled) setSettled(true)

  return {
    option: fresh ?? (complete ? held : undefined),
    coordinates: searchCriteria.coordinates ?? undefined,
    isStockKnown: Boolean(fresh),
    loading,
    isFirstLoad: loading && !hasSettled,
  }
}

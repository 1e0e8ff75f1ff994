import { present } from '@/utils/present'
import { useGetSavedDeliveryAddressesQuery } from './deliverySteps.generated'

/** Loads the shopper's earlier delivery addresses. The first one supplies the default contact. */
export function useSavedAddresses(checkoutId: string | null | undefined) {
  const { data, refetch, loading, error } = useGetSavedDeliveryAddressesQuery({
    variables: { checkoutId: checkoutId ?? '' },
    skip: !checkoutId,
  })
  // A skipped query still returns the previous checkout's data.
  const deliveryAddresses = checkoutId && data ? present(data.checkoutDeliveryAddresses) : undefined
  return {
    savedAddresses: { contactAddress: deliveryAddresses?.[0], deliveryAddresses, refetch, loading, error },
  }
}

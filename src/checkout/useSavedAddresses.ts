import { present } from '@/utils/present'
import { useGetSavedDeliveryAddressesQuery } from './deliverySteps.generated'

/** Where the shopper has had orders sent to. The first one names who is usually written to. */
export function useSavedAddresses(checkoutId: string | null | undefined) {
  const { data, refetch, loading, error } = useGetSavedDeliveryAddressesQuery({
    variables: { checkoutId: checkoutId ?? '' },
    skip: !checkoutId,
  })
  // Without a checkout the last one's answer is still there.
  const deliveryAddresses = checkoutId && data ? present(data.checkoutDeliveryAddresses) : undefined
  return {
    savedAddresses: { contactAddress: deliveryAddresses?.[0], deliveryAddresses, refetch, loading, error },
  }
}

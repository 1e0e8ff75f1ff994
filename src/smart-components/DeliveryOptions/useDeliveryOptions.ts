import { useBasketRecord } from '@/basket/basketState'
import { present } from '@/utils/present'
import { useGetDeliveryOptionsQuery } from './deliveryOptions.generated'

/** Fetches the delivery options for the basket's amount and the checkout's address, always from the network. */
export function useDeliveryOptions(checkoutId: string) {
  const { basket, hasFailed, readAgain } = useBasketRecord()
  const { total, isStaff } = basket ?? {}
  const { data, previousData, loading, refetch } = useGetDeliveryOptionsQuery({
    variables: { checkoutId, basketAmount: total, isUserStaff: isStaff ?? false },
    skip: typeof total !== 'number',
    fetchPolicy: 'no-cache',
    // An identical request that is still in flight may be for a previous address.
    context: { queryDeduplication: false },
  })
  // The amount may change while the shopper chooses. The old options stay until the new ones arrive.
  const options = (data ?? previousData)?.deliveryOptions
  const isUnderWay = typeof total === 'number' ? loading : !hasFailed
  return {
    options: options ? present(options).filter(({ id }) => id) : undefined,
    isLoading: !options && isUnderWay,
    isStaff: isStaff ?? false,
    readAgain: () => void (typeof total === 'number' ? refetch() : readAgain()),
  }
}

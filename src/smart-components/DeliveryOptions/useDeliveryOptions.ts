import { useBasketRecord } from '@/basket/basketState'
import { present } from '@/utils/present'
import { useGetDeliveryOptionsQuery } from './deliveryOptions.generated'

/** What the backend offers for the basket's amount at the checkout's address. It is asked for anew each time. */
export function useDeliveryOptions(checkoutId: string) {
  const { basket, hasFailed, readAgain } = useBasketRecord()
  const { total, isStaff } = basket ?? {}
  const { data, previousData, loading, refetch } = useGetDeliveryOptionsQuery({
    variables: { checkoutId, basketAmount: total, isUserStaff: isStaff ?? false },
    skip: typeof total !== 'number',
    fetchPolicy: 'no-cache',
    // The answer to a question that was asked before may be for another address.
    context: { queryDeduplication: false },
  })
  // The amount may change while the shopper chooses: until the next answer the options stay.
  const options = (data ?? previousData)?.deliveryOptions
  const isUnderWay = typeof total === 'number' ? loading : !hasFailed
  return {
    options: options ? present(options).filter(({ id }) => id) : undefined,
    isLoading: !options && isUnderWay,
    isStaff: isStaff ?? false,
    readAgain: () => void (typeof total === 'number' ? refetch() : readAgain()),
  }
}

import { useEffect, useEffectEvent } from 'react'
import { useBasketRecord } from '@/basket/basketState'
import { useNow } from '@/hooks/useNow'
import { useRefetchOnLateReturn } from '@/hooks/useRefetchOnLateReturn'
import { present } from '@/utils/present'
import { useGetDeliveryOptionsQuery } from './deliveryOptions.generated'
import { countClosed } from './deliveryTimes'

/** Fetches the delivery options for the basket's amount and the checkout's address, always from the network. */
export function useDeliveryOptions(checkoutId: string) {
  const { basket, hasFailed, readAgain } = useBasketRecord()
  const { total, isStaff } = basket ?? {}
  const query = useGetDeliveryOptionsQuery({
    variables: { checkoutId, basketAmount: total, isUserStaff: isStaff ?? false },
    skip: typeof total !== 'number',
    fetchPolicy: 'no-cache',
    // An identical request that is still in flight may be for a previous address.
    context: { queryDeduplication: false },
  })
  const { data, previousData, loading, refetch } = query
  // The amount may change while the shopper chooses. The old options stay until the new ones arrive.
  const answer = (data ?? previousData)?.deliveryOptions
  const options = answer ? present(answer).filter(({ id }) => id) : undefined
  const isUnderWay = typeof total === 'number' ? loading : !hasFailed

  useRefetchOnLateReturn(query, `delivery options ${checkoutId}`)
  // What is offered changes when the time to order by has passed.
  const closed = countClosed(options ?? [], useNow())
  const refetchClosed = useEffectEvent(() => {
    if (closed && !loading) void refetch()
  })
  useEffect(() => refetchClosed(), [closed])

  return {
    options,
    isLoading: !options && isUnderWay,
    isStaff: isStaff ?? false,
    readAgain: () => void (typeof total === 'number' ? refetch() : readAgain()),
  }
}

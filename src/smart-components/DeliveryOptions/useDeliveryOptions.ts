import { useEffect, useEffectEvent, useState } from 'react'
import { useIsChanging } from '@/backend/changes'
import { useBasketRecord } from '@/basket/basketState'
import { useNow } from '@/hooks/useNow'
import { present } from '@/utils/present'
import { useGetDeliveryOptionsQuery } from '@/checkout/deliveryOptions.generated'
import { countClosed } from './deliveryTimes'

/** Fetches the delivery options for the basket's amount and the checkout's address, always from the network. */
export function useDeliveryOptions(checkoutId: string) {
  const { basket, hasFailed, readAgain } = useBasketRecord()
  const { total, isStaff } = basket ?? {}
  // The shopper may have gone back during a save and returned. What is offered and chosen then depends on that save.
  const isChanging = useIsChanging(`checkout ${checkoutId}`)
  const [isWaiting, setWaiting] = useState(isChanging)
  if (isWaiting && !isChanging) setWaiting(false)
  const { data, previousData, loading, isRenewing, refetch } = useGetDeliveryOptionsQuery({
    variables: { checkoutId, basketAmount: total, isUserStaff: isStaff ?? false },
    skip: isWaiting || typeof total !== 'number',
    fetchPolicy: 'no-cache',
    // An identical request that is still in flight may be for a previous address.
    context: { queryDeduplication: false },
  })
  // The amount may change while the shopper chooses. The old options stay until the new ones arrive.
  const answer = (data ?? previousData)?.deliveryOptions
  const options = answer ? present(answer).filter(({ id }) => id) : undefined
  const isUnderWay = isWaiting || (typeof total === 'number' ? loading : !hasFailed)

  // What is offered changes when the time to order by has passed.
  const closed = countClosed(options ?? [], useNow())
  const refetchClosed = useEffectEvent(() => {
    if (closed && !loading && !isRenewing) void refetch()
  })
  useEffect(() => refetchClosed(), [closed])

  return {
    options,
    isLoading: !options && isUnderWay,
    isStaff: isStaff ?? false,
    readAgain: () => void (typeof total === 'number' ? refetch() : readAgain()),
  }
}

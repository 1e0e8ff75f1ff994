import { useEffect, useEffectEvent } from 'react'
import { useIsChanging } from '@/backend/changes'
import { useCachedParts } from '@/backend/useCached'
import { useBasketRecord, useBasketState } from '@/basket/basketState'
import { DeliveryMethod } from '@/checkout/checkoutRules'
import { GetCheckoutDataForCheckoutOrderSummaryDocument } from '@/checkout/orderSummary.generated'
import { useIsFocused } from '@/navigation/service/useIsFocused'

/** What the checkout's basket costs, delivery included. */
export function useOrderTotals(checkoutId: string) {
  // The basket id is known even while a newly saved step lacks fields.
  const data = useCachedParts(GetCheckoutDataForCheckoutOrderSummaryDocument, { checkoutId })
  const { basketId, location } = data?.checkout ?? {}
  const { basket, isReading, hasFailed, readAgain } = useBasketRecord()
  const { basketId: currentId } = useBasketState()

  // The basket is read again on each return from a step, as the same option can cost more for another address or day.
  // If the step is still being saved by then, the read waits for that.
  const isFocused = useIsFocused()
  const isChanging = useIsChanging(`checkout ${checkoutId}`)
  const dispatch = JSON.stringify(location)
  const read = useEffectEvent(() => void readAgain())
  useEffect(() => {
    if (basketId && isFocused && !isChanging) read()
  }, [basketId, dispatch, isFocused, isChanging])

  return {
    totals: basketId && basket?.id === basketId ? basket : undefined,
    /** The delivery method that the totals are for. Until one is chosen, a basket is priced for home delivery. */
    method: location?.type ?? DeliveryMethod.DELIVERY,
    isLoading: Boolean(basketId) && isReading,
    hasFailed,
    /** The basket is gone, and another one has replaced it. "Pay now" finds out whether it was ordered. */
    isGone: Boolean(basketId) && currentId !== basketId,
    readAgain: () => void readAgain(),
  }
}

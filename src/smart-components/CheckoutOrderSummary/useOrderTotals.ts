import { useEffect, useEffectEvent, useRef } from 'react'
import { DeliveryMethod } from '@/checkout/checkoutRules'
import {
  useGetBasketDataForCheckoutOrderSummaryQuery,
  useGetCheckoutDataForCheckoutOrderSummaryQuery,
} from '@/checkout/orderSummary.generated'
import { useIsFocused } from '@/navigation/service/useIsFocused'

/** What the checkout's basket costs, delivery included. */
export function useOrderTotals(checkoutId: string) {
  const { data: checkoutData } = useGetCheckoutDataForCheckoutOrderSummaryQuery({
    variables: { checkoutId },
    fetchPolicy: 'cache-only',
    // Partial data still gives the basket id while a newly saved step lacks fields.
    returnPartialData: true,
  })
  const { basketId, location } = checkoutData?.checkout ?? {}
  const { data, previousData, loading, error, refetch } = useGetBasketDataForCheckoutOrderSummaryQuery({
    variables: { basketId: basketId ?? '' },
    skip: !basketId,
    fetchPolicy: 'cache-and-network',
  })

  // The totals are refetched on each return from a step, as the same option can cost more for another address or day.
  // They are also refetched when the location changes: the shopper may return before the step is saved.
  const isFocused = useIsFocused()
  const dispatch = JSON.stringify(location)
  const readAgain = () => void refetch()
  const readOnReturn = useEffectEvent(readAgain)
  const asked = useRef<string>(undefined)
  useEffect(() => {
    if (!basketId || !isFocused) return
    // For a new basket the query has only just started, so no refetch is needed.
    const isFirst = asked.current !== basketId
    asked.current = basketId
    if (!isFirst) readOnReturn()
  }, [basketId, dispatch, isFocused])

  const totals = (data ?? previousData)?.nativeBasket
  return {
    totals: totals?.id === basketId ? totals : undefined,
    /** The delivery method that the totals are for. Until one is chosen, a basket is priced for home delivery. */
    method: location?.type ?? DeliveryMethod.DELIVERY,
    isLoading: loading,
    hasFailed: Boolean(error),
    readAgain,
  }
}

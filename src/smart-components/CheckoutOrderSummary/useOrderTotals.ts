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
    // The basket is known also while a new step lacks fields.
    returnPartialData: true,
  })
  const { basketId, location } = checkoutData?.checkout ?? {}
  const { data, previousData, loading, error, refetch } = useGetBasketDataForCheckoutOrderSummaryQuery({
    variables: { basketId: basketId ?? '' },
    skip: !basketId,
    fetchPolicy: 'cache-and-network',
  })

  // The same option can have another price for another address or day, so each way back from a step counts too. Whoever
  // goes back while the step is being saved is here before its answer.
  const isFocused = useIsFocused()
  const dispatch = JSON.stringify(location)
  const readAgain = () => void refetch()
  const readOnReturn = useEffectEvent(readAgain)
  const asked = useRef<string>(undefined)
  useEffect(() => {
    if (!basketId || !isFocused) return
    // The query itself has just begun.
    const isFirst = asked.current !== basketId
    asked.current = basketId
    if (!isFirst) readOnReturn()
  }, [basketId, dispatch, isFocused])

  const totals = (data ?? previousData)?.nativeBasket
  return {
    totals: totals?.id === basketId ? totals : undefined,
    /** The way of delivery that they are for: until one has been chosen, a basket is priced for the door. */
    method: location?.type ?? DeliveryMethod.DELIVERY,
    isLoading: loading,
    hasFailed: Boolean(error),
    readAgain,
  }
}

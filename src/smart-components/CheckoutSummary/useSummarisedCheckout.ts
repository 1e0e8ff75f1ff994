import { useEffect, useEffectEvent } from 'react'
import { isBasketGone } from '@/basket/currentBasket'
import { useWrittenSteps } from '@/checkout/useCheckoutMutations'
import { useLoseCheckout } from '@/checkout/useLoseCheckout'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { useGetCheckoutDataForCheckoutSummaryQuery } from './CheckoutSummary.generated'

/** The checkout as the cache has it, which this loads. */
export function useSummarisedCheckout(checkoutId: string) {
  const variables = { checkoutId }
  const { data: read, loading, error, refetch } = useGetCheckoutDataForCheckoutSummaryQuery({ variables })
  // The answer to a step may leave out something, such as an option's name. The query above then asks again by itself, and
  // holds nothing meanwhile.
  const { data, dataState } = useGetCheckoutDataForCheckoutSummaryQuery({
    variables,
    fetchPolicy: 'cache-only',
    returnPartialData: true,
  })
  // A new checkout is known by its customer alone. What has just been read reaches the cache's reader a moment later.
  const checkout = [data?.checkout, read?.checkout].find((known) => known?.basketId)

  const { isWriting, doubt, endDoubt } = useWrittenSteps(checkoutId)
  const isFocused = useIsFocused()
  /** Answers whether there is none any more. */
  const askAgain = () =>
    refetch().then(
      (answer) => {
        endDoubt()
        return !answer.data?.checkout
      },
      (failure: unknown) => {
        const isGone = isBasketGone(failure)
        if (isGone) endDoubt()
        return isGone
      },
    )
  const resolveDoubt = useEffectEvent(askAgain)
  useEffect(() => {
    if (doubt && isFocused && !isWriting) void resolveDoubt()
  }, [doubt, isFocused, isWriting])
  useOnFocus(() => {
    // Once that has failed, it does not ask any more.
    if (dataState !== 'complete' && !loading) void askAgain()
  })
  const loseCheckout = useLoseCheckout()
  // One that has expired may stay on the screen: the check before paying tells of it. Here nothing is on the screen.
  const readAgain = () => void askAgain().then((isGone) => isGone && loseCheckout('checkout'))
  return doubt
    ? { checkout: undefined, isLoading: loading || !error, readAgain }
    : { checkout, isLoading: loading, readAgain }
}

import { useEffect, useEffectEvent } from 'react'
import { useIsChanging } from '@/backend/changes'
import { graphqlClient } from '@/backend/graphqlClient'
import { useCachedParts } from '@/backend/useCached'
import { isRecordGone } from '@/basket/fetchBasket'
import { useUnconfirmedWrite } from '@/checkout/useCheckoutMutations'
import { useLoseCheckout } from '@/checkout/useLoseCheckout'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import {
  GetCheckoutDataForCheckoutSummaryDocument,
  useGetCheckoutDataForCheckoutSummaryQuery,
} from './CheckoutSummary.generated'

/** Loads the checkout and returns it as the cache has it. */
export function useSummarisedCheckout(checkoutId: string) {
  const variables = { checkoutId }
  const { loading, error, refetch } = useGetCheckoutDataForCheckoutSummaryQuery({ variables })
  // A step's response may omit a field, such as an option's name. The query above then refetches by itself and has no
  // data meanwhile.
  const known = useCachedParts(GetCheckoutDataForCheckoutSummaryDocument, variables)?.checkout
  // A new checkout is cached with only its customer.
  const checkout = known?.basketId ? known : undefined

  const isChanging = useIsChanging(`checkout ${checkoutId}`)
  const { unconfirmedWrite, clearUnconfirmedWrite } = useUnconfirmedWrite(checkoutId)
  const isFocused = useIsFocused()
  /** Refetches the checkout, and resolves to true if it no longer exists. */
  const askAgain = () =>
    refetch().then(
      (answer) => {
        clearUnconfirmedWrite()
        return !answer.data?.checkout
      },
      (failure: unknown) => {
        const isGone = isRecordGone(failure)
        if (isGone) clearUnconfirmedWrite()
        return isGone
      },
    )
  const confirmWrite = useEffectEvent(askAgain)
  useEffect(() => {
    if (unconfirmedWrite && isFocused && !isChanging) void confirmWrite()
  }, [unconfirmedWrite, isFocused, isChanging])
  useOnFocus(() => {
    // The query does not refetch by itself again after a failure, so this retries on focus.
    const isKnown = graphqlClient.readQuery({ query: GetCheckoutDataForCheckoutSummaryDocument, variables })
    if (!isKnown && !loading) void askAgain()
  })
  const loseCheckout = useLoseCheckout()
  // An expired checkout may stay on screen, as the check before paying reports it. Here none is shown, so we leave.
  const readAgain = () => void askAgain().then((isGone) => isGone && loseCheckout('checkout'))
  return unconfirmedWrite
    ? { checkout: undefined, isLoading: loading || !error, isUnconfirmed: true, readAgain }
    : { checkout, isLoading: loading, isUnconfirmed: false, readAgain }
}

import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIsChanging } from '@/backend/changes'
import { isRequestRefused } from '@/backend/failures'
import { useCached } from '@/backend/useCached'
import { useBasketState } from '@/basket/basketState'
import { useCheckoutId } from '@/checkout/checkoutState'
import { GetCheckoutDataForCheckoutCompletionDocument } from '@/checkout/payment.generated'
import { useCheckoutInit } from '@/checkout/useCheckoutInit'
import { useUnconfirmedWrite } from '@/checkout/useCheckoutMutations'
import { useSavedAddresses } from '@/checkout/useSavedAddresses'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { useFreshnessCheck } from '@/utils/freshness'
import { useLogger } from '@/utils/log'

/** It is tried as often in a row as a query is, and again when the shopper returns to the page. */
const MAX_TRIES = 3

/**
 * Gives a new checkout the default delivery option, unless the shopper has already chosen one. Returns true while that
 * may still happen; until then, delivery does not count as missing.
 */
export function useDefaultDeliveryOption(checkoutId: string): boolean {
  const { basketId, defaultDeliveryOption } = useBasketState()
  const { deliveryAddresses, loading, error, refetch } = useSavedAddresses(checkoutId).savedAddresses
  const checkout = useCached(GetCheckoutDataForCheckoutCompletionDocument, { checkoutId })?.checkout
  const { addDefaultDeliveryOption } = useCheckoutInit()
  const log = useLogger()

  // The option is added to the app's current checkout, which is a different one once the basket has changed.
  const isCurrent = useCheckoutId().checkoutId === checkoutId
  const isOpen = Boolean(isCurrent && checkout && !checkout.location)
  const isNew = Boolean(isOpen && deliveryAddresses?.length)
  // Adds the option only once: an incomplete response causes a refetch, after which the checkout looks new again.
  const given = useRef<string>(undefined)
  const [failures, setFailures] = useState(0)
  const add = useEffectEvent((option: string) => {
    if (given.current === checkoutId) return
    given.current = checkoutId
    addDefaultDeliveryOption(option).catch((failure: unknown) => {
      given.current = undefined
      setFailures((count) => (isRequestRefused(failure) ? MAX_TRIES : count + 1))
      log.warn({
        scope: 'Checkout',
        message: `Failed to add default delivery option ${option} to checkout`,
        meta: { checkoutId, basketId: basketId ?? '' },
      })
    })
  })
  // The shopper's own choice may be on its way, or about to be made in the step above this page. After a failure, the
  // checkout has to be read first, because the option may have been added all the same.
  const isChanging = useIsChanging(`checkout ${checkoutId}`)
  const { unconfirmedWrite } = useUnconfirmedWrite(checkoutId)
  const isUndisturbed = useIsFocused() && !isChanging && !unconfirmedWrite
  useEffect(() => {
    if (isNew && defaultDeliveryOption && isUndisturbed && failures < MAX_TRIES) add(defaultDeliveryOption)
  }, [isNew, defaultDeliveryOption, isUndisturbed, failures])
  useFreshnessCheck(() => {
    setFailures(0)
    if (error) refetch().catch(() => undefined)
  })
  return Boolean(isOpen && defaultDeliveryOption && loading)
}

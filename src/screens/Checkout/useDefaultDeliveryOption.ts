import { useEffect, useEffectEvent, useRef } from 'react'
import { useBasketState } from '@/basket/basketState'
import { useCheckoutId } from '@/checkout/checkoutState'
import { useGetCheckoutDataForCheckoutCompletionQuery } from '@/checkout/payment.generated'
import { useCheckoutInit } from '@/checkout/useCheckoutInit'
import { useSavedAddresses } from '@/checkout/useSavedAddresses'
import { useLogger } from '@/utils/log'

/**
 * Gives a new checkout the usual delivery option. One that the shopper has chosen something for is left alone. Answers
 * whether that may still come: until then delivery is not missing.
 */
export function useDefaultDeliveryOption(checkoutId: string): boolean {
  const { basketId, defaultDeliveryOption } = useBasketState()
  const { deliveryAddresses, loading } = useSavedAddresses(checkoutId).savedAddresses
  const { data } = useGetCheckoutDataForCheckoutCompletionQuery({
    variables: { checkoutId },
    fetchPolicy: 'cache-only',
  })
  const { addDefaultDeliveryOption } = useCheckoutInit()
  const log = useLogger()

  // The option goes to the app's current checkout, which is no longer this one once the basket has changed.
  const isCurrent = useCheckoutId().checkoutId === checkoutId
  const isOpen = Boolean(isCurrent && data?.checkout && !data.checkout.location)
  const isNew = Boolean(isOpen && deliveryAddresses?.length)
  // An answer that lacks something has the checkout read again, which then looks new once more.
  const given = useRef<string>(undefined)
  const add = useEffectEvent((option: string) => {
    if (given.current === checkoutId) return
    given.current = checkoutId
    addDefaultDeliveryOption(option).catch(() =>
      log.warn({
        scope: 'Checkout',
        message: `Failed to add default delivery option ${option} to checkout`,
        meta: { checkoutId, basketId: basketId ?? '' },
      }),
    )
  })
  useEffect(() => {
    if (isNew && defaultDeliveryOption) add(defaultDeliveryOption)
  }, [isNew, defaultDeliveryOption])
  return Boolean(isOpen && defaultDeliveryOption && loading)
}

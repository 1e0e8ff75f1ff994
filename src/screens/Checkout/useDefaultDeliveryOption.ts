import { useEffect, useEffectEvent, useRef } from 'react'
import { useBasketState } from '@/basket/basketState'
import { useGetCheckoutDataForCheckoutCompletionQuery } from '@/checkout/payment.generated'
import { useAddDeliveryOptionToCheckout } from '@/checkout/useCheckoutMutations'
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
  const { addDeliveryOptionToCheckout } = useAddDeliveryOptionToCheckout()
  const log = useLogger()

  const isOpen = Boolean(data?.checkout && !data.checkout.location)
  const isNew = Boolean(isOpen && deliveryAddresses?.length)
  // An answer that lacks something has the checkout read again, which then looks new once more.
  const given = useRef<string>(undefined)
  const add = useEffectEvent((option: string) => {
    if (given.current === checkoutId) return
    given.current = checkoutId
    addDeliveryOptionToCheckout(checkoutId, option).catch(() =>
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

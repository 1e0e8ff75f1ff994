import { useEffect, useEffectEvent, useRef } from 'react'
import { useIsChanging } from '@/backend/changes'
import { useBasketState } from '@/basket/basketState'
import { useCheckoutId } from '@/checkout/checkoutState'
import { useGetCheckoutDataForCheckoutCompletionQuery } from '@/checkout/payment.generated'
import { useCheckoutInit } from '@/checkout/useCheckoutInit'
import { useSavedAddresses } from '@/checkout/useSavedAddresses'
import { useLogger } from '@/utils/log'

/**
 * Gives a new checkout the default delivery option, unless the shopper has already chosen one. Returns true while that
 * may still happen; until then, delivery does not count as missing.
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

  // The option is added to the app's current checkout, which is a different one once the basket has changed.
  const isCurrent = useCheckoutId().checkoutId === checkoutId
  const isOpen = Boolean(isCurrent && data?.checkout && !data.checkout.location)
  const isNew = Boolean(isOpen && deliveryAddresses?.length)
  // Adds the option only once: an incomplete response causes a refetch, after which the checkout looks new again.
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
  // The shopper's own choice may be on its way.
  const isChanging = useIsChanging()
  useEffect(() => {
    if (isNew && defaultDeliveryOption && !isChanging) add(defaultDeliveryOption)
  }, [isNew, defaultDeliveryOption, isChanging])
  return Boolean(isOpen && defaultDeliveryOption && loading)
}

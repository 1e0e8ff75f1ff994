import { useEffect, useEffectEvent, useState } from 'react'
import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { useBasketState } from '@/basket/basketState'
import { useCheckoutInit } from '@/checkout/useCheckoutInit'
import { eventBus } from '@/events/eventBus'
import { CheckoutStackScreens, MainStackScreens } from '@/navigation/service/routes'
import { useOnceOnTop } from '@/navigation/service/useOnceOnTop'
import { useReplaceScreen } from '@/navigation/service/useReplaceScreen'
import { useLogger } from '@/utils/log'

/** Begins the checkout as soon as somebody has signed in, and puts it in the place of the screen around. */
export function useCheckoutHandover() {
  const { basketId } = useBasketState()
  const { startCheckout } = useCheckoutInit()
  const replaceScreen = useReplaceScreen()
  const onceOnTop = useOnceOnTop()
  const log = useLogger()
  const [isStarting, setStarting] = useState(false)
  const [hasFailed, setFailed] = useState(false)

  const begin = useEffectEvent(async (user: UserData | undefined) => {
    // Each check of the session may tell of the shopper once more.
    if (!user || !basketId || isStarting) return
    setStarting(true)
    setFailed(false)
    await startCheckout(basketId, user).then(
      (checkoutId) =>
        // Whatever lies above the screen is closed by the shopper first.
        onceOnTop(() =>
          replaceScreen(MainStackScreens.CHECKOUT, {
            screen: CheckoutStackScreens.CHECKOUT,
            params: { checkoutId },
          }),
        ),
      ({ message }: Error) => {
        setStarting(false)
        setFailed(true)
        log.error({
          scope: 'Checkout',
          message: `Starting checkout failure: ${message}`,
          error: message,
          meta: { checkoutId: '', basketId },
        })
      },
    )
  })
  useEffect(() => eventBus.subscribe('userLoggedIn', (user) => begin(user)).unsubscribe, [])

  return { isStarting, hasFailed }
}

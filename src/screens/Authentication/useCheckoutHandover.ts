import { useState } from 'react'
import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { useBasketState } from '@/basket/basketState'
import { useCheckoutInit } from '@/checkout/useCheckoutInit'
import { useTopic } from '@/events/useTopic'
import { CheckoutStackScreens, MainStackScreens } from '@/navigation/service/routes'
import { useOnceOnTop } from '@/navigation/service/useOnceOnTop'
import { useReplaceScreen } from '@/navigation/service/useReplaceScreen'

/** Starts the checkout as soon as the shopper has signed in, and replaces the current screen with it. */
export function useCheckoutHandover() {
  const { basketId } = useBasketState()
  const { startCheckout } = useCheckoutInit()
  const replaceScreen = useReplaceScreen()
  const onceOnTop = useOnceOnTop()
  const [isStarting, setStarting] = useState(false)
  const [hasFailed, setFailed] = useState(false)

  useTopic('userLoggedIn', async (user: UserData | undefined) => {
    // Every session check may emit this event again for the same shopper.
    if (!user || !basketId || isStarting) return
    setStarting(true)
    setFailed(false)
    await startCheckout(basketId, user).then(
      (checkoutId) =>
        // If another screen covers this one, the checkout waits until the shopper has closed it.
        onceOnTop(() =>
          replaceScreen(MainStackScreens.CHECKOUT, {
            screen: CheckoutStackScreens.CHECKOUT,
            params: { checkoutId },
          }),
        ),
      () => {
        setStarting(false)
        setFailed(true)
      },
    )
  })

  return { isStarting, hasFailed }
}

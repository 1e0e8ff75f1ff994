import { useState } from 'react'
import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { useBasketState } from '@/basket/basketState'
import { useCheckoutInit } from '@/checkout/useCheckoutInit'
import { useTopic } from '@/events/useTopic'
import { CheckoutStackScreens, MainStackScreens } from '@/navigation/service/routes'
import { useOnceOnTop } from '@/navigation/service/useOnceOnTop'
import { useReplaceScreen } from '@/navigation/service/useReplaceScreen'

/** Begins the checkout as soon as somebody has signed in, and puts it in the place of the screen around. */
export function useCheckoutHandover() {
  const { basketId } = useBasketState()
  const { startCheckout } = useCheckoutInit()
  const replaceScreen = useReplaceScreen()
  const onceOnTop = useOnceOnTop()
  const [isStarting, setStarting] = useState(false)
  const [hasFailed, setFailed] = useState(false)

  useTopic('userLoggedIn', async (user: UserData | undefined) => {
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
      () => {
        setStarting(false)
        setFailed(true)
      },
    )
  })

  return { isStarting, hasFailed }
}

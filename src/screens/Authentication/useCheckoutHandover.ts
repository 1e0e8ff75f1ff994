import { useState } from 'react'
import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { useBasketState } from '@/basket/basketState'
import { useCheckoutInit } from '@/checkout/useCheckoutInit'
import { useLoseCheckout } from '@/checkout/useLoseCheckout'
import { useTopic } from '@/events/useTopic'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { CheckoutStackScreens, MainStackScreens } from '@/navigation/service/routes'
import { useOnceOnTop } from '@/navigation/service/useOnceOnTop'
import { useReplaceScreen } from '@/navigation/service/useReplaceScreen'

/** Starts the checkout as soon as the shopper has signed in, and replaces the current screen with it. */
export function useCheckoutHandover() {
  const { basketId } = useBasketState()
  const { startCheckout } = useCheckoutInit()
  const loseCheckout = useLoseCheckout()
  const replaceScreen = useReplaceScreen()
  const onceOnTop = useOnceOnTop()
  const [isStarting, setStarting] = useState(false)
  const [failed, setFailed] = useState<{ user: UserData; basketId: string }>()

  const start = async (user: UserData | undefined) => {
    // Every session check may emit this event again for the same shopper.
    if (!user || !basketId || isStarting) return
    setStarting(true)
    setFailed(undefined)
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
        setFailed({ user, basketId })
      },
    )
  }
  useTopic('userLoggedIn', start)
  const tryAgain = () => {
    if (!failed) return
    if (failed.basketId === basketId) void start(failed.user)
    // The basket has expired meanwhile, and the new one is empty.
    else loseCheckout('basket')
  }
  useOnShopperGone(() => setFailed(undefined), { atOnce: true })

  return {
    isStarting,
    /** Set after a failure. The shopper is signed in by then, and need not do that again. */
    tryAgain: failed && tryAgain,
  }
}

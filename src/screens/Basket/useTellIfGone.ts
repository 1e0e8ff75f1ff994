import type { NativeBasket } from '@/basket/basketState'
import { getBasketStatus } from '@/basket/currentBasket'
import { basketGoneText } from '@/basket/goneText'
import { getOpenPayments } from '@/checkout/paymentJournal'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useTopic } from '@/events/useTopic'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'

/** Explains why the products disappear from the page when a new basket replaces one that is gone. */
export function useTellIfGone(basket: NativeBasket | undefined): void {
  const { notify } = useInAppNotification()
  const isOnScreen = useFocusCheck()
  useTopic('basketUsedUp', () => {
    const isReplaced = basket?.id !== getBasketStatus().basketId
    // The confirmation of an order that was placed here is about to open.
    const isPaidHere = getOpenPayments().some(
      ({ basketId, state, transactionId }) => basketId === basket?.id && (state ?? transactionId),
    )
    if (isReplaced && !isPaidHere && basket?.items?.length && isOnScreen())
      notify({ message: basketGoneText(), variant: 'error', timeout: 5000 })
  })
}

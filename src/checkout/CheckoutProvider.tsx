import { useEffect, useState, type PropsWithChildren } from 'react'
import { useTopic } from '@/events/useTopic'
import { useAuthentication } from '@/utils/authentication'
import { logError } from '@/utils/log'
import { CheckoutContext } from './checkoutState'
import { hasLeftPayments } from './paymentJournal'

/** The payment code loads with the checkout, so it stays out of the start unless a payment is open. */
const settleLeft = (): Promise<void> | undefined =>
  hasLeftPayments()
    ? import('./leftPayments')
        .then(({ settleLeftPayments }) => settleLeftPayments())
        .catch((failure: unknown) =>
          logError({ scope: 'Checkout', message: 'Settling the open payments failed', error: failure }),
        )
    : undefined

/**
 * Holds the id of the current checkout. It is not stored, so the app always starts without one. It also settles the
 * payments that a shopper has left open, as soon as it is known who is signed in.
 */
export function CheckoutProvider({ children }: PropsWithChildren) {
  const [checkoutId, setCheckoutId] = useState<string | null>(null)
  useTopic('logout', () => setCheckoutId(null))
  const { loading, isUnanswered, user } = useAuthentication()
  // A shopper who is shown stays known while an account page checks the session again.
  const isKnown = !isUnanswered && (!loading || Boolean(user))
  useEffect(() => {
    if (isKnown) void settleLeft()
  }, [isKnown, user?.id])
  const settleIfKnown = () => void (isKnown && settleLeft())
  useTopic('basketUsedUp', settleIfKnown)
  useTopic('paymentLeft', settleIfKnown)
  // The shopper may come back from their bank's app after the payment page has closed.
  useTopic('handlePaymentSuccess', settleIfKnown)
  useTopic('handlePendingPayment', settleIfKnown)
  return <CheckoutContext value={{ checkoutId, setCheckoutId }}>{children}</CheckoutContext>
}

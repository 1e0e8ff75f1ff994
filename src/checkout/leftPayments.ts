import { getShopperGeneration } from '@/backend/session'
import { whenQuiet } from '@/backend/whenQuiet'
import { syncNoop } from '@/utils/noop'
import { concludePayment } from './payment'
import { getOpenPayments } from './paymentJournal'
import { giveBackRest, settleOpenPayment } from './paymentOutcome'

/**
 * Settles the payments that the current shopper's earlier attempts have left open, which may have been made before a
 * restart. An order opens its confirmation. What cannot be settled now is tried again before the next payment.
 */
export async function settleLeftPayments(): Promise<void> {
  await whenQuiet()
  giveBackRest()
  for (const payment of getOpenPayments()) {
    const shopperGeneration = getShopperGeneration()
    const outcome = payment.isLeft && (await settleOpenPayment(payment, { isInBackground: true }))
    if (!outcome || outcome.is === 'open' || outcome.is === 'failed') continue
    const { checkoutId, basketId } = payment
    const silent = { onSettling: syncNoop(), onFailed: syncNoop() }
    const attempt = { checkoutId, basketId, basket: undefined, checkout: null, shopperGeneration, ...silent }
    await concludePayment(attempt, outcome)
  }
}

import { changeUser } from '@/analytics/identities'
import { couponsOf, itemsOf, trackPurchase } from '@/analytics/tracking/checkout'
import { sendWrite } from '@/backend/sendWrite'
import { getShopperGeneration } from '@/backend/session'
import type { NativeBasket } from '@/basket/basketState'
import { resetBasket } from '@/basket/currentBasket'
import { eventBus } from '@/events/eventBus'
import { openAnew } from '@/navigation/service/openAnew'
import { CheckoutStackScreens, MainStackScreens } from '@/navigation/service/routes'
import { contentsquare, getContentSquareCurrency } from '@/platform/contentsquare'
import { defaultLocales, getLocales } from '@/regional/locales'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { logError } from '@/utils/log'
import type { CompleteCheckoutErrorCode } from './completeCheckoutErrorCode'
import {
  GetNonAuthCustomerDocument,
  type GetCheckoutDataForCheckoutCompletionQuery,
} from './payment.generated'
import { concludeCheckout, isConcluded, notePayment } from './paymentJournal'
import { holdNextPayment, type Outcome } from './paymentOutcome'
import { readOrder } from './orderedCheckout'

// Acts on the outcome of a payment (see paymentOutcome.ts), whether it was made in the sheet or on a page.
// - A checkout is concluded at most once, so a purchase is never tracked twice. After a failure the shopper may retry.
// - An ordered or pending payment replaces the checkout screens and the basket, so nobody can go back and pay again.
// - This also happens if the shopper has left the checkout. After a sign-out or sign-in, however, nothing is shown or
//   tracked, because somebody else may be using the app. The payment stays open until its shopper is back.

/** Describes one attempt to pay for a checkout. The attempt continues if the shopper leaves the checkout. */
export type Payment = {
  checkoutId: string
  basketId: string
  /** This is a copy of the last complete basket, because the order consumes the basket itself. */
  basket: NativeBasket | undefined
  checkout: GetCheckoutDataForCheckoutCompletionQuery['checkout']
  /** The value of `getShopperGeneration()` when the attempt began. */
  shopperGeneration: number
  /** This is set for a guest whom the messaging service should be told about. */
  guest?: { enableOcl: boolean }
  /** Is called when the app starts to wait for the outcome. */
  onSettling(): void
  /** Is called when the payment has failed and the shopper may try again. There is no `error` if they cancelled. */
  onFailed(error?: CompleteCheckoutErrorCode): void
}

async function identifyGuest({
  checkoutId,
  basketId,
  checkout,
  shopperGeneration,
  guest,
}: Payment): Promise<void> {
  if (!guest) return
  const { firstName, lastName } = checkout?.location?.contact ?? {}
  const variables = {
    firstName: firstName ?? '',
    lastName: lastName ?? '',
    email: checkout?.customer?.email ?? '',
    enableOcl: guest.enableOcl,
    marketingPreferences: { email: false, sms: false },
  }
  try {
    const { record } = await sendWrite(GetNonAuthCustomerDocument, variables)
    const { digitalIdentityId: id, digitalIdentityIdHash: hash } = record
    if (id && hash && shopperGeneration === getShopperGeneration())
      changeUser(id, hash, (getLocales() ?? defaultLocales).countryCode)
  } catch (failure) {
    logError({
      scope: 'Checkout',
      message: 'Failed to get non auth customer',
      error: failure,
      meta: { checkoutId, basketId },
    })
  }
}

function recordPurchase({ basket }: Payment, orderId: string): void {
  // After a restart nobody knows what was bought, and a purchase of nothing would spoil the figures.
  if (!basket) return
  const { total, shipping } = basket
  trackPurchase(itemsOf(basket), orderId, total, shipping?.price, couponsOf(basket))
  contentsquare.transaction(total ?? 0, getContentSquareCurrency(sharedRegionConfig.currency ?? ''), orderId)
}

/** Replaces all checkout screens with the confirmation or the pending screen. */
function showResult({ checkoutId, checkout }: Payment, isOrdered: boolean): void {
  // After a restart only the answer about the order names the customer.
  const { email } = checkout?.customer ?? readOrder(checkoutId)?.customer ?? {}
  openAnew(
    MainStackScreens.CHECKOUT,
    isOrdered
      ? { screen: CheckoutStackScreens.CONFIRMATION, params: { checkoutId } }
      : { screen: CheckoutStackScreens.PENDING, params: { checkoutId, email: email ?? '' } },
  )
}

async function conclude(payment: Payment, settled: Outcome | Promise<Outcome>): Promise<void> {
  const { checkoutId, basketId, shopperGeneration } = payment
  const outcome = await settled
  // A page and a link, or two queries, may both report the same order.
  if (isConcluded(checkoutId)) return
  const hasShopperLeft = shopperGeneration !== getShopperGeneration()
  if (hasShopperLeft) {
    notePayment(checkoutId, { isLeft: true })
    // The shopper may have signed in again before this, and would otherwise hear nothing until the next payment.
    eventBus.emit('paymentLeft')
  }
  if (outcome.is === 'failed') return payment.onFailed(outcome.error)
  if (hasShopperLeft) return
  concludeCheckout(checkoutId, basketId)
  if (outcome.is === 'ordered') {
    recordPurchase(payment, outcome.orderId)
    void identifyGuest(payment)
    eventBus.emit('shopperChanged')
  }
  showResult(payment, outcome.is === 'ordered')
  resetBasket(basketId)
}

/** Waits for the outcome and acts on it. Every way of paying ends here. */
export function concludePayment(payment: Payment, settled: Outcome | Promise<Outcome>): Promise<void> {
  payment.onSettling()
  return holdNextPayment(payment.checkoutId, conclude(payment, settled))
}

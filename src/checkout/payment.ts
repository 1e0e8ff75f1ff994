import { changeUser } from '@/analytics/identities'
import { couponsOf, itemsOf, trackPurchase } from '@/analytics/tracking/checkout'
import { graphqlClient } from '@/backend/graphqlClient'
import { currentShopper } from '@/backend/session'
import type { NativeBasket } from '@/basket/basketState'
import { resetBasket } from '@/basket/currentBasket'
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
import type { Outcome } from './paymentOutcome'

/** An attempt to pay a checkout. It goes on when the shopper leaves the checkout meanwhile. */
export type Payment = {
  checkoutId: string
  basketId: string
  /** As it was when it was last read wholly: an order uses it up. */
  basket: NativeBasket | undefined
  checkout: GetCheckoutDataForCheckoutCompletionQuery['checkout']
  /** Who pays, by `currentShopper`. */
  shopper: number
  /** For a guest whom the messaging service is to know. */
  guest?: { enableOcl: boolean }
  /** It is being found out what became of the payment. */
  onSettling(): void
  /** The shopper may try again. */
  onFailed(error?: CompleteCheckoutErrorCode): void
}

/** Checkouts that are done with: a page and a link, or two questions, may both tell of one order. */
const done = new Set<string>()

async function identifyGuest({ checkoutId, basketId, checkout, shopper, guest }: Payment): Promise<void> {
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
    const { data } = await graphqlClient.mutate({ mutation: GetNonAuthCustomerDocument, variables })
    const { digitalIdentityId: id, digitalIdentityIdHash: hash } = data?.getNonAuthCustomer ?? {}
    if (id && hash && shopper === currentShopper())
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

function recordPurchase({ basket }: Payment, orderId: string | null): void {
  const { total, shipping } = basket ?? {}
  trackPurchase(itemsOf(basket), orderId, total, shipping?.price, couponsOf(basket))
  contentsquare.transaction(total ?? 0, getContentSquareCurrency(sharedRegionConfig.currency ?? ''), orderId)
}

/** Its own screen takes the place of the whole checkout, so that nobody goes back and pays again. */
function showEnd({ checkoutId, checkout, shopper }: Payment, isOrdered: boolean): void {
  // Whoever has signed out meanwhile is not shown to the next one.
  if (shopper !== currentShopper()) return
  const email = checkout?.customer?.email ?? ''
  openAnew(
    MainStackScreens.CHECKOUT,
    isOrdered
      ? { screen: CheckoutStackScreens.CONFIRMATION, params: { checkoutId } }
      : { screen: CheckoutStackScreens.PENDING, params: { checkoutId, email } },
  )
}

/** What follows from the outcome of a payment, whichever way it was made. */
export async function conclude(payment: Payment, settled: Outcome | Promise<Outcome>): Promise<void> {
  const { checkoutId, basketId } = payment
  payment.onSettling()
  const outcome = await settled
  if (done.has(checkoutId)) return
  if (outcome.is === 'failed') return payment.onFailed(outcome.error)
  done.add(checkoutId)
  if (outcome.is === 'ordered') {
    recordPurchase(payment, outcome.orderId)
    void identifyGuest(payment)
  }
  showEnd(payment, outcome.is === 'ordered')
  resetBasket(basketId)
}

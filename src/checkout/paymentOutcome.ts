import { isRequestRefused } from '@/backend/failures'
import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { sendWrite } from '@/backend/sendWrite'
import { getShopperGeneration } from '@/backend/session'
import { within } from '@/backend/timeLimit'
import { writeAnswer } from '@/backend/writeAnswer'
import type { PaymentResult } from '@/platform/paymentDropIn/types'
import { logError, logInfo } from '@/utils/log'
import { CompleteCheckoutErrorCode } from './completeCheckoutErrorCode'
import { awaitOrder, findOrder, findOrderOrBasket, NothingLeft, ORDER_TIMEOUT } from './findOrder'
import {
  GetCheckoutDataForCheckoutCompletionDocument,
  RollbackTransactionDocument,
  SubmitCheckoutDocument,
  SubmitPaymentDetailsDocument,
} from './payment.generated'
import {
  closePayment,
  getOpenPayment,
  getOpenPayments,
  notePayment,
  openPayment,
  type OpenPayment,
} from './paymentJournal'

// Finds out how a payment ended, and places the order after a payment in the sheet.
// - If the order cannot be placed, for whatever reason, the backend is asked whether there is one. Only if it says that
//   there is none, the payment is given back.
// - If the backend accepted the checkout, or the page reported "paid", but no order shows up in time, the outcome is
//   'pending' and never 'failed', so the shopper is not asked to pay again.
// - Whatever cannot be established leaves the payment open (see paymentJournal.ts). `settleOpenPayment` tries again at
//   the next start, and before the shopper may pay again.

export type Outcome =
  | { is: 'ordered'; orderId: string | null }
  | { is: 'pending' }
  /** There is no `error` if the shopper cancelled. */
  | { is: 'failed'; error?: CompleteCheckoutErrorCode }

/** The ways a payment page can end: by its own message, a link, the shopper, or a load that took too long ('late'). */
export type PageEnd = 'paid' | 'pending' | 'refused' | 'late' | 'unclear' | 'cancelled'

const { GET_BASKET_FAILED, PAYMENT_FAILED, PAYMENT_TIMEOUT, SUBMIT_CHECKOUT_FAILED } =
  CompleteCheckoutErrorCode

const basketOf = (checkoutId: string) =>
  getOpenPayment(checkoutId)?.basketId ??
  graphqlClient.readQuery({
    query: GetCheckoutDataForCheckoutCompletionDocument,
    variables: { checkoutId },
  })?.checkout?.basketId ??
  null

/** Holds what is being done about each checkout's payment: it is being sent, settled or given back. */
const underWay = new Map<string, Promise<unknown>>()

/** Makes the next payment for a checkout wait until `work` has ended. */
export function holdNextPayment<T>(checkoutId: string, work: Promise<T>): Promise<T> {
  const both = Promise.allSettled([underWay.get(checkoutId), work]).then(() => {
    if (underWay.get(checkoutId) === both) underWay.delete(checkoutId)
  })
  underWay.set(checkoutId, both)
  return work
}

async function untilIdle(checkoutId: string): Promise<void> {
  while (underWay.has(checkoutId)) await underWay.get(checkoutId)
}

/** After a sign-out, checkout and basket only look gone, so nobody but the payment's shopper can know. */
async function hasNoOrder(payment: OpenPayment): Promise<boolean> {
  const orderId = await findOrderOrBasket(payment).catch((failure: unknown) => failure)
  const isOwn = getOpenPayments().some(({ checkoutId }) => checkoutId === payment.checkoutId)
  return isOwn && (!orderId || orderId instanceof NothingLeft)
}

async function sendRollback(payment: OpenPayment): Promise<boolean> {
  const { checkoutId, transactionId, basketId } = payment
  if (transactionId) {
    const entry = { scope: 'Checkout', meta: { checkoutId, transactionId, basketId } }
    logInfo({ ...entry, message: 'Rolling back transaction' })
    try {
      await sendWrite(RollbackTransactionDocument, { transactionId })
    } catch (failure) {
      logError({ ...entry, message: 'Unable to rollback payment', error: failure })
      // A refused rollback would be refused again, so it must not block the shopper, provided that there is no order.
      const isFree = isRequestRefused(failure) && (await hasNoOrder(payment))
      if (!isFree) {
        notePayment(checkoutId, { isLeft: true })
        return false
      }
    }
  }
  closePayment(checkoutId)
  return true
}

const rollbacks = new Map<string, Promise<boolean>>()

/**
 * Gives back an open payment that has no order. Returns false if it may still stand, and then leaves it open. Only one
 * rollback is sent at a time.
 */
export function giveBack(checkoutId: string): Promise<boolean> {
  const payment = getOpenPayment(checkoutId)
  if (!payment) return Promise.resolve(true)
  const rollback =
    rollbacks.get(checkoutId) ?? sendRollback(payment).finally(() => rollbacks.delete(checkoutId))
  rollbacks.set(checkoutId, rollback)
  return holdNextPayment(checkoutId, rollback)
}

/**
 * Settles a payment that an earlier attempt has left open, once nothing is being done about it any more. After 'failed'
 * it no longer stands. 'open' means that it may, so the shopper must not pay again. `isAtStart` leaves a payment page's
 * payment open if it has no order yet, because the shopper may still be approving it at the bank.
 */
export async function settleOpenPayment(
  { checkoutId }: OpenPayment,
  { isAtStart = false } = {},
): Promise<Outcome | { is: 'open'; error: CompleteCheckoutErrorCode }> {
  await untilIdle(checkoutId)
  const payment = getOpenPayment(checkoutId)
  if (!payment) return { is: 'failed' }
  const generation = getShopperGeneration()
  const orderId = await findOrderOrBasket(payment, isAtStart ? awaitOrder : findOrder).catch(
    (failure: unknown) => failure as Error,
  )
  // If the session has ended meanwhile, checkout and basket only look gone, because a guest cannot see them.
  if (generation !== getShopperGeneration()) return { is: 'open', error: GET_BASKET_FAILED }
  // It was settled meanwhile, and the shopper may be paying again, which must not be given back.
  if (getOpenPayment(checkoutId)?.startedAt !== payment.startedAt) return { is: 'failed' }
  if (orderId instanceof NothingLeft) {
    // Nobody can say whether an order has used them up, so the payment is not given back. Support can look it up.
    const message = 'Payment left alone, as its checkout and basket are gone'
    logError({ scope: 'Checkout', message, error: orderId, meta: payment })
    closePayment(checkoutId)
    return { is: 'failed' }
  }
  if (orderId instanceof Error) return { is: 'open', error: GET_BASKET_FAILED }
  if (orderId) return { is: 'ordered', orderId }
  if (payment.isAccepted) return { is: 'pending' }
  if (isAtStart && !payment.transactionId) return { is: 'open', error: GET_BASKET_FAILED }
  return (await giveBack(checkoutId)) ? { is: 'failed' } : { is: 'open', error: PAYMENT_FAILED }
}

/** Picks the fields that the backend accepts: an address copied from a response also has a `__typename`. */
function billingAddress() {
  const address = checkoutItemsVar().billingAddress
  if (!address) return undefined
  const { addressLine1, addressLine2, addressLine3, city, country, postalCode, state } = address
  return { addressLine1, addressLine2, addressLine3, city, country, postalCode, state }
}

/** Support finds a payment in the log by these ids. */
type PaymentIds = { checkoutId: string; transactionId: string; basketId: string | null }

/** Places the order for a payment, and finds out whether there is one. */
async function placeOrder(meta: PaymentIds): Promise<Outcome> {
  const { checkoutId } = meta
  const failed: Outcome = { is: 'failed', error: SUBMIT_CHECKOUT_FAILED }
  logInfo({ scope: 'Checkout', message: 'Submitting checkout', meta })
  let isRefused = false
  try {
    const variables = { checkoutId }
    const { record } = await sendWrite(SubmitCheckoutDocument, variables)
    notePayment(checkoutId, { isAccepted: true })
    logInfo({ scope: 'Checkout', message: 'Submitted checkout', meta })
    // The confirmation reads the order's number from the cache.
    writeAnswer({ query: SubmitCheckoutDocument, variables, data: { submitCheckout: record } })
    const orderId = record.orderId ?? (await awaitOrder(checkoutId).catch(() => null))
    // The backend accepted the checkout, so this is no failure. Without an order id it is only pending.
    return orderId ? { is: 'ordered', orderId } : { is: 'pending' }
  } catch (failure) {
    logError({ scope: 'Checkout', message: 'Failed to submit checkout', error: failure, meta })
    isRefused = isRequestRefused(failure)
  }
  try {
    const orderId = await (isRefused ? findOrder : awaitOrder)(checkoutId)
    if (orderId) return { is: 'ordered', orderId }
    void giveBack(checkoutId)
  } catch {
    // There may be an order for this payment, so it is not given back yet.
    notePayment(checkoutId, { isLeft: true })
  }
  return failed
}

/** A sheet may report a payment that it has not requested from us. */
function noteSheetPayment(checkoutId: string, transactionId: string): void {
  if (!getOpenPayment(checkoutId)) openPayment(checkoutId, basketOf(checkoutId) ?? '')
  notePayment(checkoutId, { transactionId })
}

/** Completes the checkout after the payment sheet has taken a payment, or reported it as pending at the bank. */
export async function settleSheetPayment(
  checkoutId: string,
  payment: PaymentResult,
  { isPending }: { isPending: boolean },
): Promise<Outcome> {
  const { transactionId, paymentReference, paymentDetails } = payment
  const meta = { checkoutId, transactionId, basketId: basketOf(checkoutId) }
  noteSheetPayment(checkoutId, transactionId)
  try {
    const input = { transactionId, paymentReference, paymentDetails, address: billingAddress() }
    await sendWrite(SubmitPaymentDetailsDocument, { checkoutId, input })
  } catch (failure) {
    const message = 'Failed to submit payment details'
    logError({ scope: 'Checkout', message, error: failure, meta })
    void giveBack(checkoutId)
    return { is: 'failed', error: PAYMENT_FAILED }
  }
  if (!isPending) return placeOrder(meta)
  notePayment(checkoutId, { isAccepted: true })
  return { is: 'pending' }
}

/**
 * Ends an attempt in the payment sheet that has not led to a payment, as far as the sheet knows. If one of its requests
 * had no clear answer, money may have moved all the same, and is given back. Returns false if that has failed.
 */
export async function endSheetAttempt(checkoutId: string): Promise<boolean> {
  const payment = getOpenPayment(checkoutId)
  // There may be an order for this one.
  if (payment?.isLeft) return false
  if (payment?.isUnclear) {
    await untilIdle(checkoutId)
    return giveBack(checkoutId)
  }
  closePayment(checkoutId)
  return true
}

/** Gives back a payment that ended after its screen closed, as nothing will place the order. */
export function giveBackAbandoned(checkoutId: string, transactionId: string): void {
  noteSheetPayment(checkoutId, transactionId)
  void giveBack(checkoutId)
}

const pageErrors = {
  refused: PAYMENT_FAILED,
  unclear: PAYMENT_FAILED,
  late: PAYMENT_TIMEOUT,
  cancelled: undefined,
}

/** Finds the outcome after a payment page has ended. If the page `wasReady`, the shopper may have paid in it. */
export async function settlePagePayment(
  checkoutId: string,
  end: PageEnd,
  { wasReady }: { wasReady: boolean },
): Promise<Outcome> {
  if (end === 'paid' || end === 'pending') notePayment(checkoutId, { isAccepted: true })
  if (end === 'pending') return { is: 'pending' }
  if (end === 'paid') {
    const orderId = await awaitOrder(checkoutId).catch(() => null)
    // The shopper must not be asked to pay again.
    return orderId ? { is: 'ordered', orderId } : { is: 'pending' }
  }
  const failed: Outcome = { is: 'failed', error: pageErrors[end] }
  if (wasReady && (end === 'unclear' || end === 'cancelled')) {
    try {
      const orderId = await within(ORDER_TIMEOUT, () => findOrder(checkoutId))
      if (orderId) return { is: 'ordered', orderId }
    } catch {
      notePayment(checkoutId, { isLeft: true })
      return failed
    }
  }
  closePayment(checkoutId)
  return failed
}

import { isRequestRefused } from '@/backend/failures'
import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { within } from '@/backend/timeLimit'
import type { PaymentResult } from '@/platform/paymentDropIn/types'
import { logError, logInfo } from '@/utils/log'
import { CompleteCheckoutErrorCode } from './completeCheckoutErrorCode'
import { GetCheckoutOrderDetailsDocument } from './orderDetails.generated'
import {
  GetCheckoutDataForCheckoutCompletionDocument,
  RollbackTransactionDocument,
  SubmitCheckoutDocument,
  SubmitPaymentDetailsDocument,
} from './payment.generated'

// Finds out how a payment ended, and places the order after a payment in the sheet.
// - Only the backend can say that there is an order. A response can be lost after the order was placed, a payment page
//   can be closed halfway, and anybody can write a link that says "paid".
// - If the backend accepted the checkout, or the page reported "paid", but no order shows up in time, the outcome is
//   'pending' and never 'failed', so the shopper is not asked to pay again.
// - A sheet payment for which the backend reports no order is rolled back. If the rollback fails, or it is unknown
//   whether there is an order, the payment is held, and `checkBeforePaying` resolves it before the next attempt. Held
//   payments are kept in memory only, so a restart forgets them.

export type Outcome =
  | { is: 'ordered'; orderId: string | null }
  | { is: 'pending' }
  /** There is no `error` if the shopper cancelled. */
  | { is: 'failed'; error?: CompleteCheckoutErrorCode }

/** The ways a payment page can end: by its own message, a link, the shopper, or a load that took too long ('late'). */
export type PageEnd = 'paid' | 'pending' | 'refused' | 'late' | 'unclear' | 'cancelled'

/** The app waits this many milliseconds for the backend to name the order of a payment. */
const ORDER_TIMEOUT = 10_000

/** Fetches the id of a checkout's order, or null if there is none. It rejects if the backend does not say. */
export async function findOrder(checkoutId: string): Promise<string | null> {
  const orderQuery = { query: GetCheckoutOrderDetailsDocument, variables: { checkoutId } }
  const { data } = await graphqlClient.query({
    ...orderQuery,
    // A response without the checkout would erase it from the cache, and so from the screen.
    fetchPolicy: 'no-cache',
    // An identical query that is already in flight may have been answered before the order was placed.
    context: { queryDeduplication: false },
  })
  if (!data?.checkout) throw new Error('Nothing is known of the checkout')
  graphqlClient.writeQuery({ ...orderQuery, data })
  return data.checkout.orderId
}

const findOrderOrNull = (checkoutId: string) =>
  within(ORDER_TIMEOUT, () => findOrder(checkoutId)).catch(() => null)

/** Polls for the order until the timeout: the payment service may tell the shopper before it tells the backend. */
const pollForOrder = (checkoutId: string) =>
  within(ORDER_TIMEOUT, async (signal) => {
    for (let pause = 1000; !signal.aborted; pause *= 2) {
      const orderId = await findOrder(checkoutId).catch(() => null)
      if (orderId) return orderId
      await new Promise((resolve) => setTimeout(resolve, pause))
    }
    return null
  }).catch(() => null)

const basketOf = (checkoutId: string) =>
  graphqlClient.readQuery({
    query: GetCheckoutDataForCheckoutCompletionDocument,
    variables: { checkoutId },
  })?.checkout?.basketId ?? null

type HeldPayment = { transactionId: string; basketId: string | null; rollback?: Promise<boolean> }

/**
 * Holds the payments that have no known order, by checkout id. Each blocks another attempt until it is rolled back, or
 * until the backend refuses the rollback and reports no order.
 */
const heldPayments = new Map<string, HeldPayment>()

const holdPayment = (checkoutId: string, transactionId: string) =>
  void heldPayments.set(checkoutId, { transactionId, basketId: basketOf(checkoutId) })

async function sendRollback(checkoutId: string, { transactionId, basketId }: HeldPayment): Promise<boolean> {
  const entry = { scope: 'Checkout', meta: { checkoutId, transactionId, basketId } }
  logInfo({ ...entry, message: 'Rolling back transaction' })
  try {
    const variables = { transactionId }
    await graphqlClient.mutate({
      mutation: RollbackTransactionDocument,
      variables,
      fetchPolicy: 'no-cache',
    })
    heldPayments.delete(checkoutId)
    return true
  } catch (failure) {
    logError({ ...entry, message: 'Unable to rollback payment', error: failure })
    // A refused rollback would be refused again, so it must not block the shopper, provided that there is no order.
    return isRequestRefused(failure) && (await findOrder(checkoutId).catch(() => undefined)) === null
  }
}

/** Rolls back the checkout's held payment, if any. Returns false if paying now could charge the shopper twice. */
export async function rollBackHeldPayment(checkoutId: string): Promise<boolean> {
  const payment = heldPayments.get(checkoutId)
  if (!payment) return true
  payment.rollback ??= sendRollback(checkoutId, payment).finally(() => (payment.rollback = undefined))
  return payment.rollback
}

/** Rolls back a payment that will not lead to an order. If that fails, the payment stays held. */
export function rollBackPayment(checkoutId: string, transactionId: string): Promise<boolean> {
  holdPayment(checkoutId, transactionId)
  return rollBackHeldPayment(checkoutId)
}

/** Picks the fields that the backend accepts: an address copied from a response also has a `__typename`. */
function billingAddress() {
  const address = checkoutItemsVar().billingAddress
  if (!address) return undefined
  const { addressLine1, addressLine2, addressLine3, city, country, postalCode, state } = address
  return { addressLine1, addressLine2, addressLine3, city, country, postalCode, state }
}

async function submitDetails(checkoutId: string, payment: PaymentResult): Promise<void> {
  const { transactionId, paymentReference, paymentDetails } = payment
  const input = { transactionId, paymentReference, paymentDetails, address: billingAddress() }
  await graphqlClient.mutate({ mutation: SubmitPaymentDetailsDocument, variables: { checkoutId, input } })
}

/** Support finds a payment in the log by these ids. */
type PaymentIds = { checkoutId: string; transactionId: string; basketId: string | null }

/** Places the order. Returns undefined if it cannot be established whether there is one. */
async function placeOrder(meta: PaymentIds): Promise<Outcome | undefined> {
  const { checkoutId } = meta
  logInfo({ scope: 'Checkout', message: 'Submitting checkout', meta })
  const failed: Outcome = { is: 'failed', error: CompleteCheckoutErrorCode.SUBMIT_CHECKOUT_FAILED }
  try {
    const { data } = await graphqlClient.mutate({
      mutation: SubmitCheckoutDocument,
      variables: { checkoutId },
    })
    if (data?.submitCheckout) {
      logInfo({ scope: 'Checkout', message: 'Submitted checkout', meta })
      const orderId = data.submitCheckout.orderId ?? (await pollForOrder(checkoutId))
      // The backend accepted the checkout, so this is no failure. Without an order id it is only pending.
      return orderId ? { is: 'ordered', orderId } : { is: 'pending' }
    }
  } catch (failure) {
    logError({ scope: 'Checkout', message: 'Failed to submit checkout', error: failure, meta })
    if (isRequestRefused(failure)) return failed
  }
  return findOrder(checkoutId).then(
    (orderId) => (orderId ? { is: 'ordered', orderId } : failed),
    () => undefined,
  )
}

/** Completes the checkout after the payment sheet has taken a payment, or reported it as pending at the bank. */
export async function settleSheetPayment(
  checkoutId: string,
  payment: PaymentResult,
  { isPending }: { isPending: boolean },
): Promise<Outcome> {
  const { transactionId } = payment
  const meta = { checkoutId, transactionId, basketId: basketOf(checkoutId) }
  try {
    await submitDetails(checkoutId, payment)
  } catch (failure) {
    const message = 'Failed to submit payment details'
    logError({ scope: 'Checkout', message, error: failure, meta })
    void rollBackPayment(checkoutId, transactionId)
    return { is: 'failed', error: CompleteCheckoutErrorCode.PAYMENT_FAILED }
  }
  if (isPending) return { is: 'pending' }
  const outcome = await placeOrder(meta)
  // There may be an order for this payment, so it is held and not rolled back yet.
  if (!outcome) holdPayment(checkoutId, transactionId)
  else if (outcome.is === 'failed') void rollBackPayment(checkoutId, transactionId)
  return outcome ?? { is: 'failed', error: CompleteCheckoutErrorCode.SUBMIT_CHECKOUT_FAILED }
}

const pageErrors = {
  refused: CompleteCheckoutErrorCode.PAYMENT_FAILED,
  unclear: CompleteCheckoutErrorCode.PAYMENT_FAILED,
  late: CompleteCheckoutErrorCode.PAYMENT_TIMEOUT,
  cancelled: undefined,
}

/** Finds the outcome after a payment page has ended. If the page `wasReady`, the shopper may have paid in it. */
export async function settlePagePayment(
  checkoutId: string,
  end: PageEnd,
  { wasReady }: { wasReady: boolean },
): Promise<Outcome> {
  if (end === 'pending') return { is: 'pending' }
  const isPaid = end === 'paid'
  const mayBePaid = wasReady && (end === 'unclear' || end === 'cancelled')
  const orderId = isPaid
    ? await pollForOrder(checkoutId)
    : mayBePaid
      ? await findOrderOrNull(checkoutId)
      : null
  if (orderId) return { is: 'ordered', orderId }
  // If the page reported "paid", the shopper must not be asked to pay again.
  return isPaid ? { is: 'pending' } : { is: 'failed', error: pageErrors[end] }
}

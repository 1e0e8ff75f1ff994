import { isRefusal } from '@/backend/failures'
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

// What became of a payment. Whether there is an order, the backend alone says: the answer to a submission can be lost
// after the order was placed, a payment page be closed in the middle, and anybody can write a link that says "paid".

export type Outcome =
  | { is: 'ordered'; orderId: string | null }
  | { is: 'pending' }
  /** Without an error when the shopper has given up. */
  | { is: 'failed'; error?: CompleteCheckoutErrorCode }

/** How a payment page ended: by what it said, by a link, or by being left. */
export type PageEnd = 'paid' | 'pending' | 'refused' | 'late' | 'unclear' | 'cancelled'

/** How long the order of a payment is waited for, in milliseconds. */
const PATIENCE = 10_000

/** The id of a checkout's order, or null. It rejects when that cannot be told. */
export async function findOrder(checkoutId: string): Promise<string | null> {
  const question = { query: GetCheckoutOrderDetailsDocument, variables: { checkoutId } }
  const { data } = await graphqlClient.query({
    ...question,
    // An answer without the checkout would take away what is on the screen.
    fetchPolicy: 'no-cache',
    // The answer to a question that was asked before would be older than the order.
    context: { queryDeduplication: false },
  })
  if (!data?.checkout) throw new Error('Nothing is known of the checkout')
  graphqlClient.writeQuery({ ...question, data })
  return data.checkout.orderId
}

const findOrderInTime = (checkoutId: string) =>
  within(PATIENCE, () => findOrder(checkoutId)).catch(() => null)

/** Asks until there is one: a payment service may be quicker to tell the shopper than the shop. */
const awaitOrder = (checkoutId: string) =>
  within(PATIENCE, async (end) => {
    for (let pause = 1000; !end.aborted; pause *= 2) {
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

type Held = { transactionId: string; basketId: string | null; takingBack?: Promise<boolean> }

/** Payments without an order that is known of, by checkout. Nobody may pay again before they are given back. */
const held = new Map<string, Held>()

const hold = (checkoutId: string, transactionId: string) =>
  void held.set(checkoutId, { transactionId, basketId: basketOf(checkoutId) })

async function rollBack(checkoutId: string, { transactionId, basketId }: Held): Promise<boolean> {
  const entry = { scope: 'Checkout', meta: { checkoutId, transactionId, basketId } }
  logInfo({ ...entry, message: 'Rolling back transaction' })
  try {
    const variables = { transactionId }
    await graphqlClient.mutate({
      mutation: RollbackTransactionDocument,
      variables,
      fetchPolicy: 'no-cache',
    })
    held.delete(checkoutId)
    return true
  } catch (failure) {
    logError({ ...entry, message: 'Unable to rollback payment', error: failure })
    // What the backend refuses to give back now, it will not give back later either, unless an order has come of it.
    return isRefusal(failure) && (await findOrder(checkoutId).catch(() => undefined)) === null
  }
}

/** Gives back what is held for a checkout. False when it may still be held, so that the shopper would pay twice. */
export async function takeBackHeld(checkoutId: string): Promise<boolean> {
  const payment = held.get(checkoutId)
  if (!payment) return true
  payment.takingBack ??= rollBack(checkoutId, payment).finally(() => (payment.takingBack = undefined))
  return payment.takingBack
}

/** Gives a payment back for which there will be no order. One that cannot be given back now is remembered. */
export function takeBack(checkoutId: string, transactionId: string): Promise<boolean> {
  hold(checkoutId, transactionId)
  return takeBackHeld(checkoutId)
}

/** The fields that the backend takes: what was copied from one of its own answers also names a type. */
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

/** Places the order. The outcome is nothing when nobody can tell whether there is one. */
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
      const orderId = data.submitCheckout.orderId ?? (await awaitOrder(checkoutId))
      // It was taken, so nobody is asked to pay again, but only an order is told as one.
      return orderId ? { is: 'ordered', orderId } : { is: 'pending' }
    }
  } catch (failure) {
    logError({ scope: 'Checkout', message: 'Failed to submit checkout', error: failure, meta })
    if (isRefusal(failure)) return failed
  }
  return findOrder(checkoutId).then(
    (orderId) => (orderId ? { is: 'ordered', orderId } : failed),
    () => undefined,
  )
}

/** After the payment sheet has taken a payment, or waits for the shopper's bank. */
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
    void takeBack(checkoutId, transactionId)
    return { is: 'failed', error: CompleteCheckoutErrorCode.PAYMENT_FAILED }
  }
  if (isPending) return { is: 'pending' }
  const outcome = await placeOrder(meta)
  // It may be the payment of an order, so it stays until somebody can tell.
  if (!outcome) hold(checkoutId, transactionId)
  else if (outcome.is === 'failed') void takeBack(checkoutId, transactionId)
  return outcome ?? { is: 'failed', error: CompleteCheckoutErrorCode.SUBMIT_CHECKOUT_FAILED }
}

const pageErrors = {
  refused: CompleteCheckoutErrorCode.PAYMENT_FAILED,
  unclear: CompleteCheckoutErrorCode.PAYMENT_FAILED,
  late: CompleteCheckoutErrorCode.PAYMENT_TIMEOUT,
  cancelled: undefined,
}

/** After a payment page has ended. Once it was ready, the shopper may have paid in it. */
export async function settlePagePayment(
  checkoutId: string,
  end: PageEnd,
  { wasReady }: { wasReady: boolean },
): Promise<Outcome> {
  if (end === 'pending') return { is: 'pending' }
  const isPaid = end === 'paid'
  const isOpen = wasReady && (end === 'unclear' || end === 'cancelled')
  const orderId = isPaid ? await awaitOrder(checkoutId) : isOpen ? await findOrderInTime(checkoutId) : null
  if (orderId) return { is: 'ordered', orderId }
  // Where the page says that it is paid, nobody is asked to pay again.
  return isPaid ? { is: 'pending' } : { is: 'failed', error: pageErrors[end] }
}

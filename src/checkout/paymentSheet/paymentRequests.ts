import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { GetUserDataForPaymentsDocument } from '@/backend/documents/GetUserDataForPayments.generated'
import { isRequestRefused, NoRecord } from '@/backend/failures'
import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { sendWrite } from '@/backend/sendWrite'
import { pause, WRITE_LIMIT } from '@/backend/timeLimit'
import { getAddressDataForLocation } from '../checkoutRules'
import { isTooLate } from '../chosenDay'
import { findOrder } from '../findOrder'
import { getOpenPayment, getOpenPayments, notePayment, openPayment } from '../paymentJournal'
import { endSheetAttempt, giveBackLate, holdNextPayment } from '../paymentOutcome'
import {
  ConfirmPaymentDocument,
  GetBasketDataForPaymentDocument,
  GetCheckoutDataForPaymentDocument,
  MakePaymentDocument,
  type ConfirmPaymentMutationVariables,
  type MakePaymentMutationVariables,
  type PaymentAddressFragment,
  type PaymentOutcomeFragment,
} from './paymentRequests.generated'
import { getShownAmount } from './showDropIn'

// The payment sheet does not call the backend itself, but asks for these requests. It supplies the payment method, and
// the rest comes from the cache, which the checkout screens have filled.

/** The pause before the app asks again on a bad line, in milliseconds. */
const PAUSE = 1000

export type MakePaymentRequest = {
  /** The sheet's data for the payment method, which is passed to the backend unchanged. */
  method: unknown
  /** Without a checkout id, the card is only saved and nothing is paid. */
  checkoutId?: string
  shouldStorePaymentMethod?: boolean
}

/** Picks the fields that the backend accepts: a cached address also has a `__typename`. */
function sent(address: Partial<PaymentAddressFragment> | null | undefined) {
  if (!address) return {}
  const { addressLine1, addressLine2, city, state, postalCode, country } = address
  return { addressLine1, addressLine2, city, state, postalCode, country }
}

/**
 * Sends a request that may move money, and notes how it ended. Until it is answered, and after an unclear answer, the
 * payment may stand.
 */
async function follow(
  checkoutId: string,
  send: () => Promise<{ record: PaymentOutcomeFragment }>,
): Promise<PaymentOutcomeFragment> {
  notePayment(checkoutId, { state: 'unclear' })
  try {
    const { record } = await holdNextPayment(checkoutId, send())
    const { transactionId, action } = record
    notePayment(checkoutId, {
      state: action ? 'question' : undefined,
      ...(transactionId && { transactionId }),
    })
    return record
  } catch (failure) {
    // A refused confirmation does not say what has become of the payment that it was for.
    if (isRequestRefused(failure) && !getOpenPayment(checkoutId)?.transactionId)
      notePayment(checkoutId, { state: undefined })
    throw failure
  }
}

/** Pays for a checkout. It rejects without sending anything when the cache lacks the address or the total. */
export async function createCheckoutPayment(
  method: unknown,
  checkoutId: string,
  shouldStorePaymentMethod?: boolean,
) {
  const { cache } = graphqlClient
  const { basketId, customer, location } =
    cache.readQuery({ query: GetCheckoutDataForPaymentDocument, variables: { checkoutId } })?.checkout ?? {}
  const deliveryAddress = getAddressDataForLocation(location)
  if (!deliveryAddress) throw new Error('No delivery information is available')
  const basket = cache.readQuery({
    query: GetBasketDataForPaymentDocument,
    variables: { basketId: basketId ?? '' },
  })?.nativeBasket
  if (typeof basket?.total !== 'number') throw new Error('No basket information is available')
  const amount = String(basket.total)
  // Another delivery option may have been saved since the sheet opened. Never charge a total that it does not show.
  if (amount !== (getShownAmount() ?? amount)) throw new Error('The total has changed')
  // The day may have passed since the sheet opened.
  if (isTooLate(checkoutId)) throw new Error('It is too late for the chosen day')
  // The sheet may ask again after an unclear answer, or after an earlier sheet was closed.
  if (!(await endSheetAttempt(checkoutId))) throw new Error('An earlier payment may still stand')
  openPayment(checkoutId, basketId ?? '')
  const variables: MakePaymentMutationVariables = {
    method,
    amount,
    checkoutId,
    basketId,
    shouldStorePaymentMethod: shouldStorePaymentMethod || basket.hasSubscription || false,
    customer: {
      deliveryAddress: sent(deliveryAddress),
      billingAddress: sent(checkoutItemsVar().billingAddress),
      shopperName: { firstName: location?.contact?.firstName, lastName: location?.contact?.lastName },
      shopperReference: customer?.customerId,
      email: customer?.email,
    },
  }
  const payment = getOpenPayment(checkoutId)
  return follow(checkoutId, () =>
    sendWrite(MakePaymentDocument, variables, ({ transactionId }) => {
      if (payment && transactionId) giveBackLate(payment, transactionId)
    }),
  )
}

/** Saves a card for the signed-in shopper by making a payment of zero. */
export async function createSavedCardPayment(method: unknown) {
  const user = graphqlClient.cache.readQuery({ query: GetUserDataForPaymentsDocument })?.userData
  if (!user) throw new Error('No session available')
  const { id, firstName, lastName, email } = user
  const { record } = await sendWrite(MakePaymentDocument, {
    method,
    amount: '0',
    shouldStorePaymentMethod: true,
    customer: { shopperName: { firstName, lastName }, shopperReference: id, email },
  })
  return record
}

/** Tells the sheet what went wrong. Of several errors it gets only the first, because it shows one message. */
const fail =
  (whatFor: string) =>
  (failure: unknown): never => {
    if (failure instanceof NoRecord)
      throw new Error(`Unexpectedly received an empty response when ${whatFor} a payment`)
    throw CombinedGraphQLErrors.is(failure) ? new Error(failure.errors[0]?.message) : failure
  }

export const makePayment = ({ method, checkoutId, shouldStorePaymentMethod }: MakePaymentRequest) =>
  (checkoutId
    ? createCheckoutPayment(method, checkoutId, shouldStorePaymentMethod)
    : createSavedCardPayment(method)
  ).catch(fail('making'))

/**
 * Confirms the payment for a checkout. If the connection was lost while the bank asked, a failed request cannot tell
 * whether it has left the phone. So a read goes first, again and again until the line is back, and without its answer
 * nothing is sent: the bank's question stays open, and nobody has to wait for that payment to be given back.
 */
async function confirmCheckoutPayment(checkoutId: string, variables: ConfirmPaymentMutationVariables) {
  // The sheet may give up meanwhile, and the shopper may be paying anew.
  const isWanted = () => getOpenPayment(checkoutId)?.transactionId === variables.transactionId
  const end = Date.now() + WRITE_LIMIT
  let order = await findOrder(checkoutId)
  while (order.is === 'unknown' && isWanted() && Date.now() < end) {
    await pause(PAUSE)
    order = await findOrder(checkoutId)
  }
  if (!isWanted()) throw new Error('The payment has been given up')
  if (order.is !== 'none') throw new Error('The checkout cannot be ordered now')
  return follow(checkoutId, () => sendWrite(ConfirmPaymentDocument, variables))
}

/** Continues a payment with the result of the bank's check of the shopper. */
export function confirmPayment({ transactionId, paymentId, payload }: ConfirmPaymentMutationVariables) {
  const variables = { transactionId, paymentId, payload }
  // A card that is only being saved has no checkout.
  const payment = getOpenPayments().find((open) => open.transactionId === transactionId)
  const confirmation = payment
    ? holdNextPayment(payment.checkoutId, confirmCheckoutPayment(payment.checkoutId, variables))
    : sendWrite(ConfirmPaymentDocument, variables).then(({ record }) => record)
  return confirmation.catch(fail('confirming'))
}

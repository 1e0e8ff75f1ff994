import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { GetUserDataForPaymentsDocument } from '@/backend/documents/GetUserDataForPayments.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { getAddressDataForLocation } from '../checkoutRules'
import {
  ConfirmPaymentDocument,
  GetBasketDataForPaymentDocument,
  GetCheckoutDataForPaymentDocument,
  MakePaymentDocument,
  type ConfirmPaymentMutationVariables,
  type MakePaymentMutationVariables,
  type PaymentAddressFragment,
} from './paymentRequests.generated'
import { getShownAmount } from './showDropIn'

// The payment sheet leaves it to the script to talk to the backend. All that a payment needs besides the method has been
// loaded by the checkout's screens.

export type MakePaymentRequest = {
  /** What the sheet knows of the method. It goes to the backend as it is. */
  method: unknown
  /** Without one a card is put by, and nothing paid. */
  checkoutId?: string
  shouldStorePaymentMethod?: boolean
}

/** The fields that the backend takes: what the cache holds also names a type. */
function sent(address: Partial<PaymentAddressFragment> | null | undefined) {
  if (!address) return {}
  const { addressLine1, addressLine2, city, state, postalCode, country } = address
  return { addressLine1, addressLine2, city, state, postalCode, country }
}

const sendPayment = (variables: MakePaymentMutationVariables) =>
  graphqlClient.mutate({ mutation: MakePaymentDocument, variables, fetchPolicy: 'no-cache' })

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
  // Another way of delivery may have been saved since the sheet was opened.
  if (amount !== (getShownAmount() ?? amount)) throw new Error('The total has changed')
  return sendPayment({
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
  })
}

/** Saves a card for the signed-in shopper, by a payment of nothing. */
export async function createSavedCardPayment(method: unknown) {
  const user = graphqlClient.cache.readQuery({ query: GetUserDataForPaymentsDocument })?.userData
  if (!user) throw new Error('No session available')
  const { id, firstName, lastName, email } = user
  return sendPayment({
    method,
    amount: '0',
    shouldStorePaymentMethod: true,
    customer: { shopperName: { firstName, lastName }, shopperReference: id, email },
  })
}

/** The sheet shows one message. */
function fail(failure: unknown): never {
  throw CombinedGraphQLErrors.is(failure) ? new Error(failure.errors[0]?.message) : failure
}

export async function makePayment({ method, checkoutId, shouldStorePaymentMethod }: MakePaymentRequest) {
  const payment = checkoutId
    ? createCheckoutPayment(method, checkoutId, shouldStorePaymentMethod)
    : createSavedCardPayment(method)
  const { data } = await payment.catch(fail)
  if (!data?.makePayment) throw new Error('Unexpectedly received an empty response when making a payment')
  return data.makePayment
}

/** With what the shopper has told the bank meanwhile. */
export async function confirmPayment({ transactionId, paymentId, payload }: ConfirmPaymentMutationVariables) {
  const variables = { transactionId, paymentId, payload }
  const { data } = await graphqlClient
    .mutate({ mutation: ConfirmPaymentDocument, variables, fetchPolicy: 'no-cache' })
    .catch(fail)
  if (!data?.confirmPayment)
    throw new Error('Unexpectedly received an empty response when confirming a payment')
  return data.confirmPayment
}

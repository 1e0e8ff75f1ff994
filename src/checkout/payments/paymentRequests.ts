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

// The payment sheet does not call the backend itself, but asks for these requests. It supplies the payment method, and
// the rest comes from the cache, which the checkout screens have filled.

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
  // Another delivery option may have been saved since the sheet opened. Never charge a total that it does not show.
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

/** Saves a card for the signed-in shopper by making a payment of zero. */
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

/** Throws only the first GraphQL error, because the sheet shows one message. */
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

/** Continues a payment with the result of the bank's check of the shopper. */
export async function confirmPayment({ transactionId, paymentId, payload }: ConfirmPaymentMutationVariables) {
  const variables = { transactionId, paymentId, payload }
  const { data } = await graphqlClient
    .mutate({ mutation: ConfirmPaymentDocument, variables, fetchPolicy: 'no-cache' })
    .catch(fail)
  if (!data?.confirmPayment)
    throw new Error('Unexpectedly received an empty response when confirming a payment')
  return data.confirmPayment
}

import { graphqlClient } from '@/backend/graphqlClient'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import {
  AddCollectionOptionToCheckoutDocument,
  AddCustomerToCheckoutDocument,
  AddDeliveryInformationToCheckoutDocument,
  AddDeliveryOptionDocument,
  type AddCollectionOptionToCheckoutMutationVariables,
  type AddCustomerToCheckoutMutationVariables,
  type AddDeliveryInformationToCheckoutMutationVariables,
} from './deliverySteps.generated'

export const CheckoutMutationStatus = AsyncStatus
export type CheckoutMutationStatus = AsyncStatus

// One step each, with a status of the caller's own. They reject when the step has failed; the caller says so.

/** What is answered without the checkout was not written. */
function expectCheckout({ data }: { data?: object }) {
  if (!Object.values(data ?? {}).some(Boolean)) throw new Error('The checkout has not changed')
}

type Identity = AddCustomerToCheckoutMutationVariables['identity']
type Delivery = AddDeliveryInformationToCheckoutMutationVariables

async function addCustomer(checkoutId: string, identity: Identity): Promise<void> {
  const variables = { checkoutId, identity }
  expectCheckout(await graphqlClient.mutate({ mutation: AddCustomerToCheckoutDocument, variables }))
}
export function useAddCustomerToCheckout() {
  const [addCustomerToCheckout, { status: addCustomerToCheckoutStatus }] = useAsyncStatus(addCustomer)
  return { addCustomerToCheckout, addCustomerToCheckoutStatus }
}

async function addDeliveryInformation(
  checkoutId: string,
  address: Delivery['address'],
  contact: Delivery['contact'],
  metadata?: Delivery['metadata'],
): Promise<void> {
  const variables = { checkoutId, address, contact, metadata }
  expectCheckout(
    await graphqlClient.mutate({ mutation: AddDeliveryInformationToCheckoutDocument, variables }),
  )
}
export function useAddDeliveryInformationToCheckout() {
  const [addDeliveryInformationToCheckout, { status: addDeliveryInformationToCheckoutStatus }] =
    useAsyncStatus(addDeliveryInformation)
  return { addDeliveryInformationToCheckout, addDeliveryInformationToCheckoutStatus }
}

async function addDeliveryOption(
  checkoutId: string,
  deliveryOption: string,
  optionId?: string,
  instructions?: string,
): Promise<void> {
  const variables = { checkoutId, deliveryOption, optionId, instructions }
  expectCheckout(await graphqlClient.mutate({ mutation: AddDeliveryOptionDocument, variables }))
}
export function useAddDeliveryOptionToCheckout() {
  const [addDeliveryOptionToCheckout, { status: addDeliveryOptionToCheckoutStatus }] =
    useAsyncStatus(addDeliveryOption)
  return { addDeliveryOptionToCheckout, addDeliveryOptionToCheckoutStatus }
}

async function addCollectionOption(
  checkoutId: string,
  optionId: string,
  contact: AddCollectionOptionToCheckoutMutationVariables['contact'],
): Promise<void> {
  const variables = { checkoutId, optionId, contact }
  expectCheckout(await graphqlClient.mutate({ mutation: AddCollectionOptionToCheckoutDocument, variables }))
}
export function useAddCollectionOptionToCheckout() {
  const [addCollectionOptionToCheckout, { status: addCollectionOptionToCheckoutStatus }] =
    useAsyncStatus(addCollectionOption)
  return { addCollectionOptionToCheckout, addCollectionOptionToCheckoutStatus }
}

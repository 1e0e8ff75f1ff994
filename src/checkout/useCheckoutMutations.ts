import { graphqlClient } from '@/backend/graphqlClient'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import {
  AddCustomerToCheckoutDocument,
  AddDeliveryInformationToCheckoutDocument,
  AddDeliveryOptionDocument,
  type AddCustomerToCheckoutMutationVariables,
  type AddDeliveryInformationToCheckoutMutationVariables,
} from './deliverySteps.generated'

export const CheckoutMutationStatus = AsyncStatus
export type CheckoutMutationStatus = AsyncStatus

// One step each, with a status of the caller's own. They reject when the step has failed; the caller says so.

type Identity = AddCustomerToCheckoutMutationVariables['identity']
type Delivery = AddDeliveryInformationToCheckoutMutationVariables

async function addCustomer(checkoutId: string, identity: Identity): Promise<void> {
  const variables = { checkoutId, identity }
  await graphqlClient.mutate({ mutation: AddCustomerToCheckoutDocument, variables })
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
  await graphqlClient.mutate({ mutation: AddDeliveryInformationToCheckoutDocument, variables })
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
  await graphqlClient.mutate({ mutation: AddDeliveryOptionDocument, variables })
}
export function useAddDeliveryOptionToCheckout() {
  const [addDeliveryOptionToCheckout, { status: addDeliveryOptionToCheckoutStatus }] =
    useAsyncStatus(addDeliveryOption)
  return { addDeliveryOptionToCheckout, addDeliveryOptionToCheckoutStatus }
}

import { makeVar, type OperationVariables, type TypedDocumentNode } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { graphqlClient } from '@/backend/graphqlClient'
import { writeAnswer } from '@/backend/writeAnswer'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { useCheckoutId } from './checkoutState'
import {
  AddCollectionOptionToCheckoutDocument,
  AddCustomerToCheckoutDocument,
  AddDeliveryInformationToCheckoutDocument,
  AddDeliveryOptionDocument,
  type AddCollectionOptionToCheckoutMutationVariables,
  type AddCustomerToCheckoutMutationVariables,
  type AddDeliveryInformationToCheckoutMutationVariables,
} from './deliverySteps.generated'
import { useCreateCheckout } from './useCreateCheckout'

export const CheckoutMutationStatus = AsyncStatus
export type CheckoutMutationStatus = AsyncStatus

/** Another one with each step that is written meanwhile: what was read before that is no longer true. */
type Doubt = { checkoutId: string }
const doubtVar = makeVar<Doubt | null>(null)
const underWayVar = makeVar(0)

/**
 * Whether the checkout is what the app shows. Who goes back while a step is being written sees the one before it. One that
 * has failed may have been written all the same, and the order would go elsewhere: that is in doubt until somebody has
 * read the checkout again.
 */
export function useWrittenSteps(checkoutId: string) {
  const doubt = useReactiveVar(doubtVar)
  return {
    isWriting: useReactiveVar(underWayVar) > 0,
    doubt: doubt?.checkoutId === checkoutId ? doubt : undefined,
    endDoubt: () => void (doubtVar() === doubt && doubtVar(null)),
  }
}

/** For who has waited for something else meanwhile: the same, at this moment. */
export const areStepsCertain = (checkoutId: string): boolean =>
  underWayVar() === 0 && doubtVar()?.checkoutId !== checkoutId

// One step each, with a status of the caller's own. They reject when the step has failed; the caller says so.

/**
 * Writes a part of the checkout. An answer that lacks the part says that it was not written, and stays out of the cache: it
 * would take away what the shopper had chosen before.
 */
async function send<Answer, Variables extends OperationVariables & { checkoutId: string }>(
  part: 'customer' | 'location',
  mutation: TypedDocumentNode<Answer, Variables>,
  variables: Variables,
): Promise<void> {
  const { data } = await graphqlClient.mutate<Answer>({ mutation, variables, fetchPolicy: 'no-cache' })
  const [checkout] = Object.values(data ?? {}) as (Record<string, unknown> | null)[]
  if (!data || !checkout?.[part]) throw new Error(`The checkout was answered without its ${part}`)
  writeAnswer({ query: mutation, variables, data })
}

const write: typeof send = (part, mutation, variables) => {
  underWayVar(underWayVar() + 1)
  const doubt = () => void doubtVar({ checkoutId: variables.checkoutId })
  return send(part, mutation, variables)
    .then(
      () => void (doubtVar() && doubt()),
      (failure: unknown) => {
        doubt()
        throw failure
      },
    )
    .finally(() => underWayVar(underWayVar() - 1))
}

type Identity = AddCustomerToCheckoutMutationVariables['identity']
type Delivery = AddDeliveryInformationToCheckoutMutationVariables

async function addCustomer(checkoutId: string, identity: Identity): Promise<void> {
  await write('customer', AddCustomerToCheckoutDocument, { checkoutId, identity })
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
  await write('location', AddDeliveryInformationToCheckoutDocument, variables)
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
  await write('location', AddDeliveryOptionDocument, variables)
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
  await write('location', AddCollectionOptionToCheckoutDocument, { checkoutId, optionId, contact })
}
export function useAddCollectionOptionToCheckout() {
  const [addCollectionOptionToCheckout, { status: addCollectionOptionToCheckoutStatus }] =
    useAsyncStatus(addCollectionOption)
  return { addCollectionOptionToCheckout, addCollectionOptionToCheckoutStatus }
}

/** All of them, for a screen that takes several. */
export const useCheckoutMutations = () => ({
  checkoutId: useCheckoutId().checkoutId,
  ...useCreateCheckout(),
  ...useAddCustomerToCheckout(),
  ...useAddDeliveryInformationToCheckout(),
  ...useAddDeliveryOptionToCheckout(),
  ...useAddCollectionOptionToCheckout(),
})

import { makeVar, type OperationVariables, type TypedDocumentNode } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { graphqlClient } from '@/backend/graphqlClient'
import { sendWrite } from '@/backend/sendWrite'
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

// Saves the steps of a checkout (customer, address, delivery option, collection point) and tracks whether the backend
// has what the screen shows, so that nobody pays for an order that would go to another address.
// - A step counts as saved only if the response contains it. Otherwise the call rejects and the cache stays as it was.
// - A failed step may have been saved anyway. It is an "unconfirmed write" until the checkout has been read again.
// - `areStepsConfirmed` is false while a write is in flight or unconfirmed. `usePayNow` takes no payment then.
// Each hook has its own status, for the caller's button. The caller shows the error.

export const CheckoutMutationStatus = AsyncStatus
export type CheckoutMutationStatus = AsyncStatus

/** Each write that ends while one is unconfirmed replaces this object, so that an older read cannot clear it. */
type UnconfirmedWrite = { checkoutId: string }
const unconfirmedWriteVar = makeVar<UnconfirmedWrite | null>(null)
const writesInFlightVar = makeVar(0)
let writesBegunOrEnded = 0

/** Returns a number that goes up with each write of a step, when it is sent and when it has ended. */
export const countStepWrites = (): number => writesBegunOrEnded

/**
 * Tells whether the screen may differ from the backend's checkout. `isWriting` is true while a step is being saved: a
 * shopper who goes back meanwhile still sees the old value. `unconfirmedWrite` is set after a step has failed. Call
 * `clearUnconfirmedWrite` after reading the checkout again; it does nothing if a later write has ended meanwhile.
 */
export function useWrittenSteps(checkoutId: string) {
  const unconfirmedWrite = useReactiveVar(unconfirmedWriteVar)
  return {
    isWriting: useReactiveVar(writesInFlightVar) > 0,
    unconfirmedWrite: unconfirmedWrite?.checkoutId === checkoutId ? unconfirmedWrite : undefined,
    clearUnconfirmedWrite: () =>
      void (unconfirmedWriteVar() === unconfirmedWrite && unconfirmedWriteVar(null)),
  }
}

/** Whether no write is in flight or unconfirmed. Unlike `useWrittenSteps` it reads now: use it after an `await`. */
export const areStepsConfirmed = (checkoutId: string): boolean =>
  writesInFlightVar() === 0 && unconfirmedWriteVar()?.checkoutId !== checkoutId

/**
 * Reads the checkout again for the screens that show it. The checkout's page lies beneath each step, and its query has
 * all that the steps read from the cache.
 */
async function readCheckout(): Promise<void> {
  const answers = await graphqlClient.refetchQueries({ include: ['GetCheckoutDataForCheckoutSummary'] })
  const isRead = (answers as { data?: { checkout?: unknown } }[]).every(({ data }) => data?.checkout)
  if (!answers.length || !isRead) throw new Error('The checkout could not be read')
}

/**
 * Saves one part of the checkout. A response without that part means that it was not saved. Such a response is kept out
 * of the cache, where it would erase the shopper's earlier choice. So is one with errors, after which the checkout is
 * read: the step must not go on with the earlier choice. `isChosen` may tell from that part that the choice was not
 * taken. Returns whether the response was complete.
 */
async function saveStep<Answer, Variables extends OperationVariables & { checkoutId: string }>(
  part: 'customer' | 'location',
  mutation: TypedDocumentNode<Answer, Variables>,
  variables: Variables,
  isChosen: (saved: object) => boolean = () => true,
): Promise<boolean> {
  const { record, data } = await sendWrite(mutation, variables)
  const saved = (record as Record<string, object | null>)[part]
  if (!saved) throw new Error(`The checkout was answered without its ${part}`)
  if (data) writeAnswer({ query: mutation, variables, data })
  else {
    if (!isChosen(saved)) throw new Error(`The checkout was answered with another ${part}`)
    await readCheckout()
  }
  return Boolean(data)
}

/**
 * Like `saveStep`, but counts the write as in flight. It marks the write as unconfirmed, so that the checkout is read
 * again, if it fails or its response is incomplete.
 */
const saveAndTrack: typeof saveStep = (part, mutation, variables, isChosen) => {
  writesBegunOrEnded++
  writesInFlightVar(writesInFlightVar() + 1)
  const markUnconfirmed = () => void unconfirmedWriteVar({ checkoutId: variables.checkoutId })
  return saveStep(part, mutation, variables, isChosen)
    .then(
      (isWhole) => {
        // If an earlier write is still unconfirmed, renew its marker: a read from before this write must not clear it.
        if (!isWhole || unconfirmedWriteVar()) markUnconfirmed()
        return isWhole
      },
      (failure: unknown) => {
        markUnconfirmed()
        throw failure
      },
    )
    .finally(() => {
      writesBegunOrEnded++
      writesInFlightVar(writesInFlightVar() - 1)
    })
}

type Identity = AddCustomerToCheckoutMutationVariables['identity']
type Delivery = AddDeliveryInformationToCheckoutMutationVariables

async function addCustomer(checkoutId: string, identity: Identity): Promise<void> {
  await saveAndTrack('customer', AddCustomerToCheckoutDocument, { checkoutId, identity })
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
  await saveAndTrack('location', AddDeliveryInformationToCheckoutDocument, variables)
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
  const isChosen = (location: { deliveryOption?: { id: string | null } | null }) =>
    (location.deliveryOption?.id ?? deliveryOption) === deliveryOption
  await saveAndTrack('location', AddDeliveryOptionDocument, variables, isChosen)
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
  await saveAndTrack('location', AddCollectionOptionToCheckoutDocument, { checkoutId, optionId, contact })
}
export function useAddCollectionOptionToCheckout() {
  const [addCollectionOptionToCheckout, { status: addCollectionOptionToCheckoutStatus }] =
    useAsyncStatus(addCollectionOption)
  return { addCollectionOptionToCheckout, addCollectionOptionToCheckoutStatus }
}

/** Combines all the hooks above, for a screen that saves several steps. */
export const useCheckoutMutations = () => ({
  checkoutId: useCheckoutId().checkoutId,
  ...useCreateCheckout(),
  ...useAddCustomerToCheckout(),
  ...useAddDeliveryInformationToCheckout(),
  ...useAddDeliveryOptionToCheckout(),
  ...useAddCollectionOptionToCheckout(),
})

import { makeVar, type OperationVariables, type TypedDocumentNode } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { inTurn, isChanging, type Thing } from '@/backend/changes'
import { isRequestRefused } from '@/backend/failures'
import { graphqlClient } from '@/backend/graphqlClient'
import { sendWrite } from '@/backend/sendWrite'
import { writeAnswer } from '@/backend/writeAnswer'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { present } from '@/utils/present'
import { agrees } from './checkoutRules'
import { forgetSavedDay, noteSavedDay, type DayToChoose } from './chosenDay'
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
// - Steps are saved one after the other (changes.ts), so the shopper's last choice wins.
// - A step counts as saved only if the response contains it. Otherwise the call rejects and the cache stays as it was.
// - A failed step may have been saved anyway. It is an "unconfirmed write" until the checkout has been read again.
// - `areStepsConfirmed` is false while a change is under way or unconfirmed. `usePayNow` takes no payment then.
// Each hook has its own status, for the caller's button. The caller shows the error.

export const CheckoutMutationStatus = AsyncStatus
export type CheckoutMutationStatus = AsyncStatus

/** Each write that ends while one is unconfirmed replaces this object, so that an older read cannot clear it. */
type UnconfirmedWrite = { checkoutId: string }
const unconfirmedWriteVar = makeVar<UnconfirmedWrite | null>(null)

/**
 * Returns the step that has failed although it may have been saved, if there is one. Call `clearUnconfirmedWrite` after
 * reading the checkout again; it does nothing if a later write has ended meanwhile.
 */
export function useUnconfirmedWrite(checkoutId: string) {
  const unconfirmedWrite = useReactiveVar(unconfirmedWriteVar)
  return {
    unconfirmedWrite: unconfirmedWrite?.checkoutId === checkoutId ? unconfirmedWrite : undefined,
    clearUnconfirmedWrite: () =>
      void (unconfirmedWriteVar() === unconfirmedWrite && unconfirmedWriteVar(null)),
  }
}

/** Whether the backend has what the screen shows, as far as is known now. */
export const areStepsConfirmed = (checkoutId: string): boolean =>
  !isChanging('basket', `checkout ${checkoutId}`) && unconfirmedWriteVar()?.checkoutId !== checkoutId

/**
 * Reads the checkout again for the screens that show it. The checkout's page lies beneath each step, and its query has
 * all that the steps read from the cache. If it is not open, it reads an unconfirmed checkout by itself once it opens.
 */
async function readCheckout(): Promise<void> {
  const answers = await graphqlClient.refetchQueries({ include: ['GetCheckoutDataForCheckoutSummary'] })
  const isRead = (answers as { data?: { checkout?: unknown } }[]).every(({ data }) => data?.checkout)
  if (!isRead) throw new Error('The checkout could not be read')
}

/**
 * Saves one part of the checkout. A response without that part means that it was not saved. Such a response is kept out
 * of the cache, where it would erase the shopper's earlier choice. So is one with errors. Its part may even be as it was
 * before, because the choice was refused; `isChosen` tells. Returns whether the response was complete.
 */
async function saveStep<Answer, Variables extends OperationVariables & { checkoutId: string }>(
  part: 'customer' | 'location',
  mutation: TypedDocumentNode<Answer, Variables>,
  variables: Variables,
  isChosen: (saved: object) => boolean,
): Promise<boolean> {
  const { record, data } = await sendWrite(mutation, variables)
  const saved = (record as Record<string, object | null>)[part]
  if (!saved) throw new Error(`The checkout was answered without its ${part}`)
  if (data) writeAnswer({ query: mutation, variables, data })
  else if (!isChosen(saved)) throw new Error(`The checkout was answered with another ${part}`)
  return Boolean(data)
}

/** A store that is being saved is a change of its own too: a delivery on its way does not complete a collection. */
export const storeOf = (checkoutId: string): Thing => `checkout ${checkoutId} store`

/**
 * Like `saveStep`, but waits for the steps before. If it fails or its response is incomplete, it marks the write as
 * unconfirmed, so that the checkout is read again. After an incomplete response it reads the checkout by itself too: the
 * step must not go on with the earlier choice. `onEnd` runs before the next step is sent.
 */
async function saveInTurn<Answer, Variables extends OperationVariables & { checkoutId: string }>(
  part: 'customer' | 'location',
  mutation: TypedDocumentNode<Answer, Variables>,
  variables: Variables,
  isChosen: (saved: object) => boolean,
  onEnd?: (failure?: unknown) => void,
  also: Thing[] = [],
): Promise<void> {
  const { checkoutId } = variables
  const markUnconfirmed = () => void unconfirmedWriteVar({ checkoutId })
  const save = () =>
    saveStep(part, mutation, variables, isChosen).then(
      (isWhole) => {
        // If an earlier write is still unconfirmed, renew its marker: a read from before this write must not clear it.
        if (!isWhole || unconfirmedWriteVar()) markUnconfirmed()
        onEnd?.()
        return isWhole
      },
      (failure: unknown) => {
        markUnconfirmed()
        onEnd?.(failure)
        throw failure
      },
    )
  const isWhole = await inTurn([`checkout ${checkoutId}`, ...also], save)
  if (!isWhole) await readCheckout()
}

const HOME = 'CheckoutDeliveryLocation'

type Identity = AddCustomerToCheckoutMutationVariables['identity']
type Delivery = AddDeliveryInformationToCheckoutMutationVariables

async function addCustomer(checkoutId: string, identity: Identity): Promise<void> {
  await saveInTurn('customer', AddCustomerToCheckoutDocument, { checkoutId, identity }, (customer) =>
    agrees(customer, { email: identity.email }),
  )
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
  await saveInTurn('location', AddDeliveryInformationToCheckoutDocument, variables, (location) =>
    agrees(location, {
      __typename: HOME,
      address: { addressLine1: address.addressLine1, postalCode: address.postalCode },
      contact: { firstName: contact.firstName, lastName: contact.lastName },
    }),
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
  day?: DayToChoose,
): Promise<void> {
  const variables = { checkoutId, deliveryOption, optionId, instructions }
  const isChosen = (location: object) =>
    agrees(location, { __typename: HOME, deliveryOption: { id: deliveryOption } })
  await saveInTurn('location', AddDeliveryOptionDocument, variables, isChosen, (failure) => {
    if (!failure) noteSavedDay(checkoutId, deliveryOption, day)
    else if (day && !isRequestRefused(failure)) forgetSavedDay(checkoutId, deliveryOption)
  })
}
export function useAddDeliveryOptionToCheckout() {
  const [addDeliveryOptionToCheckout, { status: addDeliveryOptionToCheckoutStatus }] =
    useAsyncStatus(addDeliveryOption)
  return { addDeliveryOptionToCheckout, addDeliveryOptionToCheckoutStatus }
}

type Chosen = { deliveryOption?: { id?: string | null; optionId?: string | null } | null }

async function addCollectionOption(
  checkoutId: string,
  optionId: string,
  contact: AddCollectionOptionToCheckoutMutationVariables['contact'],
): Promise<void> {
  const isChosen = ({ deliveryOption, ...location }: Chosen) => {
    // The backend may name the place by either id.
    const ids = present([deliveryOption?.id, deliveryOption?.optionId])
    const { firstName, lastName } = contact
    const chosen = { __typename: 'CheckoutStoreLocation', contact: { firstName, lastName } }
    return (!ids.length || ids.includes(optionId)) && agrees(location, chosen)
  }
  const variables = { checkoutId, optionId, contact }
  const noteDay = (failure?: unknown) => {
    if (!failure) noteSavedDay(checkoutId, optionId)
  }
  await saveInTurn('location', AddCollectionOptionToCheckoutDocument, variables, isChosen, noteDay, [
    storeOf(checkoutId),
  ])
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

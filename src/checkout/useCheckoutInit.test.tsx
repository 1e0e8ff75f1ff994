/*
 * Tests starting or continuing a checkout, and saving a store to it, against a fake backend.
 * `mount` renders a small component that calls the hook and hands out its latest return value, the
 * backend and the store choices sent so far. The e-mail cases call `knowCustomer` before they
 * start a checkout, because the hook compares the shopper's address with the cached one and sends
 * nothing while none is known.
 */
import { act, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import type { Answers } from '@/testing/fakeBackend'
import { address, aShopper, contact } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { graphqlClient } from '@/backend/graphqlClient'
import { CheckoutContext, defaultContext } from './checkoutState'
import { GetCheckoutOrderDetailsDocument } from './orderDetails.generated'
import { useCheckoutInit } from './useCheckoutInit'
import { useSavedAddresses } from './useSavedAddresses'

const customerOf = (email: string) => ({
  body: {
    data: { addCustomerIdentity: { __typename: 'Checkout', id: 'c1', basketId: 'b1', customer: { email } } },
  },
})

async function mount(
  checkoutId: string | null,
  saved: object[],
  customer: Answers[string] = customerOf('new@example.com'),
) {
  // Refilled after each render, so read `result.current` anew for each call: its functions hold
  // the checkout and the saved contact of the render they come from.
  const result = {} as { current: ReturnType<typeof useCheckoutInit> & { isReading: boolean } }
  function Caller() {
    const current = { ...useCheckoutInit(), isReading: useSavedAddresses(checkoutId).savedAddresses.loading }
    useEffect(() => void Object.assign(result, { current }))
    return null
  }
  const { backend } = renderApp(
    <CheckoutContext value={{ ...defaultContext, checkoutId }}>
      <Caller />
    </CheckoutContext>,
    {
      answers: {
        GetSavedDeliveryAddresses: { body: { data: { checkoutDeliveryAddresses: saved } } },
        AddCollectionOptionToCheckout: { body: { errors: [{ message: 'Closed' }] } },
        AddCustomerToCheckout: customer,
      },
    },
  )
  // The store is saved with the contact of the first saved address. A call before the addresses
  // are read would send empty names.
  await waitFor(() => expect(result.current.isReading).toBe(false))
  return { result, backend, sent: () => backend.variablesOf('AddCollectionOptionToCheckout') }
}

const { firstName, lastName, phoneNumber } = contact

it.each([
  [
    'the contact of the first saved address',
    [{ __typename: 'CheckoutDeliveryAddress', contact, address, metadata: null }],
    { firstName, lastName, phoneNumber },
  ],
  ['an empty contact when no address is saved', [], { firstName: '', lastName: '' }],
])('chooses a store with %s, and shows a refusal in its status', async (_, saved, collector) => {
  const { result, sent } = await mount('c1', saved)
  await act(() => expect(result.current.addStoreToCheckout('store-1')).rejects.toThrow('Closed'))
  expect(result.current.checkoutInitStatus).toBe(AsyncStatus.FAILED)
  // Without a saved address the hook passes an undefined phone number, which `toEqual` treats like
  // a missing one.
  expect(sent()).toEqual([{ checkoutId: 'c1', optionId: 'store-1', contact: collector }])
})

it('chooses no store before there is a checkout', async () => {
  const { result, sent } = await mount(null, [])
  await act(() => result.current.addStoreToCheckout('store-1'))
  expect(sent()).toEqual([])
})

/**
 * Writes the address through another query than the one the hook reads with. The hook accepts
 * partial data, so it finds the e-mail address although its own query was never answered.
 */
function knowCustomer() {
  const checkout = { __typename: 'Checkout', id: 'c1', orderId: null, customer: { email: 'ann@example.com' } }
  const variables = { checkoutId: 'c1' }
  graphqlClient.writeQuery({ query: GetCheckoutOrderDetailsDocument, variables, data: { checkout } })
}

it('continues a checkout, after a change of the account with its new e-mail address', async () => {
  const { result, backend } = await mount('c1', [])
  knowCustomer()
  const start = (email: string) =>
    act(async () => expect(await result.current.startCheckout('b1', aShopper({ email }))).toBe('c1'))
  await start('Ann@example.com')
  expect(backend.sentTo('AddCustomerToCheckout')).toEqual([])
  await start('new@example.com')
  await start('new@example.com')
  const identity = expect.objectContaining({ email: 'new@example.com', customerId: 'user-1' })
  expect(backend.variablesOf('AddCustomerToCheckout')).toEqual([{ checkoutId: 'c1', identity }])
})

// A refusal is swallowed, and an error beside the new address counts as saved because the answer
// holds that address. A cut line is no refusal, so the start rejects.
it.each([
  ['the checkout has expired', { body: { errors: [{ message: 'Gone', extensions: { code: 404 } }] } }, true],
  [
    'there is an error beside the new address',
    { body: { ...customerOf('new@example.com').body, errors: [{ message: 'No' }] } },
    true,
  ],
  ['the line is cut', () => Promise.reject(new Error('cut')), false],
])('leads to the checkout with a new e-mail address although %s: %s', async (_, answer, leadsOn) => {
  const { result } = await mount('c1', [], answer)
  knowCustomer()
  const start = result.current.startCheckout('b1', aShopper({ email: 'new@example.com' })).then(
    () => true,
    () => false,
  )
  await act(async () => expect(await start).toBe(leadsOn))
})

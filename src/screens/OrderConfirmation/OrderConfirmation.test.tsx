/*
 * Runs the confirmation screen in a small app with a fake backend, between a screen before it and
 * one after it. `open` fills the local state and the GraphQL cache as a finished checkout would,
 * then navigates to the confirmation. The tests look at what is shown, what was requested, and
 * what is left of the checkout once the shopper has moved on.
 */
import { act, screen } from '@testing-library/react-native'
import * as storeReview from 'expo-store-review'
import { BackHandler } from 'react-native'
import { DecisionKeys } from '@/analytics/decisionKeys'
import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { GetCheckoutOrderDetailsDocument } from '@/checkout/orderDetails.generated'
import { readOrder } from '@/checkout/orderedCheckout'
import { getCurrentRouteName, navigate, navigationRef } from '@/navigation/service/navigationService'
import type { Answers } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { Confirmation } from './Confirmation'

// The review request is rejected, so the screen also has to work when the prompt fails.
jest.mock('expo-store-review', () => ({
  isAvailableAsync: async () => true,
  requestReview: jest.fn(async () => Promise.reject(new Error('Not now'))),
}))

const checkout = (orderId: string | null) => ({
  __typename: 'Checkout',
  id: 'c-1',
  orderId,
  customer: { __typename: 'CheckoutCustomer', email: 'ann@example.com' },
})

/**
 * `known` is the order number in the cache. Empty `flags` leave web payment on, and null turns it
 * off.
 */
function open(known: string | null, isPaidOnWeb: boolean, answers?: Answers) {
  const flags = isPaidOnWeb ? {} : { [DecisionKeys.ENABLE_WEB_PAYMENT]: null }
  const { backend } = renderApp(
    stackOf({ Basket: null, 'Checkout:OrderConfirmation': Confirmation, Browse: null }),
    { answers, flags },
  )
  // The cache is filled before navigating, because the confirmation reads it only on its first
  // render.
  act(() => {
    const name = { firstName: 'Ann', lastName: 'Fields', phoneNumber: null }
    checkoutItemsVar({ billingContact: name, billingAddress: null })
    graphqlClient.writeQuery({
      query: GetCheckoutOrderDetailsDocument,
      variables: { checkoutId: 'c-1' },
      data: { checkout: checkout(known) },
    })
    navigate('Checkout:OrderConfirmation', { checkoutId: 'c-1' })
  })
  return backend
}

/**
 * A covered screen stays mounted below the next one, while a reset unmounts it. Clearing has to
 * work in both cases.
 */
const leave = {
  'is covered': () => navigate('Browse'),
  'is removed': () => navigationRef.reset({ routes: [{ name: 'Browse' }] }),
}

it.each(Object.entries(leave))('clears the data of the checkout once the confirmation %s', async (_, go) => {
  // The cached number is null, so `FH-1` can only come from the backend.
  const backend = open(null, true, {
    GetCheckoutOrderDetails: { body: { data: { checkout: checkout('FH-1') } } },
  })
  expect(await screen.findByText('FH-1')).toBeOnTheScreen()
  expect(screen.getByText('ann@example.com')).toBeOnTheScreen()
  expect(storeReview.requestReview).toHaveBeenCalled()
  // The checkout is still readable here, which proves that leaving is what removes it.
  expect(readOrder('c-1')).toBeTruthy()

  act(go)
  // The pause gives a refetch set off by the eviction time to reach the backend, where the count
  // of requests below would reveal it.
  await act(() => new Promise((pass) => setTimeout(pass, 50)))
  expect(checkoutItemsVar().billingContact).toBeNull()
  expect(readOrder('c-1')).toBeUndefined()
  expect(backend.sentTo('GetCheckoutOrderDetails')).toHaveLength(1)
})

it("ignores Android's back key, which works again on the next screen", async () => {
  const listeners = new Set<Parameters<typeof BackHandler.addEventListener>[1]>()
  // The listeners are kept in a set so that the test can press the key itself and see removals
  // take effect.
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener)
    return { remove: () => void listeners.delete(listener) }
  })
  open('FH-2', false)
  // Like Android, this asks the newest listener first and stops at the first one that returns
  // true.
  const pressBack = () => act(() => void [...listeners].reverse().some((listener) => listener({} as never)))
  pressBack()
  expect(getCurrentRouteName()).toBe('Checkout:OrderConfirmation')
  act(() => navigate('Browse'))
  pressBack()
  // From Browse the key goes back one screen, so the confirmation's own listener no longer holds
  // it.
  expect(getCurrentRouteName()).toBe('Checkout:OrderConfirmation')
})

it('does not request the number of an order that the app has placed itself', async () => {
  const backend = open('FH-2', false)
  expect(await screen.findByText('FH-2')).toBeOnTheScreen()
  expect(backend.sent.map(({ name }) => name)).not.toContain('GetCheckoutOrderDetails')
})

import { act, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native'
import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { getIDForCheckoutData, type DeliveryMethod } from '@/checkout/checkoutRules'
import type { CompleteCheckoutErrorCode } from '@/checkout/completeCheckoutErrorCode'
import { useCheckoutMutations } from '@/checkout/useCheckoutMutations'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { CheckoutSummary } from './CheckoutSummary'

const contact = {
  __typename: 'CheckoutContact',
  title: null,
  firstName: 'Ann',
  lastName: 'Fields',
  phoneNumber: null,
}
const address = {
  __typename: 'CheckoutAddress',
  addressLine1: '1 Lane',
  addressLine2: null,
  addressLine3: null,
  postalCode: 'ZW1 1AA',
  city: 'Wren',
  country: 'GB',
  state: null,
}
const delivery = {
  __typename: 'CheckoutDeliveryLocation',
  type: 'DELIVERY',
  contact,
  address,
  metadata: null,
  instructions: null,
  deliveryOption: {
    __typename: 'CheckoutDeliveryOption',
    id: 'standard',
    label: 'In three days',
    price: null,
  },
}
const store = {
  __typename: 'CheckoutStoreLocation',
  type: 'STORE',
  contact,
  deliveryOption: {
    __typename: 'CheckoutDeliveryOption',
    id: 'store-1',
    optionId: null,
    price: null,
    timeWindow: null,
  },
  storeDetails: {
    __typename: 'StoreDetails',
    storeId: '1',
    name: 'Wren High Street',
    address: '2 High Street, Wren',
    storeAddress: address,
    distance: null,
    storeTimes: null,
  },
}

const answer = (location: object | null) => ({
  body: {
    data: {
      checkout: {
        __typename: 'Checkout',
        id: 'c-1',
        basketId: 'b-1',
        customer: { __typename: 'CheckoutCustomer', customerId: '1', email: 'ann@example.com', ochId: null },
        location,
      },
    },
  },
})

/** Writes the location as a step does. A step's response may have fewer fields than the summary needs. */
const setLocation = (location: object) =>
  act(async () => {
    graphqlClient.cache.modify({ id: getIDForCheckoutData('c-1'), fields: { location: () => location } })
  })

const edit = jest.fn()
const summary = (
  method: DeliveryMethod,
  errors: CompleteCheckoutErrorCode[] = [],
  isDeliveryComing = false,
) => (
  <CheckoutSummary
    checkoutId="c-1"
    selectedDeliveryMethod={method}
    errors={errors}
    isDeliveryComing={isDeliveryComing}
    onEditDetails={() => edit('details')}
    onEditDeliveryOrCollection={() => edit('dispatch')}
    onEditBilling={() => edit('billing')}
  />
)
const card = (name: string) => screen.findByTestId(`checkout-screen-summary-${name}-details`)

beforeEach(() => act(() => void checkoutItemsVar({ billingAddress: null, billingContact: null })))

it('uses the delivery address as the billing address unless the shopper has entered one', async () => {
  renderApp(summary('DELIVERY'), { answers: { GetCheckoutDataForCheckoutSummary: answer(delivery) } })
  expect(await card('delivery')).toHaveTextContent('DeliveryAnn Fields1 Lane, ZW1 1AA...In three days')
  expect(await card('billing')).toHaveTextContent('BillingAnn Fields1 Lane, ZW1 1AA...')
  expect(screen.queryByTestId('checkout-screen-delivery-phone')).toBeNull()
  expect(screen.getByTestId('checkout-screen-billing-phone')).toBeOnTheScreen()
  expect(checkoutItemsVar().billingAddress).toEqual(expect.objectContaining({ city: 'Wren', country: 'GB' }))

  await userEvent.press(await card('delivery'))
  expect(edit).toHaveBeenLastCalledWith('dispatch')
})

it('shows a store only if collection is selected, and never as the billing address', async () => {
  const { rerender } = renderApp(summary('STORE'), {
    answers: { GetCheckoutDataForCheckoutSummary: answer(store) },
  })
  const shown = 'CollectionAnn Fields2 High Street, WrenWren High Street'
  expect(await card('delivery')).toHaveTextContent(shown)
  expect(await card('billing')).toHaveTextContent('Billing+ Add billing address...')

  rerender(summary('DELIVERY'))
  expect(await card('delivery')).toHaveTextContent('Delivery+ Add delivery information...')
  await userEvent.press(await card('delivery'))
  expect(edit).toHaveBeenLastCalledWith('dispatch')
})

it('asks for no address while one may be on its way, but lets the shopper enter it', async () => {
  const { rerender } = renderApp(summary('DELIVERY', [], true), {
    answers: { GetCheckoutDataForCheckoutSummary: answer(null) },
  })
  for (const name of ['delivery', 'billing']) {
    expect(await card(name)).toBeBusy()
    expect(await card(name)).not.toHaveTextContent(/Add/)
    await userEvent.press(await card(name))
  }
  expect(edit.mock.calls).toEqual([['dispatch'], ['billing']])

  rerender(summary('DELIVERY'))
  expect(await card('delivery')).toHaveTextContent('Delivery+ Add delivery information...')
  expect(await card('billing')).toHaveTextContent('Billing+ Add billing address...')
})

it('asks for a store while a delivery is being saved, but not while the store is', async () => {
  const answers: ((value: object) => void)[] = []
  const later = () => new Promise<object>((resolve) => answers.push(resolve))
  renderApp(summary('STORE'), {
    answers: {
      GetCheckoutDataForCheckoutSummary: answer(null),
      AddDeliveryOption: later,
      AddCollectionOptionToCheckout: later,
    },
  })
  const first = await card('delivery')
  const { result } = renderHook(() => useCheckoutMutations())
  const { addDeliveryOptionToCheckout, addCollectionOptionToCheckout } = result.current
  act(() => void addDeliveryOptionToCheckout('c-1', 'standard').catch(() => undefined))
  await waitFor(() => expect(answers).toHaveLength(1))
  expect(first).toHaveTextContent('Collection+ Add collection information...')
  act(() => void addCollectionOptionToCheckout('c-1', 'store-1', contact).catch(() => undefined))
  expect(first).toBeBusy()
  await act(async () => answers[0]?.({ status: 400 }))
  await waitFor(() => expect(answers).toHaveLength(2))
  await act(async () => answers[1]?.({ status: 400 }))
  await waitFor(() => expect(first).toHaveTextContent('Collection+ Add collection information...'))
})

it.each([
  ['lets a guest edit the email address', undefined, 1],
  ['does not let a signed-in shopper edit the email address', aShopper(), 0],
])('%s', async (_, shopper, presses) => {
  renderApp(summary('DELIVERY'), { shopper, answers: { GetCheckoutDataForCheckoutSummary: answer(null) } })
  await userEvent.press(await card('customer'))
  expect(edit).toHaveBeenCalledTimes(presses)
})

it('offers another try when the checkout could not be read', async () => {
  let isDown = true
  renderApp(summary('DELIVERY'), {
    answers: { GetCheckoutDataForCheckoutSummary: () => (isDown ? { status: 400 } : answer(null)) },
  })
  const retry = await screen.findByRole('button', { name: 'Try again' })
  isDown = false
  await userEvent.press(retry)
  expect(await card('customer')).toHaveTextContent('Emailann@example.com')
})

it('keeps showing what is known while an answer lacks the rest', async () => {
  let isDown = false
  const { backend } = renderApp(summary('DELIVERY'), {
    answers: { GetCheckoutDataForCheckoutSummary: () => (isDown ? { status: 400 } : answer(delivery)) },
  })
  await card('delivery')
  isDown = true
  await setLocation({
    ...delivery,
    deliveryOption: { __typename: 'CheckoutDeliveryOption', id: 'next-day', price: null },
  })
  const shown = 'DeliveryAnn Fields1 Lane, ZW1 1AA......'
  await waitFor(async () => expect(await card('delivery')).toHaveTextContent(shown))
  await waitFor(() => expect(backend.sent).toHaveLength(2))
  expect(await card('delivery')).toHaveTextContent(shown)
})

it('keeps the cards, and so the focus, while it reads the checkout again after a lost answer', async () => {
  let end = () => {}
  const late = new Promise<void>((resolve) => (end = resolve))
  let reads = 0
  renderApp(summary('DELIVERY'), {
    answers: {
      GetCheckoutDataForCheckoutSummary: () =>
        ++reads === 1 ? answer(delivery) : late.then(() => answer(delivery)),
      AddDeliveryOption: () => Promise.reject(new Error('The line is cut')),
    },
  })
  const first = await card('delivery')
  const { result } = renderHook(() => useCheckoutMutations())
  await act(() => result.current.addDeliveryOptionToCheckout('c-1', 'quick').catch(() => undefined))
  expect(first).toBeBusy()
  expect(first).not.toHaveTextContent(/In three days/)
  await userEvent.press(first)
  expect(edit).not.toHaveBeenCalled()
  end()
  await waitFor(() => expect(first).toHaveTextContent(/In three days/))
})

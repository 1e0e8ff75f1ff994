/*
 * Drives the order summary through the client's cache and faked server answers. One helper writes
 * a delivery choice into the cached checkout, and another renders the component with a function
 * that answers each read of the basket. A choice sets off a new read, so a test first changes its
 * cost variable and then chooses. The tests share checkout c-1 and basket b-1.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { graphqlClient } from '@/backend/graphqlClient'
import { emptyState, setSessionState } from '@/backend/session'
import { getIDForCheckoutData, type DeliveryMethod } from '@/checkout/checkoutRules'
import { GetCheckoutDataForCheckoutOrderSummaryDocument } from '@/checkout/orderSummary.generated'
import type { Answers } from '@/testing/fakeBackend'
import { aBasket } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { CheckoutOrderSummary } from './CheckoutOrderSummary'

/**
 * An answer with only a status plays a failed request; a body can hold data or GraphQL errors.
 */
type Answer = { status?: number; body?: unknown }

/**
 * A null id writes a checkout without a location: its basket is known, but no delivery is chosen.
 * The amount and address can vary while the option's id stays the same.
 */
const choose = (id: string | null, amount: string | null = null, addressLine1 = '1 High Street') =>
  act(async () => {
    // Written under the same query and variables that the mounted hook reads, so the hook picks up
    // the change.
    graphqlClient.writeQuery({
      query: GetCheckoutDataForCheckoutOrderSummaryDocument,
      variables: { checkoutId: 'c-1' },
      data: {
        checkout: {
          __typename: 'Checkout',
          id: 'c-1',
          basketId: 'b-1',
          location: id && {
            __typename: 'CheckoutDeliveryLocation',
            type: 'DELIVERY',
            deliveryOption: {
              __typename: 'CheckoutDeliveryOption',
              id,
              price: amount && { __typename: 'CheckoutPrice', amount },
            },
            address: { __typename: 'CheckoutAddress', addressLine1, postalCode: 'ZW1 1AA' },
          },
        },
      } as never,
    })
  })

/**
 * The subtotal is fixed at 10, so a charge of 5 goes with a total of 15. A null price means that
 * the charge is still open, while 0 is shown as "FREE".
 */
const totals = (price: number | null, total: number) => ({
  body: {
    data: {
      nativeBasket: aBasket({
        id: 'b-1',
        totalItems: 2,
        subtotal: 10,
        total,
        shipping: {
          __typename: 'NativeBasketShipping',
          deliveryType: 'DELIVERY',
          discount: 0,
          price,
        } as never,
      }),
    },
  },
})

/** Shows the totals of the shopper's basket. The basket costs what `cost` returns at the time. */
async function show(cost: () => Answer, method: DeliveryMethod = 'DELIVERY', others: Answers = {}) {
  // The session has to name b-1 before the first render, as the hook reports the basket as gone
  // when the session's id differs from the checkout's.
  await setSessionState({ ...emptyState, basketId: 'b-1' })
  const setLoading = jest.fn()
  const summary = (shown: DeliveryMethod) => (
    <CheckoutOrderSummary
      checkoutId="c-1"
      selectedDeliveryMethod={shown}
      setLoading={setLoading}
      testId="order-summary"
    />
  )
  // The rerender keeps the component mounted and changes only the selected method, without
  // touching the cached checkout.
  const { rerender } = renderApp(summary(method), { answers: { GetBasket: cost, ...others } })
  return { setLoading, select: (other: DeliveryMethod) => rerender(summary(other)) }
}

it('reads the totals again for each choice of delivery, and says when it cannot', async () => {
  let cost: Answer = totals(null, 10)
  // The arrow function reads the variable at each request, so later assignments change the next
  // answer.
  const { setLoading } = await show(() => cost)
  expect(screen.getByText('Fernhall terms and conditions.')).toBeOnTheScreen()

  await choose(null)
  expect(await screen.findByText('Order summary (2) items')).toBeOnTheScreen()
  expect(screen.getByText('Calculated after selection')).toBeOnTheScreen()

  cost = totals(0, 10)
  await choose('free')
  expect(await screen.findByText('FREE')).toBeOnTheScreen()

  cost = { status: 400 }
  await choose('next-day')
  const retry = await screen.findByText('Try again')
  // Changed only after the retry link has appeared, so that the press is what fetches the new
  // totals.
  cost = totals(5, 15)
  await userEvent.press(retry)
  expect(await screen.findByText('£15.00')).toBeOnTheScreen()
  expect(screen.queryByText('Try again')).toBeNull()
  // Only the last report counts, as each of the reads above can have reported loading in between.
  await waitFor(() => expect(setLoading).toHaveBeenLastCalledWith(false))
})

it('says so when the basket is gone', async () => {
  let cost: Answer = totals(5, 15)
  await show(() => cost, 'DELIVERY', {
    CreateEmptyBasket: () => {
      // From here on reads return b-2 as well, so the session's basket no longer matches the
      // checkout's b-1.
      cost = { body: { data: { nativeBasket: aBasket({ id: 'b-2' }) } } }
      return { body: { data: { createEmptyNativeBasket: aBasket({ id: 'b-2' }) } } }
    },
  })
  await choose(null)
  await screen.findByText('Order summary (2) items')
  // The 404 code marks the basket as missing, which makes the app ask for an empty one through the
  // answer above.
  cost = { body: { errors: [{ message: 'Gone', extensions: { code: 404 } }] } }
  await choose('next-day')
  expect(await screen.findByText(/^Your basket is no longer available/)).toBeOnTheScreen()
})

// Without a location the totals count as home delivery, so both cases must hide them for
// collection.
it.each(['next-day', null])(
  'hides the delivery charge if collection is selected (delivery option: %s)',
  async (id) => {
    const { select } = await show(() => totals(5, 15))
    await choose(id)
    expect(await screen.findByText('£15.00')).toBeOnTheScreen()
    // No location is saved for the store, so the known totals still belong to home delivery.
    select('STORE')
    expect(screen.getByText('Calculated after selection')).toBeOnTheScreen()
    expect(screen.queryByText('£15.00')).toBeNull()
  },
)

it('keeps showing the totals while the answer to a step lacks fields', async () => {
  await show(() => totals(5, 15))
  await choose('next-day')
  expect(await screen.findByText('£15.00')).toBeOnTheScreen()
  await act(async () => {
    const location = { __typename: 'CheckoutDeliveryLocation', type: 'DELIVERY' }
    // Leaves out the option and the address, so the query can no longer be read in full. The
    // basket id must survive this, or the totals would vanish.
    graphqlClient.cache.modify({ id: getIDForCheckoutData('c-1'), fields: { location: () => location } })
  })
  expect(screen.getByText('£15.00')).toBeOnTheScreen()
})

// The option's id stays "chosen-day" throughout. First only the amount changes and then only the
// address line, and each must be enough to cause a new read.
it('updates the totals for another day or address of the same delivery option', async () => {
  let cost = totals(5, 15)
  await show(() => cost)
  await choose('chosen-day', '5.00')
  expect(await screen.findByText('£15.00')).toBeOnTheScreen()
  cost = totals(7, 17)
  await choose('chosen-day', '7.00')
  expect(await screen.findByText('£17.00')).toBeOnTheScreen()
  cost = totals(8, 18)
  await choose('chosen-day', '7.00', 'Quay Cottage')
  expect(await screen.findByText('£18.00')).toBeOnTheScreen()
})

import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { graphqlClient } from '@/backend/graphqlClient'
import { getIDForCheckoutData, type DeliveryMethod } from '@/checkout/checkoutRules'
import { GetCheckoutDataForCheckoutOrderSummaryDocument } from '@/checkout/orderSummary.generated'
import { renderApp } from '@/testing/renderApp'
import { CheckoutOrderSummary } from './CheckoutOrderSummary'

const choose = (id: string | null, amount: string | null = null, addressLine1 = '1 High Street') =>
  act(async () => {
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

const totals = (price: number | null, total: number) => ({
  body: {
    data: {
      nativeBasket: {
        __typename: 'NativeBasket',
        id: 'b-1',
        totalItems: 2,
        subtotal: 10,
        total,
        totalDeposit: 0,
        discount: 0,
        couponTotal: 0,
        shipping: {
          __typename: 'NativeBasketShipping',
          deliveryType: 'DELIVERY',
          destination: null,
          discount: 0,
          price,
        },
      },
    },
  },
})

it('reads the totals once for each choice of delivery, and says when it cannot', async () => {
  const answers = [totals(null, 10), totals(0, 10), { status: 400 }, totals(5, 15)]
  const setLoading = jest.fn()
  const { backend } = renderApp(
    <CheckoutOrderSummary
      checkoutId="c-1"
      selectedDeliveryMethod="DELIVERY"
      setLoading={setLoading}
      testId="order-summary"
    />,
    { answers: { GetBasketDataForCheckoutOrderSummary: () => answers.shift() ?? { status: 500 } } },
  )
  expect(backend.sent).toEqual([])
  expect(screen.getByText('Fernhall terms and conditions.')).toBeOnTheScreen()

  await choose(null)
  expect(await screen.findByText('Order summary (2) items')).toBeOnTheScreen()
  expect(screen.getByText('Calculated after selection')).toBeOnTheScreen()

  await choose('free')
  expect(await screen.findByText('FREE')).toBeOnTheScreen()

  await choose('next-day')
  await userEvent.press(await screen.findByText('Try again'))
  expect(await screen.findByText('£15.00')).toBeOnTheScreen()
  expect(screen.queryByText('Try again')).toBeNull()
  expect(answers).toEqual([])
  await waitFor(() => expect(setLoading).toHaveBeenLastCalledWith(false))
})

it.each(['next-day', null])('shows no charge of the way that is not selected, with %s chosen', async (id) => {
  const summary = (method: DeliveryMethod) => (
    <CheckoutOrderSummary checkoutId="c-1" selectedDeliveryMethod={method} testId="order-summary" />
  )
  const { rerender } = renderApp(summary('DELIVERY'), {
    answers: { GetBasketDataForCheckoutOrderSummary: totals(5, 15) },
  })
  await choose(id)
  expect(await screen.findByText('£15.00')).toBeOnTheScreen()
  rerender(summary('STORE'))
  expect(screen.getByText('Calculated after selection')).toBeOnTheScreen()
  expect(screen.queryByText('£15.00')).toBeNull()
})

it('keeps the totals while a new step lacks fields', async () => {
  renderApp(
    <CheckoutOrderSummary checkoutId="c-1" selectedDeliveryMethod="DELIVERY" testId="order-summary" />,
    { answers: { GetBasketDataForCheckoutOrderSummary: totals(5, 15) } },
  )
  await choose('next-day')
  expect(await screen.findByText('£15.00')).toBeOnTheScreen()
  await act(async () => {
    const location = { __typename: 'CheckoutDeliveryLocation', type: 'DELIVERY' }
    graphqlClient.cache.modify({ id: getIDForCheckoutData('c-1'), fields: { location: () => location } })
  })
  expect(screen.getByText('£15.00')).toBeOnTheScreen()
})

it('reads them again for another day or address of the same option', async () => {
  const answers = [totals(5, 15), totals(7, 17), totals(8, 18)]
  renderApp(
    <CheckoutOrderSummary checkoutId="c-1" selectedDeliveryMethod="DELIVERY" testId="order-summary" />,
    {
      answers: { GetBasketDataForCheckoutOrderSummary: () => answers.shift() ?? { status: 500 } },
    },
  )
  await choose('chosen-day', '5.00')
  expect(await screen.findByText('£15.00')).toBeOnTheScreen()
  await choose('chosen-day', '7.00')
  expect(await screen.findByText('£17.00')).toBeOnTheScreen()
  await choose('chosen-day', '7.00', 'Quay Cottage')
  expect(await screen.findByText('£18.00')).toBeOnTheScreen()
})

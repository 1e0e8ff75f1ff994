import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { graphqlClient } from '@/backend/graphqlClient'
import { GetCheckoutDataForCheckoutOrderSummaryDocument } from '@/checkout/orderSummary.generated'
import { renderApp } from '@/testing/renderApp'
import { CheckoutOrderSummary } from './CheckoutOrderSummary'

const choose = (id: string | null) =>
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
            deliveryOption: { __typename: 'CheckoutDeliveryOption', id, price: null },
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

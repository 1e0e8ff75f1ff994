/*
 * Mounts the bundle of one product against canned backend answers and checks the total, the
 * ticking of products, the request, the message and the tracking. The first test goes through a
 * basket change that is only partly accepted, the second through one that gets no answer. Both
 * begin from a session that already has a basket id.
 */
import { screen, userEvent } from '@testing-library/react-native'
import { emptyState, setSessionState } from '@/backend/session'
import type { Answers } from '@/testing/fakeBackend'
import { aBasket } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { ProductBundle } from './ProductBundle'

const anItem = (skuid: string, price: string, available = true) => ({
  __typename: 'BundleItem',
  skuid,
  variantId: `${skuid} line`,
  title: skuid,
  price,
  rating: null,
  available,
  url: null,
  thumbnail: null,
})
/**
 * Oil is unavailable, so its checkbox is disabled and its price stays out of the total: 4.99 +
 * 3.49 = 8.48.
 */
const items = [anItem('tea', '4.99'), anItem('soap', '3.49'), anItem('oil', '8.00', false)]

/**
 * Without an argument, AddToBasket gets no answer at all, which the second test uses as its failed
 * connection.
 */
const mount = (AddToBasket?: Answers[string]) =>
  renderApp(<ProductBundle skuId="tea" />, {
    answers: {
      ProductBundle: {
        body: { data: { productBundle: { __typename: 'ProductBundle', bundle: null, items } } },
      },
      ...(AddToBasket && { AddToBasket }),
    },
  })
/**
 * Gives one entry per AddToBasket request, so the comparison in the first test also proves that
 * one press sends a single request.
 */
const adds = ({ variablesOf }: ReturnType<typeof mount>['backend']) =>
  variablesOf<{ items: object[] }>('AddToBasket').map(({ items: added }) => added)

beforeEach(() => setSessionState({ ...emptyState, basketId: 'b-1' }))

it('shows the total of a bundle, and says and tracks which products were added', async () => {
  const status = [
    { __typename: 'ItemStatus', skuId: 'soap', status: 'ADDED' },
    { __typename: 'ItemStatus', skuId: 'tea', status: 'OUTOFSTOCK' },
  ]
  const { backend } = mount({ body: { data: { addToNativeBasket: { ...aBasket(), status } } } })
  expect(await screen.findByText('£4.99 (this product)')).toBeOnTheScreen()
  expect(screen.getByRole('checkbox', { name: /oil/ })).toBeDisabled()
  expect(screen.getByText('(£8.48)')).toBeOnTheScreen()

  await userEvent.press(screen.getByRole('checkbox', { name: /tea/ }))
  await userEvent.press(screen.getByRole('checkbox', { name: /soap/ }))
  expect(screen.getByText('Please select a product')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Buy 0 items as a bundle' })).toBeDisabled()

  // Soap is ticked before tea on purpose: the selection keeps the order of the presses, and the
  // request below is expected in that order.
  await userEvent.press(screen.getByRole('checkbox', { name: /soap/ }))
  await userEvent.press(screen.getByRole('checkbox', { name: /tea/ }))
  await userEvent.press(screen.getByRole('button', { name: 'Buy 2 items as a bundle' }))
  expect(
    await screen.findByText(
      "1 item(s) added to basket. We couldn't add the product to your basket because it's out of stock",
    ),
  ).toBeOnTheScreen()
  expect(adds(backend)).toEqual([
    [
      { skuId: 'soap', quantity: 1 },
      { skuId: 'tea', quantity: 1 },
    ],
  ])
  // Only soap may be tracked, because tea came back as out of stock. Its price has become the
  // number 3.49.
  const tracked = (await backend.told()).filter(([, event]) => event === 'add_to_cart')
  expect(tracked).toEqual([
    [
      expect.any(String),
      'add_to_cart',
      { items: [expect.objectContaining({ item_id: 'soap', price: 3.49 })] },
    ],
  ])
})

it('reports nothing as added if the connection fails', async () => {
  const { backend } = mount()
  await userEvent.press(await screen.findByRole('button', { name: 'Buy 2 items as a bundle' }))
  expect(
    await screen.findByText(
      'The product may not have been added. Please look in your basket before you try again',
    ),
  ).toBeOnTheScreen()
  expect(screen.getByText('Failed')).toBeOnTheScreen()
  expect((await backend.told()).filter(([, event]) => event === 'add_to_cart')).toEqual([])
})

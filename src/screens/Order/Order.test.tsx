/*
 * Tests the order screen and the sharing of VAT receipts against a fake backend. GetOrder builds
 * its answer from the requested order number, so the expected prices follow from the number that a
 * test opens. The screen tests start from open, which renders order 3 for a signed-in shopper,
 * while the receipt test runs its hook without a screen. Navigation, sharing and logging are
 * replaced by spies, whose calls are then checked.
 */
import { configure, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native'
import * as navigation from '@/navigation/service/navigationService'
import * as platform from '@/platform/share'
import { fakeBackend, type Answers, type Sent } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { Order } from './Order'
import { useOrderVatReceipt } from './useOrderVatReceipt'

// Returns a path made of the file name it was given, so the URL passed to share reveals the name
// that the hook chose.
jest.mock('@/platform/saveDocument', () => ({ saveDocument: async (name: string) => `file:///${name}` }))

// Screens fade in with an animation, which does not run here.
configure({ defaultIncludeHiddenElements: true })

/**
 * The given fields come last, so they override the empty defaults.
 */
const aProduct = (id: string, fields: object) => ({
  __typename: 'OrderProduct',
  id,
  product: null,
  deposit: null,
  name: 'Tea',
  images: null,
  ...fields,
})
/** Each order holds one unit of the same product, at a price taken from the order's number. */
const GetOrder = ({ body }: Sent) => {
  const { orderId: id } = (body as { variables: { orderId: string } }).variables
  // The id stays 'tea' while the prices follow the order number: order 3 costs 3 and order 5 costs
  // 5. Anything that merged products or items by id would mix up the two orders.
  const item = {
    __typename: 'ParcelItem',
    id: 'tea',
    orderListPrice: Number(id),
    orderFinalPrice: Number(id),
    quantity: Number(id),
    productData: aProduct('tea', { quantity: null }),
  }
  // The carousel's price of 4 differs from both order numbers used below, so it cannot pass for
  // the price of a parcel item.
  const known = { finalPrice: 4, listPrice: 4, rating: null, numberOfReviews: null, availability: null }
  const brand = { __typename: 'Brand', id: 'b', name: 'Fern' }
  // Both parcels hold the same item, which is why the tests find two prices. The order's own list
  // starts with an item that has no product, which pushes the tea to index 1.
  const order = {
    __typename: 'Order',
    id,
    ...{ orderDate: null, fulfillment: null, status: null, deliveryLocation: null, loyalty: null },
    priceSummary: null,
    parcels: [1, 2].map((n) => ({ __typename: 'Parcel', id: `${n}`, trackingLink: null, items: [item] })),
    items: [
      { __typename: 'OrderItem', id: 'lost', productData: null },
      { __typename: 'OrderItem', id: 'tea', productData: aProduct('tea', { ...known, brand }) },
    ],
  }
  return { body: { data: { order } } }
}

const orderScreen = (orderId: string) => <Order route={{ params: { orderId } }} />
/**
 * Passing null for ochId stays null, because a default value replaces only undefined.
 */
const open = (answer: Answers[string] = GetOrder, ochId: string | null = 'och-1') =>
  renderApp(orderScreen('3'), { shopper: aShopper({ ochId }), answers: { GetOrder: answer } })

it('shows what was paid in this order, whatever the same product cost in another', async () => {
  const { rerender } = open()
  const prices = () =>
    screen.queryAllByTestId('basket-list-item-price').map(({ props }) => props.children as string)
  await waitFor(() => expect(prices()).toEqual(['£3.00', '£3.00']))
  rerender(orderScreen('5'))
  await waitFor(() => expect(prices()).toEqual(['£5.00', '£5.00']))
  // Going back to the first order shows that opening order 5 did not leave its prices behind.
  rerender(orderScreen('3'))
  await waitFor(() => expect(prices()).toEqual(['£3.00', '£3.00']))
})

it("tracks a product's position in its parcel or in the whole order when it is opened", async () => {
  const push = jest.spyOn(navigation, 'push').mockReturnValue()
  open()
  const [, second] = await screen.findAllByTestId('order-detail-parcel-touchable')
  // The check satisfies the type of the array access. If there were no second row, nothing would
  // be pressed and the expectation on push would fail.
  if (second) await userEvent.press(second)
  await userEvent.press(screen.getByTestId('listing-item-touchable'))
  const opened = (listId: string, listName: string, listIndex: number) => [
    'Account:Browse',
    {
      screen: 'Browse:Detail',
      params: {
        productData: expect.objectContaining({ id: 'tea', name: 'Tea' }),
        analytics: { listId, listName, listIndex },
      },
    },
  ]
  // The second row is the first item of the second parcel, hence 0. The carousel counts the item
  // without a product as well, hence 1.
  expect(push.mock.calls).toEqual([
    opened('order_detail_item_list', 'Order Detail Item List', 0),
    opened('order_detail_carousel', 'Order Detail Carousel', 1),
  ])
})

// In the first two cases the backend is asked and yields no order. In the third the query is
// skipped for want of a customer number, so GetOrder is not called. All three leave a signed-in
// user without an order, which the screen treats as a failure.
it.each([
  ['after an answer without the order', { body: { data: { order: null } } }, 'och-1'],
  ['after a refusal', { body: { errors: [{ message: 'No' }] } }, 'och-1'],
  ['to a shopper without a customer number', GetOrder, null],
])('offers another try %s', async (_, answer, ochId) => {
  open(answer, ochId)
  expect(await screen.findByTestId('order-detail-error-no-results-button')).toBeOnTheScreen()
  // This note belongs to the order details, so its absence shows that they were not rendered
  // behind the error.
  expect(screen.queryByText('Please visit the website to see your VAT receipts')).toBeNull()
})

it('shares the VAT receipt once it is downloaded, and reports a failed download', async () => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue()
  const share = jest.spyOn(platform, 'share').mockResolvedValue('shown')
  // Read by the fake backend at the time of a request, so changing it later affects the second
  // download.
  let status = 200
  const { sent } = fakeBackend({ '/api/rest/orders/vat-receipt': () => ({ status, body: '%PDF' }) })
  const { result } = renderHook(useOrderVatReceipt)
  // The path part of the order number must not reach the file name, so '../7' is saved as '7.pdf',
  // while the request still carries the number unchanged.
  await result.current.shareOrderVatReceipt('och-1', '../7')
  expect(share).toHaveBeenCalledWith({ url: 'file:///7.pdf' })
  expect(sent[0]).toMatchObject({ method: 'POST', body: { ochId: 'och-1', orderId: '../7' } })

  // Even another success status such as 201 counts as a failed download.
  status = 201
  await expect(result.current.shareOrderVatReceipt('och-1', '7')).rejects.toThrow('Download failed')
  // Still the one call from the successful download above.
  expect(share).toHaveBeenCalledTimes(1)
  expect(log).toHaveBeenCalledWith('Failed to get VAT receipt', { orderId: '7' })
})

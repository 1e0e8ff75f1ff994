/*
 * Checks the order list on its own first, and then the screen that renders it. In the first group,
 * `open` starts a fake backend over a changeable array of order numbers and loads one page; the
 * tests then alter the array, the date or the set of missing pages between calls. The GraphQL
 * cache outlives a single list, so a second list for the same customer number shows what was
 * remembered. The last tests render the whole screen through `show`.
 */
import { configure, screen, userEvent } from '@testing-library/react-native'
import { graphqlClient } from '@/backend/graphqlClient'
import { forgetCheckout } from '@/checkout/orderedCheckout'
import { fakeBackend, type Answers, type Sent } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { areOrdersOutdated, createOrderList, withoutDoubles } from './orderList'
import { Orders } from './Orders'

// Screens fade in with an animation, which does not run here.
configure({ defaultIncludeHiddenElements: true })

// Several tests make requests fail on purpose, so errors sent to the log are swallowed.
beforeEach(() => void jest.spyOn(logSink, 'error').mockReturnValue(undefined))

/**
 * The nullable fields start out as null, so each test names only those it is about.
 */
const anOrder = (id: string, fields: object = {}) => ({
  __typename: 'Order',
  id,
  orderDate: null,
  status: null,
  parcels: null,
  priceSummary: null,
  ...fields,
})
/**
 * By default this is also the last page. `fields` is spread last, so `orders: null` replaces the
 * list and gives an answer that has no orders but reports no error.
 */
const pageOf = (orders: object[], fields: object = {}) => ({
  body: {
    data: {
      orders: {
        __typename: 'Orders',
        totalResults: orders.length,
        pageSize: 10,
        currentPage: 0,
        hasLoadedAllOrders: true,
        orders,
        ...fields,
      },
    },
  },
})
const refused = { body: { errors: [{ message: 'No' }] } }

describe('The order history', () => {
  // The backend's orders, newest first. The array is emptied and refilled in place because the
  // fake backend reads it at each request.
  const numbers: string[] = []
  // `unshift` keeps the order of its arguments, so the newest number has to be passed first.
  const place = (...ids: string[]) => numbers.unshift(...ids)
  const pageNumberOf = ({ body }: Sent) =>
    (body as { variables: { pageNumber: number } }).variables.pageNumber

  // Starts with orders 24 to 1 and loads page 0, which holds 24 to 15.
  const open = async () => {
    numbers.length = 0
    place(...Array.from({ length: 24 }, (_, i) => `${24 - i}`))
    // The tests share one customer number, so orders cached by an earlier test would otherwise
    // show up in the next.
    await graphqlClient.clearStore()
    // Pages that the backend will answer without orders, once each.
    const missing = new Set<number>()
    // The handler reads this object at each request, so changing its date changes later answers.
    const facts = { orderDate: 'Monday' }
    const { sent } = fakeBackend({
      GetOrders: (request) => {
        // `delete` returns true only if the number was in the set, so the same page is answered
        // normally the next time.
        if (missing.delete(pageNumberOf(request))) {
          return pageOf([], { totalResults: numbers.length, orders: null })
        }
        // Page 1 ends at 20 and holds positions 10 to 19. The last page is the first whose end
        // reaches the number of orders, so with 24 orders it is page 2, which ends at 30.
        const end = (pageNumberOf(request) + 1) * 10
        const orders = numbers.slice(end - 10, end).map((id) => anOrder(id, facts))
        return pageOf(orders, { totalResults: numbers.length, hasLoadedAllOrders: end >= numbers.length })
      },
    })
    const list = createOrderList('och-1')
    await list.load()
    return {
      list,
      missing,
      facts,
      // The requested page numbers in a row: `011` means page 0, then page 1 twice.
      asked: () => sent.map(pageNumberOf).join(''),
      shown: () => withoutDoubles(list.getState().items).map(({ id }) => id),
    }
  }

  it('shows each order once, even if new ones arrive between pages, and stops at the last page', async () => {
    const { list, asked, shown } = await open()
    // Seven new orders push the old ones down, so page 1 now holds 21 to 12 and repeats 21 to 15
    // from page 0.
    place('31', '30', '29', '28', '27', '26', '25')
    // Three of these calls load pages 1 to 3. The other two must send nothing.
    for (let i = 0; i < 5; i++) await list.loadMore()
    // The new orders lie before the pages still to come, so 24 to 1 are shown and 31 to 25 are
    // not.
    expect(shown()).toEqual(numbers.slice(7))
    // With 31 orders there is now a fourth page.
    expect(asked()).toBe('0123')
  })

  it('loads all pages anew from the backend after a refresh', async () => {
    const { list, asked, shown } = await open()
    await list.loadMore()
    place('25')
    await list.refresh()
    // The refresh drops page 1 as well: only 25 to 16 are left, and the next call has to ask for
    // page 1 again.
    expect(shown()).toEqual(numbers.slice(0, 10))
    await list.loadMore()
    expect(shown()).toEqual(numbers.slice(0, 20))
    expect(asked()).toBe('0101')
  })

  it('shows the known orders at once when it opens again, and then the current ones', async () => {
    const { asked, facts } = await open()
    const again = createOrderList('och-1')
    const seen = new Set<unknown>()
    // Collects the dates from every state, because the final state alone would not show that the
    // remembered orders came first.
    again.subscribe(() => again.getState().items.forEach(({ orderDate }) => seen.add(orderDate)))
    facts.orderDate = 'Tuesday'
    await again.load()
    // A set keeps the order of insertion, so this also checks that Monday came before Tuesday.
    expect([...seen]).toEqual(['Monday', 'Tuesday'])
    expect(asked()).toBe('00')

    place('25')
    await again.load()
    expect(again.getState().items[0]?.id).toBe('25')
  })

  it('remembers the lines of each order, although another holds the same product', async () => {
    // Both orders contain an item with the id `tea`, but only one has product data. A cache that
    // stored items by id alone would give both orders the same line.
    const orderWith = (id: string, productData: object | null) => {
      const items = [{ __typename: 'ParcelItem', id: 'tea', productData }]
      return anOrder(id, { parcels: [{ __typename: 'Parcel', id, trackingLink: null, items }] })
    }
    const orders = [
      orderWith('2', { __typename: 'OrderProduct', id: 'tea', name: 'Tea', images: null }),
      orderWith('1', null),
    ]
    fakeBackend({ GetOrders: pageOf(orders) })
    await createOrderList('och-1').load()
    // The backend now refuses, so the orders below can only come from the cache.
    fakeBackend({ GetOrders: refused })
    const again = createOrderList('och-1')
    await again.load()
    expect(again.getState().items).toEqual(orders)
  })

  it('keeps the known orders if an update has none, and asks again at the next opening', async () => {
    const { missing } = await open()
    missing.add(0)
    // The first list gets the answer without orders, the second a full page. Both must end with
    // ten orders and no failure.
    for (const again of [createOrderList('och-1'), createOrderList('och-1')]) {
      await again.load()
      expect(again.getState()).toMatchObject({ hasFailed: false, items: { length: 10 } })
    }
  })

  it('loads a missing page again before the next one', async () => {
    const { list, missing, asked, shown } = await open()
    missing.add(1)
    await list.loadMore()
    expect(list.getState().nextPage).toBe('failed')
    // After the failure this asks for page 1 again. Going on to page 2 would leave a gap of ten
    // orders.
    await list.loadMore()
    expect(shown()).toEqual(numbers.slice(0, 20))
    expect(asked()).toBe('011')
  })

  it('counts as outdated after a new order, but not after a failed refresh', async () => {
    const { list, missing } = await open()
    missing.add(0)
    // A failed refresh is reported by the result and not by a rejection.
    expect(await list.refresh()).toBe(false)
    expect(areOrdersOutdated('och-1')).toBe(false)
    // Forgetting a checkout is what marks the orders as outdated, and it happens when the shopper
    // leaves the confirmation.
    forgetCheckout('checkout-1')
    expect(areOrdersOutdated('och-1')).toBe(true)
  })
})

const show = (answer: Answers[string], ochId: string | null = 'och-1') =>
  renderApp(<Orders />, { shopper: aShopper({ ochId }), answers: { GetOrders: answer } }).backend

// The two failures differ: one is a GraphQL error, the other an answer without an error whose
// orders are null.
it.each([refused, { body: { data: { orders: null } } }])(
  'shows an error, not "No orders", if the orders fail to load',
  async (failure) => {
    let isThere = false
    // The answer is worked out at each request, so the retry gets a page once `isThere` is true.
    show(() => (isThere ? pageOf([]) : failure))
    const retry = await screen.findByText('Try again')
    expect(screen.queryByText('No orders')).toBeNull()
    isThere = true
    await userEvent.press(retry)
    expect(await screen.findByText('No orders')).toBeOnTheScreen()
  },
)

it('requests no orders for a shopper without a customer number', async () => {
  const { sent } = show(pageOf([anOrder('1')]), null)
  expect(await screen.findByTestId('orders-list-error-no-results')).toBeOnTheScreen()
  // Only `GetOrders` is counted, as the app may send other requests when it starts.
  expect(sent.filter(({ name }) => name === 'GetOrders')).toEqual([])
})

it('shows a total of 0 as "FREE", hides a missing one, and tracks only parcels with a link', async () => {
  const aParcel = (id: string, trackingLink: string | null) => ({
    __typename: 'Parcel',
    id,
    trackingLink,
    items: null,
  })
  const charged = { __typename: 'OrderPriceSummary', totalCharged: { __typename: 'OrderAmount', amount: 0 } }
  const parcels = [aParcel('a', 'https://example.com/a'), aParcel('b', null)]
  // The first order has a total of 0 and the second has none, so exactly one total label may
  // appear.
  show(pageOf([anOrder('1', { priceSummary: charged, parcels }), anOrder('2')]))
  expect(await screen.findByText('Track parcel 1 of 2')).toBeOnTheScreen()
  expect(screen.getByText('Parcel 2 of 2')).toBeOnTheScreen()
  expect(screen.getAllByTestId('order-parcel-track-button')).toHaveLength(1)
  // Both orders are on the screen, so the single total label is not due to a missing row.
  expect(screen.getAllByTestId('order-order-number')).toHaveLength(2)
  expect(screen.getAllByTestId('order-total-label').map(({ props }) => props.children as string)).toEqual([
    'FREE',
  ])
})

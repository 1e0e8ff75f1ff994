/*
 * Tests the paged product list against a backend whose answers the test releases one by one, in
 * whatever order it needs. Requests are numbered as they are sent, and 0 is the first page, which
 * `open` has already answered. The tests start overlapping actions, answer them by number, and
 * compare the pages asked for with the products shown.
 */
import { graphqlClient } from '@/backend/graphqlClient'
import { fakeBackend } from '@/testing/fakeBackend'
import { aListedProduct, aSearchResult } from '@/testing/records'
import { logSink } from '@/utils/logSink'
import { createProductList } from './productList'

/**
 * Gives requests and state changes 20 ms to go through, so that a request exists before it is
 * answered.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20))

type Asked = { input: { sortBy?: string }; pageNumber: number }

/** Opens a list whose backend responds when the test says so. Product ids are the sort's name and a running number. */
async function open(total: number) {
  // Keeps answers cached by an earlier test from standing in for a request.
  await graphqlClient.clearStore()
  // Holds one resolver per request in the order of sending, which lets a test answer a later
  // request first.
  const answers: ((body: object) => void)[] = []
  const { sent } = fakeBackend({
    Search: () => new Promise((resolve) => answers.push((body) => resolve({ body }))),
  })
  const asked = (request: number) => (sent[request]?.body as { variables: Asked }).variables
  const list = createProductList({ sortBy: 'a' })
  // Page 3 of 75 products starts after 60 and gets min(30, 15) = 15 of them, a61 to a75. A count
  // of 0 gives an empty page while the total stays as it was.
  const answer = async (request: number, count = 30) => {
    const { input, pageNumber } = asked(request)
    const first = (pageNumber - 1) * 30
    const products = Array.from({ length: Math.min(count, total - first) }, (_, i) =>
      // The price tells which answer a product is from.
      aListedProduct({ id: `${input.sortBy}${first + i + 1}`, finalPrice: request }),
    )
    answers[request]?.({ data: { searchResults: aSearchResult(products, { totalProducts: total }) } })
    await settled()
  }
  // Resolves the request with the body it is given, an error unless stated otherwise. Some tests
  // use it to send products of their own choice.
  const fail = async (request: number, failure: object = { errors: [{ message: 'Down' }] }) => {
    answers[request]?.(failure)
    await settled()
  }
  void list.load()
  await settled()
  await answer(0)
  return {
    list,
    answer,
    fail,
    // Lists the requests as sort and page, such as "a1 a2 b1".
    pages: () =>
      sent.map((_, request) => `${asked(request).input.sortBy}${asked(request).pageNumber}`).join(' '),
    /** Summarises the list as "a1-60", or as "broken" if it has a gap or a duplicate. */
    shown: () => {
      // The ids must run from 1 without a gap, all with the sort of the first. An empty list has
      // no first id and reads "undefined1-0".
      const ids = list.getState().items.map(({ id }) => id ?? '')
      const sort = ids[0]?.charAt(0)
      return ids.every((id, i) => id === `${sort}${i + 1}`) ? `${sort}1-${ids.length}` : 'broken'
    },
  }
}

beforeEach(() => void jest.spyOn(logSink, 'error').mockReturnValue(undefined))

// Two calls in a row must send one request, and a call after the last page none.
it('gets one page after the other up to the last, however often the end is reached', async () => {
  const { list, answer, pages, shown } = await open(75)
  for (const request of [1, 2]) {
    void list.loadMore()
    void list.loadMore()
    await settled()
    await answer(request)
  }
  void list.loadMore()
  await settled()
  expect([pages(), shown()]).toEqual(['a1 a2 a3', 'a1-75'])
})

it.each([
  ['sort', 'b', 1],
  ['sort', 'b', 2],
  ['refresh', 'a', 1],
  ['refresh', 'a', 2],
])(
  'drops a page of the old list that arrives after a %s (new list %s, answer %d of 2)',
  async (change, sort, place) => {
    const { list, answer, pages, shown } = await open(90)
    void list.loadMore()
    await settled()
    void (change === 'sort' ? list.choose({ sortBy: 'b' }) : list.refresh())
    void list.loadMore()
    await settled()
    // Request 1 is page 2 of the old list and request 2 is page 1 of the new one. In both orders
    // just the new 30 products may remain.
    for (const request of place === 1 ? [1, 2] : [2, 1]) await answer(request)
    expect(shown()).toBe(`${sort}1-30`)

    void list.loadMore()
    await settled()
    await answer(3)
    // Page 2 of the new list is asked for once, although the end was reached twice since the
    // change.
    expect([pages(), shown()]).toEqual([`a1 a2 ${sort}1 ${sort}2`, `${sort}1-60`])
  },
)

it('shows the sorting that was chosen last, even if an earlier answer arrives later', async () => {
  const { list, answer, shown } = await open(90)
  void list.choose({ sortBy: 'b' })
  void list.choose({ sortBy: 'c' })
  await settled()
  // Request 2 is sort c and request 1 is sort b, so the outdated answer comes last.
  await answer(2)
  await answer(1)
  expect([shown(), list.getState().isLoading]).toEqual(['c1-30', false])
})

it('keeps the products if a page or a refresh fails, and loads more from there', async () => {
  const { list, answer, fail, pages, shown } = await open(90)
  void list.loadMore()
  await settled()
  await fail(1)
  expect([shown(), list.getState().nextPage]).toEqual(['a1-30', 'failed'])

  const refresh = list.refresh()
  await settled()
  await fail(2)
  // A failed refresh resolves to false and does not reject.
  expect([await refresh, shown(), list.getState()]).toMatchObject([false, 'a1-30', { isRefreshing: false }])

  void list.loadMore()
  await settled()
  await answer(3)
  expect([pages(), shown()]).toEqual(['a1 a2 a1 a2', 'a1-60'])
})

// Requests 4 and 5 renew pages 1 and 2, and 6 is page 3. If 6 is still on its way when the renewal
// is done, page 3 is asked for again as 7. If 6 has come first, the renewal lacks a page, and all
// three are fetched again as 7 to 9. The price of the first product tells which request it came
// from.
it.each([
  ['is on its way', [4, 5, 6, 7], 4, 'a1 a2 a1 a2 a1 a2 a3 a3'],
  ['has come meanwhile', [6, 4, 5, 7, 8, 9], 7, 'a1 a2 a1 a2 a1 a2 a3 a1 a2 a3'],
])('renews all pages or none, and then the next one that %s', async (_, order, latest, asked) => {
  const { list, answer, fail, pages, shown } = await open(90)
  void list.loadMore()
  await settled()
  await answer(1)
  const firstPrice = () => list.getState().items[0]?.finalPrice
  void list.renew()
  await settled()
  await answer(2)
  await fail(3)
  // Page 1 was renewed with price 2, but page 2 failed, so the price from request 0 must still be
  // shown.
  expect(firstPrice()).toBe(0)

  void list.renew()
  void list.loadMore()
  await settled()
  for (const request of order) await answer(request)
  expect([pages(), shown(), list.getState().hasMore]).toEqual([asked, 'a1-90', false])
  expect(firstPrice()).toBe(latest)
})

/**
 * Builds an answer with the given products in the given order. The total defaults to their number,
 * which makes the list complete.
 */
const found = (places: number[], totalProducts = places.length) => {
  const products = places.map((place) => aListedProduct({ id: `a${place}` }))
  return { data: { searchResults: aSearchResult(products, { totalProducts }) } }
}

// Products keep their places: when a2 is gone and a5 is new, a5 takes the second place. When
// nothing replaces a2, the last product fills the gap, which gives a1 a4 a3.
it.each([
  ['the order has changed', [4, 3, 2, 1], 'a1 a2 a3 a4'],
  ['one has replaced another', [5, 4, 3, 1], 'a1 a5 a3 a4'],
  ['one is new', [5, 1, 2, 3, 4], 'a1 a2 a3 a4 a5'],
  ['one is gone', [1, 3, 4], 'a1 a4 a3'],
])('leaves the products where they are when it renews them and %s', async (_, places, expected) => {
  const { list, fail: respond } = await open(4)
  void list.renew()
  await settled()
  await respond(1, found(places))
  expect(
    list
      .getState()
      .items.map(({ id }) => id)
      .join(' '),
  ).toBe(expected)
})

it('renews a list that has become shorter, though its last page is gone', async () => {
  const { list, fail, shown } = await open(90)
  void list.loadMore()
  await settled()
  // Page 2 brings two products, so the list spans two pages and its renewal sends requests 2 and
  // 3.
  await fail(1, found([31, 32], 90))
  void list.renew()
  await settled()
  await fail(2, found([1, 2, 3]))
  // Page 2 no longer exists with a total of 3, so its error must not undo the renewal.
  await fail(3)
  expect([shown(), list.getState().hasMore]).toEqual(['a1-3', false])
})

it('drops what it renews for a choice that has been changed meanwhile', async () => {
  const { list, answer, shown } = await open(90)
  void list.renew()
  void list.choose({ sortBy: 'b' })
  await settled()
  await answer(2)
  // The renewal of sort a answers after sort b is shown, and must not replace it.
  await answer(1)
  expect(shown()).toBe('b1-30')
})

it('stops loading after an empty page, whatever the total says', async () => {
  const { list, answer, pages } = await open(90)
  void list.loadMore()
  await settled()
  // 30 of 90 products are there, yet hasMore must turn false, or reaching the end would ask for
  // the empty page again.
  await answer(1, 0)
  void list.loadMore()
  await settled()
  expect([pages(), list.getState().hasMore]).toEqual(['a1 a2', false])
})

// Each of these must count as a failure of the first page, including an answer that has a total
// but no products.
it.each([
  ['an error', { errors: [{ message: 'Down' }] }],
  ['null', { data: { searchResults: null } }],
  [
    'a total without its products',
    { data: { searchResults: { ...aSearchResult([]), products: null, totalProducts: 9 } } },
  ],
])('can load the first page again after %s', async (_, failure) => {
  const { list, answer, fail, shown } = await open(90)
  void list.choose({ sortBy: 'b' })
  await settled()
  await fail(1, failure)
  expect(list.getState()).toMatchObject({ hasFailed: true, isLoading: false })
  void list.loadMore()
  void list.load()
  await settled()
  // Request 2 has to be page 1 although loadMore was called before load; with page 2 the ids would
  // start at b31 and read "broken".
  await answer(2)
  expect([shown(), list.getState().hasFailed]).toEqual(['b1-30', false])
})

it.each(['answer', 'fail'] as const)(
  'loads the next page if the end was reached during a refresh (refresh: %s)',
  async (end) => {
    // Kept whole, so that `end` can pick `answer` or `fail` by name.
    const opened = await open(90)
    void opened.list.refresh()
    void opened.list.loadMore()
    await settled()
    await opened[end](1)
    await settled()
    // The next page is requested after the refresh has ended, whether that succeeded or failed.
    expect(opened.pages()).toBe('a1 a1 a2')
    await opened.answer(2)
    expect(opened.shown()).toBe('a1-60')
  },
)

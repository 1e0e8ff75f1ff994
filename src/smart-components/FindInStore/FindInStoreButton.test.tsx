/*
 * Tests what the find-in-store button shows before and after a store is chosen, and when it asks
 * the backend for stock. The chosen store lives in a reactive variable and the stock answers in
 * the GraphQL client's cache, both outside the component. The helper choose fills both for tea, so
 * a button for tea can answer from the cache, while one for soap has to send its own request.
 */
import { act, screen } from '@testing-library/react-native'
import { graphqlClient } from '@/backend/graphqlClient'
import { collectionCacheItemsVar, noCollection } from '@/backend/localState'
import { coordinatesOf, setCachedCollectionItems } from '@/checkout/collection'
import { comeBackAfter } from '@/testing/comeBack'
import { aCollectionOption } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { FindInStoreButton } from './FindInStoreButton'
import { GetCollectionOptionsDocument } from './GetCollectionOptions.generated'

// The choice is module state that outlasts a render, so it is reset before each test.
beforeEach(() => void collectionCacheItemsVar(noCollection))

const coordinates = { latitude: 51.38, longitude: -2.36 }
const answered = (...options: object[]) => ({ body: { data: { checkoutCollectionOptions: options } } })

/**
 * Cache entries are found by query and variables, so these must equal what the button asks for;
 * the coordinates therefore go through coordinatesOf.
 */
const search = {
  query: GetCollectionOptionsDocument,
  variables: { checkoutId: '', coordinates: coordinatesOf(coordinates), skuId: 'tea' },
}

/** Chooses the store for tea, which it has in stock. */
const choose = () =>
  act(async () => {
    const data = { checkoutCollectionOptions: [aCollectionOption('1', { name: 'Bath' })] }
    graphqlClient.writeQuery({ ...search, data })
    setCachedCollectionItems('collect-1', { coordinates, skuId: 'tea' }, '1')
  })

it('offers "Find in store", with a note if the product cannot be delivered', async () => {
  renderApp(<FindInStoreButton skuId="tea" productId="teas" availability={{ status: 'OUTOFSTOCK' }} />)
  expect(screen.getByText('Find in store')).toBeOnTheScreen()
  expect(screen.getByText(/^We are out of stock for delivery/)).toBeOnTheScreen()
})

it('shows the store that was chosen for the product without asking again', async () => {
  const { backend } = renderApp(<FindInStoreButton skuId="tea" />)
  await choose()
  expect(screen.getByText('Bath')).toBeOnTheScreen()
  expect(screen.getByText('In stock in store')).toBeOnTheScreen()
  // An empty list shows that the stock came from the cache entry written by choose.
  expect(backend.sent).toEqual([])
})

it.each([
  [
    'its own stock in the chosen store',
    () => answered(aCollectionOption('1', { name: 'Bath', inStock: false })),
    'Out of stock',
  ],
  ['no stock if the answer lacks the store', () => answered(aCollectionOption('2')), undefined],
  ['no stock if the request fails', () => ({ status: 400 }), undefined],
])('shows for another product %s', async (_, answer, stock) => {
  renderApp(<FindInStoreButton skuId="soap" />, { answers: { GetCollectionOptions: answer } })
  await choose()
  // The store can only be changed once the response has arrived.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  expect(screen.getByText('Bath')).toBeOnTheScreen()
  // The pattern matches both the in-stock and the out-of-stock wording, so undefined means that
  // neither is shown.
  expect(screen.queryByText(/stock/i)?.props.children ?? undefined).toBe(stock)

  // What is known of the first product stays as it was.
  const [known] = graphqlClient.readQuery(search)?.checkoutCollectionOptions ?? []
  // Soap's answer can say that store '1' is out of stock; tea's entry for the same store must not
  // be overwritten by it.
  expect(known?.storeDetails?.inStock).toBe(true)
})

it('asks for the stock again when the shopper returns after more than an hour', async () => {
  // The answer function reads this variable at each request, so changing it later changes the next
  // answer.
  let inStock = true
  renderApp(<FindInStoreButton skuId="tea" />, {
    answers: { GetCollectionOptions: () => answered(aCollectionOption('1', { name: 'Bath', inStock })) },
  })
  await act(() => graphqlClient.query(search))
  await choose()
  inStock = false
  // Still within the hour: the old stock stays on screen although the backend would now answer
  // differently.
  await comeBackAfter(0.9)
  expect(screen.getByText('In stock in store')).toBeOnTheScreen()
  await comeBackAfter(1.1)
  expect(await screen.findByText('Out of stock')).toBeOnTheScreen()
})

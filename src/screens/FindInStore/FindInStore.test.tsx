/*
 * Tests the store search by rendering the screen with faked backend answers, then checking the
 * collection cache, the tracked events and the stores on screen. `opened` supplies the product and
 * the towns, and takes the answer as a function, so that a test can change what a later request
 * gets. The cache outlives a single test, so it is reset before each one.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { collectionCacheItemsVar, noCollection } from '@/backend/localState'
import { setCachedCollectionItems } from '@/checkout/collection'
import { aCollectionOption } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { FindInStore } from './FindInStore'

beforeEach(() => void collectionCacheItemsVar(noCollection))

const bath = { latitude: 51.38, longitude: -2.36 }
const towns = [
  { id: 'bath', description: 'Bath', location: { lat: bath.latitude, lng: bath.longitude } },
  { id: 'york', description: 'York', location: { lat: 53.96, lng: -1.08 } },
]
const answered = (...options: object[]) => ({ body: { data: { checkoutCollectionOptions: options } } })
const remembered = () => collectionCacheItemsVar().storeId

const opened = (answer: () => object, storeId?: string) => {
  const params = { skuId: 'tea', productId: 'teas', coordinates: bath, storeId }
  return renderApp(<FindInStore route={{ params }} />, {
    answers: { GetCollectionOptions: answer, '/api/rest/localities/autocomplete': { body: towns } },
  })
}

it('remembers the store that is chosen, with the search that found it', async () => {
  const { backend } = opened(() =>
    answered(aCollectionOption('1'), aCollectionOption('2', { inStock: false })),
  )
  // Store 2 is out of stock, which does not stop it from being chosen.
  await userEvent.press(await screen.findByTestId('collection-option-2'))
  expect(collectionCacheItemsVar()).toEqual({
    collectionId: 'collect-2',
    searchCriteria: { coordinates: bath, skuId: 'tea' },
    storeId: '2',
  })
  // The query sends the coordinates as strings, while the cache above keeps them as numbers.
  expect(backend.sent.find(({ name }) => name === 'GetCollectionOptions')?.body).toMatchObject({
    variables: { checkoutId: '', coordinates: { latitude: '51.38', longitude: '-2.36' }, skuId: 'tea' },
  })
  expect(await backend.told()).toContainEqual(
    expect.arrayContaining([expect.objectContaining({ item_id: 'tea', storeId: 'collect-2' })]),
  )
})

it('forgets the chosen store only if an answer does not list it', async () => {
  // The cache starts with store 1 saved for another product. The failed request leaves it alone,
  // and only the second answer, which lists just store 2, clears it.
  setCachedCollectionItems('collect-1', { coordinates: bath, skuId: 'soap' }, '1')
  let answer: object = { status: 400 }
  opened(() => answer, '1')
  const again = await screen.findByText('Try again')
  expect(remembered()).toBe('1')

  answer = answered(aCollectionOption('2'))
  await userEvent.press(again)
  await waitFor(() => expect(remembered()).toBeNull())
  expect(screen.getByTestId('collection-option-2')).toBeOnTheScreen()
})

it.each([
  ['Bath', '1'],
  ['York', null],
])('keeps a chosen store in Bath only while it is listed: a search for %s', async (town, storeId) => {
  // Only the first request gets a list, and later ones fail. Bath has the coordinates that the
  // page was opened with, so its list still applies and store 1 is remembered again. York needs a
  // new request, which fails, so the store that the search cleared stays cleared.
  const lists = [answered(aCollectionOption('1'))]
  opened(() => lists.shift() ?? { status: 400 }, '1')
  await waitFor(() => expect(remembered()).toBe('1'))
  const field = screen.getByTestId('locality-query-input')
  await userEvent.type(field, 'town')
  await userEvent.press(await screen.findByText(town))
  // Store 1 is also remembered before the search, so without this wait the Bath case could pass
  // before the town was taken.
  await waitFor(() => expect(field).toHaveDisplayValue(''))
  await waitFor(() => expect(remembered()).toBe(storeId))
})

it('leaves out stores that do not have the product, if the shopper wants that', async () => {
  opened(() => answered(aCollectionOption('1'), aCollectionOption('2', { inStock: false })))
  await screen.findByTestId('collection-option-2')
  fireEvent(screen.getByRole('switch'), 'valueChange', true)
  expect(screen.queryByTestId('collection-option-2')).toBeNull()
  expect(screen.getByTestId('collection-option-1')).toBeOnTheScreen()
})

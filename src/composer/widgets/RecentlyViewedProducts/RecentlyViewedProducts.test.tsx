/*
 * Tests the list of viewed products against stored SKU ids and a faked backend. The ids are saved
 * before the widget is rendered, and the requests that reach the backend show which of them were
 * read. The country decides which stored list counts.
 */
import { act, screen, waitFor } from '@testing-library/react-native'
import { recentlyViewedProductsVar } from '@/backend/localState'
import { save } from '@/platform/asyncStore'
import { defaultContext, defaultLocales, LocalesContext } from '@/regional/locales'
import { renderApp } from '@/testing/renderApp'
import { RecentlyViewedProducts } from './RecentlyViewedProducts'

/**
 * The sizes differ so that the test can tell which image is used: it expects the one of 370, not
 * the one of 600.
 */
const honey = {
  id: '1',
  name: 'Honey',
  product: { id: '100' },
  finalPrice: 1.99,
  listPrice: 2.99,
  availability: { status: 'INSTOCK' },
  images: [
    [{ id: 'a', resolution: 600, address: '/large' }],
    [{ id: 'b', resolution: 370, address: '/small' }],
  ],
}
/**
 * The null stands for a product without a result, which must not stop Honey from being shown.
 */
const answers = { GetProducts: { body: { data: { searchResults: { id: 's', products: [null, honey] } } } } }

const show = (countryCode: string) =>
  renderApp(
    <LocalesContext value={{ ...defaultContext, locales: { ...defaultLocales, countryCode } }}>
      <RecentlyViewedProducts />
    </LocalesContext>,
    { answers },
  )

it('shows the products viewed in this country, and updates them when another is viewed', async () => {
  await save('recently-viewed', '["1"]')
  await save('recently-viewed-nl', '["7"]')
  const { backend } = show('GB')
  expect(await screen.findByText('Honey')).toBeOnTheScreen()
  expect(screen.getByText('£2.99')).toBeOnTheScreen()
  expect(screen.getByTestId('product-image').props.source).toEqual([{ uri: '/small' }])

  await save('recently-viewed', '["2","1"]')
  // Saving alone does not tell the mounted widget anything here; setting the variable announces
  // the new list, which leads to the second request.
  act(() => void recentlyViewedProductsVar(['2', '1']))
  await waitFor(() => expect(backend.sent).toHaveLength(2))
  // The loading placeholder does not appear in between.
  expect(screen.getByText('Honey')).toBeOnTheScreen()
  // The ids go out in their stored order, and the 7 saved for the Netherlands is in neither
  // request.
  expect(backend.sent.map(({ body }) => (body as { variables: unknown }).variables)).toEqual(
    [['1'], ['2', '1']].map((skuIds) => ({
      input: { config: 'plp-mobile', skuIds },
      pageSize: 10,
      pageNumber: 1,
    })),
  )
})

// The first case stores something that is not a list. The second stores a valid list, but under
// the key of another country.
it.each([
  ['NL', '{"not":"a list"}'],
  ['IE', '["1"]'],
])('requests no products in %s when %s is stored for the Netherlands', async (country, stored) => {
  await save('recently-viewed-nl', stored)
  const { backend } = show(country)
  // A request that never comes cannot be awaited, so the test gives it 50 ms to appear.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)))
  expect(backend.sent).toEqual([])
})

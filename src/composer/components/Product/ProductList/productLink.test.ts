/*
 * Checks whole links, including escaping and the position counted from 1: index 0 gives 1 and
 * index 2 gives 3. The second case omits the product id and list name, leaving an empty path
 * segment and no `listName` parameter.
 */
import { productLink } from './productLink'

it.each([
  [
    { id: '123', skuId: '045' },
    { id: 'Home_productrecommendations_recommended-for-you', name: 'recommended-for-you' },
    0,
    'shop/product/123?skuid=045&analytics%5BlistId%5D=Home_productrecommendations_recommended-for-you&analytics%5BlistName%5D=recommended-for-you&analytics%5BlistIndex%5D=1',
  ],
  [
    { skuId: '045' },
    { id: "Mum's (new)" },
    2,
    'shop/product/?skuid=045&analytics%5BlistId%5D=Mum%27s%20%28new%29&analytics%5BlistIndex%5D=3',
  ],
])('links a product in a list to its page: %p', (tile, list, index, link) => {
  expect(productLink(tile, list, index)).toBe(link)
})

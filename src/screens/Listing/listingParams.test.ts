/*
 * Checks in one go which configuration, screen id and title follow from the same params, as each
 * ranks them in its own order.
 */
import { getListingConfigFromParams, getScreenTestIDFromParams, getTitleFromParams } from './listingParams'

const brand = { slug: 'fern', name: 'Fern' }
const promotion = { slug: 'summer', name: 'Summer offer' }

// With a category and a query, the configuration and title follow the query but the screen id
// follows the category.
it.each([
  [{ title: 'Tea', query: 'tea', brand }, 'srp-mobile search Tea'],
  [{ query: 'tea', brand, productGroupPath: 'a' }, 'pgp-mobile search You searched for "tea"'],
  [{ brand, promotion }, 'plp-mobile brand Products by Fern'],
  [{ brand: { slug: 'fern' } }, 'plp-mobile brand Named'],
  [{ promotion }, 'plp-mobile promotion Summer offer'],
  [{ categorySlug: 'a', query: 'tea' }, 'srp-mobile category You searched for "tea"'],
  [{ productGroupPath: 'a' }, 'pgp-mobile product-group Named'],
])('chooses the right search configuration, page type and title for %p', (params, expected) => {
  // Removes both the prefix and the suffix, so "listing-screen-search-listing" becomes "search".
  const kind = getScreenTestIDFromParams(params).replace(/listing-screen-|-listing/g, '')
  expect([getListingConfigFromParams(params), kind, getTitleFromParams(params, 'Named')].join(' ')).toBe(
    expected,
  )
})

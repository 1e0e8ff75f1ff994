/*
 * Checks where each kind of link leads, which addresses stay in the web view, and how page
 * addresses and anchors are worked out. The navigation functions are mocked, so a row in the first
 * table holds the mock that should be called, followed by its arguments.
 */
import { push } from '@/navigation/service/navigationService'
import { openLink } from '@/navigation/service/openLink'
import { pushInBrowse } from '@/navigation/service/pushInBrowse'
import { getSitePrefix } from '@/utils/buildConfiguration'
import { isAnchor, pageAddress, shouldAllowNavigate } from './routeInterception'

jest.mock('@/navigation/service/navigationService')
jest.mock('@/navigation/service/openLink')
jest.mock('@/navigation/service/pushInBrowse')

const site = getSitePrefix()
const article = (path: string) => [push, 'Leafline:Web', { path, hideBackButton: false }] as const
/**
 * Without a `skuid` in the link, the product's own id serves as both ids.
 */
const product = (id: string, skuId = id) =>
  [pushInBrowse, 'Browse:Detail', { productData: { id: skuId, product: { id } } }] as const
const listing = (of: object) => [pushInBrowse, 'Browse:Listing', of] as const
const handedOn = (address: string) => [openLink, address, { mayAct: false, isInPlace: true }] as const

// The order of the rules matters here. `/shop/health-wellness` must be taken before the listing
// rule sees it as a category, while `/shop/offers/spring` reaches that rule and is handed on as a
// section. In `rose-cream-123/?skuid=456&x=1`, the text after the last dash gives product 123 and
// the query gives 456.
it.each<[string, readonly unknown[]]>([
  [
    `${site}/the-leafline/guides/sleep?from=/the-leafline/x#tea`,
    article('/guides/sleep?from=/the-leafline/x#tea'),
  ],
  [`${site}/shop/product/rose-cream-123`, product('123')],
  [`${site}/shop/product/rose-cream-123/?skuid=456&x=1`, product('123', '456')],
  [`${site}/shop/brands/larkmere/?x=/`, listing({ brand: { slug: 'larkmere' } })],
  [`${site}/shop/vitamins/vitamin-c/?x=1`, listing({ categorySlug: 'vitamin-c' })],
  ...[
    `${site}/shop/health-wellness`,
    `${site}/shop/offers/spring`,
    `${site}/info/support/`,
    `${site}/wellness-hubs/womens-hormone-health/menopause`,
    `https://other.example/share?u=${site}/the-leafline/x`,
    'https://the-leafline.example/x',
    'http://localhost.evil.example/',
    'tel:0800',
    'fernhall://logout',
  ].map((address): [string, readonly unknown[]] => [address, handedOn(address)]),
])('opens the link %s on the right screen', (address, [opened, ...how]) => {
  // False means that a rule has taken the address, so the web view must not load it as well.
  expect(shouldAllowNavigate(address)).toBe(false)
  expect(opened).toHaveBeenCalledWith(...how)
})

it('leaves the rest of the site to the web view', () => {
  // After the magazine's own path only a slash is left, which does not count as an article, so the
  // front page stays in the web view.
  expect([`${site}/stores`, `${site}/the-leafline/?x=1`].map(shouldAllowNavigate)).toEqual([true, true])
})

// A path that already contains the magazine's is not prefixed again, but a mention in the query
// does not count. The slash put before `@` keeps that text in the path; otherwise it would name
// the host.
it.each([
  [undefined, '/the-leafline'],
  ['/guides/sleep/', '/the-leafline/guides/sleep'],
  ['/the-leafline/guides', '/the-leafline/guides'],
  ['@evil.example/the-leafline', '/@evil.example/the-leafline'],
  ['/x?from=/the-leafline/y', '/the-leafline/x?from=/the-leafline/y'],
])('finds the page for the path %s', (path, address) => {
  expect(pageAddress(path)).toBe(site + address)
})

it('recognises only links to a place on the same page as anchors', () => {
  const page = `${site}/the-leafline/guides`
  // The second address has no `#`. The third has one, but it begins with another host and names
  // the page only in its query.
  expect(
    [`${page}#tea`, page, `https://other.example/?x=${page}#tea`].map((url) => isAnchor(page, url)),
  ).toEqual([true, false, false])
})

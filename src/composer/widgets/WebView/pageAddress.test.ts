import { loadsInPlace, pageAddress } from './pageAddress'

const sitePrefix = 'https://www.fernhall.example'

it.each([
  ['ios', `${sitePrefix}/stores/`, true],
  ['ios', 'https://guides.example/sleep/', true],
  ['ios', 'https://guides.example/sleep#tea', true],
  ['ios', 'https://guides.example/tea', false],
  ['ios', 'https://other.example/?x=https://guides.example/sleep#tea', false],
  ['ios', `https://other.example/?x=${sitePrefix}`, false],
  ['ios', `${sitePrefix}.other.example/`, false],
  ['ios', 'fernhall://shop', false],
  ['android', `${sitePrefix}/stores`, true],
] as const)('on %s, keeps %s in the web view: %s', (os, url, isKept) => {
  const around = { page: 'https://guides.example/sleep', sitePrefix, os }
  expect(loadsInPlace({ url, isTopFrame: true }, around)).toBe(isKept)
})

it.each([
  ['https://Guides.example/thé & rust/', 'https://guides.example/th%C3%A9%20&%20rust'],
  ['https://guides.example', 'https://guides.example/'],
  ['https://guides.example:443?q=100%', 'https://guides.example/?q=100%'],
  ['https://guides.example/a%20b', 'https://guides.example/a b#top'],
])('recognises the address of the page %s written as %s', (page, url) => {
  expect(loadsInPlace({ url, isTopFrame: true }, { page, sitePrefix, os: 'android' })).toBe(true)
})

it.each([
  ['ios', true],
  ['android', false],
] as const)('on %s, lets frames inside of the page load anything: %s', (os, isLoaded) => {
  const frame = { url: 'https://video.example/1', isTopFrame: false }
  expect(loadsInPlace(frame, { page: `${sitePrefix}/shop`, sitePrefix, os })).toBe(isLoaded)
})

it.each([
  ['shop/food-drink/drinks/', `${sitePrefix}/shop/food-drink/drinks/`],
  ['/stores?x=a:b', `${sitePrefix}/stores?x=a:b`],
  ['https://guides.example/sleep', 'https://guides.example/sleep'],
  ['javascript:alert(1)', undefined],
  ['file:///etc/hosts', undefined],
])('turns the page address %s of a layout into %s', (uri, address) => {
  expect(pageAddress(uri, sitePrefix)).toBe(address)
})

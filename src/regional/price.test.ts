/*
 * Pins down how prices are written and converted to the smallest unit, with the region's symbol
 * and locale set through the shared configuration.
 */
import { formatAsPrice, majorToMinorUnits } from './price'
import { sharedRegionConfig } from './sharedRegionConfig'

const use = (currencySymbol: string | undefined, locale = 'en-GB') =>
  sharedRegionConfig.setConfig({ currencySymbol, locale })
beforeEach(() => use('£'))

// 1.005 * 100 is slightly below 100.5 in floating point; `toFixed(4)` restores 100.5, which rounds
// to 101. Halves go towards positive infinity, so -12.5 becomes -12.
it.each([
  [12.5, '£12.50'],
  [1.005, '£1.01'],
  [-0.125, '£-0.12'],
  [1234.5, '£1234.50'],
  ['£1,234.5', '£1234.50'],
  ['12.999 each', '£13.00'],
  [0.01, '£0.01'],
  [0.0099, 'FREE'],
  [-0.005, 'FREE'],
  ['0', 'FREE'],
  ['€5', '£ - '],
  ['abc', '£ - '],
  ['', '£ - '],
  [null, '£ - '],
  [undefined, '£ - '],
  [NaN, '£ - '],
])('writes %j as %j', (value, text) => {
  expect(formatAsPrice(value)).toBe(text)
})

it("uses the region's currency symbol, or none if the region has none", () => {
  use('€', 'nl-NL')
  expect([formatAsPrice(5), formatAsPrice(0)]).toEqual(['€5.00', 'GRATIS'])
  use(undefined)
  expect(formatAsPrice(5)).toBe('5.00')
})

// The empty string and null are falsy and give 0 without being parsed.
it.each([
  [2.345, 235],
  [1.15, 115],
  ['£5', 500],
  ['', 0],
  [null, 0],
])('counts %j as %j in the smallest unit', (amount, units) => {
  expect(majorToMinorUnits(amount)).toBe(units)
})

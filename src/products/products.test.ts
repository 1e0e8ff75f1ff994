import { isForAdults } from './products'

it.each([
  ['18+', true],
  ['Over 18s only', true],
  ['Vanaf 18 jaar', true],
  ['Save 18%', false],
  ['18 % korting', false],
  ['Now £18', false],
  ['€ 18,-', false],
  ['Only 18.99', false],
  ['Only 2.18', false],
  ['180 pack', false],
  ['16+', false],
  [null, false],
])('the badge "%s" marks a product for adults: %s', (text, isMark) =>
  expect(isForAdults({ overrides: { text } })).toBe(isMark),
)

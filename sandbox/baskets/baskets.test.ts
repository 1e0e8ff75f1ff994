/** @jest-environment node */
import type { GraphQLError } from 'graphql'
import { productsIn } from '../assortment/products'
import { leftOf } from '../assortment/stock'
import { baskets } from './baskets'
import type { SandboxRequest } from '../core/answers'
import { startAfresh } from '../core/seeded'
import { shoppers } from '../users/shoppers'
import { siteOf } from '../regions/sites'

// Runs before each test and each row of the table, whereas the constants below are worked out
// once, on loading.
beforeEach(startAfresh)

const site = siteOf({})
const products = [...productsIn(site).values()]
/**
 * Products marked as gone on adding or on paying also have the status INSTOCK, so the check on
 * stock keeps them out. What remains has no stock limit, which leaves the maximum of twelve as the
 * only bound.
 */
const plenty =
  products.find(({ availability, stock }) => availability.status === 'INSTOCK' && !stock)?.id ?? ''
const few = products.find(({ stock }) => stock === 'few-left')?.id ?? ''
/**
 * Between two and five, so the nine asked for in the table are always too many.
 */
const left = leftOf(few, 'LOWINSTOCK')
const surprise = products.find(({ stock }) => stock === 'gone-on-adding')?.id
const soldOut = products.find(({ availability }) => availability.status === 'OUTOFSTOCK')?.id

/**
 * Each request gets a new, empty session, so baskets can only be found again by their id. Without
 * a first name no shopper matches, which stands for a visitor who is not logged in.
 */
const from = (firstName?: string) =>
  ({
    site,
    session: {},
    shopper: shoppers.current.find((shopper) => shopper.firstName === firstName),
  }) as unknown as SandboxRequest

/** Returns the answer, or the extensions of the error when the request is refused. */
function answerOf<T>(ask: () => T): T | GraphQLError['extensions'] {
  try {
    return ask()
  } catch (refusal) {
    // An error of another kind has no extensions and gives undefined, which fails the comparison
    // instead of passing as a refusal.
    return (refusal as GraphQLError).extensions
  }
}

it.each([
  ['adds a product that is in stock', [[plenty, 2]], { status: 'ADDED', quantity: 2 }],
  [
    'adds the twelfth of a product',
    [
      [plenty, 11],
      [plenty, 1],
    ],
    { status: 'ADDED', quantity: 12 },
  ],
  [
    'adds only up to twelve of a product',
    [
      [plenty, 11],
      [plenty, 2],
    ],
    { status: 'ADDED_MAXQUANTITY', quantity: 12 },
  ],
  [
    'refuses the thirteenth of a product',
    [
      [plenty, 12],
      [plenty, 1],
    ],
    { status: 'ERROR_MAX_QUANTITY_EXCEEDED', quantity: 12 },
  ],
  ['adds only as many as are left in stock', [[few, 9]], { status: 'ADDED_PARTIAL', quantity: left }],
  [
    'refuses one more than are left in stock',
    [
      [few, left],
      [few, 1],
    ],
    { status: 'ERROR_STOCK_EXCEEDED', quantity: left },
  ],
  ['refuses a product that is sold out', [[soldOut, 1]], { failedStatus: 'OUTOFSTOCK' }],
  ['refuses a product that has just sold out', [[surprise, 1]], { failedStatus: 'OUTOFSTOCK' }],
  ['refuses a product that does not exist', [['1', 1]], { failedStatus: 'NOTFOUND' }],
] as [string, [string, number][], object][])('%s', (_, adds, expected) => {
  const { id: basketId } = baskets.createEmptyNativeBasket(undefined as never, from())
  const answers = adds.map(([skuId, quantity]) =>
    answerOf(() => {
      const answer = baskets.addToNativeBasket({ basketId, items: [{ skuId, quantity }] }, from())
      // The basket starts empty and a row uses one product, so the first item is the one just
      // added.
      return { status: answer.status[0]?.status, quantity: answer.items[0]?.quantity }
    }),
  )
  // Earlier adds only prepare the basket. With 11 in it, asking for 2 more makes 13, so one is
  // added and the answer is 12.
  expect(answers.at(-1)).toEqual(expected)
})

it('keeps a basket for the shopper who has filled it', () => {
  const { id: basketId } = baskets.createEmptyNativeBasket(undefined as never, from())
  baskets.addToNativeBasket({ basketId, items: [{ skuId: plenty, quantity: 1 }] }, from())
  // Looking at the basket as Daan must not make it his, or the update by Emma would not be what
  // claims it.
  expect(baskets.nativeBasket({ basketId }, from('Daan')).totalItems).toBe(1)
  baskets.updateNativeBasket({ basketId, items: [{ skuId: plenty, quantity: 3 }] }, from('Emma'))
  expect(baskets.nativeBasket({ basketId }, from('Emma')).totalItems).toBe(3)
  for (const other of [undefined, 'Daan'])
    expect(answerOf(() => baskets.nativeBasket({ basketId }, from(other)))).toEqual({ code: 404 })
  // Letting go of the basket gives a new, empty one with another id.
  const next = baskets.unassignNativeBasket({ basketId } as never, from())
  expect([next.totalItems, next.id === basketId]).toEqual([0, false])
})

it('accepts a voucher only above its minimum spend, and a coupon only with a club card', () => {
  const basketId = baskets.addToNativeBasket({ items: [{ skuId: plenty, quantity: 1 }] }, from()).id
  // All codes go to the same basket, so their order counts. An empty list means that the code was
  // accepted.
  const refusals = (code: string) =>
    baskets
      .addVoucherOrCouponToNativeBasket({ basketId, code }, from())
      .voucherOrCouponWarnings.map(({ errorCode }) => errorCode)
  // SPIN20 needs 50 in the basket, so this relies on one piece of the product costing less. The
  // last code is in lower case to show that case does not matter.
  expect(['NONSENSE', 'SPIN20', '9815000002501', 'onthehouse'].map(refusals)).toEqual([
    ['INVALID_VOUCHER'],
    ['MINIMUM_SPEND'],
    ['CARD_MISSING'],
    [],
  ])
  expect(baskets.nativeBasket({ basketId }, from()).promotions.map(({ alias }) => alias)).toContain(
    'ONTHEHOUSE',
  )
  baskets.addOCLCardToNativeBasket({ basketId, cardNumber: '6301440010128' }, from())
  expect(refusals('9815000002501')).toEqual([])
  // The coupon accepted just before has to disappear together with the card.
  const { oclCard } = baskets.removeOCLCardFromNativeBasket({ basketId, cardNumber: '' }, from())
  expect(oclCard).toMatchObject({ cardStatus: 'REMOVED', coupons: [] })
})

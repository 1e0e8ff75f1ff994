/** @jest-environment node */
import { totalsOf, type Line } from './totals'
import { vouchers } from './vouchers'

/**
 * There is no `chosen` price here, so the threshold of 25 alone decides whether the standard 3.49
 * is charged.
 */
const terms = { standard: 3.49, freeFrom: 25, pointsPerCurrencyUnit: 4 }

/**
 * Both prices are equal by default, so a line gives no reduction unless a case overrides
 * `finalPrice`.
 */
const line = (id: string, price: number, more: Partial<Line> = {}): Line => ({
  id,
  quantity: 1,
  listPrice: price,
  finalPrice: price,
  ...more,
})

/**
 * In the case that uses this, the units sort to 9.99, 4.29 and 4.29. The second costs 2.15, as
 * half a penny is rounded up, which saves 2.14. The third has no partner and stays at full price.
 */
const halfPrice = { offer: 'buy-one-get-one-half-price' }
/**
 * These are the real vouchers, so changing their values also changes the results expected below.
 */
const { SPIN10, SPINFIVE, LEAF15 } = vouchers

/**
 * `expected` names just the fields that matter to a case, since the match ignores the others.
 */
type Case = [what: string, basket: Parameters<typeof totalsOf>[0], expected: object]

// In the deposit case, the goods of 6.00 less the coupon of 2.50 leave 3.50, which earns 14 points
// at 4 each. Delivery of 3.49 and deposits of 0.60 bring the total to 7.59, and neither earns
// points.
it.each<Case>([
  ['nothing', { lines: [] }, { subtotal: 0, shipping: 0, total: 0, remainingSpend: 25 }],
  [
    'a delivery charge, which earns no points',
    { lines: [line('tea', 4.99, { quantity: 2 })] },
    { subtotal: 9.98, shipping: 3.49, total: 13.47, points: 39, remainingSpend: 15.02 },
  ],
  ['free delivery', { lines: [line('oil', 25)] }, { shipping: 0, total: 25, remainingSpend: 0 }],
  [
    'a reduced price',
    { lines: [line('cream', 13.99, { quantity: 2, finalPrice: 11.99, offer: 'new-lower-prices' })] },
    { subtotal: 27.98, discount: 4, shipping: 3.49, total: 27.47 },
  ],
  [
    'the cheaper ones of each pair at half price',
    { lines: [line('soap', 4.29, { ...halfPrice, quantity: 2 }), line('bath', 9.99, halfPrice)] },
    {
      lines: [
        { subtotal: 8.58, total: 6.44 },
        { subtotal: 9.99, total: 9.99 },
      ],
      discount: 2.14,
    },
  ],
  [
    'three for two, whatever is mixed',
    { lines: [line('nuts', 3, { offer: '3-for-2', quantity: 2 }), line('figs', 2, { offer: '3-for-2' })] },
    { subtotal: 8, discount: 2, promotions: [{ id: '3-for-2', discount: 2 }] },
  ],
  [
    'two vouchers, after which the delivery is no longer free',
    { lines: [line('oil', 30)], vouchers: { SPIN10, SPINFIVE } },
    { discount: 8, shipping: 3.49, total: 25.49 },
  ],
  [
    'a voucher whose minimum spend is not reached',
    { lines: [line('oil', 39.99)], vouchers: { LEAF15 } },
    { refused: ['LEAF15'], discount: 0, total: 39.99 },
  ],
  [
    'a loyalty coupon and a deposit',
    { lines: [line('cola', 1.5, { quantity: 4, deposit: 0.15 })], coupons: [2.5] },
    { subtotal: 6.6, couponTotal: 2.5, totalDeposit: 0.6, total: 7.59, points: 14 },
  ],
  [
    'coupons that are worth more than the goods',
    { lines: [line('tea', 2)], coupons: [2.5] },
    { couponsExceed: true, couponTotal: 0, total: 5.49 },
  ],
])('adds up a basket with %s', (_, basket, expected) => {
  const totals = totalsOf(basket, terms)
  expect(totals).toMatchObject(expected)
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
  const { subtotal, discount, couponTotal, shipping, total, promotions } = totals
  // Whatever a case lists, its amounts must also add up. The comparison is approximate because the
  // results are fractions again, whose sums can be off in the last digits.
  expect(subtotal - discount - couponTotal + shipping).toBeCloseTo(total, 8)
  // Offers and vouchers must together explain the whole discount; coupons are kept apart from it.
  expect(sum(promotions.map((promotion) => promotion.discount))).toBeCloseTo(discount, 8)
})

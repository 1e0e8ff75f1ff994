import type { Voucher } from './vouchers'

/** Amounts go in and out in the site's currency. */
export type Line = {
  id: string
  quantity: number
  listPrice: number
  finalPrice: number
  /** Slug of the offer that the product has. */
  offer?: string
  /** The deposit per item. */
  deposit?: number
}

type Basket = {
  lines: Line[]
  /** The vouchers by code, in the order in which they were entered. */
  vouchers?: Record<string, Voucher>
  /** Values of the loyalty coupons. */
  coupons?: number[]
}

type Terms = {
  standard: number
  freeFrom: number
  pointsPerCurrencyUnit: number
  /** The price of a delivery other than the standard one. It is never waived. */
  chosen?: number
}

/** The calculation uses whole pennies or cents, to avoid rounding errors. */
const minor = (amount: number) => Math.round(amount * 100)
const major = (pennies: number) => pennies / 100

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)

/** In a multi-buy offer, the cheapest item of each `group` costs what `price` returns. */
const multiBuys: Record<string, { group: number; price: (pennies: number) => number }> = {
  'buy-one-get-one-half-price': { group: 2, price: (pennies) => Math.ceil(pennies / 2) },
  '3-for-2': { group: 3, price: () => 0 },
  'second-for-a-penny': { group: 2, price: () => 1 },
}

/** A line's discount and the slug of the offer that it comes from. */
type Saving = { line: string; offer: string; pennies: number }

const reductionOf = ({ id, quantity, listPrice, finalPrice, offer = '' }: Line): Saving => ({
  line: id,
  offer,
  pennies: (minor(listPrice) - minor(finalPrice)) * quantity,
})

/** Products of one offer can be mixed. */
const unitsOf = (offer: string, lines: Line[]) =>
  lines
    .filter((line) => line.offer === offer)
    .flatMap(({ id, quantity, finalPrice }) =>
      Array.from({ length: quantity }, () => ({ id, pennies: minor(finalPrice) })),
    )

const multiBuySavings = (lines: Line[]): Saving[] =>
  Object.entries(multiBuys).flatMap(([offer, { group, price }]) =>
    unitsOf(offer, lines)
      .sort((a, b) => b.pennies - a.pennies)
      .filter((_, i) => i % group === group - 1)
      .map(({ id, pennies }) => ({ line: id, offer, pennies: pennies - price(pennies) })),
  )

/** Counts how many more products of the line's offer earn the next discount; 0 right after one was earned. */
export function missingFor({ offer = '' }: Line, lines: Line[]) {
  const group = multiBuys[offer]?.group ?? 1
  return (group - (unitsOf(offer, lines).length % group)) % group
}

/**
 * Computes all amounts of a basket. `discount` is always the sum of the promotions, and total = subtotal - discount -
 * couponTotal + shipping. The subtotal includes the deposits, as the app says below it.
 */
export function totalsOf({ lines, vouchers = {}, coupons = [] }: Basket, terms: Terms) {
  const savings = [...lines.map(reductionOf), ...multiBuySavings(lines)].filter(({ pennies }) => pennies > 0)
  const savedBy = (test: (saving: Saving) => boolean) =>
    sum(savings.filter(test).map(({ pennies }) => pennies))

  const promotions = [...new Set(savings.map(({ offer }) => offer))].map((offer) => ({
    id: offer,
    pennies: savedBy((saving) => saving.offer === offer),
  }))
  const listed = sum(lines.map(({ listPrice, quantity }) => minor(listPrice) * quantity))
  const goods = listed - savedBy(() => true)

  let left = goods
  const refused: string[] = []
  for (const [code, { percent = 0, amount = 0, minimum = 0 }] of Object.entries(vouchers)) {
    if (goods < minor(minimum)) refused.push(code)
    else {
      const pennies = Math.min(left, Math.round((left * percent) / 100) + minor(amount))
      promotions.push({ id: code, pennies })
      left -= pennies
    }
  }

  const isFree = left >= minor(terms.freeFrom)
  const shipping = lines.length ? minor(terms.chosen ?? (isFree ? 0 : terms.standard)) : 0
  const couponsValue = sum(coupons.map(minor))
  const couponsExceed = couponsValue > left
  const couponTotal = couponsExceed ? 0 : couponsValue
  const deposit = sum(lines.map((line) => minor(line.deposit ?? 0) * line.quantity))
  return {
    lines: lines.map(({ id, listPrice, quantity }) => {
      const was = minor(listPrice) * quantity
      return { subtotal: major(was), total: major(was - savedBy(({ line }) => line === id)) }
    }),
    promotions: promotions.map(({ id, pennies }) => ({ id, discount: major(pennies) })),
    /** The codes of the vouchers whose minimum spend is not reached. */
    refused,
    subtotal: major(listed + deposit),
    discount: major(listed - left),
    couponTotal: major(couponTotal),
    couponsExceed,
    shipping: major(shipping),
    isFree,
    remainingSpend: isFree ? 0 : major(minor(terms.freeFrom) - left),
    totalDeposit: major(deposit),
    total: major(left - couponTotal + shipping + deposit),
    points: Math.floor(major((left - couponTotal) * terms.pointsPerCurrencyUnit)),
  }
}

import { leftOf } from '../assortment/stock'
import { refused } from '../core/refusals'
import { inLanguageOf } from '../core/words'
import { isUsed } from '../loyalty/coupons'
import { memberWith } from '../users/customers'
import type { Site } from '../regions/sites'
import { goodWith } from './goods'
import { recordOf } from './record'
import type { Basket, Item } from './state'
import { vouchers, type VoucherCode } from './vouchers'

/** The largest quantity of one product. It equals the app's MAX_QTY. */
const MAX = 12

export type Wanted = {
  skuId?: string | null
  quantity?: number | null
  period?: Item['period'] | 'NONE' | null
  frequency?: Item['frequency'] | 'NONE' | null
}

const lineOf = ({ items }: Basket, skuId: string) => items.find((item) => item.skuId === skuId)

/** A one-off purchase has neither period nor frequency. The retailer would turn a "NONE" into a subscription. */
function subscriptionOf({ period, frequency }: Wanted): Pick<Item, 'period' | 'frequency'> {
  if (period === 'NONE' || frequency === 'NONE') throw refused('NONE is no way to be delivered.')
  return period && frequency ? { period, frequency } : {}
}

/** Adds as many as the stock and the limit allow, and returns the item's status. */
export function add(basket: Basket, wanted: Wanted, site: Site): string {
  const good = goodWith(wanted.skuId ?? '', site)
  if (!good) return 'NOTFOUND'
  const { status } = good.availability
  const left = leftOf(good.id, status)
  if (good.stock === 'gone-on-adding') return 'OUTOFSTOCK'
  if (!left) return status

  const held = lineOf(basket, good.id)
  const before = held?.quantity ?? 0
  const wish = before + Math.max(1, wanted.quantity ?? 1)
  const quantity = Math.min(wish, left, MAX)
  const isMax = quantity === MAX
  if (quantity <= before) return isMax ? 'ERROR_MAX_QUANTITY_EXCEEDED' : 'ERROR_STOCK_EXCEEDED'
  const line = { ...held, skuId: good.id, quantity, ...subscriptionOf(wanted) }
  if (held) Object.assign(held, line)
  else basket.items.push(line)
  return quantity === wish ? 'ADDED' : isMax ? 'ADDED_MAXQUANTITY' : 'ADDED_PARTIAL'
}

/** Changes an existing line. A product that is not in the basket is not added. */
export function update(basket: Basket, wanted: Wanted, site: Site): void {
  const line = lineOf(basket, wanted.skuId ?? '')
  const good = line && goodWith(line.skuId, site)
  if (!line || !good) return
  const quantity = wanted.quantity ?? line.quantity
  // Lowering the quantity is always allowed, whatever the stock.
  if (quantity > line.quantity && quantity > Math.min(MAX, leftOf(good.id, good.availability.status)))
    throw refused('There are not so many of it.')
  basket.items = basket.items.flatMap((item) => {
    if (item !== line) return [item]
    return quantity > 0 ? [{ skuId: line.skuId, quantity, ...subscriptionOf(wanted) }] : []
  })
}

export function remove(basket: Basket, skuIds: string[]): void {
  basket.items = basket.items.filter(({ skuId }) => !skuIds.includes(skuId))
}

const plain = (code: string) => code.replaceAll(' ', '').toUpperCase()
const isVoucher = (code: string): code is VoucherCode => Object.hasOwn(vouchers, code)

/** Reads a loyalty coupon's value from the four digits before its last. Bonus coupons begin with 9822. */
const couponValue = (code: string) =>
  /^98(15|22)\d{9}$/.test(code) ? Number(code.slice(-5, -1)) / 100 : undefined

/** Adds a voucher or coupon, and returns the reasons if it is refused. */
export function addCode(basket: Basket, typed: string, site: Site) {
  const code = plain(typed)
  const say = inLanguageOf(site)
  const refusal = (errorCode: string, description: string) => [
    { id: `${basket.id}-${code}`, code: typed, errorCode, description },
  ]
  const value = couponValue(code)
  if (value) {
    if (basket.card?.status !== 'ACTIVE')
      return refusal(
        'CARD_MISSING',
        say([
          'Add your Orchard Club card before you use its coupons.',
          'Voeg eerst je kaart van de Orchard Club toe.',
        ]),
      )
    if (memberWith(basket.card.number)?.coupons.some((coupon) => coupon.number === code && isUsed(coupon)))
      return refusal(
        'COUPON_USED',
        say([`The coupon ${typed} has already been used.`, `De coupon ${typed} is al gebruikt.`]),
      )
    // Coupons worth more than the basket are dropped, or they would block a smaller one for good.
    const inUse = recordOf(basket, site).oclCard?.couponsValueExceedsBasketTotal ? [] : basket.coupons
    basket.coupons = [...inUse.filter(({ number }) => number !== code), { number: code, value }]
    return []
  }
  if (!isVoucher(code))
    return refusal(
      'INVALID_VOUCHER',
      say([`We do not know the code ${typed}.`, `De code ${typed} kennen we niet.`]),
    )
  const before = basket.vouchers
  basket.vouchers = [...before.filter((one) => one !== code), code]
  const warnings = recordOf(basket, site).promotionWarnings.filter((warning) => warning.code === code)
  if (warnings.length) basket.vouchers = before
  return warnings
}

export function removeCode(basket: Basket, typed: string): void {
  const code = plain(typed)
  basket.vouchers = basket.vouchers.filter((one) => one !== code)
  basket.coupons = basket.coupons.filter(({ number }) => number !== code)
}

export function addCard(basket: Basket, typed: string): void {
  const number = plain(typed)
  if (!memberWith(number)) throw refused('There is no such card.')
  basket.card = { number, status: 'ACTIVE' }
}

/** Removes the card and its coupons. The card stays marked as removed, so that it is not added back unasked. */
export function removeCard(basket: Basket): void {
  if (basket.card) basket.card = { ...basket.card, status: 'REMOVED' }
  basket.coupons = []
}

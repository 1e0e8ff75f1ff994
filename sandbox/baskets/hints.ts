/*
 * Renders an HTML definition list that pairs voucher codes, loyalty coupons, cards and specially
 * stocked products with their effect. Vouchers, cards and products are read from the live data on
 * each call, whereas the three coupon rows are fixed text and have to be kept in step with the
 * coupon rules by hand.
 */
import { productsIn } from '../assortment/products'
import type { Stock } from '../assortment/stock'
import { html } from '../core/html'
import { customerOf } from '../users/customers'
import { shoppers } from '../users/shoppers'
import { sites } from '../regions/sites'
import { vouchers, type Voucher } from './vouchers'

/**
 * A percentage takes precedence over an amount, and a missing minimum is filtered out. For
 * example, percent 10 with minimum 50 reads "10% off, from 50".
 */
const meaning = ({ percent, amount, minimum }: Voucher) =>
  [percent ? `${percent}% off` : `${amount} off`, minimum && `from ${minimum}`].filter(Boolean).join(', ')

/**
 * Typed by `Stock`, so a new kind of stock does not compile until it has a text here.
 */
const surprises: Record<Stock, string> = {
  'few-left': 'only a few are left',
  'gone-on-adding': 'sold out when it is added',
  'gone-on-paying': 'sold out when it is paid',
}

const row = ([what, leadsTo]: [what: string, leadsTo: string]) =>
  html`<dt>${what}</dt>
    <dd>${leadsTo}</dd>`

/** Lists for testers the special codes and products, and what each does in a basket. */
export function basketHints() {
  // Only the first site's range is listed. The slice also copes with an empty list of sites.
  const products = sites.slice(0, 1).flatMap((site) => [...productsIn(site).values()])
  const cards = shoppers.current.flatMap((shopper) =>
    (customerOf(shopper)?.cards ?? []).map((card): [string, string] => [
      card,
      `card of ${shopper.firstName}`,
    ]),
  )
  return html`<dl>
    ${Object.entries(vouchers).map(([code, voucher]) => row([code, meaning(voucher)]))}
    ${row(['9815000002501', 'Emma’s loyalty coupon worth 2.50, for one order'])}
    ${row(['9815000010001', 'loyalty coupon worth 10, for any card and any number of orders'])}
    ${row(['9822000001001', 'bonus coupon worth 1, likewise'])} ${cards.map(row)}
    ${products.flatMap(({ id, name, stock }) => (stock ? [row([`${name} (${id})`, surprises[stock]])] : []))}
  </dl>`
}

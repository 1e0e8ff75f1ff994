/*
 * Answers the app's queries for a shopper's orders and prints a VAT receipt for one of them. Both
 * paths fetch the order through `history`, which checks the owner, and then pass it to `recordOf`,
 * so the receipt shows the same sums as the order in the app. The resolvers let a refusal pass
 * through as an error, while the receipt turns it into a 404 answer itself.
 */
import { GraphQLError } from 'graphql'
import { money } from '../assortment/prices'
import { inLanguageOf } from '../core/words'
import { json, type Answer, type SandboxRequest } from '../core/answers'
import type { Resolvers } from '../core/graphql'
import { orderWith, ordersOf } from './history'
import { pdf } from './receipt'
import { recordOf } from './record'

type OchId = { ochId: string }
type OrderId = OchId & { orderId: string }

export const orders = {
  /** The first page is 0. */
  orders: ({ ochId, pageSize, pageNumber }: OchId & Record<'pageSize' | 'pageNumber', number>, request) => {
    // Throws unless `ochId` is that of the signed-in shopper. New orders are put in front, so page
    // 0 holds the latest.
    const all = ordersOf(ochId, request.shopper)
    // With 27 orders and pages of 10, page 1 ends at 20 and has more to load. Page 2 ends at 30,
    // so the slice yields the last 7 and all are loaded.
    const end = (pageNumber + 1) * pageSize
    return {
      totalResults: all.length,
      pageSize,
      currentPage: pageNumber,
      hasLoadedAllOrders: end >= all.length,
      orders: all.slice(end - pageSize, end).map((order) => recordOf(order, request.site)),
    }
  },

  order: ({ ochId, orderId }: OrderId, { shopper, site }) =>
    recordOf(orderWith(orderId, ochId, shopper), site),
} satisfies Resolvers

/** Lines of the receipt do not wrap. */
const shortened = (text: string) => (text.length > 75 ? `${text.slice(0, 74)}...` : text)

export function vatReceipt({ body, shopper, site }: SandboxRequest): Answer {
  const { ochId, orderId } = JSON.parse(body) as OrderId
  const say = inLanguageOf(site)
  try {
    const { orderDate, items, parcels, priceSummary } = recordOf(orderWith(orderId, ochId, shopper), site)
    const { totalCharged, deliveryCharge, totalPrice } = priceSummary
    const lines = parcels.flatMap((parcel) => parcel.items)
    // A cancelled order has null here, so its total and VAT are printed as zero.
    const charged = totalCharged?.amount ?? 0
    return {
      status: 200,
      headers: { 'content-type': 'application/pdf' },
      body: pdf([
        { text: 'Fernhall', size: 26 },
        { text: say([`VAT receipt for order ${orderId}`, `Btw-bon van bestelling ${orderId}`]), size: 15 },
        { text: orderDate },
        { text: '' },
        ...items.map(({ id, productData }) => {
          // `items` hold only product data. Quantity and price stand on the parcels' lines, so
          // they are matched by id.
          const line = lines.find((one) => one.id === id)
          return {
            text: shortened(`${line?.quantity ?? 1} x ${productData.name}`),
            amount: money(line?.orderFinalPrice ?? 0, site),
          }
        }),
        { text: '' },
        { text: say(['Before reductions', 'Voor kortingen']), amount: money(totalPrice.amount, site) },
        { text: say(['Delivery', 'Bezorging']), amount: money(deliveryCharge.amount, site) },
        { text: say(['Total', 'Totaal']), amount: money(charged, site), size: 15 },
        // VAT of 20% on the net price is a sixth of the amount paid.
        { text: say(['VAT in it, 20%', 'Btw daarin, 20%']), amount: money(charged / 6, site) },
      ]),
    }
  } catch (failure) {
    // Anything but a GraphQL error is thrown on, so that a programming error does not pass for a
    // missing order.
    if (!(failure instanceof GraphQLError)) throw failure
    return json({ error: failure.message }, 404)
  }
}

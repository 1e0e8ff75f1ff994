import { articles } from '../assortment/articles'
import { canBeBought, productsOf } from '../assortment/selections'
import type { Basket, Checkout } from '../baskets/state'
import { savedAddressesOf, textOfAddress, type Address } from '../checkouts/savedAddresses'
import { chance } from '../core/chance'
import { notFound } from '../core/refusals'
import { seeded } from '../core/seeded'
import { customerOf } from '../users/customers'
import { shoppers, type Shopper } from '../users/shoppers'
import { siteOf } from '../regions/sites'
import type { OrderState } from './statuses'

/** An order goes to a store or to a home, and has only the fields of that kind. */
type Destination = {
  contact?: { firstName?: string | null; lastName?: string | null }
  address?: Address
  /** The delivery that was chosen at the checkout. */
  deliveryOption?: { id: string; timeWindow?: { from: string; to: string } | null } | null
  storeDetails?: { name?: string | null; storeAddress?: Address | null } | null
}

export type Order = {
  id: string
  owner?: Shopper
  /** The basket as it was ordered. An order's totals are computed like a basket's. */
  basket: Basket
  /** The day counts from today, so it is zero or negative. */
  day: number
  state: OrderState
  /** The number of parcels that the order was split into. */
  parcels: number
  destination: Destination
}

/** `states` covers a shopper's latest orders, newest first. All older orders were delivered. */
const latest: Record<string, { count: number; states: OrderState[] }> = {
  Emma: {
    count: 27,
    states: ['received', 'packed', 'sent', 'ready', 'delayed', 'cancelled', 'collected', 'refunded'],
  },
  Daan: { count: 12, states: ['sent'] },
  Niamh: { count: 1, states: [] },
}

const store = {
  storeDetails: {
    name: 'Fernhall Wrenford',
    storeAddress: { addressLine1: '3 Market Place', city: 'Wrenford', postalCode: 'ZW1 4AA', country: 'GB' },
  },
}

/** Picks a few different products, always the same ones for the same key. */
function goodsOf(key: string) {
  const popular = productsOf(siteOf({})).filter(canBeBought).slice(0, 150)
  const ids = Array.from({ length: 1 + Math.floor(5 * chance(`lines of ${key}`)) }, (_, i) => {
    const place = Math.floor(chance(`${key} ${i}`) * popular.length)
    return popular[place]?.id ?? ''
  })
  return [...new Set(ids)].map((skuId) => ({
    skuId,
    quantity: chance(`${key} ${skuId}`) < 0.7 ? 1 : 2,
  }))
}

function historyOf(owner: Shopper): Order[] {
  const { count = 0, states = [] } = latest[owner.firstName] ?? {}
  const [home] = savedAddressesOf(owner)
  const [card] = customerOf(owner)?.cards ?? []
  // Cans carry a deposit in the Netherlands.
  const can = articles.find(({ kind }) => kind === 'can')?.skuId ?? ''
  return Array.from({ length: count }, (_, i): Order => {
    const state = states[i] ?? 'delivered'
    const id = `${(owner.firstName === 'Emma' ? 500_103 : Number(owner.id) * 10 + 300_000) - i}`
    const goods = goodsOf(id)
    const items = state === 'sent' ? [...goods, { skuId: can, quantity: 2 }] : goods
    return {
      id,
      owner,
      basket: {
        id,
        items,
        vouchers: i % 5 ? [] : ['WELCOME10'],
        coupons: i % 4 === 2 ? [{ number: '9815000002501', value: 2.5 }] : [],
        card: card ? { number: card, status: 'ACTIVE' } : undefined,
      },
      day: -Math.round(i * (3 + i * 0.8)) - 1,
      state,
      parcels: state === 'cancelled' ? 0 : state === 'sent' || i % 6 === 5 ? Math.min(2, items.length) : 1,
      destination: {
        contact: owner,
        ...(state === 'ready' || state === 'collected' ? store : { address: home?.address }),
      },
    }
  })
}

/** The newest order comes first. */
const orders = seeded(() => shoppers.current.flatMap(historyOf))
const lastId = seeded(() => 600_000)

const steps = { TWO: 2, THREE: 3, FOUR: 4, FIVE: 5, SIX: 6 }

/** Starts the basket's subscriptions. The order itself is their first delivery. */
function subscribe({ owner, items }: Basket, orderId: string, address?: Address) {
  const customer = customerOf(owner)
  if (!customer) return
  for (const { skuId, quantity, period, frequency } of items) {
    if (!period || !frequency) continue
    const everyDays = steps[frequency] * (period === 'WEEKS' ? 7 : 30)
    customer.subscriptions.push({ id: `${orderId}-${skuId}`, skuId, quantity, everyDays, due: everyDays })
    if (address) customer.address ??= textOfAddress(address)
  }
}

/** Returns the number of the new order. */
export function placeOrder(basket: Basket, location: Checkout['location'] = undefined): string {
  const id = `${++lastId.current}`
  const destination = (location ?? {}) as Destination
  orders.current.unshift({
    id,
    owner: basket.owner,
    basket: { ...basket },
    day: 0,
    state: 'received',
    parcels: 1,
    destination,
  })
  subscribe(basket, id, destination.address)
  return id
}

/** Returns a shopper's orders. `ochId` must be that of the signed-in shopper. */
export function ordersOf(ochId: string, shopper?: Shopper): Order[] {
  if (!shopper || shopper.ochId !== ochId) throw notFound('The order')
  return orders.current.filter(({ owner }) => owner === shopper)
}

export function orderWith(id: string, ochId: string, shopper?: Shopper): Order {
  const order = ordersOf(ochId, shopper).find((one) => one.id === id)
  if (!order) throw notFound('The order')
  return order
}

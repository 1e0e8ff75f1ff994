import { randomInt } from 'node:crypto'
import { numberFor } from '../core/chance'
import { notFound } from '../core/refusals'
import { seeded } from '../core/seeded'
import { customerOf, memberWith, popular } from '../users/customers'
import { shoppers, type Shopper } from '../users/shoppers'
import { donationId } from './goods'
import type { Address } from '../checkouts/savedAddresses'
import type { Payment } from '../payments/ledger'
import type { VoucherCode } from './vouchers'

/** An item as the app sends it. A period makes it a subscription. */
export type Item = {
  skuId: string
  quantity: number
  period?: 'WEEKS' | 'MONTHS'
  frequency?: 'TWO' | 'THREE' | 'FOUR' | 'FIVE' | 'SIX'
}

export type Basket = {
  id: string
  /** A guest's basket belongs to whoever knows its id. */
  owner?: Shopper
  items: Item[]
  vouchers: VoucherCode[]
  card?: { number: string; status: 'ACTIVE' | 'REMOVED' }
  /**
   * The delivery that was chosen at the checkout instead of the standard one. After `lastOrder` the order can no longer
   * come on the chosen day.
   */
  delivery?: { id: string; price: number; lastOrder?: string }
  /** The loyalty coupons that were applied. */
  coupons: { number: string; value: number }[]
  /** Set by an order or a pending payment. The basket can then no longer be read or changed. */
  isUsedUp?: boolean
}

/** The initial baskets, keyed by the shopper's first name. */
const contents = (): Record<string, Partial<Basket>> => ({
  Emma: {
    items: [
      { skuId: popular('shower-soap'), quantity: 2 },
      { skuId: popular('chocolate'), quantity: 3 },
      { skuId: popular('sleep'), quantity: 1 },
      { skuId: popular('magnesium'), quantity: 1, period: 'MONTHS', frequency: 'TWO' },
    ],
    vouchers: ['SPIN5'],
    coupons: [{ number: '9815000002501', value: 2.5 }],
  },
  Daan: {
    items: [
      { skuId: popular('hydration'), quantity: 3 },
      { skuId: popular('protein-bars'), quantity: 4 },
      { skuId: donationId, quantity: 1 },
    ],
    vouchers: ['LEAF15'],
  },
})

/** The baskets are keyed by id. Each shopper has one, even if it is empty. */
const baskets = seeded(() => {
  const known = contents()
  return new Map<string, Basket>(
    shoppers.current.map((owner) => {
      const id = numberFor(`basket of ${owner.id}`, 9)
      const number = customerOf(owner)?.cards[0]
      const card = number ? ({ number, status: 'ACTIVE' } as const) : undefined
      return [id, { id, owner, items: [], vouchers: [], coupons: [], card, ...known[owner.firstName] }]
    }),
  )
})

/** Opens a basket without an owner. Its id is random, so that an id from an earlier run finds nobody's basket. */
export function openBasket(): Basket {
  const basket: Basket = { id: `${randomInt(1e8, 1e9)}`, items: [], vouchers: [], coupons: [] }
  baskets.current.set(basket.id, basket)
  return basket
}

/** Marks an order's coupons as used, and takes them out of the member's other baskets. */
export function spendCoupons(card: string, numbers: string[]): void {
  for (const coupon of memberWith(card)?.coupons ?? []) if (numbers.includes(coupon.number)) coupon.usedOn = 0
  for (const basket of baskets.current.values())
    if (basket.card?.number === card)
      basket.coupons = basket.coupons.filter(({ number }) => !numbers.includes(number))
}

export type DeliveryLocation = {
  __typename: 'CheckoutDeliveryLocation'
  type: 'DELIVERY'
  contact?: object
  address?: Address
  metadata?: object | null
  instructions?: string | null
  /** The `optionId` is that of the chosen day, if the option has days. */
  deliveryOption?: { id: string; optionId: string } | null
}

/** The store where the shopper collects the order. */
export type StoreLocation = {
  __typename: 'CheckoutStoreLocation'
  type: 'STORE'
  contact: object
  address?: undefined
  deliveryOption: { id: string; optionId: string }
  storeDetails: object
}

export type Checkout = {
  id: string
  basketId: string
  customer: { email?: string; customerId?: string; ochId?: string }
  location?: DeliveryLocation | StoreLocation
  /** The payment that the order is, or will be, placed for. Others may stand beside it. */
  payment?: Payment
  paymentInformation?: object | null
  orderId?: string
}

/** The checkouts are keyed by id. */
export const checkouts = seeded(() => new Map<string, Checkout>())

export function openCheckout(basketId: string): Checkout {
  const checkout = { id: `${randomInt(1e8, 1e9)}`, basketId, customer: {} }
  checkouts.current.set(checkout.id, checkout)
  return checkout
}

const isFor = ({ owner }: Basket, shopper?: Shopper) => !owner || owner === shopper

/** Finds a basket. Another shopper's basket is reported as not found. */
export function basketWith(id = '', shopper?: Shopper): Basket {
  const basket = baskets.current.get(id)
  if (!basket || basket.isUsedUp || !isFor(basket, shopper)) throw notFound('The basket')
  return basket
}

/** Finds a checkout, which outlives its basket. Only those who may see the basket may see the checkout. */
export function checkoutWith(id: string, shopper?: Shopper) {
  const checkout = checkouts.current.get(id)
  const basket = baskets.current.get(checkout?.basketId ?? '')
  if (!checkout || !basket || !isFor(basket, shopper)) throw notFound('The checkout')
  return { checkout, basket }
}

export const basketOf = (shopper: Shopper) =>
  [...baskets.current.values()].find(({ owner, isUsedUp }) => owner === shopper && !isUsedUp)

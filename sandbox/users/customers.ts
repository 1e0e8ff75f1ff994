import { topSellers } from '../assortment/selections'
import { numberFor } from '../core/chance'
import { seeded } from '../core/seeded'
import { pastCoupons, type Coupon } from '../loyalty/coupons'
import { shoppers, type Shopper } from './shoppers'
import { sites } from '../regions/sites'

export type Subscription = {
  id: string
  skuId: string
  quantity: number
  everyDays: number
  /** The next delivery and the cancellation are both given in days from now. */
  due?: number
  cancelled?: number
}

/** The retailer's record of a shopper, apart from the baskets. */
export type Customer = {
  /** The shopper's Orchard Club card numbers. */
  cards: string[]
  points: number
  coupons: Coupon[]
  address?: string
  paymentCard?: { paymentType: string; cardNumber: string }
  subscriptions: Subscription[]
  /** Staff get free delivery. */
  isStaff?: boolean
  /** The order that is on its way. */
  orderId?: string
  /** The categories that the shopper has viewed, with the number of views where it is known. */
  interests: [category: string, views?: number][]
}

/** A popular product of a category. */
export const popular = (category: string) =>
  sites.slice(0, 1).flatMap((site) => topSellers(site, category))[0]?.id ?? ''

/** The initial records are keyed by first name. All other shoppers start with an empty one. */
const known = (): Record<string, Partial<Customer>> => ({
  Emma: {
    cards: ['6301440010128'],
    points: 362,
    coupons: pastCoupons({ open: 2, used: 3 }),
    address: '14 Meadowsweet Lane, Nether Wrenford, ZW3 8QT',
    paymentCard: { paymentType: 'mastercard', cardNumber: '4417' },
    subscriptions: [
      { id: '700101', skuId: popular('omega-3'), quantity: 1, everyDays: 60, due: 6 },
      { id: '700102', skuId: popular('herbal-tea'), quantity: 2, everyDays: 28, due: 6 },
      { id: '700103', skuId: popular('laundry'), quantity: 1, everyDays: 90, cancelled: -48 },
    ],
    orderId: '500101',
    interests: [['sleep', 14], ['herbal-tea', 9], ['advent-calendars', 5], ['moisturisers']],
  },
  Niamh: { isStaff: true },
  Daan: {
    cards: ['6304440010329'],
    points: 1184,
    coupons: pastCoupons({ open: 1, used: 2, least: 7.5 }),
    interests: [['protein-powders', 21]],
  },
  // These shoppers' points lie on both sides of the club's threshold for a voucher.
  Grace: { cards: ['6301440010524'] },
  Tom: { cards: ['6301440010623'], points: 49, coupons: pastCoupons({ open: 0, used: 2 }) },
  Lotte: { cards: ['6304440010722'], points: 50 },
})

const newCustomer = (facts: Partial<Customer> = {}): Customer => ({
  cards: [],
  points: 0,
  coupons: [],
  subscriptions: [],
  interests: [],
  ...facts,
})

const customers = seeded(() => {
  const facts = known()
  return new Map(shoppers.current.map((shopper) => [shopper, newCustomer(facts[shopper.firstName])]))
})

/** Returns undefined for a guest, and for a shopper who has deleted the account but not yet signed out. */
export const customerOf = (shopper?: Shopper) => shopper && customers.current.get(shopper)

/** Finds the member to whom a card of the club belongs. */
export const memberWith = (card: string) =>
  [...customers.current.values()].find(({ cards }) => cards.includes(card))

/** Gives a new member the card and the points that come with it. */
export function joinOrchardClub(shopper: Shopper, customer: Customer) {
  customer.cards.push(numberFor(`card of ${shopper.id}`, 13))
  customer.points += 300
}

export function addCustomer(shopper: Shopper, isMember: boolean) {
  const customer = newCustomer()
  if (isMember) joinOrchardClub(shopper, customer)
  customers.current.set(shopper, customer)
}

export function deleteCustomer(shopper: Shopper) {
  customers.current.delete(shopper)
  shoppers.current = shoppers.current.filter((other) => other !== shopper)
}

import { chance } from '../core/chance'
import { shopPrice } from './prices'
import type { Words } from '../core/words'

type Offer = {
  text: Words
  /** The share of the price that is left to pay. Offers without it are applied in the basket. */
  rest?: number
  seasonal?: boolean
  /** The percentage of product groups that have this offer. */
  frequency: number
}

/** The offers are keyed by slug. */
export const offers: Record<string, Offer> = {
  'buy-one-get-one-half-price': { text: ['Buy one get one half price', '2e halve prijs'], frequency: 11 },
  '3-for-2': { text: ['3 for 2', '3 halen, 2 betalen'], frequency: 8 },
  'second-for-a-penny': { text: ['Buy one, second for a penny', '2e voor 1 cent'], frequency: 5 },
  'better-than-half-price': {
    text: ['Better than half price', 'Meer dan de helft korting'],
    rest: 0.46,
    frequency: 5,
  },
  'new-lower-prices': { text: ['New lower price', 'Nieuwe lagere prijs'], rest: 0.84, frequency: 8 },
  summer: { text: ['Seasonal offer', 'Seizoensaanbieding'], rest: 0.75, seasonal: true, frequency: 6 },
}

/** The offer of a group of goods, if it has one. */
export function offerFor(group: string) {
  let at = chance(`offer ${group}`) * 100
  for (const [slug, offer] of Object.entries(offers)) {
    at -= offer.frequency
    if (at < 0) return { slug, ...offer }
  }
  return undefined
}

export const reduced = (price: number, offer?: Offer) => (offer?.rest ? shopPrice(price * offer.rest) : price)

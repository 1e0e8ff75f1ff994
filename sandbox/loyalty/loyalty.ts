/*
 * Answers requests about the club: a member's coupons, the common questions, a wallet pass and
 * joining. Except for the questions, each answer starts from the customer of the signed-in shopper
 * and compares it with the card or id in the request. On a mismatch the resolver throws, whereas
 * the two other handlers return a 404 answer. Joining creates the card that the coupons and the
 * pass ask for.
 */
import { inLanguageOf } from '../core/words'
import { json, type SandboxRequest } from '../core/answers'
import { timeFromNow } from '../core/days'
import type { Resolvers } from '../core/graphql'
import { chaptersOf } from '../content/prose/chapters'
import { notFound } from '../core/refusals'
import { customerOf, joinOrchardClub } from '../users/customers'
import { figuresOf } from '../content/help'
import type { Site } from '../regions/sites'
import { isUsed } from './coupons'

/**
 * Compares with undefined because 0 is a valid number of days.
 */
const dateOf = (days: number | undefined, site: Site) =>
  days === undefined ? null : timeFromNow(days, 0, site)

export const loyalty = {
  oclCoupons: ({ cardNumber }: { cardNumber: string }, { shopper, site }) => {
    const customer = customerOf(shopper)
    // Without a customer the optional chain gives undefined, so a guest and a shopper with someone
    // else's card get the same refusal.
    if (!customer?.cards.includes(cardNumber)) throw notFound('The card')
    return customer.coupons.map((coupon) => ({
      couponNumber: coupon.number,
      couponStatus: isUsed(coupon) ? 'USED' : 'AVAILABLE',
      couponAmount: coupon.value,
      couponStartDate: dateOf(coupon.start, site),
      couponExpirationDate: dateOf(coupon.end, site),
      couponCurrencyCode: site.currency,
      couponUsedDate: dateOf(coupon.usedOn, site),
    }))
  },

  /** Returns the help centre's questions about the club. */
  cmsOclFAQs: (_, { site }) => {
    const club = chaptersOf('help', site, figuresOf(site)).find(
      ({ heading }) => heading[0] === 'rewards-card',
    )
    // If the chapter is not found, `results` is undefined and not an empty list. The ids count
    // positions, so they shift when the questions are reordered.
    return { results: club?.parts.map((part, i) => ({ id: `club-${i}`, ...part })) }
  },
} satisfies Resolvers

/** The answer has the structure of a wallet pass, for inspection. A real wallet would need it signed. */
export function walletPass({ query, shopper, site }: SandboxRequest) {
  const cardNumber = query.get('cardNumber') ?? ''
  const customer = customerOf(shopper)
  if (!customer?.cards.includes(cardNumber)) return json({ error: 'The card was not found.' }, 404)
  const say = inLanguageOf(site)
  const pass = {
    formatVersion: 1,
    organizationName: 'Fernhall',
    description: 'Orchard Club',
    serialNumber: cardNumber,
    backgroundColor: 'rgb(0, 89, 76)',
    barcodes: [{ format: 'PKBarcodeFormatQR', message: cardNumber, altText: cardNumber }],
    storeCard: {
      primaryFields: [{ key: 'points', label: say(['Points', 'Punten']), value: customer.points }],
      secondaryFields: [{ key: 'member', label: say(['Member', 'Lid']), value: query.get('name') }],
    },
  }
  // The pass is a string inside the JSON answer, so the receiver has to parse it a second time.
  return json({ pass: JSON.stringify(pass, null, 2) })
}

export function joinClub({ body, shopper }: SandboxRequest) {
  const { ochId } = JSON.parse(body) as { ochId?: string }
  const customer = customerOf(shopper)
  // This check precedes the one for an existing card, so a request for someone else gets 404
  // whether or not that person is a member.
  if (!shopper || !customer || shopper.ochId !== ochId)
    return json({ error: 'The shopper was not found.' }, 404)
  if (customer.cards.length) return json({ error: 'There is a card already.' }, 409)
  // Adds the card to this same `customer` object, so it has to run before the answer reads
  // `cards[0]`.
  joinOrchardClub(shopper, customer)
  return json({ cardNumber: customer.cards[0] }, 201)
}

import { randomInt } from 'node:crypto'
import { inLanguageOf, type Words } from '../core/words'
import { notFound } from '../core/refusals'
import { seeded } from '../core/seeded'
import { shoppers, type Shopper } from '../users/shoppers'
import type { Site } from '../regions/sites'

type Card = {
  cardId: string
  /** The brand also names the card's picture, which not every brand has. */
  brand: string
  lastFour: string
  expiryMonth: string
  expiryYear: string
  preferred: boolean
}

const names = {
  card: ['Card', 'Kaart'],
  bank: ['Pay by bank', 'Betalen via je bank'],
  'card-without-order': ['Card whose order is refused', 'Kaart waarvan de bestelling wordt geweigerd'],
} satisfies Record<string, Words>

/** A means of payment. A stored card comes with its details. */
export type Means = { type: keyof typeof names; card?: Card }

/** The payment sheet sends the chosen method in this form. */
export type Method = { type?: string; storedPaymentMethodId?: string }

const isOffered = (type = ''): type is Means['type'] => Object.hasOwn(names, type)

/** The payment service calls a card a "scheme". */
const schemeOf = (type: Means['type']) => (type === 'bank' ? type : 'scheme')

export const nameOf = ({ type }: Means, site: Site) => inLanguageOf(site)(names[type])

export const modeOf = ({ type, card }: Means, site: Site) => ({
  provider: 'sandbox',
  method: schemeOf(type),
  variant: card?.brand ?? null,
  lastFourCardDigits: card?.lastFour ?? null,
  expiryDate: card ? `${card.expiryMonth}/${card.expiryYear}` : null,
  specifics: { type, name: nameOf({ type }, site) },
})

/** Lists the payment methods of the given kinds, or all of them when no kind is given. */
export const offeredMethods = (kinds: string[], site: Site) =>
  Object.keys(names)
    .filter(isOffered)
    .filter((type) => !kinds.length || kinds.includes(schemeOf(type)))
    .map((type) => modeOf({ type }, site))

const yearFromNow = (years: number) => `${new Date().getFullYear() + years}`

type Known = [brand: string, lastFour: string, expiryMonth: string, years: number]

/** The stored cards are keyed by first name. A shopper's first card is the preferred one. */
const known: Record<string, Known[]> = {
  Emma: [
    ['mastercard', '4417', '09', 2],
    ['visa', '0021', '03', 1],
    ['harbourcard', '7730', '11', 3],
  ],
  Daan: [['maestro', '5508', '06', 2]],
}

const cards = seeded(
  () =>
    new Map(
      shoppers.current.map((shopper) => [
        shopper,
        (known[shopper.firstName] ?? []).map(([brand, lastFour, expiryMonth, years], i): Card => ({
          cardId: `${shopper.id}${i + 1}`,
          brand,
          lastFour,
          expiryMonth,
          expiryYear: yearFromNow(years),
          preferred: !i,
        })),
      ]),
    ),
)

const cardsOf = (shopper?: Shopper) => (shopper && cards.current.get(shopper)) ?? []

function cardOf(shopper: Shopper | undefined, cardId: string): Card {
  const card = cardsOf(shopper).find((one) => one.cardId === cardId)
  if (!card) throw notFound('The card')
  return card
}

const recordOf = ({ firstName, lastName }: Shopper) => {
  const holderName = `${firstName} ${lastName}`
  return (card: Card) => ({
    ...card,
    id: card.cardId,
    holderName,
    name: `${card.brand} ${card.lastFour}`,
    type: 'scheme',
    supportedShopperInteractions: ['Ecommerce'],
  })
}

export const storedMethods = (shopper?: Shopper) => (shopper ? cardsOf(shopper).map(recordOf(shopper)) : [])

export function meansOf({ type, storedPaymentMethodId }: Method, shopper?: Shopper): Means {
  if (storedPaymentMethodId) return { type: 'card', card: cardOf(shopper, storedPaymentMethodId) }
  if (!isOffered(type)) throw notFound('The payment method')
  return type === 'bank' ? { type } : { type, card: newCard() }
}

/** Makes up a card, since the sandbox never asks for a card number. */
const newCard = (): Card => ({
  cardId: `${randomInt(1e8, 1e9)}`,
  brand: ['mastercard', 'visa', 'maestro'][randomInt(3)] ?? '',
  lastFour: `${randomInt(1000, 10_000)}`,
  expiryMonth: `${randomInt(1, 13)}`.padStart(2, '0'),
  expiryYear: yearFromNow(4),
  preferred: false,
})

export function keepCard(shopper: Shopper, { card }: Means): void {
  const held = cardsOf(shopper)
  if (!card || held.includes(card)) return
  cards.current.set(shopper, [...held, { ...card, preferred: !held.length }])
}

export function removeCard(shopper: Shopper | undefined, cardId: string): Card {
  const card = cardOf(shopper, cardId)
  const rest = cardsOf(shopper).filter((one) => one !== card)
  if (shopper) cards.current.set(shopper, rest)
  return card
}

export function preferCard(shopper: Shopper | undefined, cardId: string): Card {
  const card = cardOf(shopper, cardId)
  for (const one of cardsOf(shopper)) one.preferred = one === card
  return card
}

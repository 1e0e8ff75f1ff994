/*
 * Chooses the short messages that a shopper sees about an order, a subscription, a store and the
 * club. Each is made by the same inner function, which adds the colours and the spoken
 * description, and the last line decides which go out and in what order. A guest without a
 * position still gets two: an invitation to find a store and one to join the club.
 */
import { money } from '../assortment/prices'
import { inLanguageOf, type Words } from '../core/words'
import { dateText } from '../core/days'
import type { Customer } from '../users/customers'
import type { Site } from '../regions/sites'
import { closestStore } from '../stores/list'

/**
 * The keys are also the only types that a point can have, so a new type starts with a colour here.
 */
const colours = {
  'order-status': '#d6ecb3',
  'next-subscription': '#d4e4f2',
  'nearest-store': '#fde8c4',
  'orchard-club': '#ffdbd6',
}

type Position = { lat?: number | null; long?: number | null }

/** Lists the selling points that apply to this shopper now, most urgent first. */
export function sellingPointsOf(site: Site, customer: Customer | undefined, { lat, long }: Position) {
  const say = inLanguageOf(site)
  const point = (type: keyof typeof colours, title: Words, message: Words, link?: string) => ({
    id: `point-${type}`,
    type,
    title: say(title),
    message: say(message),
    color: colours[type],
    textColor: '#00594c',
    darkModeColor: '#33333b',
    darkModeTextColor: '#ffffff',
    link,
    icon: null,
    accessibilityDescription: `${say(title)}. ${say(message)}`,
  })

  const { orderId, subscriptions = [], cards = [], points = 0 } = customer ?? {}
  // Subscriptions without a due day drop out, and the earliest of the others is kept. Sorting
  // works on the new list from flatMap, so the customer's own list keeps its order.
  const next = subscriptions
    .flatMap(({ id, due }) => (due === undefined ? [] : [{ id, due }]))
    .sort((a, b) => a.due - b.due)[0]
  // The check is for a number because 0 is a valid latitude or longitude.
  const store =
    typeof lat === 'number' && typeof long === 'number' ? closestStore(site, lat, long) : undefined
  // A hundred points are worth one unit of money: 250 points give 2.5.
  const worth = money(points / 100, site)

  // This is built even without an order, but the last line then leaves it out.
  const order = point(
    'order-status',
    ['Your order is on its way', 'Je bestelling is onderweg'],
    ['See where your parcel is', 'Bekijk waar je pakket is'],
    `my-account/orders/${orderId}`,
  )
  const subscription = (id: string, due: number) =>
    point(
      'next-subscription',
      ['Your next delivery', 'Je volgende bezorging'],
      [dateText(due, site), dateText(due, site)],
      `my-account/subscriptions/${id}`,
    )
  // Having a card decides, not the balance: a member without points sees "0 points".
  const club = cards.length
    ? point(
        'orchard-club',
        [`${points} points`, `${points} punten`],
        [`Worth ${worth} on your next voucher`, `Goed voor ${worth} op je volgende bon`],
        'my-account/orchard-club',
      )
    : point(
        'orchard-club',
        ['Join Orchard Club', 'Word lid van de Orchard Club'],
        ['Points for all that you buy', 'Punten voor alles wat je koopt'],
        'info/orchard-club',
      )
  const nearest = store
    ? point(
        'nearest-store',
        [`Fernhall ${store.name}`, `Fernhall ${store.name}`],
        ['See when it is open', 'Bekijk de openingstijden'],
        `stores/${store.name.toLowerCase()}-${store.id}`,
      )
    : // Without a link a press asks for the position.
      point(
        'nearest-store',
        ['Find your nearest store', 'Vind de dichtstbijzijnde winkel'],
        ['Turn on your location', 'Zet je locatie aan'],
      )
  return [...(orderId ? [order] : []), ...(next ? [subscription(next.id, next.due)] : []), nearest, club]
}

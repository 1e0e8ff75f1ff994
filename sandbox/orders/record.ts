/*
 * Turns a stored order into the shape that the API returns. The basket's own record supplies the
 * lines and totals, which are computed again on each call for the given site. The lines are dealt
 * out over the parcels and joined with product data, while status, delivery and loyalty texts are
 * added in the site's language. The state of the order decides which parts are left out or null.
 */
import { productsIn } from '../assortment/products'
import { inLanguageOf, type Words } from '../core/words'
import { recordOf as basketRecord } from '../baskets/record'
import { deliveryNames } from '../checkouts/deliveryOptions'
import { dateText, dayText } from '../core/days'
import type { SandboxRequest } from '../core/answers'
import type { Site } from '../regions/sites'
import type { Order } from './history'
import { statusOf } from './statuses'

/**
 * Taken from what the basket's record returns, so a change there shows up here as a type error.
 */
type Line = ReturnType<typeof basketRecord>['items'][number]

/** Deals the lines out one by one, so that no parcel is empty. */
const dealt = (lines: Line[], parcels: number) =>
  Array.from({ length: parcels }, (_, i) => lines.filter((_line, place) => place % parcels === i))

/**
 * Name, images and deposit come from the basket's line, the rest from the site's products. If the
 * site lacks the product, prices, rating and availability are undefined, but the line still shows.
 * `quantity` is the line's size here; the number ordered stands on the parcel's line.
 */
function productOf({ id, name, product, images, size, deposit }: Line, site: Site) {
  const { finalPrice, listPrice, rating, numberOfReviews, brand, availability } =
    productsIn(site).get(id) ?? {}
  return {
    ...{ id, name, product, images, deposit, quantity: size },
    ...{ finalPrice, listPrice, rating, numberOfReviews, brand },
    availability: availability && { ...availability, skuId: id },
  }
}

const amount = (value: number) => ({ amount: value })

/** Names the chosen delivery, with its day if the order comes on a certain one. */
function deliveryText({ deliveryOption }: Order['destination'], site: Site) {
  // The wider type lets any id be looked up, with undefined for an unknown one.
  const names: Record<string, Words | undefined> = deliveryNames
  // A missing or unknown delivery id gets the name of the standard delivery.
  const name = inLanguageOf(site)(names[deliveryOption?.id ?? ''] ?? deliveryNames.standard)
  const { from, to } = deliveryOption?.timeWindow ?? {}
  const [first, last] = [from, to].map((time) => time && dayText(time, site))
  // A window from 9:00 to 13:00 on one day adds that day to the name. If it starts and ends on
  // different days, or there is no window, the name stands alone.
  return first && first === last ? `${name}: ${first}` : name
}

function deliveryOf({ destination, state }: Order, site: Site) {
  const say = inLanguageOf(site)
  const { address, storeDetails, contact } = destination
  // The store's address goes before the home address. With neither, `deliveryLocation` is
  // undefined and the recipient is left out too.
  const place = storeDetails?.storeAddress ?? address
  return {
    fulfillment: storeDetails
      ? { type: say(['Click & Collect', 'Afhalen']), description: storeDetails.name }
      : {
          type: say(['Home delivery', 'Thuisbezorging']),
          description: state === 'cancelled' ? null : deliveryText(destination, site),
        },
    deliveryLocation: place && {
      address: {
        line1: place.addressLine1,
        line2: place.addressLine2,
        line3: place.addressLine3,
        city: place.city,
        postcode: place.postalCode,
        country: place.country,
      },
      recipient: contact,
    },
  }
}

/**
 * Returns null without an active card, and for cancelled or refunded orders, which earn nothing.
 * The points come from the basket's record through `recordOf`.
 */
function loyaltyOf({ id, state, basket: { card } }: Order, points: number, site: Site) {
  if (card?.status !== 'ACTIVE' || state === 'cancelled' || state === 'refunded') return null
  const say = inLanguageOf(site)
  const digits = card.number.slice(-4)
  return {
    id,
    cardNumber: card.number,
    pointsEarned: points,
    pointsDescription: say([`You earn ${points} points`, `Je spaart ${points} punten`]),
    cardDescription: say([`On your card ending in ${digits}`, `Op je kaart die eindigt op ${digits}`]),
    disclaimer: say([
      'Points are added once your order has been sent.',
      'De punten komen erbij zodra je bestelling is verzonden.',
    ]),
  }
}

/**
 * In any other state, even the first parcel has a null link.
 */
const canBeTracked = ['sent', 'delayed', 'delivered']

/** Builds the API's answer for an order, with the site's prices and texts. */
export function recordOf(order: Order, site: Site) {
  const { id, basket, day, state, parcels } = order
  const say = inLanguageOf(site)
  const { title, description, icon, reason } = statusOf(state)
  const { items, subtotal, discount, couponTotal, shipping, total, totalDeposit, rewardPoints } =
    basketRecord(basket, site)
  const { fulfillment, deliveryLocation } = deliveryOf(order, site)
  // `trackingLink` is a function because GraphQL calls such a field with its arguments and the
  // request, and only the request knows the origin. Five lines in two parcels are dealt as 1, 3, 5
  // and 2, 4. A cancelled order has no parcels, but `items` still lists its goods.
  return {
    id,
    orderDate: dateText(day, site),
    status: { icon, title: say(title), description: say(description), reason: reason && say(reason) },
    parcels: dealt(items, parcels).map((lines, i) => ({
      id: `${id}-${i + 1}`,
      // The second parcel comes by a local carrier that has no tracking.
      trackingLink:
        canBeTracked.includes(state) && !i
          ? (_: unknown, { origin }: SandboxRequest) => `${origin}/site/track/${id}-${i + 1}`
          : null,
      items: lines.map((line) => ({
        id: line.id,
        orderListPrice: line.subtotal,
        orderFinalPrice: line.total,
        quantity: line.quantity,
        productData: productOf(line, site),
      })),
    })),
    items: items.map((line) => ({ id: line.id, productData: productOf(line, site) })),
    fulfillment: { id, ...fulfillment },
    deliveryLocation,
    loyalty: loyaltyOf(order, rewardPoints, site),
    priceSummary: {
      totalPrice: amount(subtotal),
      deliveryCharge: amount(shipping.price),
      totalCustomerDiscount: amount(couponTotal),
      orderLevelPromotionSavings: amount(discount),
      totalCharged: state === 'cancelled' ? null : amount(total),
      totalDeposit,
    },
  }
}

/*
 * Shows a shopper's subscriptions and the orders they will lead to, and lets the shopper skip an
 * order. Every resolver first passes through owner, which refuses anyone without a customer
 * record. Orders are not stored: upcoming groups the subscriptions by due day on each call,
 * leaving out those without one. Skipping therefore changes the subscriptions themselves, and
 * later calls show the new days.
 */
import { productsIn } from '../assortment/products'
import { inLanguageOf, type Words } from '../core/words'
import { dateText } from '../core/days'
import type { Resolvers } from '../core/graphql'
import { notFound } from '../core/refusals'
import { customerOf, type Customer, type Subscription } from '../users/customers'
import type { Shopper } from '../users/shoppers'
import type { Site } from '../regions/sites'

/**
 * The keys are days. Object.keys lists whole-number keys in ascending order, so the options run
 * from the shortest interval to the longest.
 */
const frequencies: Record<number, Words> = {
  28: ['Every 4 weeks', 'Elke 4 weken'],
  60: ['Every 2 months', 'Elke 2 maanden'],
  90: ['Every 3 months', 'Elke 3 maanden'],
  120: ['Every 4 months', 'Elke 4 maanden'],
  150: ['Every 5 months', 'Elke 5 maanden'],
  180: ['Every 6 months', 'Elke 6 maanden'],
}

/**
 * An interval that is not in the table gets an empty description.
 */
const frequencyText = (days: number, site: Site) => inLanguageOf(site)(frequencies[days] ?? ['', ''])

/** The order that begins a subscription costs the usual price. Those that follow have 10% off. */
const subscriptionPrice = (price: number) => Math.round(price * 90) / 100

function productOf({ skuId }: Subscription, site: Site) {
  // If the product is not in the site's range, the record keeps the SKU but has no name or images.
  const product = productsIn(site).get(skuId)
  return { id: skuId, name: product?.name, images: product?.images[0] }
}

/**
 * The due day alone decides the status. It is compared with undefined because 0, meaning today, is
 * still active.
 */
const recordOf = (subscription: Subscription, { address, paymentCard }: Customer, site: Site) => {
  const { id, quantity, everyDays, due, cancelled } = subscription
  return {
    id,
    status: due === undefined ? 'CANCELLED' : 'ACTIVE',
    nextDueDate: due === undefined ? null : dateText(due, site),
    cancellationDate: cancelled === undefined ? null : dateText(cancelled, site),
    quantity,
    subscriptionFrequencyDays: everyDays,
    frequencyDescription: frequencyText(everyDays, site),
    frequencyOptions: Object.keys(frequencies).map((days) => ({
      value: Number(days),
      description: frequencyText(Number(days), site),
    })),
    addressSummary: address,
    payment: paymentCard,
    product: productOf(subscription, site),
  }
}

/** Subscriptions that are due on the same day form one order. Its id holds the shopper and the days until then. */
const upcoming = ({ ochId }: Shopper, { subscriptions }: Customer) =>
  [...new Set(subscriptions.flatMap(({ due }) => due ?? []))]
    .sort((a, b) => a - b)
    .map((days) => ({
      id: `${ochId}-${days}`,
      days,
      subscriptions: subscriptions.filter(({ due }) => due === days),
    }))

function upcomingRecord(
  { id, days, subscriptions }: ReturnType<typeof upcoming>[number],
  { address }: Customer,
  site: Site,
) {
  const items = subscriptions.map((subscription) => {
    // A product outside the site's range counts as free, so that the total stays a number.
    const unitPrice = productsIn(site).get(subscription.skuId)?.finalPrice ?? 0
    return {
      id: subscription.id,
      sku: subscription.skuId,
      quantity: subscription.quantity,
      unitPrice,
      discountedPrice: subscriptionPrice(unitPrice),
      product: productOf(subscription, site),
    }
  })
  // Sums in hundredths and rounds once at the end, which removes floating-point residue. At a unit
  // price of 9.99 the discounted price is 8.99, so two of them add 1798 and the total is 17.98.
  const pennies = items.reduce(
    (sum, { quantity, discountedPrice }) => sum + quantity * discountedPrice * 100,
    0,
  )
  return {
    id,
    addressSummary: address,
    nextOrderDate: dateText(days, site),
    totalPrice: { amount: Math.round(pennies) / 100, currency: site.currency },
    items,
  }
}

/** Returns the signed-in shopper's records, provided that `ochId` is theirs. */
function owner(shopper: Shopper | undefined, ochId = shopper?.ochId) {
  const customer = customerOf(shopper)
  // Without an `ochId` the default is the shopper's own, so the comparison passes. A guest, a
  // deleted account and another shopper's id all get the same refusal.
  if (!shopper || !customer || shopper.ochId !== ochId) throw notFound('The subscription')
  return { shopper, customer }
}

export const subscriptions = {
  subscriptionOrder: ({ subscriptionId }: { subscriptionId: string }, { shopper, site }) => {
    const { customer } = owner(shopper)
    // Only the shopper's own subscriptions are searched, so another shopper's id is simply not
    // found.
    const subscription = customer.subscriptions.find(({ id }) => id === subscriptionId)
    if (!subscription) throw notFound('The subscription')
    return recordOf(subscription, customer, site)
  },

  subscriptionsOrdersGrouped: ({ ochId }: { ochId: string }, { shopper, site }) => {
    const { customer } = owner(shopper, ochId)
    const records = customer.subscriptions.map((subscription) => recordOf(subscription, customer, site))
    return {
      active: records.filter(({ status }) => status === 'ACTIVE'),
      inactive: records.filter(({ status }) => status !== 'ACTIVE'),
    }
  },

  subscriptionOrdersUpcoming: ({ ochId }: { ochId: string }, { shopper: asking, site }) => {
    const { shopper, customer } = owner(asking, ochId)
    return upcoming(shopper, customer).map((order) => upcomingRecord(order, customer, site))
  },

  subscriptionsSkipOrder: ({ orderId }: { orderId: string }, { shopper: asking }) => {
    const { shopper, customer } = owner(asking)
    // The id contains the number of days, so it finds an order only while some subscription is
    // still due on that day.
    const order = upcoming(shopper, customer).find(({ id }) => id === orderId)
    if (!order) throw notFound('The order')
    // These are the customer's own objects, not copies, so the change lasts. Each moves by its own
    // interval: two subscriptions due in 6 days, every 60 and every 28 days, move to 66 and 34 and
    // no longer share an order.
    for (const subscription of order.subscriptions) subscription.due = order.days + subscription.everyDays
    return { id: order.id }
  },
} satisfies Resolvers

/*
 * Works out how a basket can be delivered to an address, with prices and times for the site. The
 * address counts only through its text: one pattern rules out delivery altogether, another marks
 * an island, which gets slower post, later days and fewer options. Each option starts from the
 * same defaults and overrides what differs. Nothing is stored, so callers list the options again
 * and find a choice by its `id` and `optionId`, which must therefore stay the same between calls.
 */
import { inLanguageOf, type Words } from '../core/words'
import { recordOf } from '../baskets/record'
import type { Basket } from '../baskets/state'
import { clockOf, isWeekend, timeFromNow } from '../core/days'
import { deliveryTermsOf } from './deliveryTerms'
import type { Site } from '../regions/sites'
import type { Address } from './savedAddresses'

/** After this hour, next-day delivery takes a day longer. */
const LAST_ORDER = 22

/**
 * Postal code and country are not searched. Missing parts become empty text, and so does a missing
 * address, which then matches neither pattern below.
 */
const placeOf = ({ addressLine1, addressLine2, city }: Address = {}) =>
  [addressLine1, addressLine2, city].join(' ')
/** An address at a lighthouse has no delivery options, so that this case can be tried. */
const isOutOfReach = (address?: Address) => /lighthouse|vuurtoren/i.test(placeOf(address))
/**
 * Whole words only: "Isle of Merrow" and "Eiland Noorderoog" match, but "Islington" does not.
 */
const isIsland = (address?: Address) => /\b(isle|island|eiland)\b/i.test(placeOf(address))

/** What each delivery option is called, also once it has been ordered. */
export const deliveryNames = {
  standard: ['Standard delivery', 'Standaardbezorging'],
  'next-day': ['Next-day delivery', 'Snelle bezorging'],
  'chosen-day': ['On a day of your choice', 'Op een dag naar keuze'],
  'by-bike': ['By bike, with the next round', 'Per fiets, met de volgende ronde'],
} satisfies Record<string, Words>

/** Lists a basket's delivery options. Without an address they are those of the mainland. */
export function deliveryOptionsFor(basket: Basket, address: Address | undefined, site: Site) {
  // With an empty list, any attempt to select an option for this address is refused.
  if (isOutOfReach(address)) return []
  const say = inLanguageOf(site)
  const { standard, nextDay } = deliveryTermsOf(site)
  const { deliveryQualification } = recordOf(basket, site)
  const price = (amount: number) => ({ amount: amount.toFixed(2), currency: site.currency })
  // At 21:59 this is 0, and from 22:00 it is 1, which moves both the cutoff and the window of
  // next-day delivery. The other options do not use it.
  const today = clockOf(site).getUTCHours() < LAST_ORDER ? 0 : 1
  const between = (first: number, last: number) => ({
    from: timeFromNow(first, 8, site),
    to: timeFromNow(last, 18, site),
  })
  /** Finds the first, second, … working day after a day. */
  const workingDay = (count: number, day = 0): number => {
    // A weekend day is skipped without lowering the count. If days 1 and 2 are a weekend, the
    // first working day is 3 and the second is 4. The result is a number of days from now, as
    // `between` expects.
    const next = day + 1
    if (isWeekend(site, next)) return workingDay(count, next)
    return count > 1 ? workingDay(count - 1, next) : next
  }
  // This serves both as the number of extra days and, when it is not 0, as the sign that the
  // address is on an island.
  const crossing = isIsland(address) ? 2 : 0

  // These defaults stand for an option without price, cutoff, window or days. Delivery by bike
  // keeps them all, so readers must expect null.
  const option = (id: keyof typeof deliveryNames, description: Words) => ({
    id: id as string,
    optionId: id as string,
    label: say(deliveryNames[id]),
    description: [say(description)],
    freeForStaff: false,
    price: null as ReturnType<typeof price> | null,
    cutoff: null as string | null,
    timeWindow: null as ReturnType<typeof between> | null,
    subOptions: [] as (ReturnType<typeof chosenDay> & { id: string })[],
  })
  // Weekend days can be chosen too, at 2 more than the next-day price: 4.99 becomes 6.99. Orders
  // for a day close at 20:00 the day before.
  const chosenDay = (ahead: number) => {
    const date = clockOf(site, ahead).toISOString().slice(0, 10)
    return {
      id: `day-${date}`,
      optionId: `chosen-day-${date}`,
      cutoff: timeFromNow(ahead - 1, 20, site),
      price: price(nextDay + (isWeekend(site, ahead) ? 2 : 0)),
      timeWindow: between(ahead, ahead),
    }
  }

  // The window runs from the second to the third working day, or to the fifth with a crossing, in
  // line with the descriptions. The own fields must follow the spread, or the defaults would win.
  const byPost = {
    ...option(
      'standard',
      crossing
        ? ['Within five working days, by ferry', 'Binnen vijf werkdagen, met de veerboot']
        : ['Within three working days', 'Binnen drie werkdagen'],
    ),
    freeForStaff: true,
    price: price(deliveryQualification.qualified ? 0 : standard),
    timeWindow: between(workingDay(2), workingDay(3 + crossing)),
  }
  // The price here is the one for a weekday; each day in the list carries its own, which replaces
  // it once that day is selected.
  const onChosenDay = {
    ...option('chosen-day', ['Between 8:00 and 18:00', 'Tussen 8:00 en 18:00 uur']),
    optionId: '',
    price: price(nextDay),
    // The days are unsorted, as the retailer sends them.
    subOptions: [4, 2, 6, 3, 5, 7].map((ahead) => chosenDay(ahead + crossing)),
  }
  if (crossing) return [byPost, onChosenDay]
  return [
    byPost,
    {
      ...option('next-day', ['Between 8:00 and 18:00', 'Tussen 8:00 en 18:00 uur']),
      price: price(nextDay),
      cutoff: timeFromNow(today, LAST_ORDER, site),
      timeWindow: between(workingDay(1, today), workingDay(1, today)),
    },
    onChosenDay,
    option('by-bike', ['We tell you the day by e-mail', 'De dag hoor je per e-mail']),
  ]
}

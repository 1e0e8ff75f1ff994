/*
 * Works out how a basket can be sent to an address, with texts in the site's language, prices in
 * its currency and times counted from now. deliveryOptionsFor gathers the site's terms and the
 * basket's right to free delivery, then builds each option from one shared shape.
 */
import { inLanguageOf, type Words } from '../assortment/words'
import { recordOf } from '../basket/record'
import type { Basket } from '../basket/state'
import { deliveryTermsOf } from '../deliveryTerms'
import type { Site } from '../sites'
import type { Address } from './savedAddresses'

/** So many days from today, at an hour. */
function at(days: number, hour: number) {
  // setDate carries over month ends: 30 January plus three days is 2 February. The hour is in the
  // server's time zone but the text is in UTC, so 18:00 at UTC+1 reads 17:00Z.
  const date = new Date()
  date.setDate(date.getDate() + days)
  date.setHours(hour, 0, 0, 0)
  return date.toISOString()
}
/**
 * between(1, 3) runs from 8:00 tomorrow to 18:00 two days after that.
 */
const between = (first: number, last: number) => ({ from: at(first, 8), to: at(last, 18) })

const priceIn = ({ currency }: Site, amount: number) => ({ amount: amount.toFixed(2), currency })

/** Nobody brings a parcel to a lighthouse. */
const isOutOfReach = (address?: Address) => /lighthouse|vuurtoren/i.test(address?.addressLine1 ?? '')

/** What the basket can be sent by. Before there is an address it is the same as on the mainland. */
export function deliveryOptionsFor(basket: Basket, address: Address | undefined, site: Site) {
  if (isOutOfReach(address)) return []
  const say = inLanguageOf(site)
  const { standard, nextDay } = deliveryTermsOf(site)
  // This affects the standard option alone; the next-day price stays.
  const isFree = recordOf(basket, site).deliveryQualification.qualified
  // Leaving out the price gives null, which differs from 0, sent as "0.00".
  const option = (id: string, label: Words, description: Words, price?: number) => ({
    id,
    optionId: id,
    label: say(label),
    description: [say(description)],
    freeForStaff: id === 'standard',
    price: price === undefined ? null : priceIn(site, price),
    cutoff: at(0, 22),
    timeWindow: between(1, 1),
    subOptions: [] as { id: string; optionId: string }[],
  })
  // Out of order, as the retailer sends them.
  const days = [4, 2, 6, 3, 5, 7].map((day) => ({
    id: `day-${day}`,
    optionId: `chosen-day-${day}`,
    cutoff: at(day - 1, 20),
    price: priceIn(site, nextDay),
    timeWindow: between(day, day),
  }))
  // Where an option is spread first, the properties after it win: standard's window of days 1 to 3
  // replaces the shared window of day 1.
  return [
    {
      ...option(
        'standard',
        ['Standard delivery', 'Standaardbezorging'],
        ['Within three working days', 'Binnen drie werkdagen'],
        isFree ? 0 : standard,
      ),
      timeWindow: between(1, 3),
    },
    option(
      'next-day',
      ['Next-day delivery', 'Morgen bezorgd'],
      ['Order before 10 pm', 'Bestel voor 22.00 uur'],
      nextDay,
    ),
    {
      ...option(
        'chosen-day',
        ['On a day of your choice', 'Op een dag naar keuze'],
        ['Between 8 am and 6 pm', 'Tussen 8.00 en 18.00 uur'],
        nextDay,
      ),
      optionId: '',
      subOptions: days,
    },
    option(
      'by-bike',
      ['By bike, with the next round', 'Per fiets, met de volgende ronde'],
      ['We tell you the day by e-mail', 'De dag hoor je per e-mail'],
    ),
  ]
}

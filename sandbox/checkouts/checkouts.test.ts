/** @jest-environment node */
import { basketOf } from '../baskets/state'
import { baskets } from '../baskets/baskets'
import { checkoutSteps } from './checkouts'
import type { SandboxRequest } from '../core/answers'
import { startAfresh } from '../core/seeded'
import { shoppers } from '../users/shoppers'
import { siteOf } from '../regions/sites'

beforeEach(startAfresh)

/**
 * Opens a checkout for the first shopper and returns functions bound to it, so that each test
 * reads as a series of steps. Each call asks the resolvers again, so it sees what earlier steps
 * changed.
 */
function begin() {
  const [shopper] = shoppers.current
  const request = { site: siteOf({}), session: {}, shopper } as unknown as SandboxRequest
  const basketId = (shopper && basketOf(shopper)?.id) ?? ''
  const { id: checkoutId } = checkoutSteps.createCheckout({ basketId }, request)
  return {
    charge: () => baskets.nativeBasket({ basketId }, request).shipping.price,
    saved: () =>
      checkoutSteps
        .checkoutDeliveryAddresses({ checkoutId }, request)
        .map(({ address }) => address.addressLine1),
    options: () => checkoutSteps.deliveryOptions({ checkoutId }, request),
    select: (deliveryOption: string, optionId?: string) =>
      checkoutSteps.selectDeliveryOption({ checkoutId, deliveryOption, optionId }, request),
    sendTo: (addressLine1: string) =>
      checkoutSteps.addDeliveryInformation(
        { checkoutId, input: { contact: {}, address: { addressLine1 } } },
        request,
      ).location,
    places: () => {
      const query = { coordinates: { latitude: '51.75', longitude: '-1.26' } }
      return checkoutSteps.checkoutCollectionOptions({ checkoutId, query }, request)
    },
    collect: (optionId: string) =>
      checkoutSteps.selectCollectionOption({ checkoutId, optionId, contact: {} }, request),
  }
}

it('charges for the chosen delivery, as long as it is offered at the address', () => {
  const { charge, select, sendTo, options } = begin()
  const before = charge()
  expect(() => select('balloon')).toThrow()
  select('next-day')
  expect(charge()).toBe(4.99)
  const optionAt = (address: string) => sendTo(address)?.deliveryOption?.id
  // sendTo runs before charge, as array items are evaluated in order; the other pairs rely on this
  // too.
  expect([optionAt('1 High Street'), charge()]).toEqual(['next-day', 4.99])
  // The island has no next-day delivery, so the choice and its charge lapse.
  expect([optionAt('Isle of Merrow'), charge()]).toEqual([undefined, before])
  // Back to an address with more options, since a choice is accepted only if it is offered there.
  sendTo('1 High Street')
  // The second day is the earliest.
  select('chosen-day', options().find(({ id }) => id === 'chosen-day')?.subOptions[1]?.optionId)
  // The ferry takes longer.
  expect([optionAt('2 High Street'), optionAt('Isle of Merrow')]).toEqual(['chosen-day', undefined])
  expect([optionAt('The Lighthouse'), options()]).toEqual([undefined, []])
})

it('charges what the chosen day costs', () => {
  const { charge, select, options } = begin()
  const days = options().find(({ id }) => id === 'chosen-day')?.subOptions ?? []
  // The option alone isn't enough: a day must be named with it.
  expect(() => select('chosen-day')).toThrow()
  const charged = days.map(({ optionId }) => {
    select('chosen-day', optionId)
    return charge()
  })
  expect(charged).toEqual(days.map(({ price }) => Number(price.amount)))
  // The days don't all cost the same, so charging one flat price for them would fail.
  expect(new Set(charged).size).toBe(2)
})

// From Thursday 11 March the third working day is Tuesday the 16th, as the weekend doesn't count,
// and the first is Friday the 12th. Late that evening the next-day parcel moves to Monday the
// 15th, while the other date stays.
it.each([
  ['on a Thursday', '2027-03-11T10:00Z', ['2027-03-16', '2027-03-12']],
  ['late on a Thursday', '2027-03-11T23:00Z', ['2027-03-16', '2027-03-15']],
  ['on a Saturday', '2027-03-13T10:00Z', ['2027-03-17', '2027-03-15']],
  ['late on a Sunday', '2027-03-14T23:00Z', ['2027-03-17', '2027-03-16']],
])('delivers an order placed %s on working days', (_, now, expected) => {
  // The clock is set before begin, because the options are dated from the current time.
  jest.useFakeTimers({ now: new Date(now) })
  const arrivals = begin()
    .options()
    .map(({ timeWindow }) => timeWindow?.to.slice(0, 10))
  // Real time returns before the check, so that a failed expectation doesn't leave a false clock
  // to later tests.
  jest.useRealTimers()
  expect(arrivals.slice(0, 2)).toEqual(expected)
})

it('charges for collection at the chosen place, until the order goes to an address instead', () => {
  const { charge, places, collect, sendTo } = begin()
  const atHome = charge()
  // Picks the first place that charges for collection, as an amount of zero is falsy.
  collect(places().find(({ price }) => Number(price.amount))?.id ?? '')
  expect(charge()).toBe(0.99)

  const location = sendTo('1 High Street')
  // Nothing of the store may remain, and no delivery option is chosen yet, so the charge falls
  // back to the one at the start.
  expect(location).toMatchObject({ type: 'DELIVERY', deliveryOption: null })
  expect(location).not.toHaveProperty('storeDetails')
  expect(charge()).toBe(atHome)
})

it('saves a typed address, and only once if it is typed again', () => {
  const { saved, sendTo } = begin()
  const before = saved()
  sendTo('1 High Street')
  sendTo('1 High Street')
  // The new address comes after the saved ones, and the second entry adds nothing.
  expect(saved()).toEqual([...before, '1 High Street'])
})

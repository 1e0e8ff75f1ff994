/*
 * Checks the rules that decide which checkout steps are done, and the texts that sum up a
 * location. The fixtures for a home and a store are shared, and cases spread them to take one part
 * away. No backend or rendering is involved, since the rules only read the object they are given.
 */
import {
  getAddressSummaryForLocation,
  getLabelForDispatchMethod,
  isBillingInfoCompleted,
  isCollectionInfoCompleted,
  isCustomerEmailCompleted,
  isDeliveryInfoCompleted,
  joinFullAddressSummary,
} from './checkoutRules'

const contact = { firstName: 'Ann' }
const deliveryOption = { id: 'standard' }
const home = { type: 'DELIVERY', contact, address: { addressLine1: '1 High Street' }, deliveryOption }
const store = { type: 'STORE', contact, storeDetails: { name: 'Wrenford' }, deliveryOption }

it.each([
  ['nothing yet', null, []],
  ['an address without a delivery option', { ...home, deliveryOption: null }, []],
  ['a delivery option without an address', { type: 'DELIVERY', deliveryOption }, []],
  ['an address and a delivery option', home, ['delivery']],
  ['a store', store, ['collection']],
  ['a store but nobody to collect the order', { ...store, contact: null }, []],
])('knows which step is done with %s', (_, location, steps) => {
  const checkout = { location }
  // Both rules run on each location, so a case also proves that the other way of dispatch does not
  // count as done.
  const done = [
    isDeliveryInfoCompleted(checkout) && 'delivery',
    isCollectionInfoCompleted(checkout) && 'collection',
  ]
  expect(done.filter(Boolean)).toEqual(steps)
})

it('requires an email address that is not blank, and both a billing contact and address', () => {
  const emails = [undefined, null, '  ', 'ann@example.com']
  expect(emails.map((email) => isCustomerEmailCompleted({ customer: { email } }))).toEqual([
    false,
    false,
    false,
    true,
  ])
  // A contact with only empty fields still counts as present, so it is the missing address that
  // makes this false.
  const billingContact = { firstName: '', lastName: null, phoneNumber: null }
  expect(isBillingInfoCompleted({ billingContact, billingAddress: null })).toBe(false)
})

it('leaves no gaps in an address where a part is missing', () => {
  const address = {
    addressLine1: '1 High Street',
    addressLine2: ' ',
    city: 'Wrenford',
    postalCode: 'ZW1 1AA',
  }
  expect(joinFullAddressSummary(address)).toBe('1 High Street\nWrenford\nZW1 1AA')
  // The short summary takes just the first line and the postcode.
  expect(getAddressSummaryForLocation({ address })).toBe('1 High Street, ZW1 1AA...')
  // The home's option has no label, so it falls back to the dots like a missing location.
  expect([home, store, undefined].map(getLabelForDispatchMethod)).toEqual(['...', 'Wrenford', '...'])
})

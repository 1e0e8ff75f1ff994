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
  ['an address that nothing is delivered to yet', { ...home, deliveryOption: null }, []],
  ['a default option before any address', { type: 'DELIVERY', deliveryOption }, []],
  ['an address with its option', home, ['delivery']],
  ['a store', store, ['collection']],
  ['a store without who collects', { ...store, contact: null }, []],
])('knows which step is done with %s', (_, location, steps) => {
  const checkout = { location }
  const done = [
    isDeliveryInfoCompleted(checkout) && 'delivery',
    isCollectionInfoCompleted(checkout) && 'collection',
  ]
  expect(done.filter(Boolean)).toEqual(steps)
})

it('wants an e-mail address that is more than blanks, and both halves of the billing details', () => {
  const emails = [undefined, null, '  ', 'ann@example.com']
  expect(emails.map((email) => isCustomerEmailCompleted({ customer: { email } }))).toEqual([
    false,
    false,
    false,
    true,
  ])
  const billingContact = { firstName: '', lastName: null, phoneNumber: null }
  expect(isBillingInfoCompleted({ billingContact, billingAddress: null })).toBe(false)
})

it('describes a place without gaps', () => {
  const address = {
    addressLine1: '1 High Street',
    addressLine2: ' ',
    city: 'Wrenford',
    postalCode: 'ZW1 1AA',
  }
  expect(joinFullAddressSummary(address)).toBe('1 High Street\nWrenford\nZW1 1AA')
  expect(getAddressSummaryForLocation({ address })).toBe('1 High Street, ZW1 1AA...')
  expect([home, store, undefined].map(getLabelForDispatchMethod)).toEqual(['...', 'Wrenford', '...'])
})

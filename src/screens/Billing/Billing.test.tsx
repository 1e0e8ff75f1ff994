/*
 * Runs the billing screen in a real navigation stack, with the checkout written straight into the
 * Apollo cache instead of being fetched. Each screen test opens it with a delivery location, a
 * store or nothing, then works the form and checks the fields, the current route or the details
 * left in checkoutItemsVar. That variable and the cache are shared by the tests, so the helper
 * that opens the screen sets both up again. The last test calls the function that computes the
 * initial form values directly.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { getCurrentRouteName, navigate } from '@/navigation/service/navigationService'
import { GetCheckoutDataForCheckoutSummaryDocument } from '@/smart-components/CheckoutSummary/CheckoutSummary.generated'
import { billingOf } from '@/smart-components/CheckoutSummary/billingOf'
import { address, contact, homeDelivery } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { Billing } from './Billing'
import { getBillingFormValues } from './billingForm'

// Time moves only when a test advances it, so work that the screen delays has to be let through
// explicitly, as the confirm helper does.
jest.useFakeTimers()

/**
 * An order that is collected has a contact but no delivery address, so it can prefill the name and
 * nothing of the address.
 */
const store = {
  __typename: 'CheckoutStoreLocation',
  type: 'STORE',
  contact,
  deliveryOption: null,
  storeDetails: null,
}

/**
 * Puts a checkout into the cache as if the query had been answered. Its id must equal the
 * checkoutId that the screen is opened with, because the screen looks the delivery up by that id.
 */
function writeCheckout(location: object | null) {
  const customer = { __typename: 'CheckoutCustomer', customerId: null, email: null, ochId: null }
  graphqlClient.writeQuery({
    query: GetCheckoutDataForCheckoutSummaryDocument,
    variables: { checkoutId: '1' },
    data: { checkout: { __typename: 'Checkout', id: '1', basketId: '2', customer, location } } as never,
  })
}

/** Opens the screen on top of two others, so that going back too far is noticed. */
function open(location: object | null) {
  // The variable lives outside the component tree and would carry the billing details of one test
  // into the next.
  checkoutItemsVar({ billingAddress: null, billingContact: null })
  renderApp(stackOf({ Basket: null, 'Checkout:Checkout': null, 'Checkout:Billing': Billing }))
  // This has to come before the navigation to the billing screen, which decides on its first
  // render whether the checkbox starts ticked.
  writeCheckout(location)
  act(() => navigate('Checkout:Checkout', { checkoutId: '1' }))
  act(() => navigate('Checkout:Billing', { checkoutId: '1' }))
}

const field = (id: string) => screen.getByTestId(`contact-form-${id}`)
const box = () => screen.getByTestId('billing-form-address-checkbox')
/**
 * The presses all happen before any time passes, so a second one arrives while the first is still
 * being handled. If both went back, the test would end on Basket instead of Checkout.
 */
const confirm = async (times = 1) => {
  const button = screen.getByTestId('billing-sheet-billing-touchable')
  for (let i = 0; i < times; i++) fireEvent.press(button)
  await act(() => jest.advanceTimersByTimeAsync(100))
}

it('suggests the delivery address, and goes back one screen after "Confirm"', async () => {
  // The form does not show this line, but the invoice needs it.
  open({ ...homeDelivery, address: { ...address, addressLine3: 'Mill Quarter' } })
  expect(field('house-number')).toHaveDisplayValue('1 High Street')
  expect(field('house-number')).toBeDisabled()
  await confirm(2)
  expect(getCurrentRouteName()).toBe('Checkout:Checkout')
  // The third line is not among the form's fields, so it can only get here if the delivery address
  // itself is saved and not the form's values.
  expect(checkoutItemsVar()).toEqual({
    billingContact: { firstName: 'Ann', lastName: 'Fields', phoneNumber: '07700900123' },
    billingAddress: {
      addressLine1: '1 High Street',
      addressLine2: '',
      addressLine3: 'Mill Quarter',
      city: 'Wrenford',
      country: 'GB',
      postalCode: 'ZW1 1AA',
      state: '',
    },
  })
})

it('accepts an incomplete delivery address as the billing address', async () => {
  open({
    ...homeDelivery,
    contact: { ...contact, phoneNumber: null },
    address: { ...address, postalCode: null },
  })
  // Confirming works without the phone number and postcode because a read-only form is saved
  // without being validated.
  await confirm()
  expect(getCurrentRouteName()).toBe('Checkout:Checkout')
  expect(checkoutItemsVar().billingAddress).toMatchObject({ addressLine1: '1 High Street', postalCode: null })
})

it('drops what was typed for another address when the delivery address is chosen again', async () => {
  open(homeDelivery)
  // The box starts ticked, so this press unticks it and makes the form editable. The second press
  // ticks it again, which has to bring back the delivery address in place of "2 Mill Lane".
  await userEvent.press(box())
  await userEvent.press(screen.getByText('Enter address manually'))
  fireEvent.changeText(field('house-number'), '2 Mill Lane')
  await userEvent.press(box())
  expect(field('house-number')).toHaveDisplayValue('1 High Street')
})

it('does not touch what is being typed when the delivery address becomes known', async () => {
  open(null)
  await userEvent.press(screen.getByText('Enter address manually'))
  fireEvent.changeText(field('house-number'), '2 Mill Lane')
  // Both stores change in one act, so the screen gets the billing details and the delivery
  // together while the form is already in use.
  act(() => {
    checkoutItemsVar(billingOf(homeDelivery))
    writeCheckout(homeDelivery)
  })
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(box()).toBeOnTheScreen()
  expect(field('house-number')).toHaveDisplayValue('2 Mill Lane')
  // The postcode was never typed, and it must stay empty: filling it from the delivery would join
  // it to a different street.
  expect(field('postcode')).toHaveDisplayValue('')
})

it('requires a billing address for an order that is collected', async () => {
  open(store)
  expect(screen.queryByTestId('billing-form-address-checkbox')).toBeNull()
  expect(field('first-name')).toHaveDisplayValue('Ann')
  // The contact is prefilled but the address is not, so validation has to stop the save and keep
  // the shopper on this screen.
  await confirm()
  expect(screen.getByText('Please enter a valid address')).toBeOnTheScreen()
  expect(getCurrentRouteName()).toBe('Checkout:Billing')
})

it('does not mix the billing address with the delivery address', () => {
  const billingAddress = { ...address, addressLine2: 'Flat 2' }
  const place = { contact, address: { ...address, addressLine1: '2 Mill Lane' } }
  // The delivery has a first line, so its whole address is used. "Flat 2" belongs to the billing
  // address and must not turn up as the street name.
  expect(getBillingFormValues({ billingAddress, billingContact: null }, place)).toMatchObject({
    houseNumber: '2 Mill Lane',
    streetName: '',
  })
})

/** @jest-environment node */
import { basketOf } from './basket/state'
import { baskets } from './baskets'
import { checkoutSteps } from './checkouts'
import type { SandboxRequest } from './core/answers'
import { startAfresh } from './core/seeded'
import { shoppers } from './shoppers'
import { siteOf } from './sites'

// Baskets and checkouts outlive a test, so they are reset before each one.
beforeEach(startAfresh)

it('charges for the chosen delivery, as long as it is offered at the address', () => {
  const [shopper] = shoppers.current
  const request = { site: siteOf({}), session: {}, shopper } as unknown as SandboxRequest
  const basketId = (shopper && basketOf(shopper)?.id) ?? ''
  const { id: checkoutId } = checkoutSteps.createCheckout({ basketId }, request)
  const charge = () => baskets.nativeBasket({ basketId }, request).shipping.price
  // The charge before a choice, to which it must return once the choice lapses.
  const before = charge()

  expect(() =>
    checkoutSteps.selectDeliveryOption({ checkoutId, deliveryOption: 'balloon' }, request),
  ).toThrow()
  checkoutSteps.selectDeliveryOption({ checkoutId, deliveryOption: 'next-day' }, request)
  expect(charge()).toBe(4.99)

  const sendTo = (addressLine1: string) =>
    checkoutSteps.addDeliveryInformation(
      { checkoutId, input: { contact: {}, address: { addressLine1 } } },
      request,
    ).location?.deliveryOption?.id
  // Array items are evaluated from left to right, so the address is set before the charge is read.
  // The option survives this address.
  expect([sendTo('1 High Street'), charge()]).toEqual(['next-day', 4.99])
  // Next-day delivery isn't offered here, so the choice is dropped, and its charge with it.
  expect([sendTo('The Lighthouse'), charge()]).toEqual([undefined, before])
})

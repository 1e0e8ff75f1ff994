/** @jest-environment node */
import { basketOf } from '../basket/state'
import { baskets } from '../baskets'
import { checkoutSteps } from '../checkouts'
import type { SandboxRequest } from '../core/answers'
import { startAfresh } from '../core/seeded'
import { shoppers } from '../shoppers'
import { siteOf } from '../sites'
import { collectionSteps } from './collection'

// The test changes a basket and a checkout held in shared state, so each run starts from fresh
// data.
beforeEach(startAfresh)

it('takes the charge of the place where the order is collected, until it goes to an address', () => {
  const [shopper] = shoppers.current
  // The cast lets a partial request stand for a full one; it holds the site, session and shopper.
  const request = { site: siteOf({}), session: {}, shopper } as unknown as SandboxRequest
  const basketId = (shopper && basketOf(shopper)?.id) ?? ''
  const { id: checkoutId } = checkoutSteps.createCheckout({ basketId }, request)
  const charge = () => baskets.nativeBasket({ basketId }, request).shipping.price
  const atHome = charge()

  const query = { coordinates: { latitude: '51.75', longitude: '-1.26' } }
  const options = collectionSteps.checkoutCollectionOptions({ checkoutId, query }, request)
  // Number('0.00') is 0 and so falsy, which makes this the first option that costs something, not
  // necessarily the dearest.
  const dearest = options.find(({ price }) => Number(price.amount))
  collectionSteps.selectCollectionOption({ checkoutId, optionId: dearest?.id ?? '', contact: {} }, request)
  expect(charge()).toBe(0.99)

  const input = { contact: {}, address: { addressLine1: '1 High Street' } }
  const { location } = checkoutSteps.addDeliveryInformation({ checkoutId, input }, request)
  // The address must replace the store altogether: no option, no store details, and below, the
  // charge from before the collection was chosen.
  expect(location).toMatchObject({ type: 'DELIVERY', deliveryOption: null })
  expect(location).not.toHaveProperty('storeDetails')
  expect(charge()).toBe(atHome)
})

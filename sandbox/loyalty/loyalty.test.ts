/** @jest-environment node */
import type { SandboxRequest } from '../core/answers'
import { startAfresh } from '../core/seeded'
import { customerOf } from '../users/customers'
import { joinClub, loyalty, walletPass } from './loyalty'
import { shoppers } from '../users/shoppers'
import { siteOf } from '../regions/sites'

// Joining the club changes the shared customers, so each test needs a fresh start. Otherwise Niamh
// could already have a card.
beforeEach(startAfresh)

const shopperCalled = (name: string) => shoppers.current.find(({ firstName }) => firstName === name)
const cardOf = (name: string) => customerOf(shopperCalled(name))?.cards[0] ?? ''
/**
 * Fills in only the fields that these tests need. The cast hides the rest from the compiler, so a
 * handler that reads another field gets undefined.
 */
const from = (name: string, fields: Partial<SandboxRequest> = {}) =>
  ({ site: siteOf({}), shopper: shopperCalled(name), ...fields }) as SandboxRequest

it('gives vouchers and wallet passes only to the owner of the card', () => {
  const statuses = loyalty
    .oclCoupons({ cardNumber: cardOf('Emma') }, from('Emma'))
    .map((one) => one.couponStatus)
  // The sets compare which statuses occur, not how many there are or in which order.
  expect(new Set(statuses)).toEqual(new Set(['AVAILABLE', 'USED']))
  expect(() => loyalty.oclCoupons({ cardNumber: cardOf('Emma') }, from('Daan'))).toThrow('not found')

  // Both requests name Emma's card, so only the signed-in shopper can explain the different
  // answers.
  const pass = (name: string) =>
    walletPass(from(name, { query: new URLSearchParams({ name, cardNumber: cardOf('Emma') }) })).status
  expect([pass('Emma'), pass('Daan')]).toEqual([200, 404])
})

it('lets shoppers join the club only for themselves, and only once', () => {
  const join = (name: string, whose: string) =>
    joinClub(from(name, { body: JSON.stringify({ ochId: shopperCalled(whose)?.ochId }) })).status
  // The calls run from left to right, so the last one meets the card that the second one made.
  expect([join('Emma', 'Niamh'), join('Niamh', 'Niamh'), join('Niamh', 'Niamh')]).toEqual([404, 201, 409])
  expect(customerOf(shopperCalled('Niamh'))).toMatchObject({ points: 300, cards: [expect.any(String)] })
})

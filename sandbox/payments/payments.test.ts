/** @jest-environment node */
import { basketOf } from '../baskets/state'
import { baskets } from '../baskets/baskets'
import { checkoutSteps } from '../checkouts/checkouts'
import type { SandboxRequest } from '../core/answers'
import { loyalty } from '../loyalty/loyalty'
import { idTokenFor } from '../signIn/idTokens'
import { startAfresh } from '../core/seeded'
import { orders } from '../orders/orders'
import { standingPayments } from './ledger'
import { payments } from './payments'
import { shoppers, type Shopper } from '../users/shoppers'
import { paymentEnd, paymentPage } from '../website/paymentPage'
import { siteOf } from '../regions/sites'

beforeEach(startAfresh)

const requestOf = (shopper?: Shopper, more?: Partial<SandboxRequest>) =>
  ({
    site: siteOf({}),
    session: {},
    query: new URLSearchParams('site=10'),
    headers: {},
    shopper,
    ...more,
  }) as unknown as SandboxRequest

/** Puts the first shopper at the checkout. */
function atCheckout() {
  const [shopper] = shoppers.current
  const request = requestOf(shopper)
  const basketId = (shopper && basketOf(shopper)?.id) ?? ''
  const { total } = baskets.nativeBasket({ basketId }, request)
  const { id: checkoutId } = checkoutSteps.createCheckout({ basketId }, request)
  const pay = (outcome: 'accept' | 'confirm' | 'wait' | 'refuse', type = 'card', amount = `${total}`) =>
    payments.makePayment(
      { method: { type, outcome }, amount, shouldStorePaymentMethod: false, checkoutId, basketId },
      request,
    )
  const settle = (transactionId: string) =>
    payments.addPaymentInformation({ checkoutId, input: { transactionId, paymentReference: '1' } }, request)
  const submit = () => payments.submitCheckout({ checkoutId }, request).orderId
  const readBasket = () => baskets.nativeBasket({ basketId }, request)
  const history = () =>
    orders.orders({ ochId: shopper?.ochId ?? '', pageSize: 10, pageNumber: 0 }, request).orders
  return { shopper, request, total, checkoutId, pay, settle, submit, readBasket, history }
}

it('places one order for a paid checkout, however often it is submitted', () => {
  const { total, request, checkoutId, pay, settle, submit, readBasket, history } = atCheckout()
  expect(() => pay('accept', 'card', `${total + 1}`)).toThrow()
  expect(pay('refuse').status).toBe('REFUSED')
  expect(submit).toThrow()

  const { transactionId } = pay('accept')
  const second = pay('accept').transactionId
  expect(second).not.toBe(transactionId)
  expect(submit).toThrow() // without the payment's details
  settle(transactionId)
  const orderId = submit()
  expect([submit(), checkoutSteps.checkout({ checkoutId }, request).orderId]).toEqual([orderId, orderId])

  expect(history().filter(({ id }) => id === orderId)).toHaveLength(1)
  expect(history()[0]).toMatchObject({ id: orderId, priceSummary: { totalCharged: { amount: total } } })
  expect(readBasket).toThrow()
  expect(() => payments.rollbackTransaction({ transactionId })).toThrow()
  expect(standingPayments()).toMatchObject([{ transactionId, orderId }, { transactionId: second }])
  payments.rollbackTransaction({ transactionId: second })
  expect(standingPayments()).toHaveLength(1)
})

it('lets a coupon be used in one order only', () => {
  const { request, pay, settle, submit, readBasket } = atCheckout()
  const { cardNumber = '', coupons: [coupon] = [] } = readBasket().oclCard ?? {}
  const code = coupon?.couponNumber ?? ''
  const status = () =>
    loyalty.oclCoupons({ cardNumber }, request).find(({ couponNumber }) => couponNumber === code)
      ?.couponStatus
  const basketId = baskets.createEmptyNativeBasket(undefined as never, request).id
  baskets.addOCLCardToNativeBasket({ basketId, cardNumber }, request)
  const use = () =>
    baskets
      .addVoucherOrCouponToNativeBasket({ basketId, code }, request)
      .voucherOrCouponWarnings.map(({ errorCode }) => errorCode)
  expect([status(), use()]).toEqual(['AVAILABLE', []])

  settle(pay('accept').transactionId)
  submit()
  expect([status(), use()]).toEqual(['USED', ['COUPON_USED']])
  expect(baskets.nativeBasket({ basketId }, request).oclCard?.coupons).toEqual([])
})

it('takes neither a payment nor an order for a day that has passed', () => {
  const { request, checkoutId, pay, settle, submit, readBasket } = atCheckout()
  const day = checkoutSteps.deliveryOptions({ checkoutId }, request).find(({ id }) => id === 'chosen-day')
    ?.subOptions[0]
  checkoutSteps.selectDeliveryOption(
    { checkoutId, deliveryOption: 'chosen-day', optionId: day?.optionId },
    request,
  )
  const amount = `${readBasket().total}`
  settle(pay('accept', 'card', amount).transactionId)
  jest.useFakeTimers({ now: new Date(day?.cutoff ?? '') })
  expect(submit).toThrow('too late')
  expect(() => pay('accept', 'card', amount)).toThrow('too late')
  jest.useRealTimers()
  expect(submit()).toBeTruthy()
})

it('reopens the basket when its payment is rolled back', () => {
  const { pay, settle, submit, readBasket } = atCheckout()
  const refused = pay('accept', 'card-without-order')
  settle(refused.transactionId)
  expect(submit).toThrow()
  payments.rollbackTransaction({ transactionId: refused.transactionId })

  const waiting = pay('wait')
  expect(waiting.transactionId).not.toBe(refused.transactionId)
  settle(waiting.transactionId)
  expect(readBasket).toThrow()
  payments.rollbackTransaction({ transactionId: waiting.transactionId })
  expect(readBasket().items.length).toBeGreaterThan(0)
})

it('places only one order for a basket that is paid in two checkouts at once', () => {
  const [slow, quick] = [atCheckout(), atCheckout()]
  const { transactionId } = slow.pay('accept')
  slow.settle(transactionId)
  quick.settle(quick.pay('accept').transactionId)
  expect(quick.submit()).toBeTruthy()

  expect(slow.submit).toThrow()
  payments.rollbackTransaction({ transactionId })
  expect(slow.readBasket).toThrow()
  expect(() => slow.pay('accept')).toThrow()
})

it.each([
  ['by-bike', /^By bike, with the next round$/],
  ['chosen-day', /^On a day of your choice: \w+day \d+ \w+$/],
])('names the delivery of an order that comes %s', (deliveryOption, text) => {
  const { request, checkoutId, pay, settle, submit, readBasket, history } = atCheckout()
  const option = checkoutSteps
    .deliveryOptions({ checkoutId }, request)
    .find(({ id }) => id === deliveryOption)
  const optionId = option?.subOptions[0]?.optionId
  checkoutSteps.selectDeliveryOption({ checkoutId, deliveryOption, optionId }, request)
  settle(pay('accept', 'card', `${readBasket().total}`).transactionId)
  submit()
  expect(history()[0]?.fulfillment.description).toMatch(text)
})

it("does not find another shopper's payment, card or order", () => {
  const { shopper, checkoutId, pay, history } = atCheckout()
  const stranger = requestOf(shoppers.current[1])
  const { transactionId } = pay('confirm')
  const [order] = history()
  const [card] = payments.paymentMethods(
    { amount: '1', includeSavedPaymentMethods: true },
    requestOf(shopper),
  ).storedPaymentMethods
  const attempts = [
    () => payments.confirmPayment({ transactionId, payload: { isConfirmed: true } }, stranger),
    () => payments.addPaymentInformation({ checkoutId, input: { transactionId } }, stranger),
    () => payments.submitCheckout({ checkoutId }, stranger),
    () => payments.removeCard({ cardId: card?.cardId ?? '' }, stranger),
    () => orders.order({ ochId: shopper?.ochId ?? '', orderId: order?.id ?? '' }, stranger),
  ]
  for (const attempt of attempts) expect(attempt).toThrow('was not found')
})

it.each([
  ['paid', 'COMPLETE', 'ordered'],
  ['unheard', undefined, 'ordered'],
  ['pending', undefined, 'used up'],
  ['declined', 'ERROR', 'open'],
  ['broken', undefined, 'open'],
])('handles a payment that ends as "%s" on the payment page', (ending, message, state) => {
  const { shopper, total, request, checkoutId, readBasket } = atCheckout()
  const headers = {
    'x-fhx-cid': checkoutId,
    'x-fhx-frontend-total': `${total}`,
    'x-fhx-mobile-token': shopper && idTokenFor(shopper, '', '').id_token,
  }
  const { body = '' } = paymentPage(requestOf(undefined, { headers }))
  const [, visit = ''] = /name="visit" value="([^"]+)"/.exec(body) ?? []
  const press = () =>
    paymentEnd(requestOf(undefined, { body: String(new URLSearchParams({ visit, ending, means: 'bank' })) }))

  expect(/tell\('(\w+)'/.exec(press().body ?? '')?.[1]).toBe(message)
  press()
  const { orderId } = checkoutSteps.checkout({ checkoutId }, request)
  const isOpen = state === 'open'
  expect([Boolean(orderId), isOpen]).toEqual([state === 'ordered', isOpen && readBasket().items.length > 0])
})

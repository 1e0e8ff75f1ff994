/*
 * Checks what the payment sheet's requests send to the backend and how they fail. A test fills the
 * cache with `load`, names the fake backend's answers, calls `makePayment` or `confirmPayment`,
 * and then looks at what was sent. The cache, the billing details and the amount on the sheet are
 * shared by the tests and set anew before each one. The journal of open payments is shared too but
 * is not reset there, so several tests close the payment of `c1` themselves.
 */
import { GetUserDataForPaymentsDocument } from '@/backend/documents/GetUserDataForPayments.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { WRITE_LIMIT } from '@/backend/timeLimit'
import { fakeBackend, type Answers } from '@/testing/fakeBackend'
import { aShopper } from '@/testing/records'
import { syncNoop } from '@/utils/noop'
import { closePayment, getOpenPayments } from '../paymentJournal'
import { endSheetAttempt, settleOpenPayment } from '../paymentOutcome'
import { confirmPayment, makePayment } from './paymentRequests'
import {
  GetBasketDataForPaymentDocument,
  GetCheckoutDataForPaymentDocument,
  type GetCheckoutDataForPaymentQuery,
} from './paymentRequests.generated'
import { showDropIn } from './showDropIn'

const addressOf = (addressLine1: string) => ({
  ...{ __typename: 'CheckoutAddress', addressLine1, addressLine2: null },
  ...{ postalCode: 'ZW1 1AA', city: 'Wrenford', country: 'GB', state: null },
})
/**
 * `toEqual` treats an undefined property as absent, so this expects the address to be sent without
 * its `__typename`.
 */
const sentAddress = (addressLine1: string) => ({
  ...addressOf(addressLine1),
  __typename: undefined,
})

const contact = { firstName: 'Ann', lastName: 'Lee' }
const store = {
  ...{ __typename: 'CheckoutStoreLocation', type: 'STORE', contact },
  storeDetails: { storeAddress: addressOf('3 Market Place') },
}

type Checkout = GetCheckoutDataForPaymentQuery['checkout']

/** Fills the cache as the checkout screens would have. */
function load({ location = store, total = 24.9 }: { location?: object | null; total?: number | null } = {}) {
  // The defaults above replace only undefined. A null location or total therefore reaches the
  // cache, and makes the payment fail before it is sent.
  const { cache } = graphqlClient
  const customer = { email: 'ann@example.com', customerId: '7' }
  cache.writeQuery({
    query: GetCheckoutDataForPaymentDocument,
    variables: { checkoutId: 'c1' },
    data: {
      checkout: { __typename: 'Checkout', id: 'c1', basketId: 'b1', customer, location } as Checkout,
    },
  })
  // The id must equal the `basketId` of the checkout above, because the payment code reads the
  // checkout first and finds the basket through it.
  cache.writeQuery({
    query: GetBasketDataForPaymentDocument,
    variables: { basketId: 'b1' },
    data: { nativeBasket: { id: 'b1', hasSubscription: true, total } },
  })
}

/** Each test begins with a sheet that shows the basket's usual total. */
function openSheet(amount = '24.9') {
  const ends = { onSuccess: syncNoop(), onPending: syncNoop(), onFailure: syncNoop(), onCancel: syncNoop() }
  const sheet = { checkoutId: 'c1', currency: 'GBP', isSubscription: false, allowSavedCards: false, ...ends }
  const paymentMethods = { clientKey: null, paymentMethods: [], storedPaymentMethods: [] }
  // `showDropIn` notes the amount before it shows the sheet, and `makePayment` compares the
  // basket's total with it as text: 24.9 becomes '24.9'.
  showDropIn({ ...sheet, paymentMethods, amount })
}

/**
 * This answer has neither an `action` nor a `transactionId`, so the journal notes no bank's
 * question and no id to roll back.
 */
const paid = { MakePayment: { body: { data: { makePayment: { status: 'AUTHORISED' } } } } }
const variablesOf = ({ sent }: ReturnType<typeof fakeBackend>) =>
  sent.map(({ body }) => (body as { variables: object }).variables)

afterEach(() => jest.useRealTimers())
beforeEach(() => {
  void graphqlClient.cache.reset()
  checkoutItemsVar({ billingAddress: null, billingContact: null })
  // The shown amount lives in a module variable. Without a new sheet, the amount of an earlier
  // test would still be compared.
  openSheet()
})

it('pays the total of the basket, and sends the addresses and contact of the checkout', async () => {
  load()
  // The third address line is not among the fields that the request picks, so it must be missing
  // from what is sent.
  checkoutItemsVar({
    billingAddress: { ...addressOf('1 High Street'), addressLine3: 'left out' },
    billingContact: null,
  })
  const backend = fakeBackend(paid)
  await makePayment({ method: { type: 'card' }, checkoutId: 'c1', shouldStorePaymentMethod: false })
  expect(variablesOf(backend)).toEqual([
    {
      method: { type: 'card' },
      amount: '24.9',
      checkoutId: 'c1',
      basketId: 'b1',
      shouldStorePaymentMethod: true, // the basket holds a subscription
      customer: {
        deliveryAddress: sentAddress('3 Market Place'),
        billingAddress: sentAddress('1 High Street'),
        shopperName: contact,
        shopperReference: '7',
        email: 'ann@example.com',
      },
    },
  ])
})

it('stores a card for the signed-in shopper when nothing is bought', async () => {
  const { id, firstName, lastName, email } = aShopper()
  graphqlClient.cache.writeQuery({
    query: GetUserDataForPaymentsDocument,
    data: { userData: { ...aShopper(), mobileNumber: null } },
  })
  const backend = fakeBackend(paid)
  // The empty checkout id selects the path that only saves a card. It reads the user instead of
  // the basket, and stores the card despite the `false` here.
  await makePayment({ method: {}, checkoutId: '', shouldStorePaymentMethod: false })
  expect(variablesOf(backend)).toEqual([
    {
      method: {},
      amount: '0',
      shouldStorePaymentMethod: true,
      customer: { shopperName: { firstName, lastName }, shopperReference: id, email },
    },
  ])
})

// Only the first row has no checkout id, so it alone looks for a user. A checkout that was never
// loaded gives the same message as one without an address, because both leave the location empty.
it.each([
  ['nobody is signed in', () => undefined, '', 'No session available'],
  ['the checkout was never loaded', () => undefined, 'c1', 'No delivery information is available'],
  ['no address is chosen', () => load({ location: null }), 'c1', 'No delivery information is available'],
  ['the basket has no total', () => load({ total: null }), 'c1', 'No basket information is available'],
])('sends no payment while %s', async (_, prepare, checkoutId, message) => {
  prepare()
  const { sent } = fakeBackend(paid)
  await expect(makePayment({ method: {}, checkoutId })).rejects.toThrow(message)
  expect(sent).toEqual([])
})

it.each([
  [{ errors: [{ message: 'Refused' }, { message: 'Also this' }] }, 'Refused'],
  [{ data: { makePayment: null } }, 'Unexpectedly received an empty response when making a payment'],
])('fails with one message when the payment is refused or the answer is empty', async (body, message) => {
  load()
  fakeBackend({ MakePayment: { body } })
  // An Error object makes `toThrow` compare the whole message, where a string would match a part
  // of it. So 'Also this' may not appear beside 'Refused'.
  await expect(makePayment({ method: {}, checkoutId: 'c1' })).rejects.toThrow(new Error(message))
})

describe("after the bank's question", () => {
  // Without an order id the checkout counts as not ordered, which is the one result that lets a
  // confirmation be sent.
  const noOrder = { body: { data: { checkout: { id: 'c1', orderId: null, customer: null } } } }
  const refused = { body: { errors: [{ message: 'Refused', extensions: { code: 409 } }] } }
  const lost = () => Promise.reject(new Error('The line was cut'))

  // Nothing has been authorised until the bank has the answer, so the payment service refuses to roll that back.
  it.each<[string, Answers, boolean]>([
    ['was refused', { GetCheckoutOrderDetails: noOrder, ConfirmPayment: refused }, true],
    ['got lost', { GetCheckoutOrderDetails: noOrder, ConfirmPayment: lost }, true],
    ['could not be sent', { GetCheckoutOrderDetails: lost }, false],
  ])(
    'lets the shopper pay again at once only if their answer did not leave: it %s',
    async (_, answers, isSent) => {
      load()
      // The rollback fails in each row, so the payment cannot simply be given back. What decides
      // is the journal: it says 'question' after `makePayment`, and turns to 'unclear' once the
      // confirmation is sent.
      const { sentTo } = fakeBackend({
        MakePayment: { body: { data: { makePayment: { transactionId: 't', action: { type: 'confirm' } } } } },
        RollbackTransaction: { status: 502 },
        ...answers,
      })
      await makePayment({ method: {}, checkoutId: 'c1' })
      // The clock is faked only now, after the payment has been made. The three functions named
      // here stay real, so work queued with them goes on while the clock stands still.
      jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] })
      const confirmation = confirmPayment({ transactionId: 't', paymentId: 'p', payload: {} })
      // The expectation is attached before the clock moves. Otherwise the rejection could come
      // while nothing handles it.
      const failure = expect(confirmation).rejects.toThrow()
      // A failed read is repeated until one `WRITE_LIMIT` has passed, so twice that time outlasts
      // the loop.
      await jest.advanceTimersByTimeAsync(2 * WRITE_LIMIT)
      await failure
      expect(sentTo('ConfirmPayment')).toHaveLength(isSent ? 1 : 0)
      const mayPayAgain = await endSheetAttempt('c1')
      expect(mayPayAgain).toBe(!isSent)
      closePayment('c1')
    },
  )

  it("sends the shopper's answer once the line is back", async () => {
    load()
    let isOnline = false
    const { sentTo } = fakeBackend({
      MakePayment: { body: { data: { makePayment: { transactionId: 't', action: { type: 'confirm' } } } } },
      GetCheckoutOrderDetails: () => (isOnline ? noOrder : lost()),
      ConfirmPayment: { body: { data: { confirmPayment: { transactionId: 't', status: 'AUTHORISED' } } } },
    })
    await makePayment({ method: {}, checkoutId: 'c1' })
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] })
    const confirmation = confirmPayment({ transactionId: 't', paymentId: 'p', payload: {} })
    // The reads are repeated about once a second in this time. It must stay below `WRITE_LIMIT`,
    // or the loop would end before the line is back.
    await jest.advanceTimersByTimeAsync(20_000)
    expect(sentTo('ConfirmPayment')).toEqual([])
    isOnline = true
    await jest.advanceTimersByTimeAsync(5000)
    expect(await confirmation).toMatchObject({ status: 'AUTHORISED' })
    closePayment('c1')
  })

  it("begins no other payment while the shopper's answer is under way, and drops it if the sheet gives up first", async () => {
    load()
    let answerNow = () => {}
    const held = new Promise<void>((resolve) => (answerNow = resolve))
    const backend = fakeBackend({
      MakePayment: { body: { data: { makePayment: { transactionId: 't', action: { type: 'confirm' } } } } },
      // The current request is already counted, so the first read waits for `answerNow` and later
      // ones are answered at once.
      GetCheckoutOrderDetails: () =>
        backend.sentTo('GetCheckoutOrderDetails').length > 1 ? noOrder : held.then(() => noOrder),
      RollbackTransaction: { status: 502 },
    })
    await makePayment({ method: {}, checkoutId: 'c1' })
    const confirmation = confirmPayment({ transactionId: 't', paymentId: 'p', payload: {} })
    const mayPayAgain = jest.fn()
    const settling = getOpenPayments().map((payment) => settleOpenPayment(payment).then(mayPayAgain))
    // The clock is real in this test. The short wait gives `settleOpenPayment` the chance to
    // finish too early, which the next line rules out.
    await new Promise((resolve) => setTimeout(resolve, 50))
    expect(mayPayAgain).not.toHaveBeenCalled()
    // The attempt must end before the held read is answered. The answer says that there is no
    // order, so the confirmation would otherwise be sent.
    await endSheetAttempt('c1')
    answerNow()
    await expect(confirmation).rejects.toThrow('given up')
    await Promise.all(settling)
    expect(mayPayAgain).toHaveBeenCalled()
    expect(backend.sentTo('ConfirmPayment')).toEqual([])
  })
})

it('gives a payment back whose answer comes after its time limit, though another has been made by then', async () => {
  load()
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] })
  const answerOf = (transactionId: string) => ({ body: { data: { makePayment: { transactionId } } } })
  // This timer must be set after the clock is faked. The answer comes 10 seconds after
  // `makePayment` has given up, and so within the 20 seconds that pass after the second payment.
  const late = new Promise((resolve) => setTimeout(resolve, WRITE_LIMIT + 10_000)).then(() => answerOf('t1'))
  const backend = fakeBackend({
    MakePayment: () => (backend.sentTo('MakePayment').length > 1 ? answerOf('t2') : late),
    RollbackTransaction: { body: { data: { rollbackTransaction: { transactionId: 't1' } } } },
  })
  const failure = expect(makePayment({ method: {}, checkoutId: 'c1' })).rejects.toThrow('No answer')
  await jest.advanceTimersByTimeAsync(WRITE_LIMIT)
  await failure
  expect(await endSheetAttempt('c1')).toBe(true)
  await makePayment({ method: {}, checkoutId: 'c1' })
  await jest.advanceTimersByTimeAsync(20_000)
  // Only the late payment is rolled back. The journal holds 't2' by then, so the id has to come
  // from the late answer itself.
  expect(backend.variablesOf('RollbackTransaction')).toEqual([{ transactionId: 't1' }])
  expect(getOpenPayments()).toMatchObject([{ transactionId: 't2' }])
  closePayment('c1')
})

it('refuses to pay another amount than the payment sheet shows', async () => {
  load({ total: 27.5 })
  const { sent } = fakeBackend(paid)
  // The basket costs 27.5 but the sheet shows '24.9', so the first attempt stops before sending.
  // The one request counted below belongs to the second sheet.
  openSheet('24.9')
  await expect(makePayment({ method: {}, checkoutId: 'c1' })).rejects.toThrow('The total has changed')
  openSheet('27.5')
  await makePayment({ method: {}, checkoutId: 'c1' })
  expect(sent).toHaveLength(1)
})

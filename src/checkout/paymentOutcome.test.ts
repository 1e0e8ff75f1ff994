import { fakeBackend, type Answers } from '@/testing/fakeBackend'
import { CompleteCheckoutErrorCode } from './completeCheckoutErrorCode'
import {
  settlePagePayment,
  settleSheetPayment,
  rollBackHeldPayment,
  type Outcome,
  type PageEnd,
} from './paymentOutcome'

const { PAYMENT_FAILED, PAYMENT_TIMEOUT, SUBMIT_CHECKOUT_FAILED } = CompleteCheckoutErrorCode
const ordered: Outcome = { is: 'ordered', orderId: 'order-1' }
const pending: Outcome = { is: 'pending' }
const failed = (error?: CompleteCheckoutErrorCode): Outcome => ({ is: 'failed', error })

const data = (answer: object) => ({ body: { data: answer } })
const refused = { body: { errors: [{ message: 'No' }] } }
const lost = () => Promise.reject(new Error('The line was cut'))

const taken = data({ addPaymentInformation: { id: 'c', orderId: null, paymentInformation: null } })
const placed = data({ submitCheckout: { id: 'c', orderId: 'order-1' } })
const unnumbered = data({ submitCheckout: { id: 'c', orderId: null } })
const order = (orderId: string | null) => data({ checkout: { id: 'c', orderId, customer: null } })
const rolledBack = data({ rollbackTransaction: { transactionId: 't' } })

const details = { transactionId: 't', paymentReference: 'r', paymentDetails: { paymentMethod: 'card' } }

type Heard = {
  SubmitPaymentDetails?: Answers[string]
  SubmitCheckout?: Answers[string]
  order?: Answers[string]
}

/** Runs `outcome` against a backend with the given responses, and returns its result and the operations sent. */
async function settle<T>(outcome: () => Promise<T>, { order: found = lost, ...answers }: Heard = {}) {
  const { sent } = fakeBackend({
    SubmitPaymentDetails: taken,
    ...answers,
    GetCheckoutOrderDetails: found,
    RollbackTransaction: rolledBack,
  })
  const result = outcome()
  await jest.advanceTimersByTimeAsync(40_000)
  const asked = sent.map(({ name }) => name).filter((name) => !name.startsWith('/reports/'))
  return { outcome: await result, asked, isGivenBack: asked.includes('RollbackTransaction') }
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }))
afterEach(() => jest.useRealTimers())

it.each<[string, Heard, Outcome, 'given back' | 'kept']>([
  ['the order is placed', { SubmitCheckout: placed }, ordered, 'kept'],
  ['its details are refused', { SubmitPaymentDetails: refused }, failed(PAYMENT_FAILED), 'given back'],
  ['its details are lost', { SubmitPaymentDetails: lost }, failed(PAYMENT_FAILED), 'given back'],
  ['the order is refused', { SubmitCheckout: refused }, failed(SUBMIT_CHECKOUT_FAILED), 'given back'],
  [
    'the answer is lost, but not the order',
    { SubmitCheckout: lost, order: order('order-1') },
    ordered,
    'kept',
  ],
  [
    'the answer is empty, and there is no order',
    { SubmitCheckout: data({ submitCheckout: null }), order: order(null) },
    failed(SUBMIT_CHECKOUT_FAILED),
    'given back',
  ],
  [
    'the order gets its number later',
    { SubmitCheckout: unnumbered, order: order('order-1') },
    ordered,
    'kept',
  ],
  ['the order gets no number', { SubmitCheckout: unnumbered, order: order(null) }, pending, 'kept'],
  ['nobody can tell', { SubmitCheckout: lost }, failed(SUBMIT_CHECKOUT_FAILED), 'kept'],
])('after the payment sheet has been paid in, when %s', async (_, answers, outcome, payment) => {
  const end = await settle(() => settleSheetPayment('c', details, { isPending: false }), answers)
  expect(end.outcome).toEqual(outcome)
  expect(end.isGivenBack).toBe(payment === 'given back')
})

it('waits for the bank only when the backend knows of the payment', async () => {
  const wait = () => settleSheetPayment('c', details, { isPending: true })
  expect(await settle(wait)).toEqual({
    outcome: pending,
    asked: ['SubmitPaymentDetails'],
    isGivenBack: false,
  })
  expect(await settle(wait, { SubmitPaymentDetails: lost })).toMatchObject({
    outcome: failed(PAYMENT_FAILED),
    isGivenBack: true,
  })
})

it('remembers a payment that nobody could tell about, or that could not be given back', async () => {
  const pay = () => settleSheetPayment('held', details, { isPending: false })
  await settle(pay, { SubmitCheckout: lost })
  const next = await settle(() => rollBackHeldPayment('held'))
  expect(next).toMatchObject({ outcome: true, asked: ['RollbackTransaction'] })
  expect((await settle(() => rollBackHeldPayment('held'))).asked).toEqual([])

  fakeBackend({ SubmitPaymentDetails: refused })
  const outcome = pay()
  await jest.advanceTimersByTimeAsync(1000)
  expect(await outcome).toEqual(failed(PAYMENT_FAILED))
  expect((await settle(() => rollBackHeldPayment('held'))).asked).toEqual(['RollbackTransaction'])
})

it.each([
  ['an order has come of it', 'order-1', false],
  ['it is gone', null, true],
])(
  'knows whether a payment that the backend does not give back may be followed by another: %s',
  async (_, id, isFree) => {
    const checkoutId = `refused ${id}`
    fakeBackend({
      SubmitPaymentDetails: refused,
      RollbackTransaction: refused,
      GetCheckoutOrderDetails: order(id),
    })
    await settleSheetPayment(checkoutId, details, { isPending: false })
    const isGivenBack = rollBackHeldPayment(checkoutId)
    await jest.advanceTimersByTimeAsync(1000)
    expect(await isGivenBack).toBe(isFree)
  },
)

const none = order(null)
const found = order('order-1')
it.each<[PageEnd, 'ready' | 'loading', Answers[string], Outcome, number]>([
  ['paid', 'ready', found, ordered, 1],
  ['paid', 'ready', none, pending, 4],
  ['paid', 'loading', lost, pending, 4],
  ['pending', 'ready', found, pending, 0],
  ['refused', 'ready', found, failed(PAYMENT_FAILED), 0],
  ['late', 'loading', found, failed(PAYMENT_TIMEOUT), 0],
  ['unclear', 'loading', found, failed(PAYMENT_FAILED), 0],
  ['unclear', 'ready', found, ordered, 1],
  ['unclear', 'ready', none, failed(PAYMENT_FAILED), 1],
  ['cancelled', 'ready', found, ordered, 1],
  ['cancelled', 'ready', none, failed(), 1],
  ['cancelled', 'loading', found, failed(), 0],
])('after a payment page has ended as %s while %s', async (end, state, answer, outcome, questions) => {
  const wasReady = state === 'ready'
  const { outcome: result, asked } = await settle(() => settlePagePayment('c', end, { wasReady }), {
    order: answer,
  })
  expect(result).toEqual(outcome)
  if (answer !== lost) expect(asked).toHaveLength(questions)
})

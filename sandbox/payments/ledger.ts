import { randomInt, randomUUID } from 'node:crypto'
import { GraphQLError } from 'graphql'
import { recordOf } from '../baskets/record'
import { spendCoupons, type Basket, type Checkout } from '../baskets/state'
import { notFound, refused } from '../core/refusals'
import { seeded } from '../core/seeded'
import { placeOrder } from '../orders/history'
import type { Shopper } from '../users/shoppers'
import type { Site } from '../regions/sites'
import { keepCard, type Means } from './means'

const statuses = {
  accept: 'AUTHORISED',
  confirm: 'ACTION_REQUIRED',
  wait: 'PENDING',
  refuse: 'REFUSED',
} as const

/** A tester can choose any of these answers from the bank. */
export type Outcome = keyof typeof statuses | 'fail'

type Opened = { checkout: Checkout; basket: Basket }

type Wish = {
  means: Means
  amount: number
  /** Whether the card is saved for next time. */
  keepsCard: boolean
  shopper?: Shopper
  /** This is missing when a card is only being saved. */
  opened?: Opened
}

export type Payment = Wish & {
  transactionId: string
  paymentId: string
  status: (typeof statuses)[keyof typeof statuses] | 'CANCELLED'
}

/** The payments are keyed by transaction id. */
const payments = seeded(() => new Map<string, Payment>())

function enter(payment: Payment) {
  const { shopper, means, keepsCard, status } = payment
  if (shopper && keepsCard && status === 'AUTHORISED') keepCard(shopper, means)
  return payment
}

/** The time for the chosen day may run out before the shopper pays, or while the bank asks for a confirmation. */
function refuseIfLate({ delivery }: Basket): void {
  const { lastOrder } = delivery ?? {}
  if (lastOrder && new Date(lastOrder) <= new Date()) throw refused('It is too late for the chosen day.')
}

/** Takes every payment, like a real payment service: nobody but the app keeps a shopper from paying twice. */
export function pay(wish: Wish, outcome: Outcome, site: Site): Payment {
  const { amount, opened } = wish
  if (opened?.basket.isUsedUp) throw refused('The basket is ordered already.')
  if (opened && amount !== recordOf(opened.basket, site).total)
    throw refused('The basket costs something else by now.')
  if (opened) refuseIfLate(opened.basket)
  if (outcome === 'fail') throw new GraphQLError('The payment service does not answer.')
  const payment = {
    ...wish,
    transactionId: randomUUID(),
    paymentId: `${randomInt(1e9, 1e10)}`,
    status: statuses[outcome],
  }
  payments.current.set(payment.transactionId, payment)
  return enter(payment)
}

/** Continues a payment for which the bank has asked the shopper to confirm. */
export function confirm(transactionId: string, isConfirmed: boolean, shopper?: Shopper): Payment {
  const payment = payments.current.get(transactionId)
  if (!payment || payment.shopper !== shopper) throw notFound('The payment')
  if (payment.status !== 'ACTION_REQUIRED') return payment
  payment.status = isConfirmed ? 'AUTHORISED' : 'REFUSED'
  return enter(payment)
}

/** Rolls back a payment that was authorised and has no order. The id is enough, as the shopper may have signed out meanwhile. */
export function giveBack(transactionId: string): void {
  const payment = payments.current.get(transactionId)
  if (!payment) throw notFound('The payment')
  // Payment services answer like this when there is no authorisation that could be taken back.
  if (payment.status === 'ACTION_REQUIRED' || payment.status === 'REFUSED')
    throw new GraphQLError('The payment service refuses.', {
      extensions: { code: 'DOWNSTREAM_SERVICE_ERROR' },
    })
  const { checkout, basket } = payment.opened ?? {}
  const isUsed = checkout?.payment === payment
  if (isUsed && checkout.orderId) throw refused('There is an order for this payment.')
  // Another checkout of the same basket may have used it up.
  if (isUsed && basket && payment.status === 'PENDING') basket.isUsedUp = false
  if (isUsed) {
    checkout.payment = undefined
    checkout.paymentInformation = null
  }
  payment.status = 'CANCELLED'
}

/** Chooses the payment for the checkout's order. While it is pending, the basket cannot be paid again. */
export function settle({ checkout, basket }: Opened, transactionId: string, information: object): void {
  const payment = payments.current.get(transactionId)
  const stands = payment?.status === 'AUTHORISED' || payment?.status === 'PENDING'
  if (!stands || payment.opened?.checkout !== checkout) throw notFound('The payment')
  if (basket.isUsedUp && checkout.payment !== payment) throw refused('The basket is ordered already.')
  checkout.payment = payment
  checkout.paymentInformation = information
  if (payment.status === 'PENDING') basket.isUsedUp = true
}

/** Places the order, once, however often that is asked for. */
export function complete({ checkout, basket }: Opened, site: Site): void {
  const { payment, paymentInformation, orderId } = checkout
  if (orderId) return
  if (payment?.status !== 'AUTHORISED' || !paymentInformation) throw refused('It is not paid yet.')
  if (basket.isUsedUp) throw refused('The basket is ordered already.')
  if (payment.means.type === 'card-without-order') throw refused('The order cannot be taken.')
  const { total, items, oclCard } = recordOf(basket, site)
  if (total !== payment.amount) throw refused('The basket costs something else by now.')
  if (items.some(({ isAvailable }) => !isAvailable)) throw refused('Something is sold out.')
  refuseIfLate(basket)
  checkout.orderId = placeOrder(basket, checkout.location)
  basket.isUsedUp = true
  if (oclCard)
    spendCoupons(
      oclCard.cardNumber,
      oclCard.coupons.map(({ couponNumber }) => couponNumber),
    )
}

/** Lists the payments that stand, each with its order if there is one. */
export const standingPayments = () =>
  [...payments.current.values()]
    .filter(({ status, opened }) => opened && (status === 'AUTHORISED' || status === 'PENDING'))
    .map((payment) => ({
      transactionId: payment.transactionId,
      amount: payment.amount,
      orderId: payment.opened?.checkout.payment === payment ? payment.opened.checkout.orderId : undefined,
    }))

import { randomInt, randomUUID } from 'node:crypto'
import { GraphQLError } from 'graphql'
import { recordOf } from '../basket/record'
import type { Basket, Checkout } from '../basket/state'
import { notFound } from '../core/refusals'
import { seeded } from '../core/seeded'
import { placeOrder } from '../orders/history'
import type { Shopper } from '../shoppers'
import type { Site } from '../sites'
import { keepCard, type Means } from './means'

const statuses = {
  accept: 'AUTHORISED',
  confirm: 'ACTION_REQUIRED',
  wait: 'PENDING',
  refuse: 'REFUSED',
} as const

/** What a person who pays can have the bank do. */
export type Outcome = keyof typeof statuses | 'fail'

type Opened = { checkout: Checkout; basket: Basket }

type Wish = {
  means: Means
  amount: number
  /** Puts the card by for the next time. */
  keepsCard: boolean
  shopper?: Shopper
  /** None when a card is only put by. */
  opened?: Opened
}

export type Payment = Wish & {
  transactionId: string
  paymentId: string
  status: (typeof statuses)[keyof typeof statuses]
}

/** By transaction id. */
const payments = seeded(() => new Map<string, Payment>())

/** A checkout holds what is paid, or has the bank's word for it; others may be tried again. */
function enter(payment: Payment) {
  const { opened, shopper, means, keepsCard, status } = payment
  const isPaid = status === 'AUTHORISED'
  if (opened && (isPaid || status === 'PENDING')) opened.checkout.payment = payment
  if (shopper && keepsCard && isPaid) keepCard(shopper, means)
  return payment
}

/** Of a checkout that is paid the payment that it has: who did not hear of it and pays again loses nothing. */
export function pay(wish: Wish, outcome: Outcome, site: Site): Payment {
  const { amount, opened } = wish
  const held = opened?.checkout.payment
  if (held) return held
  if (opened?.basket.isUsedUp) throw new GraphQLError('The basket is ordered already.')
  if (opened && amount !== recordOf(opened.basket, site).total)
    throw new GraphQLError('The basket costs something else by now.')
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

/** Goes on with a payment for which the bank has asked the shopper. */
export function confirm(transactionId: string, isConfirmed: boolean, shopper?: Shopper): Payment {
  const payment = payments.current.get(transactionId)
  if (!payment || payment.shopper !== shopper) throw notFound('The payment')
  if (payment.status !== 'ACTION_REQUIRED') return payment
  payment.status = isConfirmed ? 'AUTHORISED' : 'REFUSED'
  return enter(payment)
}

/** Whoever knows its id may: a sign-out may have come between. What an order was placed for stays paid. */
export function giveBack(transactionId: string): void {
  const payment = payments.current.get(transactionId)
  if (!payment) throw notFound('The payment')
  const { checkout, basket } = payment.opened ?? {}
  if (!checkout || !basket || checkout.payment !== payment) return
  if (checkout.orderId) throw new GraphQLError('There is an order for this payment.')
  // Another checkout of the same basket may have used it up.
  if (payment.status === 'PENDING' && checkout.paymentInformation) basket.isUsedUp = false
  checkout.payment = undefined
  checkout.paymentInformation = null
}

/** The payment's details come to the checkout. While the bank takes its time nobody may pay the basket once more. */
export function settle({ checkout, basket }: Opened, transactionId: string, information: object): void {
  if (checkout.payment?.transactionId !== transactionId) throw notFound('The payment')
  if (basket.isUsedUp && !checkout.paymentInformation)
    throw new GraphQLError('The basket is ordered already.')
  checkout.paymentInformation = information
  if (checkout.payment.status === 'PENDING') basket.isUsedUp = true
}

/** Places the order, once, however often that is asked for. */
export function complete({ checkout, basket }: Opened, site: Site): void {
  const { payment, paymentInformation, orderId } = checkout
  if (orderId) return
  if (payment?.status !== 'AUTHORISED' || !paymentInformation) throw new GraphQLError('It is not paid yet.')
  if (basket.isUsedUp) throw new GraphQLError('The basket is ordered already.')
  if (payment.means.type === 'card-without-order') throw new GraphQLError('The order cannot be taken.')
  const { total, items } = recordOf(basket, site)
  if (total !== payment.amount) throw new GraphQLError('The basket costs something else by now.')
  if (items.some(({ isAvailable }) => !isAvailable)) throw new GraphQLError('Something is sold out.')
  checkout.orderId = placeOrder(basket, checkout.location)
  basket.isUsedUp = true
}

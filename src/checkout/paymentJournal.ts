import { syncStore } from '@/platform/syncStore'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { logError } from '@/utils/log'
import { getUserData } from '@/utils/storedUser'

// Lists the payments whose outcome is open: from just before money can move until it is known whether there is an order,
// or the payment has been given back. The list survives a restart, because phones end an app that waits behind the
// bank's. It holds ids only.

export type OpenPayment = {
  checkoutId: string
  basketId: string
  /** Whose payment it is, and in which country. Nobody else may see its order. */
  owner: string
  startedAt: number
  /** Is missing until the payment service has answered, and for a payment page, which keeps it to itself. */
  transactionId?: string
  /**
   * What is known of it. Without a state nobody is known to have paid yet or, if there is a `transactionId`, the payment
   * service has taken the payment and the order is still to come.
   * - unclear: the shopper may have paid although nobody has said so. The payment service's answer is due or lost, or
   *   the payment page has gone somewhere, as it does when its form is sent.
   * - question: the bank wants something from the shopper first, so nothing has been authorised yet.
   * - pending: the payment sheet says that the bank has not decided yet, but the backend has not confirmed that it knows of
   *   the payment. The basket is used up, and comes back if the payment is given back.
   * - refused: it was pending, but the backend has refused it, so no order can follow. The basket is still used up, and
   *   comes back once the payment has been given back.
   * - accepted: the backend knows of the payment, or the payment page has reported it. An order will follow, so the payment
   *   is never given back, and its shopper is told that it is pending.
   * - returning: it has no order and keeps nobody from paying any more. Only its rollback is still tried.
   */
  state?: 'unclear' | 'question' | 'pending' | 'refused' | 'accepted' | 'returning'
  /** Its attempt has ended without an outcome, so it can be settled at any time. */
  isLeft?: boolean
  /** How often it was to be settled and could not be given back, whether or not its shopper was waiting to pay. */
  delays?: number
}

const STORE_ID = 'PAYMENTS_STORAGE_ID'
const KEY = 'OPEN_PAYMENTS'
/** An authorisation without an order lapses at the bank after some days. */
const LAPSES_AFTER = 3 * 24 * 3600 * 1000

const isPayment = (entry: unknown): entry is OpenPayment => {
  const { checkoutId, basketId, owner } = (entry ?? {}) as Partial<Record<string, unknown>>
  return [checkoutId, basketId, owner].every((id) => typeof id === 'string')
}

// The device's clock may have been set back meanwhile.
const stands = ({ startedAt }: OpenPayment) => Math.abs(Date.now() - Number(startedAt)) < LAPSES_AFTER

function load(): OpenPayment[] {
  try {
    const stored: unknown = JSON.parse(syncStore(STORE_ID).getString(KEY) ?? '[]')
    const payments = Array.isArray(stored) ? stored.filter(isPayment) : []
    return payments.map((payment) => ({ ...payment, isLeft: true }))
  } catch {
    return []
  }
}

/** The newest payment comes last. Phones keep an app alive for days, so payments lapse here too. */
let payments: OpenPayment[] | undefined
const all = () => (payments = (payments ?? load()).filter(stands))

/** Holds the ids of the checkouts whose order or pending payment has been shown. */
const concluded = new Set<string>()

function store(next: OpenPayment[]): void {
  payments = next
  try {
    if (next.length) syncStore(STORE_ID).set(KEY, JSON.stringify(next))
    else syncStore(STORE_ID).remove(KEY)
  } catch (failure) {
    // The device may be full. Until a restart the list in memory does.
    logError({ scope: 'Checkout', message: 'Storing the open payments failed', error: failure })
  }
}

const currentOwner = () => `${sharedRegionConfig.siteId} ${getUserData()?.id ?? 'guest'}`

export const isOwnPayment = ({ owner }: OpenPayment): boolean => owner === currentOwner()

/** Returns the latest payment for a checkout, unless only its rollback is still due. */
export const getOpenPayment = (checkoutId: string): OpenPayment | undefined =>
  all().findLast((payment) => payment.checkoutId === checkoutId && payment.state !== 'returning')

/**
 * Returns the current shopper's payments that may have led to an order. The newest comes first, because the same basket
 * may have been paid in a second checkout after a restart. That order has used the basket up, which would make the payment
 * of the first checkout look pending.
 */
export const getOpenPayments = (): OpenPayment[] =>
  all()
    .filter((payment) => isOwnPayment(payment) && payment.state !== 'returning')
    .reverse()

/** Returns the current shopper's payments of which only the rollback is still due. */
export const getReturningPayments = (): OpenPayment[] =>
  all().filter((payment) => isOwnPayment(payment) && payment.state === 'returning')

export const hasLeftPayments = (): boolean => all().some((payment) => isOwnPayment(payment) && payment.isLeft)

/** Whether a basket that is gone may come back. Giving back a payment that waits for the bank restores it. */
export const mayBasketReturn = (basketId: string | null): boolean =>
  all().some((one) => one.basketId === basketId && (one.state === 'pending' || one.state === 'refused'))

/** Opens a payment. Call this before money can move. */
export const openPayment = (checkoutId: string, basketId: string): void =>
  // An earlier payment page for the same checkout may have been left, and stays in the list for its late order.
  store([...all(), { checkoutId, basketId, owner: currentOwner(), startedAt: Date.now() }])

/** Adds what has become known of a checkout's latest payment. */
export function notePayment(
  checkoutId: string,
  news: Partial<Omit<OpenPayment, 'checkoutId' | 'basketId' | 'owner' | 'startedAt'>>,
): void {
  const payment = getOpenPayment(checkoutId)
  if (payment) store(all().map((one) => (one === payment ? { ...payment, ...news } : one)))
}

/**
 * Keeps a payment page's payment listed after the page was left. One for each checkout is enough for a late order: the
 * one that is known to have gone somewhere, if the shopper has opened the page again and only looked at it.
 */
export function leavePage(checkoutId: string): void {
  const isHere = (one: OpenPayment) => one.checkoutId === checkoutId && one.state !== 'returning'
  const payment = all().findLast((one) => isHere(one) && one.state) ?? getOpenPayment(checkoutId)
  const others = all().filter((one) => !isHere(one))
  if (payment) store([...others, { ...payment, isLeft: true }])
}

/** Removes a checkout's latest payment, which has no order and needs no more attention. */
export function closePayment(checkoutId: string): void {
  const payment = getOpenPayment(checkoutId)
  if (payment) store(all().filter((one) => one !== payment))
}

/** Lists a payment of which only the rollback is due, in place of what is still known of it. */
export function returnPayment(payment: OpenPayment): void {
  const { checkoutId, startedAt } = payment
  const others = all().filter((one) => one.checkoutId !== checkoutId || one.startedAt !== startedAt)
  store([...others, { ...payment, state: 'returning', isLeft: true }])
}

/** Removes a payment whose rollback was still due. */
export const forgetReturned = (transactionId?: string): void =>
  store(all().filter((payment) => payment.state !== 'returning' || payment.transactionId !== transactionId))

export const isConcluded = (checkoutId: string): boolean => concluded.has(checkoutId)

/** Closes a payment whose order or pending payment is about to be shown. */
export function concludeCheckout(checkoutId: string, basketId: string): void {
  closePayment(checkoutId)
  // An earlier payment page for this basket can lead to nothing any more.
  store(all().filter((payment) => payment.transactionId || payment.basketId !== basketId))
  concluded.add(checkoutId)
}

import { syncStore } from '@/platform/syncStore'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { logError } from '@/utils/log'
import { getUserData } from '@/utils/storedUser'

// Lists the payments whose outcome is open: from just before money can move until it is known whether there is an order,
// or the payment has been given back. An open payment keeps its shopper from paying again, and its basket from being
// given up. The list survives a restart, because phones end an app that waits behind the bank's. It holds ids only.

export type OpenPayment = {
  checkoutId: string
  basketId: string
  /** Whose payment it is, and in which country. Nobody else may see its order. */
  owner: string
  startedAt: number
  /** Is missing until the payment service has answered, and for a payment page, which keeps it to itself. */
  transactionId?: string
  /** The shopper may have paid although the payment service has not said so: its answer is due, lost or a question. */
  isUnclear?: boolean
  /** It is known to be paid, or to wait for the bank. Without an order it is pending, and is not given back. */
  isAccepted?: boolean
  /** Its attempt has ended without an outcome, so it can be settled at any time. */
  isLeft?: boolean
}

const STORE_ID = 'PAYMENTS_STORAGE_ID'
const KEY = 'OPEN_PAYMENTS'
/** An authorisation without an order lapses at the bank after some days. Until then it keeps its shopper from paying. */
const LAPSES_AFTER = 3 * 24 * 3600 * 1000

const isPayment = (entry: unknown): entry is OpenPayment => {
  const { checkoutId, basketId, owner, startedAt } = (entry ?? {}) as Partial<Record<string, unknown>>
  const hasIds = [checkoutId, basketId, owner].every((id) => typeof id === 'string')
  // The device's clock may have been set back meanwhile.
  return hasIds && Math.abs(Date.now() - Number(startedAt)) < LAPSES_AFTER
}

function load(): Map<string, OpenPayment> {
  try {
    const stored: unknown = JSON.parse(syncStore(STORE_ID).getString(KEY) ?? '[]')
    const payments = Array.isArray(stored) ? stored.filter(isPayment) : []
    return new Map(payments.map((payment) => [payment.checkoutId, { ...payment, isLeft: true }]))
  } catch {
    return new Map()
  }
}

/** The open payments by checkout id. A checkout has one at a time. */
let payments: Map<string, OpenPayment> | undefined
const all = () => (payments ??= load())

/** Holds the ids of the checkouts whose order or pending payment has been shown. */
const concluded = new Set<string>()

function store(): void {
  try {
    if (all().size) syncStore(STORE_ID).set(KEY, JSON.stringify([...all().values()]))
    else syncStore(STORE_ID).remove(KEY)
  } catch (failure) {
    // The device may be full. Until a restart the list in memory does.
    logError({ scope: 'Checkout', message: 'Storing the open payments failed', error: failure })
  }
}

const currentOwner = () => `${sharedRegionConfig.siteId} ${getUserData()?.id ?? 'guest'}`

export const getOpenPayment = (checkoutId: string): OpenPayment | undefined => all().get(checkoutId)

/** Returns the current shopper's open payments. */
export const getOpenPayments = (): OpenPayment[] =>
  [...all().values()].filter(({ owner }) => owner === currentOwner())

/**
 * Whether a basket that is gone may come back. A payment that waits for the bank uses its basket up, and giving the
 * payment back restores it. A payment page that was left has nothing to give back, as its payment's id is not known.
 */
export const mayBasketReturn = (basketId: string | null): boolean =>
  [...all().values()].some(
    (payment) => payment.basketId === basketId && (!payment.isLeft || Boolean(payment.transactionId)),
  )

/** Opens a payment. Call this before money can move. */
export function openPayment(checkoutId: string, basketId: string): void {
  all().set(checkoutId, { checkoutId, basketId, owner: currentOwner(), startedAt: Date.now() })
  store()
}

/** Adds what has become known of an open payment. */
export function notePayment(
  checkoutId: string,
  news: Partial<Pick<OpenPayment, 'transactionId' | 'isUnclear' | 'isAccepted' | 'isLeft'>>,
): void {
  const payment = all().get(checkoutId)
  if (!payment) return
  all().set(checkoutId, { ...payment, ...news })
  store()
}

/** Removes a payment that has no order and needs no more attention. */
export function closePayment(checkoutId: string): void {
  if (all().delete(checkoutId)) store()
}

export const isConcluded = (checkoutId: string): boolean => concluded.has(checkoutId)

/** Closes a payment whose order or pending payment is about to be shown. */
export function concludeCheckout(checkoutId: string): void {
  closePayment(checkoutId)
  concluded.add(checkoutId)
}

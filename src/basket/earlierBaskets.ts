import { syncStore } from '@/platform/syncStore'
import { logError } from '@/utils/log'
import { present } from '@/utils/present'
import type { NativeBasket } from './basketState'
import { isBonusOCLCoupon } from './couponClasses'

// Remembers the baskets of shoppers whose sign-in has lapsed, also across restarts. At the next sign-in, what is in them
// comes to the basket that the shopper has by then (returnProducts.ts). Nobody else may ever get it.

type EarlierBasket = {
  id: string
  /**
   * What does not come back from it, by its name in `thingsIn`: it has been in the shopper's hands since, who may have
   * removed or ordered it, or it was refused.
   */
  settled: string[]
}

/** Each shopper's baskets, the latest last. There are several if the sign-in has lapsed again before all was back. */
type EarlierBaskets = Partial<Record<string, EarlierBasket[]>>

const STORE_ID = 'BASKET_STORAGE_ID'
const KEY = 'EARLIER_BASKETS'

/** Holds what is not stored: after a deliberate sign-out, nothing of the shopper stays on the device. */
let unstored: EarlierBaskets = {}

const isEarlierBasket = (entry: unknown): boolean => {
  const { id, settled } = (entry ?? {}) as Partial<Record<string, unknown>>
  return typeof id === 'string' && Array.isArray(settled)
}

function load(): EarlierBaskets {
  try {
    const stored = JSON.parse(syncStore(STORE_ID).getString(KEY) ?? '{}') as Record<string, unknown>
    const isList = (baskets: unknown) => Array.isArray(baskets) && baskets.every(isEarlierBasket)
    return Object.fromEntries(
      Object.entries(stored).filter(([, baskets]) => isList(baskets)),
    ) as EarlierBaskets
  } catch {
    return {}
  }
}

export const earlierBasketsOf = (userId: string): EarlierBasket[] => unstored[userId] ?? load()[userId] ?? []

function setEarlierBaskets(userId: string, baskets: EarlierBasket[], isStored = true): void {
  const stored = { ...load(), [userId]: isStored && baskets.length ? baskets : undefined }
  unstored = { ...unstored, [userId]: isStored ? undefined : baskets }
  // If the new record cannot be stored, the old one must not stay.
  syncStore(STORE_ID).remove(KEY)
  try {
    syncStore(STORE_ID).set(KEY, JSON.stringify(stored))
  } catch (failure) {
    unstored[userId] = baskets
    logError({ scope: 'Basket', message: 'Storing the earlier basket failed', error: failure })
  }
}

/** Remembers the basket of a shopper who has just left. */
export function rememberEarlierBasket(userId: string, basketId: string, hasSignedOut: boolean): void {
  const others = earlierBasketsOf(userId).filter(({ id }) => id !== basketId)
  setEarlierBaskets(userId, [...others, { id: basketId, settled: [] }], !hasSignedOut)
}

/** Call this when a shopper has signed out and nobody knows yet who it was: the record may be theirs. */
export const unstoreEarlierBaskets = (): void =>
  Object.keys(load()).forEach((userId) => setEarlierBaskets(userId, earlierBasketsOf(userId), false))

export const forgetEarlierBasketsOf = (userId: string): void => setEarlierBaskets(userId, [])

/** Forgets what is not stored, as the end of the app does. */
export function forgetUnstored(): void {
  unstored = {}
}

export function forgetEarlierBaskets(): void {
  forgetUnstored()
  syncStore(STORE_ID).remove(KEY)
}

/** Notes what does not come back from any earlier basket of a shopper. */
export function settle(userId: string, things: string[]): void {
  const baskets = earlierBasketsOf(userId)
  if (baskets.every(({ settled }) => things.every((thing) => settled.includes(thing)))) return
  const add = ({ id, settled }: EarlierBasket) => ({ id, settled: [...new Set([...settled, ...things])] })
  setEarlierBaskets(userId, baskets.map(add))
}

/** The name of the club card among the things in a basket. It stays there after the shopper has removed the card. */
export const CARD = 'card'

/** Names what is in a basket: the SKUs, then the card, then the codes, which may need the others. */
export const thingsIn = ({ items, oclCard, promotions }: NativeBasket): string[] => [
  ...present(items).flatMap(({ id }) => id ?? []),
  ...(oclCard?.cardNumber || oclCard?.cardStatus === 'REMOVED' ? [CARD] : []),
  ...present(promotions).flatMap(({ alias }) => alias || []),
  // Bonus coupons come with the card.
  ...present(oclCard?.coupons).flatMap(({ couponNumber: code }) =>
    code && !isBonusOCLCoupon(code) ? code : [],
  ),
]

/**
 * Adding something from an earlier basket and creating a checkout go one after the other (changes.ts), so that nobody pays for
 * a product unseen.
 */
export const EARLIER_PRODUCTS = 'basket earlier products'

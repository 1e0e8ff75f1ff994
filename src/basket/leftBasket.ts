import { syncStore } from '@/platform/syncStore'
import { logError } from '@/utils/log'

// Remembers the basket of a shopper whose sign-in has lapsed, also across restarts. Nobody else may ever get it.

export type LeftBasket = { userId: string; basketId: string }

const STORE_ID = 'BASKET_STORAGE_ID'
const KEY = 'LEFT_BASKET'

export function loadLeftBasket(): LeftBasket | undefined {
  try {
    const { userId, basketId } = JSON.parse(syncStore(STORE_ID).getString(KEY) ?? '{}') as Partial<LeftBasket>
    return typeof userId === 'string' && typeof basketId === 'string' ? { userId, basketId } : undefined
  } catch {
    return undefined
  }
}

export const forgetLeftBasket = (): void => void syncStore(STORE_ID).remove(KEY)

export function storeLeftBasket(left: LeftBasket): void {
  try {
    // If the new record cannot be stored, the old one must not stay.
    forgetLeftBasket()
    syncStore(STORE_ID).set(KEY, JSON.stringify(left))
  } catch (failure) {
    logError({ scope: 'Basket', message: 'Storing the left basket failed', error: failure })
  }
}

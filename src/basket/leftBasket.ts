import { getShopperGeneration } from '@/backend/session'
import { eventBus } from '@/events/eventBus'
import { isRouteOpen } from '@/navigation/service/openAnew'
import { MainStackScreens } from '@/navigation/service/routes'
import { secureStore } from '@/platform/secureStore'
import { syncStore } from '@/platform/syncStore'
import { logError } from '@/utils/log'
import { replaceBasket } from './currentBasket'

// Remembers the baskets of shoppers whose sign-in has lapsed, also across restarts, and returns them at their next sign-in.
// Nobody else may ever get them.

/**
 * The ids of the baskets that each shopper has left, the latest last. There are several if the sign-in has lapsed again
 * before the earlier ones could be returned.
 */
type LeftBaskets = Partial<Record<string, string[]>>

const STORE_ID = 'BASKET_STORAGE_ID'
const KEY = 'LEFT_BASKET'

/** After a deliberate sign-out they are remembered only here, as it leaves nothing of the shopper on the device. */
let remembered: LeftBaskets = {}

function load(): LeftBaskets {
  try {
    const stored = JSON.parse(syncStore(STORE_ID).getString(KEY) ?? '{}') as Record<string, unknown>
    const isList = (ids: unknown) => Array.isArray(ids) && ids.every((id) => typeof id === 'string')
    return Object.fromEntries(Object.entries(stored).filter(([, ids]) => isList(ids))) as LeftBaskets
  } catch {
    return {}
  }
}

const leftBasketsOf = (userId: string): string[] => remembered[userId] ?? load()[userId] ?? []

function setLeftBaskets(userId: string, basketIds: string[], isStored = true): void {
  remembered = { ...remembered, [userId]: basketIds }
  const left = { ...load(), [userId]: isStored && basketIds.length ? basketIds : undefined }
  // If the new record cannot be stored, the old one must not stay.
  syncStore(STORE_ID).remove(KEY)
  try {
    syncStore(STORE_ID).set(KEY, JSON.stringify(left))
  } catch (failure) {
    logError({ scope: 'Basket', message: 'Storing the left basket failed', error: failure })
  }
}

let returning: Promise<void> | undefined

/** Forgets all that is not stored, as the end of the app does. */
export function endReturns(): void {
  remembered = {}
  returning = undefined
}

export function forgetLeftBaskets(): void {
  remembered = {}
  syncStore(STORE_ID).remove(KEY)
}

/** Remembers the basket of a shopper who has just left. */
export const rememberLeftBasket = (userId: string, basketId: string, hasSignedOut: boolean): void =>
  setLeftBaskets(userId, [...leftBasketsOf(userId).filter((id) => id !== basketId), basketId], !hasSignedOut)

async function returnLatest(userId: string, basketId: string): Promise<void> {
  const generation = getShopperGeneration()
  const check = () => {
    // To a guest all baskets of a shopper seem to be gone.
    if (generation !== getShopperGeneration()) throw new Error('The shopper has left')
    // What is being paid for must not change, nor be bought a second time with the other basket.
    if (isRouteOpen(MainStackScreens.CHECKOUT)) throw new Error('The basket is at the checkout')
  }
  const { uniteBaskets } = await import('./uniteBaskets')
  let refusals: string[] | undefined
  await replaceBasket(basketId, async (currentId) => {
    if (currentId === basketId) return undefined
    const united = await uniteBaskets(basketId, currentId, check)
    refusals = united?.refusals
    return united?.basket
  })
  check()
  // The id of the current basket has been stored by now, so the app may end at any moment without losing one.
  setLeftBaskets(
    userId,
    leftBasketsOf(userId).filter((id) => id !== basketId),
  )
  if (refusals) eventBus.emit('basketReturned', { refusals })
}

async function returnAll(userId: string): Promise<void> {
  for (
    let [basketId] = leftBasketsOf(userId).slice(-1);
    basketId;
    [basketId] = leftBasketsOf(userId).slice(-1)
  )
    await returnLatest(userId, basketId)
}

/**
 * Returns the baskets that a shopper has left. What they have chosen as a guest since then is added to them. It rejects if
 * that is not possible now. The current basket stays as it is then, and nothing is lost.
 */
export function returnLeftBaskets(userId: string | null | undefined): Promise<void> {
  if (!userId || !leftBasketsOf(userId).length) return Promise.resolve()
  if (returning) return returning
  const work = () => returnAll(userId)
  // Two browser tabs at once would each add the same products.
  const attempt = (secureStore.withLock?.(KEY, work) ?? work()).finally(() => {
    if (returning === attempt) returning = undefined
  })
  returning = attempt
  return attempt
}

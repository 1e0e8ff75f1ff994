import { secureStore } from '@/platform/secureStore'
import { forgetUnstored, leftBasketsOf } from './leftBasket'

const LOCK = 'returning-baskets'

let returning: Promise<void> | undefined

/** Forgets all that is not stored, as the end of the app does. */
export function endReturns(): void {
  forgetUnstored()
  returning = undefined
}

/**
 * Adds what is in the baskets that a shopper has left to the current one. It rejects if that is not possible now. The rest
 * then waits for the next call.
 */
export function returnLeftBaskets(userId: string | null | undefined): Promise<void> {
  if (!userId || !leftBasketsOf(userId).length) return Promise.resolve()
  if (returning) return returning
  const work = () => import('./returnProducts').then(({ returnProducts }) => returnProducts(userId))
  // Two browser tabs at once would each add the same products.
  const attempt = (secureStore.withLock?.(LOCK, work) ?? work()).finally(() => {
    if (returning === attempt) returning = undefined
  })
  returning = attempt
  return attempt
}

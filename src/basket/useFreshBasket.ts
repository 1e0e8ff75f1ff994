import { isOutdated, useFreshnessCheck } from '@/utils/freshness'
import { getBasketStatus, readBasketIfIdle } from './currentBasket'

/**
 * Keeps the prices of a page that shows the basket up to date. Nothing is read while `isPaying`: the total must stay the one
 * that is being paid.
 */
export function useFreshBasket({ isPaying = false } = {}): void {
  useFreshnessCheck(
    () => {
      if (!isPaying && isOutdated(getBasketStatus().readAt)) readBasketIfIdle()
    },
    isPaying ? 'paying' : undefined,
  )
}

import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { retryPause } from '@/backend/timeLimit'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useTopic } from '@/events/useTopic'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { MainStackScreens } from '@/navigation/service/routes'
import { useIsRouteOpen } from '@/navigation/service/useIsRouteOpen'
import { secureStore } from '@/platform/secureStore'
import { useAuthentication } from '@/utils/authentication'
import { getUserData } from '@/utils/storedUser'
import { useOnMount } from '@/utils/useOnMount'
import type { NativeBasket } from './basketState'
import { getBasketStatus, leaveBasket } from './currentBasket'
import {
  earlierBasketsOf,
  forgetUnstored,
  rememberEarlierBasket,
  settle,
  thingsIn,
  unstoreEarlierBaskets,
} from './earlierBaskets'

/** The notice may name several products that are missing, so it stays longer than others. */
const NOTICE_TIMEOUT = 5000

const LOCK = 'returning-baskets'

/** Adds what is in the shopper's earlier baskets to the current one. It rejects if something has to be tried again. */
async function bringBack(userId: string | null | undefined): Promise<void> {
  if (!userId || !earlierBasketsOf(userId).length) return
  const { returnProducts } = await import('./returnProducts')
  const work = () => returnProducts(userId)
  // Two browser tabs at once would each add the same products.
  await (secureStore.withLock?.(LOCK, work) ?? work())
}

/**
 * Decides what becomes of a basket when its shopper goes and comes back. A sign-in can lapse by itself, so the next one brings
 * the products back. Nobody else gets them.
 */
export function useEarlierBaskets(basket: NativeBasket | undefined, basketId: string | null): void {
  const { user, loading } = useAuthentication()
  const { notify } = useInAppNotification()
  const isAtCheckout = useIsRouteOpen(MainStackScreens.CHECKOUT)
  const [failures, setFailures] = useState(0)
  const isReturning = useRef(false)
  /** What has been in the basket since the last shopper went, by its name in `thingsIn`. */
  const held = useRef(new Set<string>())

  useOnMount(() => forgetUnstored)
  useOnShopperGone((userId, _, hasSignedOut) => {
    const lastId = getBasketStatus().basketId
    if (lastId) rememberEarlierBasket(userId, lastId, hasSignedOut)
    leaveBasket(hasSignedOut)
    held.current.clear()
  })
  useTopic('signedOut', () => {
    // The sign-in was still finishing.
    if (!user) unstoreEarlierBaskets()
  })

  const start = useEffectEvent(() => {
    if (isReturning.current) return
    isReturning.current = true
    // During a sign-out the context still holds the shopper, so the stored record decides.
    void bringBack(getUserData()?.id)
      .then(
        () => setFailures(0),
        () => setFailures((count) => count + 1),
      )
      .finally(() => (isReturning.current = false))
  })
  useEffect(() => {
    if (!loading && basketId && !isAtCheckout) start()
  }, [loading, user?.id, basketId, isAtCheckout])
  useEffect(() => {
    if (!failures || isAtCheckout) return undefined
    const timer = setTimeout(() => start(), retryPause(failures))
    return () => clearTimeout(timer)
  }, [failures, isAtCheckout])

  // What has been in the basket does not come back from an earlier one after the shopper has removed or ordered it, even as a
  // guest who signs in only later.
  useEffect(() => {
    if (basket?.id !== getBasketStatus().basketId) return
    thingsIn(basket).forEach((thing) => held.current.add(thing))
    const userId = getUserData()?.id
    if (userId && !loading) settle(userId, [...held.current])
  }, [loading, user?.id, basket])

  useTopic('basketReturned', (message) => notify({ message, timeout: NOTICE_TIMEOUT }))
}

import { useEffect, useEffectEvent, useRef } from 'react'
import { useAuthentication } from '@/utils/authentication'
import { getUserData } from '@/utils/log'

/**
 * Calls with the id of the signed-in shopper who has gone, or in whose place another one has come, by whatever way; not
 * when a guest signs in, nor when somebody signs in again. A sign-out takes seconds: `atOnce` does not wait for its end,
 * but also takes for gone who signs in once more while signed in.
 */
export function useOnShopperGone(onGone: (userId: string) => void, { atOnce = false } = {}): void {
  const { user, loading } = useAuthentication()
  const userId = user?.id
  /** At start whoever was signed in the last time. */
  const known = useRef<string | null | undefined>(getUserData()?.id)

  const compare = useEffectEvent(() => {
    // Without network the app cannot learn who is signed in. The stored record is there until somebody has left.
    const current = userId ?? getUserData()?.id
    const before = known.current
    known.current = current
    if (before && before !== current) onGone(before)
  })
  // Each sign-in lets go of the shopper first: only its end says who is there.
  useEffect(() => {
    if (!loading || atOnce) compare()
  }, [loading, userId, atOnce])
}

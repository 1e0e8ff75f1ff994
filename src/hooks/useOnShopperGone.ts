import { useEffect, useEffectEvent, useRef } from 'react'
import { useAuthentication } from '@/utils/authentication'
import { getUserData } from '@/utils/log'

/**
 * Calls when the signed-in shopper has gone, or another one has come, by whatever way; not when a guest signs in, nor when
 * somebody signs in again. A sign-out takes seconds: `atOnce` does not wait for its end, but also takes for gone who
 * signs in once more while signed in.
 */
export function useOnShopperGone(onGone: () => void, { atOnce = false } = {}): void {
  const { user, loading } = useAuthentication()
  const userId = user?.id
  /** At start whoever was signed in the last time. */
  const known = useRef<string | null | undefined>(getUserData()?.id)

  const compare = useEffectEvent(() => {
    // Without network the app cannot learn who is signed in. The stored record is there until somebody has left.
    const current = userId ?? getUserData()?.id
    const isGone = known.current && known.current !== current
    known.current = current
    if (isGone) onGone()
  })
  // Each sign-in lets go of the shopper first: only its end says who is there.
  useEffect(() => {
    if (!loading || atOnce) compare()
  }, [loading, userId, atOnce])
}

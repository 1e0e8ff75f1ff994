import { useEffect, useEffectEvent, useRef } from 'react'
import { useTopic } from '@/events/useTopic'
import { useAuthentication } from '@/utils/authentication'
import { getUserData } from '@/utils/log'

/**
 * Calls with the id of the signed-in shopper who has gone, or in whose place another one has come, by whatever way; not
 * when a guest signs in, nor when somebody signs in again. A deliberate sign-out calls at once. Any other change waits for
 * the end of the sign-in or session check: `atOnce` does not, but also counts a shopper who signs in again as gone.
 */
export function useOnShopperGone(
  onGone: (userId: string, nextUserId: string | undefined) => void,
  { atOnce = false } = {},
): void {
  const { user, loading } = useAuthentication()
  const userId = user?.id
  /** At start whoever was signed in the last time. */
  const known = useRef<string | null | undefined>(getUserData()?.id)

  const changeTo = (current: string | null | undefined) => {
    const before = known.current
    known.current = current
    if (before && before !== current) onGone(before, current ?? undefined)
  }
  // The context still holds the shopper at this moment, so the stored record decides.
  useTopic('signedOut', () => changeTo(getUserData()?.id))
  // Without network the app cannot learn who is signed in. The stored record is there until somebody has left.
  const compare = useEffectEvent(() => changeTo(userId ?? getUserData()?.id))
  // Each sign-in lets go of the shopper first: only its end says who is there.
  useEffect(() => {
    if (!loading || atOnce) compare()
  }, [loading, userId, atOnce])
}

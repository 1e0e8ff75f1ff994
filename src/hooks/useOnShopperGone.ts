import { useEffect, useEffectEvent, useRef } from 'react'
import { useTopic } from '@/events/useTopic'
import { useAuthentication } from '@/utils/authentication'
import { getUserData } from '@/utils/storedUser'

/**
 * Calls `onGone` with the id of the signed-in shopper when they are signed out or replaced, for whatever reason. It is
 * not called when a guest signs in, or when the same shopper signs in again. A deliberate sign-out calls it at once;
 * any other change waits until the sign-in or session check has ended. `atOnce` skips that wait, but then a shopper who
 * signs in again also counts as gone. `hasSignedOut` is false if their sign-in has lapsed, or somebody else has signed in.
 */
export function useOnShopperGone(
  onGone: (userId: string, nextUserId: string | undefined, hasSignedOut: boolean) => void,
  { atOnce = false } = {},
): void {
  const { user, loading } = useAuthentication()
  const userId = user?.id
  /** This starts as the shopper who was signed in during the previous run. */
  const known = useRef<string | null | undefined>(getUserData()?.id)

  const changeTo = (current: string | null | undefined, hasSignedOut: boolean) => {
    const before = known.current
    known.current = current
    if (before && before !== current) onGone(before, current ?? undefined, hasSignedOut)
  }
  // The context still holds the shopper at this moment, so the stored record decides.
  useTopic('signedOut', () => changeTo(getUserData()?.id, true))
  // Offline, the app cannot load who is signed in. The stored record counts then, as it stays until a sign-out.
  const compare = useEffectEvent(() => changeTo(userId ?? getUserData()?.id, false))
  // Every sign-in clears the user first, so only its end shows who is signed in.
  useEffect(() => {
    if (!loading || atOnce) compare()
  }, [loading, userId, atOnce])
}

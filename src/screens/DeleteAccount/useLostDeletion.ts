import { useEffect, useRef, type RefObject } from 'react'
import { isShopperRefused } from '@/authentication/authenticationFlows'
import { GetUserDataDocument } from '@/backend/documents/GetUserData.generated'
import { isRequestRefused } from '@/backend/failures'
import { graphqlClient } from '@/backend/graphqlClient'
import { eventBus } from '@/events/eventBus'
import { useAuthentication } from '@/utils/authentication'
import { getUserData } from '@/utils/storedUser'

/** How often to check whether the account still exists while a deletion is unconfirmed, in milliseconds. */
const ACCOUNT_CHECK_INTERVAL = 5000

const isAccountSeen = () =>
  graphqlClient.query({ query: GetUserDataDocument, fetchPolicy: 'no-cache' }).then(
    ({ data }) => Boolean(data?.userData),
    () => false,
  )

type AccountStatus = 'deleted' | 'kept' | 'unknown'

/**
 * Finds out what has become of the account after a deletion without a confirmation. A deleted account and an ended
 * session look alike, so the end of the session counts only if a response was lost and the account has not been seen
 * since.
 */
export function useLostDeletion(): (failure: unknown) => Promise<AccountStatus> {
  const { refreshAuth } = useAuthentication()
  /** The error of the latest attempt whose response was lost. */
  const lost = useRef<unknown>(undefined)

  useEffect(() => {
    const timer = setInterval(() => void forgetIfSeen(lost), ACCOUNT_CHECK_INTERVAL)
    return () => clearInterval(timer)
  }, [])

  return async (failure) => {
    // An ended session is refused too, sometimes without a code.
    if (!isRequestRefused(failure) && !isShopperRefused(failure)) lost.current = failure
    // After a deliberate sign-out, nobody's account can be looked up. This screen may have closed by then.
    let hasSignedOut = !getUserData()
    const { unsubscribe } = eventBus.subscribe('signedOut', () => (hasSignedOut = true))
    await refreshAuth().catch(() => undefined)
    unsubscribe()
    // The account may be gone since before, as after a deletion on another phone.
    if (!lost.current) return isShopperRefused(failure) || (await isAccountSeen()) ? 'kept' : 'unknown'
    if (!hasSignedOut && !getUserData()) return 'deleted'
    await forgetIfSeen(lost)
    return lost.current ? 'unknown' : 'kept'
  }
}

async function forgetIfSeen(lost: RefObject<unknown>) {
  const failure = lost.current
  // A late response says nothing about an attempt that was made in the meantime.
  if (failure && (await isAccountSeen()) && lost.current === failure) lost.current = undefined
}

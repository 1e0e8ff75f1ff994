import { useEffect, useRef, type RefObject } from 'react'
import { GetUserDataDocument } from '@/backend/documents/GetUserData.generated'
import { isRefusal } from '@/backend/failures'
import { graphqlClient } from '@/backend/graphqlClient'
import { useAuthentication } from '@/utils/authentication'
import { getUserData } from '@/utils/log'

/** How often the account is looked for while a deletion is in doubt, in milliseconds. */
const LOOK_EVERY = 5000

const isAccountSeen = () =>
  graphqlClient.query({ query: GetUserDataDocument, fetchPolicy: 'no-cache' }).then(
    ({ data }) => Boolean(data?.userData),
    () => false,
  )

/**
 * Tells whether a deletion that failed has happened all the same. A deleted account and an ended session look alike, so
 * the end of the session counts only if an answer was lost and the account has not been seen since.
 */
export function useLostDeletion(): (failure: unknown) => Promise<boolean> {
  const { user, refreshAuth } = useAuthentication()
  /** The failure of the latest try whose answer was lost. */
  const lost = useRef<unknown>(undefined)

  useEffect(() => {
    const timer = setInterval(() => void forgetIfSeen(lost), LOOK_EVERY)
    return () => clearInterval(timer)
  }, [])

  return async (failure) => {
    if (!isRefusal(failure)) lost.current = failure
    await refreshAuth().catch(() => undefined)
    if (lost.current && user && !getUserData()) return true
    void forgetIfSeen(lost)
    return false
  }
}

async function forgetIfSeen(lost: RefObject<unknown>) {
  const failure = lost.current
  // A late answer says nothing about a try that was made meanwhile.
  if (failure && (await isAccountSeen()) && lost.current === failure) lost.current = undefined
}

import { useEffect, useEffectEvent, useMemo, useState, type PropsWithChildren } from 'react'
import { DecisionKeys, useFeatureCheck } from '@/analytics/experiments'
import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { useTopic } from '@/events/useTopic'
import { AuthenticationContext } from '@/utils/authentication'
import { useAuth0Client } from '@/utils/identity'
import { getUserData, useLogger } from '@/utils/log'
import { createAuthenticationFlows } from './authenticationFlows'
import { onSignOutElsewhere } from './identityOperations'

/** Layouts may emit these topics with any record: only a text is a hint, only a function something to call. */
const textOf = (payload: unknown) => (typeof payload === 'string' ? payload : undefined)
const functionOf = (payload: unknown) => (typeof payload === 'function' ? (payload as () => void) : undefined)

export function AuthenticationProvider({ children }: PropsWithChildren) {
  const [loading, setLoading] = useState(true)
  const [user, setUser] = useState<UserData | null>(null)
  const [misses, setMisses] = useState(0)
  const identity = useAuth0Client()
  const notifyFailure = useNotifyFailure()
  const log = useLogger()
  const isEmailVerificationOn = useFeatureCheck(DecisionKeys.EMAIL_VERIFICATION_PAGE_ENABLED)
  // By hand: whoever reads the context lists the flows as dependencies of effects.
  const flows = useMemo(
    () =>
      createAuthenticationFlows({
        identity,
        user,
        log,
        isEmailVerificationOn,
        setLoading,
        holdUser(next) {
          setUser(next)
          // Or who signs out after a check without an answer would count as somebody who is still signed in.
          setMisses(0)
        },
        checked: (isTold) => setMisses((count) => (isTold ? 0 : count + 1)),
        showFailure: notifyFailure,
      }),
    [identity, user, log, isEmailVerificationOn, notifyFailure],
  )

  const checkSession = useEffectEvent(() => void flows.refreshAuth())
  // Another region has an identity provider of its own.
  useEffect(() => checkSession(), [identity])
  useEffect(() => onSignOutElsewhere(() => checkSession()), [])
  // Pages for a guest while somebody is on show: the identity provider no longer renews the sign-in.
  useTopic('refetchLayoutOnIdTokenChange', (idToken) => {
    if (!idToken && user && getUserData()) void flows.refreshAuth()
  })
  const isUnanswered = misses > 0 && !user
  // Again in 10 seconds, then in 20, and so on, but never later than in three minutes.
  useEffect(() => {
    if (!isUnanswered) return undefined
    const timer = setTimeout(() => checkSession(), 5000 * 2 ** Math.min(misses, 5))
    return () => clearTimeout(timer)
  }, [misses, isUnanswered])

  // Nobody waits for these: whatever fails has been logged.
  const ignore = () => undefined
  useTopic('initLogin', (hint) => flows.initLogin(textOf(hint)).catch(ignore))
  useTopic('register', (email) => flows.initRegistration(textOf(email)).catch(ignore))
  useTopic('logout', (then) => flows.logout(functionOf(then)).catch(ignore))

  return (
    <AuthenticationContext
      value={{ ...flows, loading, user, isUnanswered, isLoggedIn: Boolean(user?.email) }}
    >
      {children}
    </AuthenticationContext>
  )
}

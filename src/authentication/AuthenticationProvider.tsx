import { useEffect, useEffectEvent, useMemo, useState, type PropsWithChildren } from 'react'
import { DecisionKeys, useFeatureCheck } from '@/analytics/experiments'
import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { retryPause, WRITE_LIMIT } from '@/backend/timeLimit'
import {
  useInAppNotification,
  useNotifyFailure,
  type InAppNotificationService,
} from '@/components/InAppNotification/InAppNotificationContext'
import { eventBus } from '@/events/eventBus'
import { useTopic } from '@/events/useTopic'
import { webSession } from '@/platform/webSession'
import { translateTemplate } from '@/regional/translation'
import { AuthenticationContext } from '@/utils/authentication'
import { useAuth0Client } from '@/utils/identity'
import { useLogger } from '@/utils/log'
import { getUserData } from '@/utils/storedUser'
import { createAuthenticationFlows } from './authenticationFlows'
import { onSignOutElsewhere } from './identityOperations'

/** Layouts may emit these topics with any payload, so only a string counts as a hint and only a function is called. */
const textOf = (payload: unknown) => (typeof payload === 'string' ? payload : undefined)
const functionOf = (payload: unknown) => (typeof payload === 'function' ? (payload as () => void) : undefined)

/** Nothing awaits the flows that the app starts by itself, and their failures have been logged. */
const ignore = () => undefined

/** A sign-in that ends within this many milliseconds of its page needs no notice. */
const PROGRESS_DELAY = 1000

/** Not every page that starts a sign-in shows its progress, and some have closed by then, so a banner does. */
function announceSignIn(notify: InAppNotificationService['notify']): () => void {
  let isShown = false
  const timer = setTimeout(() => {
    isShown = true
    // The longest step ends by then.
    notify({ message: translateTemplate`Signing you in…`, timeout: 2 * WRITE_LIMIT })
  }, PROGRESS_DELAY)
  const end = () => {
    clearTimeout(timer)
    signOut.unsubscribe()
    if (isShown) notify({ message: '' })
    isShown = false
  }
  // The rest of the sign-in may take a minute, and no longer matters.
  const signOut = eventBus.subscribe('signedOut', end)
  return end
}

export function AuthenticationProvider({ children }: PropsWithChildren) {
  const [loading, setLoading] = useState(true)
  const [user, setUser] = useState<UserData | null>(null)
  const [unansweredChecks, setUnansweredChecks] = useState(0)
  const identity = useAuth0Client()
  const { notify } = useInAppNotification()
  const notifyFailure = useNotifyFailure()
  const log = useLogger()
  const isEmailVerificationOn = useFeatureCheck(DecisionKeys.EMAIL_VERIFICATION_PAGE_ENABLED)
  // This is memoised by hand, because users of the context list the flows as dependencies of effects.
  const flows = useMemo(
    () =>
      createAuthenticationFlows({
        identity,
        user,
        log,
        isEmailVerificationOn,
        setLoading,
        showUser(next) {
          setUser(next)
          // Otherwise a shopper who signs out after an unanswered check would count as possibly still signed in.
          setUnansweredChecks(0)
        },
        onChecked: (isAnswered) => setUnansweredChecks((count) => (isAnswered ? 0 : count + 1)),
        showFailure: notifyFailure,
        showProgress: () => announceSignIn(notify),
      }),
    [identity, user, log, isEmailVerificationOn, notify, notifyFailure],
  )

  const checkSession = useEffectEvent(() => void flows.refreshAuth())
  // Another region has an identity provider of its own.
  useEffect(() => checkSession(), [identity])
  useEffect(() => onSignOutElsewhere(() => checkSession()), [])
  // If the token disappears while a user is shown, the identity provider has refused to renew the sign-in.
  useTopic('refetchLayoutOnIdTokenChange', (idToken) => {
    if (!idToken && user && getUserData()) void flows.refreshAuth()
  })
  const finishLateLogin = useEffectEvent(
    (address: string) => void flows.finishLateLogin(address).catch(ignore),
  )
  useEffect(() => webSession.onLateReturn?.((address) => finishLateLogin(address)), [])
  const isUnanswered = unansweredChecks > 0 && !user
  useEffect(() => {
    if (!isUnanswered) return undefined
    const timer = setTimeout(() => checkSession(), retryPause(unansweredChecks))
    return () => clearTimeout(timer)
  }, [unansweredChecks, isUnanswered])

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

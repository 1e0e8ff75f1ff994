import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors'
import { jwtDecode } from 'jwt-decode'
import { changeUser, removeUserIdentifiers, setUserIdentifiers } from '@/analytics/identities'
import {
  GetUserDataDocument,
  type UserDataFragment as UserData,
} from '@/backend/documents/GetUserData.generated'
import { forgetShopper, graphqlClient } from '@/backend/graphqlClient'
import { endSignIn } from '@/backend/session'
import { eventBus } from '@/events/eventBus'
import { navigate } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { crashReports } from '@/platform/crashReports'
import { defaultLocales, getLocales } from '@/regional/locales'
import type { Authentication } from '@/utils/authentication'
import type { IdentityOperations } from '@/utils/identity'
import { getUserData, resetUserData, setUserData, type useLogger } from '@/utils/log'
import { trackLoggedIn, trackLogOut } from './authenticationTracking'
import { authorize, registerCustomer } from './customerRequests'

type Session = {
  identity: IdentityOperations
  log: ReturnType<typeof useLogger>
  isEmailVerificationOn: boolean
  setLoading(loading: boolean): void
  holdUser(user: UserData | null): void
  /** After each check: whether it could be told who is signed in, nobody included. */
  checked(isTold: boolean): void
  showFailure(): void
}
type Flows = Omit<Authentication, 'loading' | 'user' | 'isLoggedIn'>

/** What the identity provider and the backend put into their failures. */
type Failure = { message?: string; error?: string } | undefined

const scope = 'Auth'

/** Counts who was asked for: an answer that arrives after a sign-out or another sign-in is nobody's any more. */
let turn = 0

/** Anything else, above all a lost network, says nothing about the shopper. */
const isRefusal = (failure: unknown) =>
  CombinedGraphQLErrors.is(failure) || (ServerError.is(failure) && [401, 403].includes(failure.statusCode))

const isUnverified = (idToken: string) =>
  jwtDecode<{ email_verified?: boolean }>(idToken).email_verified === false

const showEmailVerificationScreen = () => navigate(MainStackScreens.VERIFY_EMAIL_AFTER_SIGNIN)

/** Everybody who keeps a picture of the shopper hears of it. */
function introduce(user: UserData | null) {
  if (user) {
    setUserIdentifiers(user.ochIdHash)
    changeUser(user.id ?? '', user.digitalIdHash ?? '', (getLocales() ?? defaultLocales).countryCode)
    setUserData(user)
  } else {
    removeUserIdentifiers()
    resetUserData()
  }
  crashReports.setUser(user?.ochIdHash ?? null)
}

/** Nothing of a shopper may be there for the next one. */
function clearTraces() {
  turn++
  void endSignIn().catch(() => undefined)
  forgetShopper()
  introduce(null)
}

/** Rejects only when the credentials could not be removed. */
export async function signOut(identity: IdentityOperations): Promise<void> {
  clearTraces()
  await identity.clearCredentialsAndAuthSession()
  trackLogOut()
}

export function createAuthenticationFlows(session: Session): Flows {
  const { identity, log, setLoading } = session
  const info = (message: string, meta?: Record<string, unknown>) => log.info({ scope, message, meta })

  /** Whoever was signed in is not any more: what only a shopper may see has to close. */
  function dismiss() {
    clearTraces()
    session.holdUser(null)
  }

  /** Null when the backend refuses the shopper; nothing when it cannot be asked now. */
  async function fetchUser(idToken: string) {
    try {
      await authorize(idToken)
      const { data } = await graphqlClient.query({ query: GetUserDataDocument, fetchPolicy: 'network-only' })
      if (!data?.userData) log.warn({ scope, message: 'No user data returned from API' })
      return data?.userData ?? undefined
    } catch (failure) {
      log.error({ scope, message: 'Failed to resync user data', error: (failure as Failure)?.message })
      return isRefusal(failure) ? null : undefined
    }
  }

  /** False when nobody is signed in after it. */
  async function resyncUserData(idToken: string): Promise<boolean> {
    const mine = ++turn
    eventBus.emit('refetchLayoutOnIdTokenChange', idToken)
    eventBus.emit('loginComplete')
    eventBus.emit('userLoading')
    const user = await fetchUser(idToken)
    if (mine !== turn) return true
    session.checked(user !== undefined)
    if (user) {
      info('User data fetched successfully', { email: user.email })
      eventBus.emit('userLoggedIn', user)
      introduce(user)
      session.holdUser(user)
    } else if (user === null) {
      dismiss()
      void identity.clearCredentialsAndAuthSession().catch(() => undefined)
    }
    return Boolean(user)
  }

  async function finishLogin(idToken: string | undefined) {
    if (idToken && session.isEmailVerificationOn && isUnverified(idToken)) {
      info('Email is not verified, showing email verification screen and clearing credentials')
      showEmailVerificationScreen()
      void identity.clearCredentials().catch(() => undefined)
      return
    }
    if (idToken && !(await resyncUserData(idToken))) session.showFailure()
    trackLoggedIn()
  }

  function loginFailed(failure: Failure) {
    const { message = '', error = '' } = failure ?? {}
    if (session.isEmailVerificationOn && message.includes('Please verify your email before logging in.')) {
      info('Email is not verified, showing email verification screen')
      showEmailVerificationScreen()
    } else if (error.includes('user_cancelled')) {
      info('User cancelled login flow')
    } else {
      log.error({ scope, message: `Failed to initialise login with error: ${error}`, error: message })
      session.showFailure()
    }
  }

  /** The flag is one for all flows: the first that ends clears it. */
  async function whileLoading<T>(flow: () => Promise<T>): Promise<T> {
    setLoading(true)
    try {
      return await flow()
    } finally {
      setLoading(false)
    }
  }

  return {
    refreshAuth: () =>
      whileLoading(async () => {
        info('Checking if tokens needed to be refreshed')
        const credentials = await identity.getCredentials()
        if (credentials?.idToken) return void (await resyncUserData(credentials.idToken))
        eventBus.emit('refetchLayoutOnIdTokenChange')
        session.checked(credentials === null)
        if (credentials === null && getUserData()) dismiss()
      }),

    initLogin: (loginHint) =>
      whileLoading(async () => {
        info('Login flow started')
        try {
          const { idToken } = await identity.authorize(loginHint)
          info('Auth0 returned Credentials successfully for login', {
            idTokenPresent: String(Boolean(idToken)),
          })
          dismiss() // signed in over another shopper
          await finishLogin(idToken)
        } catch (failure) {
          loginFailed(failure as Failure)
        }
      }),

    async initRegistration(email) {
      info('Registration flow started')
      navigate(MainStackScreens.CUSTOMER_REGISTRATION, { email })
    },

    register: (payload) => whileLoading(() => registerCustomer(payload)),

    logout: (onLoggedOut) =>
      whileLoading(async () => {
        session.holdUser(null)
        await signOut(identity)
        onLoggedOut?.()
      }),
  }
}

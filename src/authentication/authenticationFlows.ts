import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors'
import { jwtDecode } from 'jwt-decode'
import { changeUser, removeUserIdentifiers, setUserIdentifiers } from '@/analytics/identities'
import {
  GetUserDataDocument,
  type UserDataFragment as UserData,
} from '@/backend/documents/GetUserData.generated'
import { forgetShopper, graphqlClient } from '@/backend/graphqlClient'
import { authorize, isRenewalOwed } from '@/backend/request'
import { currentShopper, getSessionState } from '@/backend/session'
import { eventBus } from '@/events/eventBus'
import { navigate } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { crashReports } from '@/platform/crashReports'
import { messaging } from '@/platform/messaging'
import { webCookies } from '@/platform/webCookies'
import { defaultLocales, getLocales } from '@/regional/locales'
import type { Authentication } from '@/utils/authentication'
import type { IdentityOperations } from '@/utils/identity'
import { isEqual } from '@/utils/isEqual'
import { getUserData, resetUserData, setUserData, type useLogger } from '@/utils/log'
import { trackLoggedIn, trackLogOut } from './authenticationTracking'
import { registerCustomer } from './customerRequests'

type Session = {
  identity: IdentityOperations
  /** Who is on show. */
  user: UserData | null
  log: ReturnType<typeof useLogger>
  isEmailVerificationOn(): Promise<boolean>
  setLoading(loading: boolean): void
  holdUser(user: UserData | null): void
  /** After each check: whether it could be told who is signed in, nobody included. */
  checked(isTold: boolean): void
  showFailure(): void
}
type Flows = Omit<Authentication, 'loading' | 'user' | 'isUnanswered' | 'isLoggedIn'>

/** What the identity provider and the backend put into their failures. */
type Failure = { message?: string; error?: string } | undefined

const scope = 'Auth'

/** How the check of an id token ends: nobody can be asked, or somebody else has signed in or out meanwhile. */
type Outcome = 'signedIn' | 'refused' | 'unanswered' | 'outdated'

/** Under way, by identity provider: that of another region has its own. */
const logins = new WeakMap<IdentityOperations, Promise<void>>()

const isRefusalCode = (code: unknown) => [401, 403].includes(Number(code))

/** Anything else, a lost network or a server's own trouble, says nothing about the shopper. */
const isRefusal = (failure: unknown) =>
  CombinedGraphQLErrors.is(failure)
    ? failure.errors.some(
        ({ message, extensions }) =>
          isRefusalCode(extensions?.code) ||
          /unauthenticated|forbidden|(un|not )authori[sz]ed/i.test(`${extensions?.code} ${message}`),
      )
    : ServerError.is(failure) && isRefusalCode(failure.statusCode)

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
    // Not of a guest, whose messages would start anew at each sign-in.
    if (getUserData()) messaging.forgetUser()
    resetUserData()
  }
  crashReports.setUser(user?.ochIdHash ?? null)
}

/** Nothing of a shopper may be there for the next one. */
function clearTraces() {
  // A guest who signs in is still the same person.
  forgetShopper({ keepsStore: !getUserData() })
  webCookies.clear()
  introduce(null)
}

/** A sign-out whose last step was cut short leaves something behind. */
const isSomethingLeft = async () =>
  Boolean(getUserData() ?? (await getSessionState().catch(() => null))?.authorization)

/** Rejects only when the credentials could not be removed. */
export async function signOut(identity: IdentityOperations): Promise<void> {
  clearTraces()
  // The removal begins first, so that no request of a listener can sign the shopper in again.
  const removal = identity.clearCredentialsAndAuthSession()
  eventBus.emit('signedOut')
  await removal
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
  async function fetchUser(idToken: string, isOutdated: () => boolean) {
    try {
      const knownToken = await authorize(idToken)
      if (!knownToken) return null
      if (isOutdated()) return undefined
      // Pages that were asked for with a token that had run out are those of a guest.
      if (knownToken !== idToken) eventBus.emit('refetchLayoutOnIdTokenChange', knownToken)
      const { data } = await graphqlClient.query({ query: GetUserDataDocument, fetchPolicy: 'network-only' })
      if (!data?.userData) log.warn({ scope, message: 'No user data returned from API' })
      return data?.userData ?? undefined
    } catch (failure) {
      log.error({ scope, message: 'Failed to resync user data', error: (failure as Failure)?.message })
      return isRefusal(failure) && !isRenewalOwed() ? null : undefined
    }
  }

  /** For the shopper who is on show already it is no sign-in, only a token that may be new. */
  async function resyncUserData(idToken: string, shown: UserData | null): Promise<Outcome> {
    const shopper = currentShopper()
    const isOutdated = () => shopper !== currentShopper()
    eventBus.emit('refetchLayoutOnIdTokenChange', idToken)
    if (!shown) {
      eventBus.emit('loginComplete')
      eventBus.emit('userLoading')
    }
    const user = await fetchUser(idToken, isOutdated)
    if (isOutdated()) return 'outdated'
    session.checked(user !== undefined)
    if (user === undefined) return 'unanswered'
    if (user === null) {
      dismiss()
      void identity.clearCredentialsAndAuthSession().catch(() => undefined)
      return 'refused'
    }
    // Somebody else has signed in beside this page: nothing of who is on show may stay.
    if (shown?.id && user.id && shown.id !== user.id) {
      dismiss()
      return resyncUserData(idToken, null)
    }
    info('User data fetched successfully', { email: user.email })
    if (!isEqual(user, shown)) {
      eventBus.emit('userLoggedIn', user)
      introduce(user)
      session.holdUser(user)
    }
    return 'signedIn'
  }

  async function finishLogin(idToken: string | undefined) {
    if (idToken && isUnverified(idToken) && (await session.isEmailVerificationOn())) {
      info('Email is not verified, showing email verification screen and clearing credentials')
      showEmailVerificationScreen()
      void identity.clearCredentials().catch(() => undefined)
      return
    }
    const outcome = idToken && (await resyncUserData(idToken, null))
    if (outcome === 'refused' || outcome === 'unanswered') session.showFailure()
    if (outcome !== 'refused') trackLoggedIn()
  }

  async function loginFailed(failure: Failure) {
    const { message = '', error = '' } = failure ?? {}
    const isUnconfirmed = message.includes('Please verify your email before logging in.')
    if (isUnconfirmed && (await session.isEmailVerificationOn())) {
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

  async function checkSession(): Promise<void> {
    info('Checking if tokens needed to be refreshed')
    const shopper = currentShopper()
    const credentials = await identity.getCredentials()
    // Those of somebody who has just signed out, or in, say nothing about who is there now.
    if (shopper !== currentShopper()) return checkSession()
    if (credentials?.idToken) return void (await resyncUserData(credentials.idToken, session.user))
    const isNobody = credentials === null
    session.checked(isNobody)
    if (isNobody && (await isSomethingLeft())) dismiss()
    // While nobody can be asked, whoever is on show stays.
    if (isNobody || !session.user) eventBus.emit('refetchLayoutOnIdTokenChange')
  }

  const logIn = (loginHint?: string) =>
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
        await loginFailed(failure as Failure)
      }
    })

  return {
    refreshAuth: () => whileLoading(checkSession),

    initLogin(loginHint) {
      const login = logins.get(identity) ?? logIn(loginHint).finally(() => logins.delete(identity))
      logins.set(identity, login)
      return login
    },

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

import { jwtDecode } from 'jwt-decode'
import { within, WRITE_LIMIT } from '@/backend/timeLimit'
import { eventBus } from '@/events/eventBus'
import { secureStore } from '@/platform/secureStore'
import { webSession } from '@/platform/webSession'
import { dateUtils } from '@/regional/dates'
import type { Credentials, IdentityOperations } from '@/utils/identity'
import { messageOf, type useLogger } from '@/utils/log'
import { IdentityRefusal, type identityProvider } from './identityProvider'

type Log = ReturnType<typeof useLogger>
type Provider = ReturnType<typeof identityProvider>

const CREDENTIALS_KEY = 'identity-credentials'
/** Pages wait this many milliseconds for the credentials, and then continue as if offline. */
const PATIENCE = 10_000
const scope = 'Auth'

const flagsOf = ({ refreshToken, idToken }: Credentials) => ({
  refreshTokenPresent: String(Boolean(refreshToken)),
  idTokenPresent: String(Boolean(idToken)),
})

/**
 * Credentials that are not stored yet, or could not be, as on a phone that is full. They hold until the app ends, because a
 * sign-in does not survive the loss of its latest refresh token.
 */
let unstored: Credentials | null = null

async function store(credentials: Credentials): Promise<void> {
  unstored = credentials
  await secureStore.set(CREDENTIALS_KEY, JSON.stringify(credentials))
  if (unstored === credentials) unstored = null
}

function forget(): Promise<void> {
  unstored = null
  return secureStore.remove(CREDENTIALS_KEY)
}

/** Runs when the shopper has signed out in another tab. */
export const onSignOutElsewhere = (run: () => void) => secureStore.onRemovedElsewhere?.(CREDENTIALS_KEY, run)

/**
 * Reads the credentials from storage every time: a refresh token works only once, and another tab may have replaced it.
 * A record that cannot be parsed counts as none.
 */
async function stored(): Promise<Credentials | null> {
  if (unstored) {
    const held = unstored
    await store(held).catch(() => undefined)
    return held
  }
  const text = await secureStore.get(CREDENTIALS_KEY)
  try {
    return JSON.parse(text ?? 'null') as Credentials | null
  } catch {
    return null
  }
}

/** False once the shopper has signed out, somebody else has signed in, or another tab has renewed the token. */
const isStillStored = async (refreshToken: string) => (await stored())?.refreshToken === refreshToken

type Claims = { exp?: number; iat?: number; sub?: string; email?: string }

/**
 * The device's clock may be days off, so a token's age counts from when the device asked for it, and not from the
 * provider's time. A negative age means that the clock has been set since, and then only a new token helps.
 */
function isExpired({ exp, iat }: Claims, requestedAt?: number): boolean {
  if (!exp) return true
  if (!iat || !requestedAt) return dateUtils.isExpiredTimestamp(exp)
  const age = (dateUtils.now().getTime() - requestedAt) / 1000
  return age < 0 || age >= exp - iat
}

/**
 * Reads the id token before it is known which identity provider could renew it. The result is null when nobody is signed
 * in, and undefined when the token has expired or cannot be read.
 */
export async function getStoredIdToken(): Promise<string | null | undefined> {
  try {
    const credentials = await stored()
    if (!credentials) return null
    const { idToken = '', requestedAt } = credentials
    return isExpired(jwtDecode<Claims>(idToken), requestedAt) ? undefined : idToken
  } catch {
    return undefined
  }
}

type ClosableOperations = IdentityOperations & {
  /** Call this when the shopper leaves the region. A sign-in page that is still open then signs nobody in. */
  close(): void
}

/** Creates the sign-in operations for one client of the identity provider. The stored credentials outlive them. */
export function createIdentityOperations(provider: Provider, log: Log): ClosableOperations {
  const info = (message: string, meta?: Record<string, unknown>) => log.info({ scope, message, meta })
  /** The backend has refused this id token, so it counts as expired whatever the clock says. */
  let refused: string | undefined
  let isClosed = false

  function claimsOf(idToken: string | undefined): Claims {
    try {
      return idToken ? jwtDecode<Claims>(idToken) : {}
    } catch (failure) {
      log.error({ scope, message: messageOf(failure), error: 'Failed to decode id token' })
      return {}
    }
  }

  const isSameShopper = (one: string, other: string) => claimsOf(one).sub === claimsOf(other).sub

  function isIdTokenExpired(idToken: string, requestedAt?: number): boolean {
    const claims = claimsOf(idToken)
    info(`Decoded id token for ${claims.email}`)
    return idToken === refused || isExpired(claims, requestedAt)
  }

  async function renew(held: Credentials, refreshToken: string) {
    info('Credentials are expired, trying to refresh credentials', flagsOf(held))
    const renewed = await provider.refresh(refreshToken)
    info('Credentials are refreshed, new credentials', flagsOf(renewed))
    // Nothing may bring back a shopper who has signed out meanwhile, or is signing out right now.
    if (!renewed.idToken || !(await isStillStored(refreshToken)) || removal) return undefined
    if (!renewed.refreshToken) {
      log.warn({ scope, message: 'Refresh token was not returned, using the old one as a fallback' })
    }
    await store({ ...renewed, refreshToken: renewed.refreshToken || refreshToken }).catch(() => undefined)
    return renewed
  }

  /** A refresh token works only once, so tabs take turns, and the later one takes what the first has stored. */
  function renewInTurn(held: Credentials, refreshToken: string) {
    const renewIfStillHeld = async () => {
      const latest = await stored()
      return latest?.idToken === held.idToken ? renew(held, refreshToken) : latest
    }
    // After a minute the answer counts as lost, and the next read may try again. Should it come all the same, `renew`
    // still stores it.
    const limited = () => within(WRITE_LIMIT, renewIfStillHeld)
    return secureStore.withLock?.(CREDENTIALS_KEY, limited) ?? limited()
  }

  async function read(): Promise<Credentials | null | undefined> {
    info('Getting credentials (also refreshes tokens if expired)')
    let held: Credentials | null = null
    try {
      held = await stored()
      if (!held) {
        info('No credentials were found in the store, not refreshing')
        return null
      }
      info('Obtained credentials from credentials manager', flagsOf(held))
      const { idToken, refreshToken, requestedAt } = held
      if (!idToken || !refreshToken) return undefined
      if (isIdTokenExpired(idToken, requestedAt)) return await renewInTurn(held, refreshToken)
      info('Obtained credentials are not expired, returning credentials')
      return held
    } catch (failure) {
      log.error({ scope, message: 'Failed to refresh login', error: failure })
      // Without a network, or with a store that is locked, the shopper stays signed in; the next read tries again.
      if (!(failure instanceof IdentityRefusal)) return undefined
      // The refused token has been replaced meanwhile, so the stored credentials must stay.
      if (held?.refreshToken && !(await isStillStored(held.refreshToken))) return undefined
      await forget()
      eventBus.emit('refetchLayoutOnIdTokenChange')
      return null
    }
  }

  let reading: ReturnType<typeof read> | undefined

  /**
   * Concurrent callers share one read, because a second refresh with the same token would end the session. For the same
   * reason the read goes on when they have stopped waiting, and callers who come later join it.
   */
  function readOnce() {
    const shared = (reading ??= read().finally(() => {
      if (reading === shared) reading = undefined
    }))
    return within(PATIENCE, () => shared).catch(() => undefined)
  }

  let removal: Promise<Credentials | null> | undefined

  /** Removes the credentials and returns them. `getCredentials` waits until the removal has ended. */
  function remove(): Promise<Credentials | null> {
    const removing = async () => {
      const held = await stored().catch(() => null)
      await forget()
      return held
    }
    return (removal = removing().finally(() => {
      removal = undefined
      reading = undefined // It may still wait for a renewal, which the shopper no longer needs.
    }))
  }

  async function accept(credentials: Credentials): Promise<Credentials> {
    // In a browser the sign-in page is a window of its own, which stays open during a change of region.
    if (isClosed) throw new IdentityRefusal('user_cancelled', 'The shopper has left the region.')
    info('User successfully authorized with Auth0', flagsOf(credentials))
    await store(credentials).catch(async () => {
      // Otherwise the next start could continue with an earlier shopper's credentials.
      await forget().catch(() => undefined)
      unstored = credentials
    })
    reading = undefined // It may still wait for the previous shopper's renewal.
    return credentials
  }

  return {
    close: () => void (isClosed = true),

    // The app opens and closes sheets after a sign-in, even after a failed one.
    authorize: async (loginHint, onReturn) =>
      accept(await provider.login(loginHint, onReturn).finally(webSession.hasClosed)),

    async findLateSignIn(address) {
      const finish = await provider.findLateSignIn(address)
      return finish && (async (onReturn) => accept(await finish(onReturn)))
    },

    async getCredentials(refusedToken) {
      refused = refusedToken ?? refused
      await removal?.catch(() => null)
      const credentials = await readOnce()
      // Somebody else has signed in from another tab. The refused request must not be resent with their token.
      if (refusedToken && credentials?.idToken && !isSameShopper(refusedToken, credentials.idToken))
        return undefined
      // A shared read may have started before the token was refused, so read again in that case.
      return credentials?.idToken && credentials.idToken === refused ? readOnce() : credentials
    },

    async clearCredentialsAndAuthSession() {
      info('Clearing credentials and auth session')
      // This comes before ending the web session, so that the shopper is signed out even if that fails.
      const hadSession = await remove()
      eventBus.emit('refetchLayoutOnIdTokenChange')
      // On phones, ending the web session shows a page for a moment, which a guest should not see.
      if (hadSession)
        await provider
          .endSession()
          .catch((failure: unknown) => {
            log.error({ scope, message: 'Failed to end the web session', error: failure })
          })
          .finally(webSession.hasClosed)
    },

    async clearCredentials() {
      info('Clearing credentials')
      await remove()
      // Somebody may have been signed in before, and their layouts would otherwise stay.
      eventBus.emit('refetchLayoutOnIdTokenChange')
    },
  }
}

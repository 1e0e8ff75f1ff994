import { jwtDecode } from 'jwt-decode'
import { eventBus } from '@/events/eventBus'
import { secureStore } from '@/platform/secureStore'
import { dateUtils } from '@/regional/dates'
import type { Credentials, IdentityOperations } from '@/utils/identity'
import { messageOf, type useLogger } from '@/utils/log'
import { IdentityRefusal, type identityProvider } from './identityProvider'

type Log = ReturnType<typeof useLogger>
type Provider = ReturnType<typeof identityProvider>

const CREDENTIALS_KEY = 'identity-credentials'
const scope = 'Auth'

const flagsOf = ({ refreshToken, idToken }: Credentials) => ({
  refreshTokenPresent: String(Boolean(refreshToken)),
  idTokenPresent: String(Boolean(idToken)),
})

const forget = () => secureStore.remove(CREDENTIALS_KEY)

/** Runs when the shopper has signed out in another tab. */
export const onSignOutElsewhere = (run: () => void) => secureStore.onRemovedElsewhere?.(CREDENTIALS_KEY, run)

/** Read each time: a refresh token works only once, and another tab may have replaced it. A broken record is none. */
async function stored(): Promise<Credentials | null> {
  const text = await secureStore.get(CREDENTIALS_KEY)
  try {
    return JSON.parse(text ?? 'null') as Credentials | null
  } catch {
    return null
  }
}

/** False once the shopper has signed out, somebody else has signed in, or another tab has renewed the token. */
const isHeld = async (refreshToken: string) => (await stored())?.refreshToken === refreshToken

type Claims = { exp?: number; iat?: number; sub?: string; email?: string }

/** What the app asks of one client of the identity provider. The credentials outlive it. */
export function createIdentityOperations(provider: Provider, log: Log): IdentityOperations {
  const info = (message: string, meta?: Record<string, unknown>) => log.info({ scope, message, meta })
  /** Has run out for the backend, whatever the clock says. */
  let refused: string | undefined
  /** Seconds that the provider's clock is ahead of the device's, which may be wrong by days. New tokens tell. */
  let ahead = 0

  function claimsOf(idToken: string | undefined): Claims {
    try {
      return idToken ? jwtDecode<Claims>(idToken) : {}
    } catch (failure) {
      log.error({ scope, message: messageOf(failure), error: 'Failed to decode id token' })
      return {}
    }
  }

  const isOfOne = (one: string, other: string) => claimsOf(one).sub === claimsOf(other).sub

  function isIdTokenExpired(idToken: string): boolean {
    const { exp, email } = claimsOf(idToken)
    info(`Decoded id token for ${email}`)
    return !exp || idToken === refused || dateUtils.isExpiredTimestamp(exp - ahead)
  }

  function save(credentials: Credentials): Promise<void> {
    const { iat } = claimsOf(credentials.idToken)
    ahead = iat ? iat - dateUtils.now().getTime() / 1000 : 0
    return secureStore.set(CREDENTIALS_KEY, JSON.stringify(credentials))
  }

  async function renew(held: Credentials, refreshToken: string) {
    info('Credentials are expired, trying to refresh credentials', flagsOf(held))
    const renewed = await provider.refresh(refreshToken)
    info('Credentials are refreshed, new credentials', flagsOf(renewed))
    // Nothing may bring back a shopper who has signed out meanwhile.
    if (!renewed.idToken || !(await isHeld(refreshToken))) return undefined
    if (!renewed.refreshToken) {
      log.warn({ scope, message: 'Refresh token was not returned, using the old one as a fallback' })
    }
    await save({ ...renewed, refreshToken: renewed.refreshToken || refreshToken })
    return renewed
  }

  /** A refresh token works only once, so tabs take turns, and the later one takes what the first has stored. */
  function renewInTurn(held: Credentials, refreshToken: string) {
    const renewIfStillHeld = async () => {
      const latest = await stored()
      return latest?.idToken === held.idToken ? renew(held, refreshToken) : latest
    }
    return secureStore.withLock?.(CREDENTIALS_KEY, renewIfStillHeld) ?? renew(held, refreshToken)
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
      const { idToken, refreshToken } = held
      if (!idToken || !refreshToken) return undefined
      if (isIdTokenExpired(idToken)) return await renewInTurn(held, refreshToken)
      info('Obtained credentials are not expired, returning credentials')
      return held
    } catch (failure) {
      log.error({ scope, message: 'Failed to refresh login', error: failure })
      // Without a network, or with a store that is locked, the shopper stays signed in; the next read tries again.
      if (!(failure instanceof IdentityRefusal)) return undefined
      // What was refused is not what is held now.
      if (held?.refreshToken && !(await isHeld(held.refreshToken))) return undefined
      await forget()
      eventBus.emit('refetchLayoutOnIdTokenChange')
      return null
    }
  }

  let reading: ReturnType<typeof read> | undefined

  /** One for all who ask meanwhile: a second refresh with the same token would end the session. */
  const readOnce = () =>
    (reading ??= read()
      .catch(() => undefined)
      .finally(() => (reading = undefined)))

  let removal: Promise<Credentials | null> | undefined

  /** Gives what was held. Whoever asks for credentials meanwhile waits for the end of it. */
  function remove(): Promise<Credentials | null> {
    const removing = async () => {
      const held = await stored().catch(() => null)
      await forget()
      return held
    }
    return (removal = removing().finally(() => (removal = undefined)))
  }

  return {
    async authorize(loginHint) {
      const credentials = await provider.login(loginHint)
      info('User successfully authorized with Auth0', flagsOf(credentials))
      await save(credentials)
      return credentials
    },

    async getCredentials(refusedToken) {
      refused = refusedToken ?? refused
      await removal?.catch(() => null)
      const credentials = await readOnce()
      // Somebody else has signed in beside this page, who must not send what was refused.
      if (refusedToken && credentials?.idToken && !isOfOne(refusedToken, credentials.idToken))
        return undefined
      // Read before anybody knew that it was refused.
      return credentials?.idToken && credentials.idToken === refused ? readOnce() : credentials
    },

    async clearCredentialsAndAuthSession() {
      info('Clearing credentials and auth session')
      // Before the web session, and told at once: whatever becomes of that, nobody is signed in any more.
      const hadSession = await remove()
      eventBus.emit('refetchLayoutOnIdTokenChange')
      // On phones it shows a page for a moment, which a guest should not see.
      if (hadSession)
        await provider.endSession().catch((failure: unknown) => {
          log.error({ scope, message: 'Failed to end the web session', error: failure })
        })
    },

    async clearCredentials() {
      info('Clearing credentials')
      await remove()
      // Somebody may have been signed in before, whose pages would stay.
      eventBus.emit('refetchLayoutOnIdTokenChange')
    },
  }
}

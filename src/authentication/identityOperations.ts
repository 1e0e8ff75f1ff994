import { jwtDecode } from 'jwt-decode'
import { eventBus } from '@/events/eventBus'
import { secureStore } from '@/platform/secureStore'
import { dateUtils } from '@/regional/dates'
import type { Credentials, IdentityOperations } from '@/utils/identity'
import type { useLogger } from '@/utils/log'
import { IdentityUnreachable, type identityProvider } from './identityProvider'

type Log = ReturnType<typeof useLogger>
type Provider = ReturnType<typeof identityProvider>

const CREDENTIALS_KEY = 'identity-credentials'
const scope = 'Auth'

const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : String(failure))

const flagsOf = ({ refreshToken, idToken }: Credentials) => ({
  refreshTokenPresent: String(Boolean(refreshToken)),
  idTokenPresent: String(Boolean(idToken)),
})

const save = (credentials: Credentials) => secureStore.set(CREDENTIALS_KEY, JSON.stringify(credentials))
const forget = () => secureStore.remove(CREDENTIALS_KEY)

/** Read each time: a refresh token works only once, and another tab may have replaced it. */
async function stored(): Promise<Credentials | null> {
  const text = await secureStore.get(CREDENTIALS_KEY)
  return text ? (JSON.parse(text) as Credentials) : null
}

/** False once the shopper has signed out, somebody else has signed in, or another tab has renewed the token. */
const isHeld = async (refreshToken: string) => (await stored())?.refreshToken === refreshToken

function isIdTokenExpired(idToken: string, log: Log): boolean {
  try {
    const { exp, email } = jwtDecode<{ exp?: number; email?: string }>(idToken)
    log.info({ scope, message: `Decoded id token for ${email}` })
    return !exp || dateUtils.isExpiredTimestamp(exp)
  } catch (failure) {
    log.error({ scope, message: messageOf(failure), error: 'Failed to decode id token' })
    return true
  }
}

/** What the app asks of one client of the identity provider. The credentials outlive it. */
export function createIdentityOperations(provider: Provider, log: Log): IdentityOperations {
  const info = (message: string, meta?: Record<string, unknown>) => log.info({ scope, message, meta })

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
      if (isIdTokenExpired(idToken, log)) return await renew(held, refreshToken)
      info('Obtained credentials are not expired, returning credentials')
      return held
    } catch (failure) {
      log.error({ scope, message: 'Failed to refresh login', error: messageOf(failure) })
      // Without network the shopper stays signed in; the next read tries again.
      if (failure instanceof IdentityUnreachable) return undefined
      // What was refused is not what is held now.
      if (held?.refreshToken && !(await isHeld(held.refreshToken))) return undefined
      await forget()
      return null
    }
  }

  let reading: ReturnType<typeof read> | undefined

  return {
    async authorize(loginHint) {
      const credentials = await provider.login(loginHint)
      info('User successfully authorized with Auth0', flagsOf(credentials))
      await save(credentials)
      return credentials
    },

    /** One for all who ask meanwhile: a second refresh with the same token would end the session. */
    getCredentials: () =>
      (reading ??= read()
        .catch(() => undefined)
        .finally(() => (reading = undefined))),

    async clearCredentialsAndAuthSession() {
      info('Clearing credentials and auth session')
      const hadSession = await stored().catch(() => null)
      // Before the web session: whatever becomes of that, the next start must not sign in again.
      await forget()
      // On phones it shows a page for a moment, which a guest should not see.
      if (hadSession)
        await provider.endSession().catch((failure: unknown) => {
          log.error({ scope, message: 'Failed to end the web session', error: messageOf(failure) })
        })
      eventBus.emit('refetchLayoutOnIdTokenChange')
    },

    async clearCredentials() {
      info('Clearing credentials')
      await forget()
    },
  }
}

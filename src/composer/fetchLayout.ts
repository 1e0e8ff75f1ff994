import { getCookiesHeader, storeCookiesFromHeaders } from '@/backend/cookies'
import { composerFetch, GATEWAY_LIMIT } from '@/backend/gateway'
import { getSiteHeaders } from '@/backend/request'
import { within } from '@/backend/timeLimit'
import { device } from '@/platform/device'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { auth0 } from '@/utils/identity'
import { logError, logInfo } from '@/utils/log'
import type { Layout } from './layout'
import { layoutUrl } from './layoutUrl'
import { readLayout } from './readLayout'

const scope = 'ComposerFetch'

/**
 * Returns no token while the sign-in cannot be renewed: a guest's page is better than none. But it must not replace the
 * shopper's own, so this rejects if that is shown. A 401 or 403 ends the session, which notifies every page that the
 * token is gone.
 */
async function getFreshToken(isOwnShown: boolean): Promise<string> {
  try {
    const credentials = auth0 ? await auth0.getCredentials() : null
    if (credentials === undefined && isOwnShown) throw new Error('The sign-in cannot be renewed now')
    return credentials?.idToken ?? ''
  } catch (failure) {
    const { message, status } = failure as Error & { status?: number }
    logError({ scope: 'Auth', message, error: 'Failed to refresh idToken' })
    if (status === 401 || status === 403) await auth0?.clearCredentialsAndAuthSession()
    throw failure
  }
}

/** A guest has an empty token. */
async function fetchFor(idToken: string, path: string): Promise<Layout> {
  const { data, headers } = await composerFetch<{ layout?: unknown } | null>(layoutUrl(path), {
    Authorization: idToken,
    ...getSiteHeaders(),
    ...getCookiesHeader(),
  })
  storeCookiesFromHeaders(headers)
  const layout = readLayout(data?.layout)
  if (!layout) throw new Error('The answer holds no layout')
  return layout
}

const PREFETCH_LIFETIME = 30_000

/** A layout that was requested before its screen was mounted. */
let ahead: { idToken: string; path: string; site: string; layout: Promise<Layout>; until: number } | undefined

const site = () => Object.values(getSiteHeaders()).join()

/** Prefetches a page while the app starts. */
export function fetchLayoutAhead(idToken: string, path: string): void {
  const layout = fetchFor(idToken, path)
  layout.catch(() => undefined) // the screen asks again
  ahead = { idToken, path, site: site(), layout, until: performance.now() + PREFETCH_LIFETIME }
}

/** Returns the prefetched layout once, and only to the shopper for whom it was requested. */
function takeAhead(idToken: string, path: string): Promise<Layout> | undefined {
  const isWanted = ahead?.idToken === idToken && ahead.path === path && ahead.site === site()
  if (!ahead || !isWanted || performance.now() > ahead.until) return undefined
  const { layout } = ahead
  ahead = undefined
  return layout
}

/** Fetches the layout of a path, for the signed-in shopper or for a guest. `isOwnShown`: an earlier one is on screen. */
export async function fetchLayout(path: string, isSignedIn: boolean, isOwnShown = false): Promise<Layout> {
  const { siteId, locale, currency } = sharedRegionConfig
  const meta = { path, siteId: String(siteId), currentLocale: locale }
  const message = `fetching for path:"${path}", ${siteId}, ${locale}, ${device.os}, ${currency}`
  logInfo({ scope, message, meta })
  try {
    const idToken = isSignedIn ? await getFreshToken(isOwnShown) : ''
    const ask = () => fetchFor(idToken, path)
    // A failed prefetch says little, because it began long before: the line may only just have come up.
    return await within(GATEWAY_LIMIT, () => takeAhead(idToken, path)?.catch(ask) ?? ask())
  } catch (failure) {
    logError({ scope, message: (failure as Error).message, error: 'Failed to fetch layout', meta })
    throw failure
  }
}

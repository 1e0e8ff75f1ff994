import { getCookiesHeader, storeCookiesFromHeaders } from '@/backend/cookies'
import { composerFetch, GATEWAY_LIMIT } from '@/backend/gateway'
import { queryClient } from '@/backend/queryClient'
import { getSiteHeaders } from '@/backend/request'
import { within } from '@/backend/timeLimit'
import { device } from '@/platform/device'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { isOutdated, MINUTE } from '@/utils/freshness'
import { auth0 } from '@/utils/identity'
import { logError, logInfo } from '@/utils/log'
import { getLayoutToken } from './idToken'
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

/** The first part of a layout's query key. `ComposerScreen` adds the shopper and the region. */
export const layoutKey = (path: string) => ['composer layout', path]

type Terms = {
  /** For how many milliseconds the page may be shown. */
  lifetime: number
  /** After how many milliseconds without an answer the page is requested once more. */
  patience: number
}
/** Home shows points, which an order changes. */
const atStart: Terms = { lifetime: MINUTE / 2, patience: GATEWAY_LIMIT }
/** The request went out long before the press, and may have been lost in a dead spot that the shopper has left since. */
const forNext: Terms = { lifetime: 10 * MINUTE, patience: 3000 }

type Prefetched = Terms & { idToken: string; site: string; layout: Promise<Layout>; askedAt: number }

/** The layouts that were requested before their screens were mounted, by path. */
const ahead = new Map<string, Prefetched>()

const site = () => Object.values(getSiteHeaders()).join()

/** Prefetches a page before its screen is mounted. */
export function fetchLayoutAhead(idToken: string, path: string, terms = atStart): void {
  const layout = fetchFor(idToken, path)
  layout.catch(() => undefined) // the screen asks again
  ahead.set(path, { ...terms, idToken, site: site(), layout, askedAt: Date.now() })
}

/** Finds a prefetched layout, which is only for the shopper for whom it was requested. */
function findAhead(idToken: string, path: string) {
  const found = ahead.get(path)
  const isWanted = found?.idToken === idToken && found.site === site()
  return isWanted && !isOutdated(found.askedAt, found.lifetime) ? found : undefined
}

/** Prefetches the page that the shopper will probably open next, unless it is there already. */
export function fetchNextLayout(path: string): void {
  const idToken = getLayoutToken()
  const isOpen = queryClient.getQueriesData({ queryKey: layoutKey(path), type: 'active' }).length > 0
  if (idToken === undefined || isOpen || findAhead(idToken, path)) return
  fetchLayoutAhead(idToken, path, forNext)
}

/** Takes the prefetched layout, if there is one. If that fails or is late, `ask` requests the page once more. */
function takeAhead(idToken: string, path: string, ask: () => Promise<Layout>): Promise<Layout> {
  const found = findAhead(idToken, path)
  if (!found) return ask()
  ahead.delete(path)
  const { layout, askedAt, patience } = found
  const again = within(Math.max(0, askedAt + patience - Date.now()), () => layout).catch(ask)
  const either = layout.catch(() => again)
  // On a slow line the first answer may still be the sooner one, or the only one. If both fail, the second failure says
  // whether another try is worth it.
  return Promise.race([either, again.catch(() => either)])
}

/** Fetches the layout of a path, for the signed-in shopper or for a guest. `isOwnShown`: an earlier one is on screen. */
export async function fetchLayout(path: string, isSignedIn: boolean, isOwnShown = false): Promise<Layout> {
  const { siteId, locale, currency } = sharedRegionConfig
  const meta = { path, siteId: String(siteId), currentLocale: locale }
  const message = `fetching for path:"${path}", ${siteId}, ${locale}, ${device.os}, ${currency}`
  logInfo({ scope, message, meta })
  try {
    const idToken = isSignedIn ? await getFreshToken(isOwnShown) : ''
    return await takeAhead(idToken, path, () => fetchFor(idToken, path))
  } catch (failure) {
    logError({ scope, message: (failure as Error).message, error: 'Failed to fetch layout', meta })
    throw failure
  }
}

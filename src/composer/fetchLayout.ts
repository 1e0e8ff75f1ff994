import { getCookiesHeader, storeCookiesFromHeaders } from '@/backend/cookies'
import { composerFetch } from '@/backend/gateway'
import { getSiteHeaders } from '@/backend/request'
import { getUserAgentForComposer } from '@/backend/userAgent'
import { device } from '@/platform/device'
import manifest from '@/platform/manifest.json'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { auth0 } from '@/utils/identity'
import { logError, logInfo } from '@/utils/log'
import type { Layout } from './layout'
import { layoutUrl } from './layoutUrl'
import { readLayout } from './readLayout'

const scope = 'ComposerFetch'

/** The token that a page is known by may have run out since. */
const freshToken = async (idToken: string | undefined) =>
  idToken ? ((await auth0?.getCredentials())?.idToken ?? '') : ''

async function fetchFrom(path: string, idToken: string | undefined): Promise<Layout> {
  const { data, headers } = await composerFetch<{ layout?: unknown } | null>(layoutUrl(path), {
    Authorization: await freshToken(idToken),
    'user-agent': getUserAgentForComposer(false),
    'platform-id': device.os,
    'version-code': manifest.version,
    ...getSiteHeaders(),
    ...getCookiesHeader(),
  })
  storeCookiesFromHeaders(headers)
  const layout = readLayout(data?.layout)
  if (!layout) throw new Error('The answer holds no layout')
  return layout
}

/** The page of a path, for whoever the token belongs to. */
export async function fetchLayout(path: string, idToken: string | undefined): Promise<Layout> {
  const { siteId, locale, currency } = sharedRegionConfig
  const meta = { path, siteId: String(siteId), currentLocale: locale }
  const message = `fetching for path:"${path}", ${siteId}, ${locale}, ${device.os}, ${currency}`
  logInfo({ scope, message, meta })
  try {
    return await fetchFrom(path, idToken)
  } catch (failure) {
    logError({ scope, message: (failure as Error).message, error: 'Failed to fetch layout', meta })
    throw failure
  }
}

import { storeCookiesFromHeaders } from '@/backend/cookies'
import { RequestFailed } from '@/backend/failures'
import { composerApiGateway } from '@/backend/gateway'
import { apiRequest } from '@/backend/request'
import { trimSlashes } from '@/navigation/service/appLinks'
import type { RegionConfig } from '@/regional/regionConfig'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import type { Translations } from '@/regional/translation'
import { logError, logInfo } from '@/utils/log'

const scope = 'Locales'

/** One country that the retailer serves. */
export type RegionLocation = {
  siteId?: number
  countryCode?: string
  countryName?: string
  /** Used when the device's language is not offered. */
  defaultLanguage?: string
  supportedLanguages?: { languageCode: string; languageName: string }[]
}

function fail(what: string, failure: unknown): never {
  logError({ scope, message: (failure as Error).message, error: `Failed to fetch ${what}` })
  throw failure
}

async function getFromGateway<Body>(path: string, currency: string | undefined, what: string, colon = ':') {
  logInfo({ scope, message: `fetching ${what} for${colon}"${path}"}` })
  try {
    const { data, headers } = await composerApiGateway<Body>(path, { 'site-currency': currency ?? '' })
    storeCookiesFromHeaders(headers)
    if (!data.body) throw new Error('The answer has no body')
    return data.body
  } catch (failure) {
    return fail(what, failure)
  }
}

export const fetchLocations = () =>
  getFromGateway<{ locations?: RegionLocation[] }>('/locations', 'GBP', 'mobile specific locations', ' :')

/** The app adds paths to these addresses and compares their origins: they need a scheme, and no slash at the end. */
function tidied(address: string | undefined): string | undefined {
  const text = address && trimSlashes(address.trim())
  return text && !/^https?:\/\//i.test(text) ? `https://${text}` : text
}

/** An answer without a configuration counts as a failure, because the app cannot render without one. */
export async function fetchRegionConfig(): Promise<RegionConfig> {
  const what = 'region config'
  const { currency } = sharedRegionConfig
  const { config } = await getFromGateway<{ config?: RegionConfig }>('/mobile/config', currency, what)
  if (!config) return fail(what, new Error('The answer has no region configuration'))
  return { ...config, sitePrefix: tidied(config.sitePrefix), auth0_domain: tidied(config.auth0_domain) }
}

export async function getTranslation(): Promise<Translations> {
  const response = await apiRequest('/translations', { method: 'GET' })
  if (!response.ok) throw new RequestFailed(response.status, 'Failed to get translation')
  return (await response.json()) as Translations
}

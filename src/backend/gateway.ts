import { defaultLocales, getLocales } from '@/regional/locales'
import {
  getComposerApiGatewayDomain,
  getSupportedEnvironment,
  isProduction,
} from '@/utils/buildConfiguration'
import { getSiteHeaders } from './request'

type HeaderMap = Record<string, string>

const BASE_PATH = '/v1/apigw/'
const TIMEOUT = 10_000

/** The gateway and the layout service know two environments. */
export const gatewayEnvironment = (): string => (isProduction() ? 'production' : 'staging')

/** How both of them learn the site: `site-id` may still be that of an earlier region there. */
export function getLocalesHeader(): HeaderMap {
  const { languageCode, siteId } = getLocales() ?? defaultLocales
  return {
    'fhx-language': languageCode,
    'fhx-siteid': String(siteId),
    'fhx-env': getSupportedEnvironment(),
  }
}

const urlOf = (domain: string, path: string) => domain + (BASE_PATH + path).replace(/\/+/g, '/')

/** How the gateway and the layout service are asked. Rejects without an answer of 200 to 299 in ten seconds. */
export async function composerFetch<Data>(url: string, headers: HeaderMap) {
  const waiting = new AbortController()
  const timer = setTimeout(() => waiting.abort(new Error('No answer came in time')), TIMEOUT)
  try {
    const response = await fetch(url, {
      signal: waiting.signal,
      headers: {
        Accept: 'application/json',
        FHX_Host: 'fernhall',
        'site-environment': gatewayEnvironment(),
        ...headers,
        ...getLocalesHeader(),
      },
    })
    if (!response.ok) throw new Error(`Request failed with status code ${response.status}`)
    return { data: (await response.json()) as Data, headers: response.headers }
  } finally {
    clearTimeout(timer)
  }
}

/** Gets what the gateway tells everybody, signed in or not. */
export const composerApiGateway = <Body>(path: string, headers: HeaderMap) =>
  composerFetch<{ body?: Body }>(urlOf(getComposerApiGatewayDomain(), path), {
    ...(isProduction() ? {} : getSiteHeaders()),
    ...headers,
  })

export type GatewayResult<Body> = {
  body: Body | null
  headers: Headers | null
  error: { message: string; code: number } | null
}
export type GatewayOptions = { domain?: string; headers?: HeaderMap }

/**
 * Posts to one service of the gateway. The status says nothing, the body does; without a readable answer there is an
 * `error` in its place.
 */
export async function apigateway<Body>(
  path: string,
  body: unknown,
  { domain = '', headers }: GatewayOptions,
): Promise<GatewayResult<Body>> {
  try {
    const response = await fetch(urlOf(domain, path), {
      method: 'POST',
      credentials: 'same-origin',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify(body),
    })
    const answer = (await response.json()) as { body?: Body }
    return { body: answer.body ?? null, headers: response.headers, error: null }
  } catch (failure) {
    return { body: null, headers: null, error: { message: (failure as Error).message, code: 500 } }
  }
}

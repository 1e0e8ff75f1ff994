import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import {
  getComposerApiGatewayDomain,
  getSupportedEnvironment,
  isProduction,
} from '@/utils/buildConfiguration'
import { RequestFailed } from './failures'
import { getAppHeaders, getSiteHeaders } from './request'
import { within, WRITE_LIMIT } from './timeLimit'
import { getUserAgentForComposer } from './userAgent'

type HeaderMap = Record<string, string>

const BASE_PATH = '/v1/apigw/'
/** Milliseconds for a read, which is what stands on the screen: without it there is a page with "Try again". */
const TIMEOUT = 10_000

/**
 * What the gateway and the layout service are told by whoever asks. They know two environments, and learn the site
 * from headers of their own: `site-id` may still be that of an earlier region there.
 */
export function getGatewayHeaders(): HeaderMap {
  const { locale, siteId } = sharedRegionConfig
  return {
    Accept: 'application/json',
    FHX_Host: 'fernhall',
    ...getAppHeaders(isProduction() ? 'production' : 'staging'),
    'fhx-language': locale.replace(/-.*/, ''),
    'fhx-siteid': String(siteId),
    'fhx-env': getSupportedEnvironment(),
  }
}

const urlOf = (domain: string, path: string) => domain + (BASE_PATH + path).replace(/\/+/g, '/')

/** How the gateway and the layout service are asked. Rejects without an answer of 200 to 299 in ten seconds. */
export const composerFetch = <Data>(url: string, headers: HeaderMap) =>
  within(TIMEOUT, async (signal) => {
    const response = await fetch(url, {
      signal,
      headers: { 'user-agent': getUserAgentForComposer(false), ...headers, ...getGatewayHeaders() },
    })
    if (!response.ok) throw new RequestFailed(response.status)
    return { data: (await response.json()) as Data, headers: response.headers }
  })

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
    return await within(WRITE_LIMIT, async (signal) => {
      const response = await fetch(urlOf(domain, path), {
        method: 'POST',
        credentials: 'same-origin',
        headers: { 'content-type': 'application/json', ...headers },
        body: JSON.stringify(body),
        signal,
      })
      const answer = (await response.json()) as { body?: Body }
      return { body: answer.body ?? null, headers: response.headers, error: null }
    })
  } catch (failure) {
    return { body: null, headers: null, error: { message: (failure as Error).message, code: 500 } }
  }
}

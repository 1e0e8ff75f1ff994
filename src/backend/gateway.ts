import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import {
  getComposerApiGatewayDomain,
  getSupportedEnvironment,
  isProduction,
} from '@/utils/buildConfiguration'
import { auth0 } from '@/utils/identity'
import { RequestFailed } from './failures'
import { getAppHeaders, getSiteHeaders } from './request'
import { within, WRITE_LIMIT } from './timeLimit'
import { getUserAgentForComposer } from './userAgent'

type HeaderMap = Record<string, string>

const BASE_PATH = '/v1/apigw/'
/** A read may take this many milliseconds. The screen is waiting for it, and shows "Try again" afterwards. */
export const GATEWAY_LIMIT = 10_000

/**
 * The gateway and the layout service take the site from these headers, as `site-id` may be an earlier region's there.
 */
export const getLocalesHeader = (): HeaderMap => ({
  'fhx-language': sharedRegionConfig.locale.replace(/-.*/, ''),
  'fhx-siteid': String(sharedRegionConfig.siteId),
  'fhx-env': getSupportedEnvironment(),
})

/** Every request to the gateway and the layout service carries these. Both know only two environments. */
export const getGatewayHeaders = (): HeaderMap => ({
  Accept: 'application/json',
  FHX_Host: 'fernhall',
  ...getAppHeaders(isProduction() ? 'production' : 'staging'),
  ...getLocalesHeader(),
})

const authIdTokenPresent = (headers: HeaderMap) => Boolean(headers.Authorization)

/** Adds the current id token to the headers, after renewing it if it has expired. */
const setAuthIdTokenHeader = async (headers: HeaderMap): Promise<HeaderMap> => ({
  ...headers,
  Authorization: (await auth0?.getCredentials())?.idToken ?? '',
})

const urlOf = (domain: string, path: string) => domain + (BASE_PATH + path).replace(/\/+/g, '/')

/** Reads from the gateway or the layout service. It rejects unless a 2xx response arrives within ten seconds. */
export const composerFetch = <Data>(url: string, headers: HeaderMap) =>
  within(GATEWAY_LIMIT, async (signal) => {
    const response = await fetch(url, {
      signal,
      headers: { 'user-agent': getUserAgentForComposer(false), ...headers, ...getGatewayHeaders() },
    })
    if (!response.ok) throw new RequestFailed(response.status)
    return { data: (await response.json()) as Data, headers: response.headers }
  })

/** Reads from the gateway. Only a caller who passes an `Authorization` header asks as the signed-in shopper. */
export const composerApiGateway = async <Body>(path: string, headers: HeaderMap) =>
  composerFetch<{ body?: Body }>(urlOf(getComposerApiGatewayDomain(), path), {
    ...(isProduction() ? {} : getSiteHeaders()),
    ...(authIdTokenPresent(headers) ? await setAuthIdTokenHeader(headers) : headers),
  })

export type GatewayResult<Body> = {
  body: Body | null
  headers: Headers | null
  error: { message: string; code: number } | null
}
export type GatewayOptions = { domain?: string; headers?: HeaderMap; credentials?: RequestCredentials }

export const failedResult = (failure: unknown): GatewayResult<never> => ({
  body: null,
  headers: null,
  error: { message: (failure as Error).message, code: 500 },
})

/**
 * Posts to one service of the gateway. The body tells whether it succeeded, not the status. If there is no readable
 * response, the result has an `error` instead. It rejects only if the request cannot be built. The service's name is
 * not sent.
 */
export async function apigateway<Body>(
  _service: string,
  path: string,
  body: unknown,
  { domain, headers, credentials = 'same-origin' }: GatewayOptions = {},
): Promise<GatewayResult<Body>> {
  const url = urlOf(domain ? new URL(domain).origin : '', path)
  const text = JSON.stringify(body)
  try {
    return await within(WRITE_LIMIT, async (signal) => {
      const response = await fetch(url, {
        method: 'POST',
        credentials,
        headers: { 'content-type': 'application/json', ...headers },
        body: text,
        signal,
      })
      const answer = (await response.json()) as { body?: Body }
      return { body: answer.body ?? null, headers: response.headers, error: null }
    })
  } catch (failure) {
    return failedResult(failure)
  }
}

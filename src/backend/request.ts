import { device } from '@/platform/device'
import { saveDocument } from '@/platform/saveDocument'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { getAPIUrl, getEnvironment, getRESTEndpoint } from '@/utils/buildConfiguration'
import { getUniqueId } from '@/utils/device'
import { auth0 } from '@/utils/identity'
import manifest from '@/platform/manifest.json'
import { getSessionState, setSessionStatePartial } from './session'
import { getUserAgentForComposer } from './userAgent'

type Headers = Record<string, string>
export type RequestOptions = Omit<RequestInit, 'headers'> & { headers?: Headers }

const REST_BASE = getAPIUrl() + getRESTEndpoint()
const RESENDS_ON_401 = 5

const staticHeaders: Headers = {
  'site-environment': getEnvironment(),
  'platform-id': device.os,
  'version-code': manifest.version,
}

const bearer = (token: string | null) => (token ? `Bearer ${token}` : undefined)

async function getUserHeaders(): Promise<Headers> {
  const state = await getSessionState()
  const headers: Headers = {
    'device-id': getUniqueId(),
    'composer-user-agent': getUserAgentForComposer(false),
  }
  const auth = bearer(state.authorization)
  if (auth) headers['x-fhx-app-auth'] = auth
  if (!state.sessionId) return headers
  return {
    ...headers,
    'session-id': state.sessionId,
    'user-id': state.userId ?? '',
    'user-confirm': state.userConfirm ?? '',
    'order-id': state.orderId ?? '',
    ...(state.userCookie && { 'user-cookie': state.userCookie }),
    ...(state.userLuc && { luc: state.userLuc }),
    ...(state.basketItems && { 'basket-items': state.basketItems }),
  }
}

export const getSiteHeaders = (): Headers => ({
  'accept-language': sharedRegionConfig.locale,
  'site-id': String(sharedRegionConfig.siteId),
  'site-currency': sharedRegionConfig.currency ?? '',
})

export const getHeaders = async (): Promise<Headers> => ({
  ...staticHeaders,
  ...(await getUserHeaders()),
  ...getSiteHeaders(),
})

/**
 * The session as this answer leaves it: a header that is missing clears its value. What stands for the shopper stays if
 * somebody signed in or out while the answer was on its way, or it would undo that.
 */
function captureSession({ headers }: Response, sentAuth: string | undefined): void {
  const value = (name: string) => headers.get(name) || null
  // Later sends see it at once; whether the store has kept it is nothing that this answer has to wait for.
  void setSessionStatePartial(({ authorization }) => ({
    ...(bearer(authorization) === sentAuth && {
      authorization: value('x-fhx-app-auth'),
      userId: value('user-id'),
      userCookie: value('user-cookie'),
      userConfirm: value('user-confirm'),
    }),
    sessionId: value('session-id'),
    orderId: value('order-id'),
    basketItems: value('basket-items'),
    userLuc: value('luc'),
  })).catch(() => undefined)
}

/**
 * How everything reaches the backend, REST and GraphQL alike: the app's headers on every send, fresh credentials and
 * another send after a 401, the session kept from what comes back. A server error always has a JSON body.
 */
export async function request(url: string, options: RequestOptions = {}): Promise<Response> {
  for (let resends = RESENDS_ON_401; ; resends--) {
    const headers = await getHeaders()
    const response = await fetch(url, { ...options, headers: { ...options.headers, ...headers } })
    if (response.status >= 500) {
      const { status, statusText } = response
      return new Response(JSON.stringify({ error: await response.text() }), { status, statusText })
    }
    if (response.status !== 401 || resends === 0) {
      captureSession(response, headers['x-fhx-app-auth'])
      return response
    }
    // Renews an id token that has run out; the next send takes what it needs from the session.
    await auth0?.getCredentials()
  }
}

/** A REST call. The body is JSON text; callers look at the status themselves. */
export const apiRequest = (path: string, options: RequestOptions): Promise<Response> =>
  request(REST_BASE + path, {
    ...options,
    headers: { ...options.headers, 'Content-Type': 'application/json' },
  })

type Download = {
  request: { method: string; path: string; headers?: Headers; body?: object }
  file: { name: string }
}

/** Keeps what a REST call answers as a file and gives its place. Only a status of 200 counts. */
export async function apiRequestBlob({ request: { method, path, headers, body }, file }: Download) {
  const response = await fetch(REST_BASE + path, {
    method,
    headers: { ...headers, 'Content-Type': 'application/json', ...(await getHeaders()) },
    body: body && JSON.stringify(body),
  })
  if (response.status !== 200) throw new Error('Download failed')
  // The name may hold a value of the backend: it names a file here, never a path.
  const name = file.name.split(/[\\/]/).at(-1)
  return saveDocument(name || 'download', new Uint8Array(await response.arrayBuffer()))
}

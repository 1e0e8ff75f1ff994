import { device } from '@/platform/device'
import { saveDocument } from '@/platform/saveDocument'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { getAPIUrl, getEnvironment, getRESTEndpoint } from '@/utils/buildConfiguration'
import { getUniqueId } from '@/utils/device'
import { auth0 } from '@/utils/identity'
import manifest from '@/platform/manifest.json'
import { NoAnswer, RequestFailed } from './failures'
import { currentShopper, getSessionState, setSessionStatePartial } from './session'
import { READ_LIMIT, within, WRITE_LIMIT } from './timeLimit'
import { getUserAgentForComposer } from './userAgent'

type Headers = Record<string, string>
export type RequestOptions = Omit<RequestInit, 'headers'> & { headers?: Headers }

const REST_BASE = getAPIUrl() + getRESTEndpoint()
const AUTHORIZATION = `${REST_BASE}/authorization`
const RESENDS_ON_401 = 5

const jsonContent = { 'Content-Type': 'application/json' }

const bearer = (token: string | null) => (token ? `Bearer ${token}` : undefined)

/** What each of the retailer's services is told of the app, this backend and the gateway alike. */
export const getAppHeaders = (environment: string): Headers => ({
  'site-environment': environment,
  'platform-id': device.os,
  'version-code': manifest.version,
})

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
  ...getAppHeaders(getEnvironment()),
  ...(await getUserHeaders()),
  ...getSiteHeaders(),
})

/**
 * The session as this answer leaves it: a header that is missing clears its value. What stands for the shopper stays
 * if somebody has signed in or out since the request went out, or if it went out for a guest who has signed in.
 */
function captureSession({ headers }: Response, shopper: number, wasSignedIn: boolean): void {
  const value = (name: string) => headers.get(name) || null
  const authorization = value('x-fhx-app-auth')
  // Later sends see it at once; whether the store has kept it is nothing that this answer has to wait for.
  void setSessionStatePartial((state) => ({
    ...(shopper === currentShopper() &&
      (wasSignedIn || authorization || !state.authorization) && {
        authorization,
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
 * Sends once, with the app's headers above those of the caller, and keeps the session of what comes back. A 401 speaks
 * of credentials that can be renewed, so it ends no session. A server error always has a JSON body.
 */
async function send(url: string, options: RequestOptions): Promise<Response> {
  const shopper = currentShopper()
  const headers = await getHeaders()
  // The caller has been told that there is no answer: a write must not happen after that.
  if (options.signal?.aborted) throw new NoAnswer()
  const response = await fetch(url, { ...options, headers: { ...options.headers, ...headers } })
  const { status, statusText } = response
  const text = await response.text() // here, where the time is limited: a line can go dead halfway
  if (status >= 500) return new Response(JSON.stringify({ error: text }), { status, statusText })
  // A refusal without a session comes from a server in between, and says nothing about this one.
  const isBackend = response.ok || Boolean(response.headers.get('session-id'))
  if (status !== 401 && isBackend) captureSession(response, shopper, 'x-fhx-app-auth' in headers)
  return new Response(text || null, { status, statusText, headers: response.headers })
}

/** The id token that the backend has taken last. */
let knownToken: string | undefined
let hasRenewalFailed = false

/** Whether the last renewal got no answer. A 401 then says that the token is old, not that the shopper is refused. */
export const isRenewalOwed = (): boolean => hasRenewalFailed

async function tellToken(token: string): Promise<number> {
  const { status } = await within(READ_LIMIT, (signal) =>
    send(AUTHORIZATION, { method: 'POST', headers: jsonContent, body: JSON.stringify({ token }), signal }),
  )
  // A server that is down or busy has not looked at the token, so this counts as a cut line.
  if (status >= 500 || status === 429) throw new RequestFailed(status)
  hasRenewalFailed = false
  if (status < 400) knownToken = token
  return status
}

/**
 * Tells the backend who has signed in, and gives the id token that it knows now: a renewed one if this has run out,
 * whatever the device's clock says. Null when the shopper is refused; it rejects when that cannot be told now.
 */
export async function authorize(idToken: string): Promise<string | null> {
  let token = idToken
  let status = await tellToken(token)
  if (status === 401) {
    const renewed = await auth0?.getCredentials(token)
    if (renewed === null) return null
    if (!renewed?.idToken) throw new Error('The sign-in cannot be renewed now')
    token = renewed.idToken
    status = await tellToken(token)
  }
  return status === 401 || status === 403 ? null : token
}

/** Whether a request that was refused for its credentials would go out with others now. */
async function renewSession(): Promise<boolean> {
  const shopper = currentShopper()
  // Before the identity provider is there, only what a guest may ask goes out; the shopper is signed in anew later.
  const credentials = auth0 ? await auth0.getCredentials(knownToken) : null
  if (shopper !== currentShopper()) return false
  if (credentials?.idToken) return Boolean(await authorize(credentials.idToken))
  if (credentials !== null) throw new Error('The sign-in cannot be renewed now')
  if (!(await getSessionState()).authorization) return false
  // What is left of an earlier sign-in would stand in a guest's way for ever.
  await setSessionStatePartial({ authorization: null }).catch(() => undefined)
  return true
}

let renewing: Promise<boolean> | undefined

/** One renewal for all who are refused meanwhile: a refresh token works only once. */
const renewOnce = () =>
  (renewing ??= renewSession()
    .catch(() => {
      hasRenewalFailed = true
      return false
    })
    .finally(() => (renewing = undefined)))

const limitOf = (method = 'GET') => (method === 'GET' ? READ_LIMIT : WRITE_LIMIT)

/** Sends again after a 401, but only what goes out with other credentials, and for the same shopper. */
async function sendRenewed(sendOnce: () => Promise<Response>): Promise<Response> {
  const shopper = currentShopper()
  let isRenewed = false
  for (let resends = RESENDS_ON_401; ; resends--) {
    const tokenBefore = knownToken
    const response = await sendOnce()
    if (response.status !== 401 || resends === 0) return response
    // Nobody else has renewed them meanwhile. Where new ones are refused too, newer ones would be as well.
    if (knownToken === tokenBefore) {
      if (isRenewed || !(await renewOnce())) return response
      isRenewed = true
    }
    if (shopper !== currentShopper()) return response
  }
}

/**
 * How everything but downloads reaches the backend's REST and GraphQL interfaces; the gateway has clients of its own.
 * What gets no answer ends in time, and is not sent again.
 */
export const request = (url: string, options: RequestOptions = {}): Promise<Response> =>
  within(
    limitOf(options.method),
    (signal) => sendRenewed(() => send(url, { ...options, signal })),
    options.signal,
  )

/** A REST call. The body is JSON text; callers look at the status themselves. */
export const apiRequest = (path: string, options: RequestOptions): Promise<Response> =>
  request(REST_BASE + path, { ...options, headers: { ...options.headers, ...jsonContent } })

type Download = {
  request: { method: string; path: string; headers?: Headers; body?: object }
  file: { name: string }
}

/** Saves the answer from a full address as a file and gives the file's place. Only a status of 200 counts. */
export async function requestBlob({ request: { method, path, headers, body }, file }: Download) {
  const content = await within(limitOf(method), async (signal) => {
    const response = await sendRenewed(async () =>
      fetch(path, {
        method,
        headers: { ...headers, ...(await getHeaders()) },
        body: body && JSON.stringify(body),
        signal,
      }),
    )
    if (response.status !== 200) throw new Error('Download failed')
    return response.arrayBuffer()
  })
  // The name may hold a value of the backend: it names a file here, never a path.
  const name = file.name.split(/[\\/]/).at(-1)
  return saveDocument(name || 'download', new Uint8Array(content))
}

/** Downloads from a path of the REST interface. */
export const apiRequestBlob = ({ request: call, file }: Download) =>
  requestBlob({
    request: { ...call, path: REST_BASE + call.path, headers: { ...call.headers, ...jsonContent } },
    file,
  })

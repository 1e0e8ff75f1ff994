import type { GraphQLFormattedError } from 'graphql'
import { device } from '@/platform/device'
import { saveDocument } from '@/platform/saveDocument'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { getAPIUrl, getEnvironment, getRESTEndpoint } from '@/utils/buildConfiguration'
import { getUniqueId } from '@/utils/device'
import { auth0 } from '@/utils/identity'
import { getUserData } from '@/utils/storedUser'
import manifest from '@/platform/manifest.json'
import { isFromBackend, isNotFound, isRefusalCode, NoAnswer, RequestFailed } from './failures'
import { getShopperGeneration, getSessionState, setSessionStatePartial } from './session'
import { READ_LIMIT, within, WRITE_LIMIT } from './timeLimit'
import { getUserAgentForComposer } from './userAgent'

// Sends the app's REST and GraphQL requests and downloads. Only the gateway has its own client, in gateway.ts.
// - Every request carries the session's headers and has a time limit, after which it rejects with `NoAnswer`.
// - A request is resent only after a 401, with renewed credentials, and for the same shopper. One that got no response
//   is never resent here, because the backend may have carried it out.
// - Requests that get a 401 at the same time share one renewal.
// - To a guest the backend says that a shopper's records do not exist. If it takes a signed-in shopper for a guest, that
//   response counts as a 401 too.
// - The headers of the backend's own responses update the session, except for a 401, a server error or a download.
//   A late response neither restores a shopper who has signed out nor removes one who has signed in.

type Headers = Record<string, string>
export type RequestOptions = Omit<RequestInit, 'headers'> & {
  headers?: Headers
  /** Gets a response that comes after the caller has received `NoAnswer`. Without it, the request is then broken off. */
  onLate?: (response: Response) => void
}

const REST_BASE = getAPIUrl() + getRESTEndpoint()
const AUTHORIZATION = `${REST_BASE}/authorization`
/** A request renews the credentials only once. Further resends use the renewals of other requests. */
const RESENDS_ON_401 = 5

const jsonContent = { 'Content-Type': 'application/json' }

const bearer = (token: string | null) => (token ? `Bearer ${token}` : undefined)

/** These headers identify the app, both to the backend and to the gateway. */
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
 * Copies the response's session headers into the session; a missing header clears its value. The shopper's fields are
 * left alone if somebody has signed in or out since the request was sent. A response without a token only ends the
 * sign-in that the request was sent with, and not one that has been completed or renewed since.
 */
function captureSession({ headers }: Response, generation: number, sentToken: string | undefined): void {
  const value = (name: string) => headers.get(name) || null
  const authorization = value('x-fhx-app-auth')
  // Later requests see the change at once, so the response need not wait until it is stored.
  void setSessionStatePartial((state) => ({
    ...(generation === getShopperGeneration() &&
      (authorization || bearer(state.authorization) === sentToken) && {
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

/** Returns the parsed JSON, or null if it cannot be parsed. */
export function parseBody<Body>(text: string): Body | null {
  try {
    return JSON.parse(text) as Body
  } catch {
    return null
  }
}

/**
 * Whether the backend says that a record does not exist only because it takes the shopper for a guest, as it may do once
 * the app token has expired. The shopper's basket, for example, still exists then and must not be replaced.
 */
async function isHiddenFromGuest(response: Response, text: string, sentToken?: string): Promise<boolean> {
  // The backend repeats the app token if it has accepted it. A response without any session header, as from a cache on
  // the way, cannot tell, and then we believe that the token we sent was accepted.
  const acceptedAppToken = isFromBackend(response) ? response.headers.get('x-fhx-app-auth') : sentToken
  if (acceptedAppToken) return false
  // Few responses have errors, and the others need not be parsed twice.
  if (!text.includes('"errors"')) return false
  const errors = parseBody<{ errors?: GraphQLFormattedError[] }>(text)?.errors
  if (!Array.isArray(errors) || !errors.some(isNotFound)) return false
  // In the middle of a sign-in no user is stored yet, but there are credentials.
  return Boolean(getUserData() ?? (await auth0?.getCredentials()))
}

/** The `x-fhx-app-auth` header that was refused last. */
let refusedAppToken: string | undefined

/**
 * Sends a request once and updates the session from the response. The app's headers override the caller's. A 401 leaves
 * the session alone, because the credentials can be renewed. The body of a server error is wrapped in JSON.
 */
async function send(
  url: string,
  { onLate, signal, ...options }: RequestOptions,
  isRenewed = false,
): Promise<Response> {
  const generation = getShopperGeneration()
  const headers = await getHeaders()
  // The backend may refuse an expired app token everywhere, even where the app asks for a new one.
  if (url === AUTHORIZATION && headers['x-fhx-app-auth'] === refusedAppToken) delete headers['x-fhx-app-auth']
  // The caller has already received `NoAnswer`, so a write must not be sent any more.
  if (signal?.aborted) throw new NoAnswer()
  const response = await fetch(url, {
    ...options,
    signal: onLate ? undefined : signal,
    headers: { ...options.headers, ...headers },
  })
  let { status } = response
  const { statusText } = response
  const text = await response.text() // The body is read within the time limit, as it can stall halfway.
  if (status >= 500) return new Response(JSON.stringify({ error: text }), { status, statusText })
  const sentToken = headers['x-fhx-app-auth']
  // A backend that has given us no app token even at the renewal uses none. Its responses to guests and shoppers look alike.
  const usesAppTokens = Boolean(sentToken) || !isRenewed
  if (usesAppTokens && (await isHiddenFromGuest(response, text, sentToken))) status = 401
  if (status === 401) refusedAppToken = sentToken ?? refusedAppToken
  // A proxy or a firewall says nothing about the session, even with a 200.
  else if (isFromBackend(response)) captureSession(response, generation, sentToken)
  return new Response(text || null, { status, statusText, headers: response.headers })
}

/** The id token that the backend accepted most recently. */
let acceptedToken: string | undefined
let hasRenewalFailed = false

/** Whether a renewal has failed since the backend last checked a token. A 401 then means only an expired token. */
export const didLastRenewalFail = (): boolean => hasRenewalFailed

async function postToken(token: string): Promise<Response> {
  const refusedBefore = refusedAppToken
  const response = await within(READ_LIMIT, (signal) =>
    send(AUTHORIZATION, { method: 'POST', headers: jsonContent, body: JSON.stringify({ token }), signal }),
  )
  // The 401 may have been for the app token and not for the id token. The next request leaves the app token out.
  const mayAcceptIdToken = response.status === 401 && refusedAppToken !== refusedBefore
  return mayAcceptIdToken ? postToken(token) : response
}

/**
 * Signs the shopper in at the backend and returns the id token that was used. If the backend says that the token has
 * expired, it is renewed, whatever the device's clock says. Returns null if the shopper is refused (only 401 and 403
 * count), and rejects if the backend or the identity provider cannot be reached.
 */
export async function authorize(idToken: string): Promise<string | null> {
  let token = idToken
  let response = await postToken(token)
  // A proxy may have sent this 401, but a renewal does no harm. Only the next response can refuse the shopper.
  if (response.status === 401) {
    const renewed = await auth0?.getCredentials(token)
    if (renewed === null) return null
    if (!renewed?.idToken) throw new Error('The sign-in cannot be renewed now')
    token = renewed.idToken
    response = await postToken(token)
  }
  const { ok, status } = response
  // Otherwise nobody has checked the token: the backend is down or busy, or something on the way has responded.
  const isChecked = isFromBackend(response) && (ok || isRefusalCode(status))
  if (!isChecked) throw new RequestFailed(status)
  hasRenewalFailed = false
  if (ok) acceptedToken = token
  return status === 401 || status === 403 ? null : token
}

/** Renews the credentials after a 401. Returns whether they have changed, so that resending makes sense. */
async function renewSession(): Promise<boolean> {
  const generation = getShopperGeneration()
  // Until the identity provider is mounted, only guest requests are sent. The session check signs the shopper in later.
  const credentials = auth0 ? await auth0.getCredentials(acceptedToken) : null
  if (generation !== getShopperGeneration()) return false
  if (credentials?.idToken) return Boolean(await authorize(credentials.idToken))
  if (credentials !== null) throw new Error('The sign-in cannot be renewed now')
  if (!(await getSessionState()).authorization) return false
  // A token left over from an earlier sign-in would make every request of a guest fail.
  await setSessionStatePartial({ authorization: null }).catch(() => undefined)
  return true
}

let renewing: Promise<boolean> | undefined

/** Concurrent callers share one renewal, because a refresh token works only once. */
const sharedRenewal = () =>
  (renewing ??= renewSession()
    .catch(() => {
      hasRenewalFailed = true
      return false
    })
    .finally(() => (renewing = undefined)))

const timeLimitOf = (method = 'GET') => (method === 'GET' ? READ_LIMIT : WRITE_LIMIT)

/** Sends a request, and resends it after a 401 if the credentials are new and the shopper is still the same. */
async function sendWithRenewal(sendOnce: (isRenewed: boolean) => Promise<Response>): Promise<Response> {
  const generation = getShopperGeneration()
  let isRenewed = false
  for (let resends = RESENDS_ON_401; ; resends--) {
    const tokenBefore = acceptedToken
    const response = await sendOnce(isRenewed)
    if (response.status !== 401 || resends === 0) return response
    // Renew unless another request has done so meanwhile, and only once: if new credentials fail, newer ones will too.
    if (acceptedToken === tokenBefore) {
      if (isRenewed || !(await sharedRenewal())) return response
      isRenewed = true
    }
    if (generation !== getShopperGeneration()) return response
  }
}

/**
 * Works like `fetch`, with the guarantees at the top of this file. A 5xx response comes without its headers and with
 * the body `{ error: text }`. The GraphQL client sends through this function too.
 */
export const request = (url: string, options: RequestOptions = {}): Promise<Response> =>
  within(
    timeLimitOf(options.method),
    async (signal) => {
      const response = await sendWithRenewal((isRenewed) => send(url, { ...options, signal }, isRenewed))
      if (signal.aborted) options.onLate?.(response)
      return response
    },
    options.signal,
  )

/** Calls a path of the REST API. The body is JSON text, and the caller checks the status. */
export const apiRequest = (path: string, options: RequestOptions): Promise<Response> =>
  request(REST_BASE + path, { ...options, headers: { ...options.headers, ...jsonContent } })

type Download = {
  request: { method: string; path: string; headers?: Headers; body?: object }
  file: { name: string }
}

/** Downloads a full URL into a file and returns the file's location. It rejects on any status but 200, and on a page. */
export async function requestBlob({ request: { method, path, headers, body }, file }: Download) {
  const content = await within(timeLimitOf(method), async (signal) => {
    const response = await sendWithRenewal(async () =>
      fetch(path, {
        method,
        headers: { ...headers, ...(await getHeaders()) },
        body: body && JSON.stringify(body),
        signal,
      }),
    )
    // A firewall or a hotel's network may respond with a page of its own.
    const isPage = response.headers.get('content-type')?.includes('text/html')
    if (response.status !== 200 || isPage) throw new Error('Download failed')
    return response.arrayBuffer()
  })
  // The name may come from the backend, so any directory in it is dropped.
  const name = file.name.split(/[\\/]/).at(-1)
  return saveDocument(name || 'download', new Uint8Array(content))
}

/** Downloads from a path of the REST interface. */
export const apiRequestBlob = ({ request: call, file }: Download) =>
  requestBlob({
    request: { ...call, path: REST_BASE + call.path, headers: { ...call.headers, ...jsonContent } },
    file,
  })

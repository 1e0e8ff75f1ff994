import { randomUUID } from 'node:crypto'
import type { IncomingHttpHeaders } from 'node:http'
import { json, type SandboxRequest } from '../core/answers'
import { shopperOfIdToken } from './idTokens'
import { seeded } from '../core/seeded'
import type { Shopper } from '../users/shoppers'

/** The retailer's record of a visit. Other subjects keep `orderId` and `basketItems` up to date. */
export type Session = {
  id: string
  luc: string
  orderId: string
  basketItems: string
  signIn?: { shopper: Shopper; appToken: string; expiresAt: number; userCookie: string; userConfirm: string }
}

/** An app token lasts this many milliseconds. After that every address refuses it, "/authorization" too. */
const APP_TOKEN_LIFETIME = 5 * 60 * 1000

const sessions = seeded(() => new Map<string, Session>())

export const sessionOf = (headers: IncomingHttpHeaders): Session =>
  sessions.current.get(`${headers['session-id']}`) ?? {
    id: randomUUID(),
    luc: randomUUID(),
    orderId: '',
    basketItems: '',
  }

/** REST and GraphQL requests carry the session's app token; gateway and layout requests carry the id token. */
export function shopperOf(headers: IncomingHttpHeaders, { signIn }: Session) {
  const appToken = headers['x-fhx-app-auth']
  if (appToken) {
    const isValid = signIn && appToken === `Bearer ${signIn.appToken}` && Date.now() < signIn.expiresAt
    return isValid ? signIn.shopper : undefined
  }
  return headers.authorization ? shopperOfIdToken(headers.authorization) : undefined
}

/** All eight headers are sent each time, because the app treats a missing one as empty. */
export function sessionHeaders({ session, shopper }: SandboxRequest) {
  sessions.current.set(session.id, session)
  const signIn = shopper && session.signIn
  return {
    'x-fhx-app-auth': signIn?.appToken ?? '',
    'session-id': session.id,
    'user-id': signIn?.shopper.id ?? '',
    'user-cookie': signIn?.userCookie ?? '',
    'user-confirm': signIn?.userConfirm ?? '',
    'order-id': session.orderId,
    'basket-items': session.basketItems,
    luc: session.luc,
  }
}

/** Gateway and layout answers set cookies in a header of their own, several in one line. */
export function cookieHeader({ headers, site }: SandboxRequest) {
  const visit = /fhx-visit=([\w-]+)/.exec(`${headers['x-fhx-cookie']}`)?.[1] ?? randomUUID()
  const tomorrow = new Date(Date.now() + 24 * 60 * 60 * 1000).toUTCString()
  return {
    'x-fhx-set-cookie': [
      `fhx-visit=${visit}; Path=/; Max-Age=1800`,
      `fhx-region=${site.countryCode}; Path=/; Expires=${tomorrow}`,
    ].join(', '),
  }
}

/** Turns an id token into the session's app token. */
export function authorize(request: SandboxRequest) {
  const { token = '' } = JSON.parse(request.body) as { token?: string }
  const { session } = request
  const shopper = shopperOfIdToken(token)
  request.shopper = shopper
  if (!shopper) return json({ error: 'The id token is unknown or has expired.' }, 401)
  const { signIn } = session
  const expiresAt = Date.now() + APP_TOKEN_LIFETIME
  // A valid token is kept: the app authorises after each refresh, and its other requests in flight must stay valid.
  if (signIn?.shopper === shopper && Date.now() < signIn.expiresAt) signIn.expiresAt = expiresAt
  else
    session.signIn = {
      shopper,
      appToken: randomUUID(),
      expiresAt,
      userCookie: randomUUID(),
      userConfirm: randomUUID(),
    }
  return json({})
}

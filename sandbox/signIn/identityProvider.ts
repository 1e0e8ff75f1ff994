/*
 * Acts as the identity provider of an authorization code flow with PKCE. The sign-in page ends in
 * a redirect that carries a code, and the token endpoint exchanges that code, or later a refresh
 * token, for an id token and a new refresh token. Two maps connect these requests: one holds codes
 * until they are tried, the other remembers refresh tokens even after use. All refresh tokens of
 * one sign-in point to the same grant object, so revoking it through one of them stops the rest.
 */
import { createHash, randomUUID } from 'node:crypto'
import { json, redirect, type SandboxRequest } from '../core/answers'
import { html, page } from '../core/html'
import { idTokenFor } from './idTokens'
import { seeded } from '../core/seeded'
import { shoppers, type Shopper } from '../users/shoppers'
import { sites } from '../regions/sites'

/** One sign-in, which all its refresh tokens share. */
type Grant = { shopper: Shopper; client: string; scope: string; isRevoked?: boolean }

const codes = seeded(() => new Map<string, Grant & { redirectUri: string; challenge: string }>())
const refreshTokens = seeded(() => new Map<string, { grant: Grant; isUsed: boolean }>())

/** Allows redirects only to the app itself, so that a crafted link cannot send the code or the shopper elsewhere. */
function returnAddress(wanted: string | null, origin: string) {
  // Without a base, a relative address such as "//elsewhere.example/" cannot be parsed, and new
  // URL would throw on it.
  if (!wanted || !URL.canParse(wanted)) return undefined
  const address = new URL(wanted)
  // The slash after the origin matters: without it, an address that continues the host name, such
  // as the origin followed by ".elsewhere.example/", would pass too.
  return [`${origin}/`, 'fernhall://'].some((start) => address.href.startsWith(start)) ? address : undefined
}

const refusal = (reason: string) => ({
  ...page(
    'Sign in',
    html`<h1>This does not work</h1>
      <p>${reason}</p>`,
  ),
  status: 400,
})

const foreignAddress = () => refusal('The address to return to does not belong to the app.')

const initials = ({ firstName, lastName }: Shopper) => firstName.charAt(0) + lastName.charAt(0).toUpperCase()

const choice = (shopper: Shopper, hinted: boolean) =>
  html`<button class="shopper" name="shopper" value="${shopper.id}" ${hinted && html`autofocus`}>
    <span class="initials" aria-hidden="true">${initials(shopper)}</span>
    <span>
      <b>${shopper.firstName} ${shopper.lastName}</b>
      <small>${shopper.email || 'No e-mail address'}</small>
      ${!shopper.emailVerified && html`<small>E-mail address not verified</small>`}
    </span>
  </button>`

/** This button replaces the link in the retailer's confirmation email. */
const confirmation = ({ id, email }: Shopper) =>
  html`<button class="cancel" name="confirmed" value="${id}">Open the e-mail to ${email}</button>`

/**
 * A shopper may have no e-mail address, so an empty hint must not count as a match. Cancel posts
 * an empty shopper id, which authorizePage treats as no choice.
 */
const signInPage = (hint = '') =>
  page(
    'Sign in',
    html`<h1>Sign in</h1>
      <p>Who is shopping today?</p>
      <form method="post">
        ${shoppers.current.map(
          (shopper) =>
            html`${choice(shopper, !!hint && shopper.email === hint.toLowerCase())}
            ${!shopper.emailVerified && confirmation(shopper)}`,
        )}
        <button class="cancel" name="shopper" value="">Cancel</button>
      </form>`,
  )

/** GET shows the page. Its form posts to the same address, so that the choice passes the same checks. */
export function authorizePage({ method, query, body, origin }: SandboxRequest) {
  // Address and client are checked before anything else, and their failures show a page. Only
  // after that may errors travel back to the app by redirect.
  const address = returnAddress(query.get('redirect_uri'), origin)
  if (!address) return foreignAddress()
  const client = query.get('client_id') ?? ''
  if (!sites.some(({ clientId }) => clientId === client)) return refusal('This app is not known here.')

  // Sets the result on the app's own address, keeping other parameters it has, and returns the
  // state so that the app can recognise its attempt.
  const back = (result: Record<string, string>) => {
    for (const [name, value] of Object.entries({ ...result, state: query.get('state') ?? '' })) {
      address.searchParams.set(name, value)
    }
    return redirect(address.href)
  }
  const challenge = query.get('code_challenge')
  if (query.get('response_type') !== 'code' || !challenge || query.get('code_challenge_method') !== 'S256') {
    return back({ error: 'invalid_request', error_description: 'Ask for a code, with an S256 challenge.' })
  }
  const form = new URLSearchParams(body)
  const confirmed = shoppers.current.find(({ id }) => id === form.get('confirmed'))
  // This changes the shared shopper record, so id tokens issued from now on say that the address
  // is verified. The page then appears again, because confirming does not choose a shopper.
  if (confirmed) confirmed.emailVerified = true
  if (confirmed || method === 'GET') return signInPage(query.get('login_hint') ?? undefined)

  const chosen = form.get('shopper')
  const shopper = shoppers.current.find(({ id }) => id === chosen)
  if (!shopper) return back({ error: 'user_cancelled', error_description: 'The shopper cancelled.' })
  const code = randomUUID()
  // The text is kept as it was sent, since grantFor compares it literally with the one in the
  // token request.
  const redirectUri = query.get('redirect_uri') ?? ''
  codes.current.set(code, { shopper, client, scope: query.get('scope') ?? '', redirectUri, challenge })
  return back({ code })
}

/** Removes a value from a map and returns it. */
function take<T>(map: Map<string, T>, key: string | null) {
  const value = map.get(key ?? '')
  map.delete(key ?? '')
  return value
}

/** A refresh token works once. Whoever sends it again may have stolen it, so that ends the whole sign-in. */
function renewedGrant(refreshToken: string | null) {
  // Suppose token A was exchanged for B. Sending A again revokes their shared grant, so B is
  // refused as well, even if it was never used.
  const known = refreshTokens.current.get(refreshToken ?? '')
  if (!known) return undefined
  if (known.isUsed) known.grant.isRevoked = true
  known.isUsed = true
  return known.grant.isRevoked ? undefined : known.grant
}

function grantFor(form: URLSearchParams): Grant | undefined {
  if (form.get('grant_type') === 'refresh_token') return renewedGrant(form.get('refresh_token'))
  // The code is removed before it is checked, so a wrong verifier or address uses it up too.
  const grant = take(codes.current, form.get('code'))
  const challenge = createHash('sha256')
    .update(form.get('code_verifier') ?? '')
    .digest('base64url')
  // An unknown code leaves the left side undefined, which never equals a hash.
  return grant?.challenge === challenge && grant.redirectUri === form.get('redirect_uri') ? grant : undefined
}

export function tokens({ body, origin }: SandboxRequest) {
  const form = new URLSearchParams(body)
  const grant = grantFor(form)
  if (!grant || grant.client !== form.get('client_id')) return json({ error: 'invalid_grant' }, 403)
  const { shopper, client, scope } = grant
  const refreshToken = randomUUID()
  // The new token gets the same grant object, not a copy, which is what lets a revocation reach
  // it.
  refreshTokens.current.set(refreshToken, { grant, isUsed: false })
  return json({
    ...idTokenFor(shopper, `${origin}/idp/`, client),
    access_token: randomUUID(),
    refresh_token: refreshToken,
    token_type: 'Bearer',
    scope,
  })
}

/** There is no web session to end, as each sign-in asks again, so this only redirects back. */
export function signOut({ query, origin }: SandboxRequest) {
  const address = returnAddress(query.get('returnTo'), origin)
  return address ? redirect(address.href) : foreignAddress()
}

/** @jest-environment node */
import { createHash } from 'node:crypto'
import { served } from '../core/testing'
import { sandbox } from '../handler'
import { shoppers } from '../users/shoppers'
import { sites } from '../regions/sites'

/**
 * Whatever the sandbox passes on gets an empty answer, so no browser build is needed here.
 */
const server = served((req, res) => sandbox(req, res, () => res.end()))

const client = sites[0]?.clientId ?? ''
const verifier = 'a text that only the app knows'
/**
 * A complete, valid request to sign in. The challenge is the SHA-256 hash of the verifier, so only
 * a token request with that same verifier can redeem the code.
 */
const asked = {
  response_type: 'code',
  client_id: client,
  redirect_uri: 'fernhall://signed-in',
  scope: 'openid email offline_access',
  state: 'of this attempt',
  code_challenge: createHash('sha256').update(verifier).digest('base64url'),
  code_challenge_method: 'S256',
}

/**
 * Posts a choice straight to the sign-in address, without loading the page first, and takes the
 * redirect apart. An e-mail address that no shopper has sends an empty id, just as the Cancel
 * button does.
 */
async function choose(email: string, wanted = asked) {
  const { ask } = await server
  const shopper = shoppers.current.find((known) => known.email === email)?.id ?? ''
  const answer = await ask('POST', `/idp/authorize?${new URLSearchParams(wanted)}`, {
    body: `shopper=${shopper}`,
  })
  // A refusal has no location header. The template then yields the text "undefined", so the split
  // still works and the result is empty.
  const [address, result] = `${answer.headers.location}`.split('?')
  return { status: answer.status, address, result: Object.fromEntries(new URLSearchParams(result)) }
}

/**
 * The given fields come last, so a test can override the client or the address. On a refusal only
 * the status is meaningful, as the answer then holds no tokens.
 */
async function tokens(form: Record<string, string>) {
  const { ask } = await server
  const body = new URLSearchParams({
    client_id: client,
    redirect_uri: asked.redirect_uri,
    ...form,
  }).toString()
  const { status, text } = await ask('POST', '/idp/oauth/token', { body })
  return { status, ...(JSON.parse(text) as { id_token: string; refresh_token: string }) }
}

/**
 * The code may be missing from a redirect, and the empty default then stands for a code that
 * nobody issued.
 */
const exchange = (code = '', code_verifier = verifier) =>
  tokens({ grant_type: 'authorization_code', code, code_verifier })

const idTokenOf = async (email: string) => (await exchange((await choose(email)).result.code)).id_token

type Headers = Record<string, string>

/** Keeps the session headers as the app does. */
async function device() {
  const { ask } = await server
  // It starts empty, so the first request makes the server open a new session, whose id each later
  // request sends back.
  let session: Headers = {}
  const send = async (path: string, body: object) => {
    const answer = await ask('POST', path, { headers: session, body: JSON.stringify(body) })
    const { 'x-fhx-app-auth': token, 'session-id': id } = answer.headers as Headers
    // The server sends the bare token but expects it back after "Bearer ". An empty one means
    // signed out, so the header is left out altogether.
    session = { 'session-id': id ?? '', ...(token && { 'x-fhx-app-auth': `Bearer ${token}` }) }
    return answer
  }
  return {
    session: () => session,
    // The session id stays, so the next request belongs to the same visit but carries no proof of
    // who is shopping.
    forgetToken: () => delete session['x-fhx-app-auth'],
    authorize: async (token: string) => (await send('/api/rest/authorization', { token })).status,
    user: async () => {
      const { text } = await send('/api/graphql', { query: '{ userData { firstName email } }' })
      return (JSON.parse(text) as { data: { userData: unknown } }).data.userData
    },
  }
}

it('signs in as the shopper who is chosen on the sign-in page', async () => {
  const { address, result } = await choose('daan.devries@example.com')
  expect([address, result.state]).toEqual(['fernhall://signed-in', 'of this attempt'])
  const phone = await device()
  expect(await phone.user()).toBeNull()
  expect(await phone.authorize((await exchange(result.code)).id_token)).toBe(200)
  expect(await phone.user()).toEqual({ firstName: 'Daan', email: 'daan.devries@example.com' })
  phone.forgetToken()
  // The server still holds the sign-in in this session, yet the session id alone does not make the
  // request Emma's or Daan's: the app token must come with it.
  expect(await phone.user()).toBeNull()
})

it('keeps the sessions of two devices apart', async () => {
  const [emmas, niamhs] = [await device(), await device()]
  await emmas.authorize(await idTokenOf('emma.clarke@example.com'))
  await niamhs.authorize(await idTokenOf('niamh.osullivan@example.com'))
  const id = emmas.session()['session-id']
  expect(await emmas.user()).toMatchObject({ firstName: 'Emma' })
  expect(await niamhs.user()).toMatchObject({ firstName: 'Niamh' })
  expect(emmas.session()['session-id']).toBe(id)

  const { ask } = await server
  // Emma's token is genuine, but it is compared with the one stored in Niamh's session, where it
  // does not match.
  const mixed = { ...emmas.session(), 'session-id': niamhs.session()['session-id'] ?? '' }
  const refused = await ask('POST', '/api/graphql', {
    headers: mixed,
    body: '{"query":"{ userData { id } }"}',
  })
  expect([refused.status, refused.headers['x-fhx-app-auth']]).toEqual([401, ''])
})

it('refuses an id token that is forged or has expired', async () => {
  const token = await idTokenOf('emma.clarke@example.com')
  const phone = await device()
  // The last nine characters belong to the signature, so header and claims stay intact and only
  // the signature is wrong.
  expect(await phone.authorize(token.replace(/.{9}$/, 'forgeries'))).toBe(401)
  // Id tokens last five minutes, so six are enough to pass the limit.
  const inSixMinutes = Date.now() + 6 * 60 * 1000
  const clock = jest.spyOn(Date, 'now').mockReturnValue(inSixMinutes)
  expect(await phone.authorize(token)).toBe(401)
  clock.mockRestore()
  // With the real clock back, the same token works. Its age was therefore the only reason for the
  // refusal, and a failed attempt does not use a token up.
  expect(await phone.authorize(token)).toBe(200)
})

it('refuses an expired app token everywhere, even where the app asks for a new one', async () => {
  const phone = await device()
  await phone.authorize(await idTokenOf('emma.clarke@example.com'))
  const now = Date.now()
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 6 * 60 * 1000)
  // This id token is issued under the moved clock, so it is valid itself. The 401 below comes from
  // the old app token that the phone still sends along.
  const renewed = await idTokenOf('emma.clarke@example.com')
  expect(await phone.authorize(renewed)).toBe(401)
  phone.forgetToken()
  expect(await phone.authorize(renewed)).toBe(200)
  expect(await phone.user()).toMatchObject({ firstName: 'Emma' })
  clock.mockRestore()
})

it('accepts each code and refresh token once, and a code only from the app that asked for it', async () => {
  const { code } = (await choose('emma.clarke@example.com')).result
  const first = await exchange(code)
  // The first exchange removed the code, so the server no longer knows it.
  expect((await exchange(code)).status).toBe(403)
  const refresh = ({ refresh_token }: typeof first) => tokens({ grant_type: 'refresh_token', refresh_token })
  const second = await refresh(first)
  expect(second).toMatchObject({ status: 200, id_token: expect.any(String) })
  // The second use of a token ends the whole sign-in.
  expect([(await refresh(first)).status, (await refresh(second)).status]).toEqual([403, 403])
  const stolen = (await choose('emma.clarke@example.com')).result.code
  // This code is fresh, so the refusal is due to the verifier, whose hash differs from the
  // challenge.
  expect((await exchange(stolen, 'a guess')).status).toBe(403)
})

it('tells the app that the shopper cancelled', async () => {
  // No shopper has this address, so the form carries an empty id. The state must come back with an
  // error as well.
  expect((await choose('nobody')).result).toMatchObject({ error: 'user_cancelled', state: 'of this attempt' })
})

it('refuses to redirect to another site after signing in or out', async () => {
  const { ask, origin } = await server
  // Each address tries another way round the check: a foreign host, a host name that merely begins
  // with the origin, the origin's host and port in the place of a user name and password, an
  // address without a scheme, and a scheme that runs script.
  const hostile = [
    'https://elsewhere.example/',
    `${origin}.elsewhere.example/`,
    `${origin}@elsewhere.example/`,
    '//elsewhere.example/',
    'javascript:alert(1)',
  ]
  for (const redirect_uri of hostile) {
    expect(await choose('emma.clarke@example.com', { ...asked, redirect_uri })).toMatchObject({ status: 400 })
    const out = await ask('GET', `/idp/v2/logout?${new URLSearchParams({ returnTo: redirect_uri })}`)
    // The status alone would not show that the browser stays here, so the location header must be
    // absent too.
    expect([out.status, out.headers.location]).toEqual([400, undefined])
  }
  // The app's own address passes the same check, which shows that the refusals above are not
  // simply the answer to everything.
  expect(await choose('emma.clarke@example.com', { ...asked, redirect_uri: `${origin}/` })).toMatchObject({
    status: 303,
  })
})

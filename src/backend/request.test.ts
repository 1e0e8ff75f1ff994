/*
 * Checks how requests carry the session to the backend and how the responses change it, with a
 * fake backend and a secure store held in memory. A typical test stores a session, fakes the
 * responses by path, sends a request, and then looks at what was sent and at the session that is
 * left. The session and the tokens remembered for renewals live in module variables and outlast a
 * test, so a test that depends on a certain session stores it first.
 */
import { secureStore } from '@/platform/secureStore'
import { fakeBackend, type Sent } from '@/testing/fakeBackend'
import { publishAuth0 } from '@/utils/identity'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { NoAnswer } from './failures'
import { apiRequest, apiRequestBlob, request } from './request'
import {
  emptyState,
  endSignIn,
  getSessionState,
  SESSION_STATE_SERVICE_KEY,
  setSessionState,
  setSessionStatePartial,
} from './session'

// The map is created inside the factory because Jest moves this call above the imports. After
// `resetModules` the factory runs again and gives a new, empty store. `get` and `set` are mocks so
// that tests can count their calls or make one fail.
jest.mock('@/platform/secureStore', () => {
  const entries = new Map<string, string>()
  return {
    secureStore: {
      get: jest.fn(async (key: string) => entries.get(key) ?? null),
      set: jest.fn(async (key: string, value: string) => void entries.set(key, value)),
      remove: async (key: string) => void entries.delete(key),
    },
  }
})

const url = 'http://localhost/api/graphql'
it('loads the stored session once, and keeps a change that is made meanwhile', async () => {
  // The session is loaded only once in the life of the app, so this test has an app of its own.
  jest.resetModules()
  // Both modules must be required after the reset. The `secureStore` imported at the top belongs
  // to the old registry, and the new session module would never read what is put into it.
  const store = (require('@/platform/secureStore') as { secureStore: typeof secureStore }).secureStore
  const session = require('./session') as {
    getSessionState: typeof getSessionState
    setSessionStatePartial: typeof setSessionStatePartial
  }
  await store.set(
    SESSION_STATE_SERVICE_KEY,
    JSON.stringify({ ...emptyState, sessionId: 's1', basketId: 'old' }),
  )
  const change = () => session.setSessionStatePartial({ basketId: 'new' })
  // The change starts while the first read is still loading. `s1` in the result shows that the
  // stored state was loaded, and `new` that it did not overwrite the change.
  await Promise.all([session.getSessionState(), change(), session.getSessionState()])
  expect(await session.getSessionState()).toMatchObject({ sessionId: 's1', basketId: 'new' })
  expect(store.get).toHaveBeenCalledTimes(1)

  jest.mocked(store.set).mockClear()
  // The basket id is already `new`, so this changes nothing and must not cost a write.
  await change()
  expect(store.set).not.toHaveBeenCalled()
})

it("sends the shopper, site and session, which the caller's headers cannot replace", async () => {
  await setSessionState({
    ...emptyState,
    authorization: 'app',
    sessionId: 's1',
    userCookie: 'c1',
    basketId: 'b1',
  })
  sharedRegionConfig.setConfig({ locale: 'nl-NL', siteId: 40, currency: 'EUR' })
  const { sent } = fakeBackend({ '/api/rest/translations': {} })
  await apiRequest('/translations', {
    headers: { 'site-id': '1', 'x-own': 'kept', 'Content-Type': 'text/plain' },
  })
  // `toEqual` compares the whole set, so it also proves what is left out: the basket id has no
  // header, and `luc` and `basket-items` are absent because their values are null. The user and
  // order ids are sent even when empty, since there is a session id.
  expect(sent[0]?.headers).toEqual({
    'x-own': 'kept',
    'Content-Type': 'application/json',
    'site-environment': 'development',
    'platform-id': 'ios',
    'version-code': expect.stringMatching(/^[\d.]+$/),
    'device-id': expect.any(String),
    'composer-user-agent': expect.stringMatching(/^FERNAPP\/[\d.]+ \(iPhone\) \(.*\) Native$/),
    'x-fhx-app-auth': 'Bearer app',
    'session-id': 's1',
    'user-id': '',
    'user-confirm': '',
    'order-id': '',
    'user-cookie': 'c1',
    'accept-language': 'nl-NL',
    'site-id': '40',
    'site-currency': 'EUR',
  })
})

it('stores the session that each answer brings, and keeps the basket id', async () => {
  await setSessionState({ ...emptyState, authorization: 'app', userLuc: 'l1', basketId: 'b1' })
  fakeBackend({
    '/api/graphql': { headers: { 'session-id': 's2', 'user-id': 'u2', 'x-fhx-app-auth': 'next' } },
  })
  await request(url)
  // The response has no `luc` header, so `l1` is cleared. The basket id survives because no
  // response header ever sets it.
  expect(await getSessionState()).toEqual({
    ...emptyState,
    authorization: 'next',
    sessionId: 's2',
    userId: 'u2',
    basketId: 'b1',
  })
})

// Each row gives the token before the request, what happens while it is under way, the token in
// the response and the token expected afterwards. In the fourth row the request left with `old`
// and the session now holds `new`, so the empty token in the response ends nothing. In the last
// row `b` replaces `a`, because a response that brings a token wins as long as the shopper is the
// same.
it.each([
  ['a sign-out during the sign-in', null, endSignIn, 'late', null],
  ['a sign-out', 'old', endSignIn, 'old', null],
  [
    'a sign-in that happened in the meantime',
    null,
    () => setSessionStatePartial({ authorization: 'new' }),
    '',
    'new',
  ],
  [
    'a renewal of the token that it was sent with',
    'old',
    () => setSessionStatePartial({ authorization: 'new' }),
    '',
    'new',
  ],
  ['another new token', 'old', () => setSessionStatePartial({ authorization: 'a' }), 'b', 'b'],
])('keeps the right token when an answer arrives after %s', async (_, before, meanwhile, answered, after) => {
  await setSessionState({ ...emptyState, authorization: before })
  fakeBackend({
    '/api/graphql': () => {
      // This runs when the request has already left with its old headers, but before its response
      // is copied into the session.
      void meanwhile()
      return { headers: { 'x-fhx-app-auth': answered, 'session-id': 's2' } }
    },
  })
  await request(url)
  expect(await getSessionState()).toMatchObject({ authorization: after, sessionId: 's2' })
})

it('signs a shopper out even if the secure store cannot be written', async () => {
  await setSessionState({ ...emptyState, authorization: 'old' })
  jest.mocked(secureStore.set).mockRejectedValueOnce(new Error('Full'))
  await endSignIn()
  // The entry has to be gone, or the next start of the app would load the old token again.
  expect(await secureStore.get(SESSION_STATE_SERVICE_KEY)).toBeNull()
})

describe('after a 401', () => {
  const refused = { status: 401, headers: { 'x-fhx-app-auth': '' } }
  // Undefined stands for credentials that cannot be renewed at the moment, and null for nobody
  // being signed in. `renewSession` treats the two differently.
  const held = (credentials: object | null | undefined) => {
    const getCredentials = jest.fn(async () => credentials)
    publishAuth0({ getCredentials } as never)
    return getCredentials
  }
  const forGood = ({ headers }: Sent) =>
    headers['x-fhx-app-auth'] === 'Bearer good' ? { headers: { 'x-fhx-app-auth': 'good' } } : refused
  /** Fakes a backend that accepts only the app token issued for the renewed id token, and refuses the old one everywhere. */
  const backend = (renewedToken: string) =>
    fakeBackend({
      '/api/rest/authorization': ({ headers }) =>
        headers['x-fhx-app-auth'] ? refused : { headers: { 'x-fhx-app-auth': renewedToken } },
      '/api/graphql': forGood,
      '/api/rest/receipt': forGood,
    })
  beforeEach(() => setSessionState({ ...emptyState, authorization: 'old', sessionId: 's1' }))

  it('renews the credentials once for all refused requests, and repeats each request once', async () => {
    const getCredentials = held({ idToken: 'renewed' })
    const { sent } = backend('good')
    const answers = await Promise.all([1, 2, 3, 4, 5].map(() => request(url)))
    expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200, 200])
    // Five refused requests, one sign-in and five repeats make 11. The sign-in takes a single call
    // because `send` leaves out the app token that has just been refused.
    expect([sent.length, getCredentials.mock.calls.length]).toEqual([11, 1])
  })

  // The third column counts the requests. Without credentials nothing is repeated. For a guest the
  // old token is dropped and the request is sent once more. With renewed credentials there are the
  // request, the sign-in and one repeat, and a second 401 does not start another renewal.
  it.each([
    ['the credentials cannot be renewed now', undefined, 1, 'old'],
    ['nobody is signed in and a guest is refused too', null, 2, null],
    ['the renewed credentials are refused too', { idToken: 'renewed again' }, 3, 'bad'],
  ])('gives up when %s', async (_, credentials, times, authorization) => {
    held(credentials)
    const { sent } = backend('bad')
    expect((await request(url)).status).toBe(401)
    expect(sent).toHaveLength(times)
    expect(await getSessionState()).toMatchObject({ authorization, sessionId: expect.any(String) })
  })

  it.each([
    ['finds what was hidden from a guest', 'good', 200, false],
    ['does not call a record gone while the new token is unknown too', 'bad', 401, true],
    ['calls a record gone if the backend never sends an app token', '', 200, true],
  ])('%s', async (_, renewedToken, status, isGone) => {
    held({ idToken: 'renewed' })
    const gone = { body: { errors: [{ message: 'Gone', extensions: { code: 404 } }] } }
    const { sent } = fakeBackend({
      '/api/rest/authorization': { headers: { 'x-fhx-app-auth': renewedToken } },
      '/api/graphql': ({ headers }) =>
        headers['x-fhx-app-auth'] === 'Bearer good' ? {} : { ...gone, headers: { 'x-fhx-app-auth': '' } },
    })
    await setSessionStatePartial({ authorization: null })
    // The first response says "Gone" without accepting an app token, and as there are credentials,
    // it counts as a 401. After the sign-in the repeat carries `good`, `bad` or no token. With
    // `bad` the same response is a 401 again. Without a token even after the renewal, it is
    // believed and stays a 200.
    const answer = await request(url)
    expect([answer.status, (await answer.text()).includes('Gone')]).toEqual([status, isGone])
    expect(sent).toHaveLength(3)
  })

  it('renews the credentials for a download too', async () => {
    held({ idToken: 'renewed' })
    const { sentTo } = backend('good')
    const download = { request: { method: 'POST', path: '/receipt' }, file: { name: 'receipt.pdf' } }
    await apiRequestBlob(download).catch(() => undefined)
    // Only the receipt calls are counted. A download does not record the refused app token, so the
    // number of sign-in calls depends on what earlier requests have left behind.
    expect(sentTo('/api/rest/receipt')).toHaveLength(2)
  })

  it("does not repeat one shopper's request for the next shopper", async () => {
    // The shopper changes while the credentials are being fetched. `renewSession` then sees
    // another generation and gives up before it signs anybody in, which leaves one request in all.
    held({ idToken: 'of the next' }).mockImplementation(async () => {
      await endSignIn()
      return { idToken: 'of the next' }
    })
    const { sent } = backend('good')
    expect((await request(url)).status).toBe(401)
    expect(sent).toHaveLength(1)
  })
})

it.each([
  ['GET', 30],
  ['POST', 60],
])('ends a %s that nobody answers after %d seconds', async (method, seconds) => {
  jest.useFakeTimers()
  fakeBackend({ '/api/rest/slow': () => new Promise<never>(() => undefined) })
  const ended = jest.fn()
  apiRequest('/slow', { method }).catch(ended)
  // The asynchronous variant also lets promises run, which the request needs because it awaits its
  // headers before it calls `fetch`. Stopping one millisecond early pins the limit exactly.
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1)
  expect(ended).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(ended).toHaveBeenCalledWith(expect.any(NoAnswer))
  jest.useRealTimers()
})

it("does not save a firewall's page as a receipt", async () => {
  const page = { body: '<h1>One moment please</h1>', headers: { 'content-type': 'text/html' } }
  // The status is 200 here, so only the content type gives the page away.
  fakeBackend({ '/api/rest/receipt': page })
  const download = { request: { method: 'POST', path: '/receipt' }, file: { name: 'receipt.pdf' } }
  await expect(apiRequestBlob(download)).rejects.toThrow('Download failed')
})

it('returns a server error as JSON, without repeating the request or changing the session', async () => {
  const before = await getSessionState()
  const { sent } = fakeBackend({
    '/api/graphql': { status: 503, body: '<h1>Down</h1>', headers: { 'session-id': 'x' } },
  })
  const answer = await request(url)
  // The `session-id` of `x` must not reach the session: `send` returns a 5xx before it looks at
  // the headers.
  expect([answer.status, await answer.json()]).toEqual([503, { error: '<h1>Down</h1>' }])
  expect([sent.length, await getSessionState()]).toEqual([1, before])
})

it.each([
  [429, 'Slow down'],
  [200, '<h1>One moment please</h1>'],
])('keeps the session when a proxy or firewall answers with %d', async (status, body) => {
  await setSessionState({ ...emptyState, authorization: 'a1', sessionId: 's1' })
  // If this response were taken for the backend's own, its empty session id and missing token
  // would clear both values and sign the shopper out.
  fakeBackend({ '/api/graphql': { status, body, headers: { 'session-id': '' } } })
  await request(url)
  expect(await getSessionState()).toMatchObject({ authorization: 'a1', sessionId: 's1' })
})

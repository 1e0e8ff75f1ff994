import { secureStore } from '@/platform/secureStore'
import { fakeBackend } from '@/testing/fakeBackend'
import { publishAuth0 } from '@/utils/identity'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { apiRequest, request } from './request'
import {
  emptyState,
  getSessionState,
  SESSION_STATE_SERVICE_KEY,
  setSessionState,
  setSessionStatePartial,
} from './session'

jest.mock('@/platform/secureStore', () => {
  const entries = new Map<string, string>()
  return {
    secureStore: {
      get: jest.fn(async (key: string) => entries.get(key) ?? null),
      set: jest.fn(async (key: string, value: string) => void entries.set(key, value)),
    },
  }
})

const url = 'http://localhost/api/graphql'
it('loads the stored session once, and lays what comes meanwhile over it', async () => {
  await secureStore.set(
    SESSION_STATE_SERVICE_KEY,
    JSON.stringify({ ...emptyState, sessionId: 's1', basketId: 'old' }),
  )
  await Promise.all([getSessionState(), setSessionStatePartial({ basketId: 'new' }), getSessionState()])
  expect(await getSessionState()).toMatchObject({ sessionId: 's1', basketId: 'new' })
  expect(secureStore.get).toHaveBeenCalledTimes(1)

  jest.mocked(secureStore.set).mockClear()
  await setSessionStatePartial({ basketId: 'new' })
  expect(secureStore.set).not.toHaveBeenCalled()
})

it('sends who, where and which session, above the headers of the caller', async () => {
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
  expect(sent[0]?.headers).toEqual({
    'x-own': 'kept',
    'Content-Type': 'application/json',
    'site-environment': 'development',
    'platform-id': 'ios',
    'version-code': '25.4.4',
    'device-id': expect.any(String),
    'composer-user-agent': expect.stringMatching(/^FERNAPP\/25\.4\.4 \(iPhone\) \(.*\) Native$/),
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

it('keeps the session of each answer, and the basket over all of them', async () => {
  await setSessionState({ ...emptyState, authorization: 'app', userLuc: 'l1', basketId: 'b1' })
  fakeBackend({
    '/api/graphql': { headers: { 'session-id': 's2', 'user-id': 'u2', 'x-fhx-app-auth': 'next' } },
  })
  await request(url)
  expect(await getSessionState()).toEqual({
    ...emptyState,
    authorization: 'next',
    sessionId: 's2',
    userId: 'u2',
    basketId: 'b1',
  })
})

it.each([
  ['in', null, 'new'],
  ['out', 'old', null],
])('does not undo that the shopper signed %s while an answer was on its way', async (_, before, after) => {
  await setSessionState({ ...emptyState, authorization: before })
  fakeBackend({
    '/api/graphql': () => {
      void setSessionStatePartial({ authorization: after })
      return { headers: { 'x-fhx-app-auth': before ?? '', 'user-cookie': 'late' } }
    },
  })
  await request(url)
  expect(await getSessionState()).toMatchObject({ authorization: after, userCookie: null })
})

it('asks for fresh credentials after a 401 and sends again, six times in all', async () => {
  const getCredentials = jest.fn()
  publishAuth0({ getCredentials } as never)
  const { sent } = fakeBackend({ '/api/graphql': { status: 401 } })
  expect((await request(url)).status).toBe(401)
  expect([sent.length, getCredentials.mock.calls.length]).toEqual([6, 5])
})

it('makes a server error readable, sends it once and leaves the session alone', async () => {
  const before = await getSessionState()
  const { sent } = fakeBackend({
    '/api/graphql': { status: 503, body: '<h1>Down</h1>', headers: { 'session-id': 'x' } },
  })
  const answer = await request(url)
  expect([answer.status, await answer.json()]).toEqual([503, { error: '<h1>Down</h1>' }])
  expect([sent.length, await getSessionState()]).toEqual([1, before])
})

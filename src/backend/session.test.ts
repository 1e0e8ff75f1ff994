/*
 * Makes reads of the secure store fail and checks which session the app goes on with. A test
 * queues its failures first, then calls `restart` for a fresh copy of the session module, which
 * loads on first use. The fake store outlives these copies, so a second `restart` shows what the
 * first left stored.
 */
import { AppState } from 'react-native'
import * as foreground from '@/platform/onForeground'
import { secureStore } from '@/platform/secureStore'
import { comeBackAfter } from '@/testing/comeBack'
import { fakeBackend } from '@/testing/fakeBackend'
import { logSink } from '@/utils/logSink'
import type * as Requests from './request'
import type * as Session from './session'

jest.mock('@/platform/secureStore', () => {
  const entries = new Map<string, string>()
  return {
    secureStore: {
      get: jest.fn(async (key: string) => entries.get(key) ?? null),
      set: async (key: string, value: string) => void entries.set(key, value),
      remove: async (key: string) => void entries.delete(key),
    },
  }
})

jest.mock('./timeLimit', () => ({
  ...jest.requireActual<object>('./timeLimit'),
  pause: async () => undefined,
}))

const KEY = 'session-state-service'
const shoppers = JSON.stringify({ authorization: 'app', sessionId: 's1', basketId: 'own' })

/** Starts the app anew: the session is loaded once for each start. */
function restart() {
  let session!: typeof Session
  let requests!: typeof Requests
  // A fresh module registry resets what the session keeps in memory, such as `current`, `loading`
  // and `isUnread`. The store's mock has to be passed in, or its factory would run again here and
  // give an empty map.
  jest.isolateModules(() => {
    jest.doMock('@/platform/secureStore', () => ({ secureStore }))
    jest.doMock('@/platform/onForeground', () => foreground)
    session = require('./session') as typeof Session
    requests = require('./request') as typeof Requests
  })
  return { ...session, ...requests }
}

/**
 * The rejections are used up one by one, then `get` reads the map again. A load makes one try and
 * three repeats, so 3 failures still end in the stored session and 4 do not.
 */
const failReads = (times: number) => {
  for (let i = 0; i < times; i++)
    jest.mocked(secureStore.get).mockRejectedValueOnce(new Error('Could not decrypt the value'))
}

beforeEach(async () => {
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  await secureStore.set(KEY, shoppers)
})

it('waits for a store that fails for a moment', async () => {
  failReads(3)
  expect(await restart().getSessionState()).toMatchObject({ authorization: 'app', basketId: 'own' })
})

it('waits until the shopper is there if the phone is locked', async () => {
  const unlocked = jest.mocked(secureStore.get).getMockImplementation()
  jest.mocked(secureStore.get).mockRejectedValue(new Error('The phone is locked'))
  AppState.currentState = 'background'
  const session = restart().getSessionState()
  // The mocked `pause` takes no time, so a load that did not wait for the foreground would have
  // used up its four tries by now and settled for a guest.
  await new Promise((resolve) => setTimeout(resolve, 20))
  jest.mocked(secureStore.get).mockImplementation(unlocked)
  AppState.currentState = 'active'
  await comeBackAfter(0)
  expect(await session).toMatchObject({ authorization: 'app', basketId: 'own' })
})

it('goes on as a guest if the store cannot be read, and leaves the stored session to the next start', async () => {
  failReads(4)
  const { apiRequest, getSessionState, setSessionStatePartial } = restart()
  const { sent } = fakeBackend({ '/api/rest/translations': { headers: { 'session-id': 'guest' } } })
  expect((await apiRequest('/translations', {})).ok).toBe(true)
  expect(sent[0]?.headers).not.toHaveProperty('x-fhx-app-auth')
  // After the failed load this changes memory only, so the next start still finds the basket
  // 'own'.
  await setSessionStatePartial({ basketId: 'new' })
  expect(await getSessionState()).toMatchObject({ sessionId: 'guest', basketId: 'new' })

  expect(await restart().getSessionState()).toMatchObject({ authorization: 'app', basketId: 'own' })
})

it('gives up a session that cannot be read when somebody signs in or out', async () => {
  failReads(4)
  const { endSignIn, setSessionStatePartial } = restart()
  // The load fails within this call, so the record is removed unread. That also clears `isUnread`,
  // and the change below is stored again.
  await endSignIn()
  expect(await secureStore.get(KEY)).toBeNull()
  await setSessionStatePartial({ authorization: 'next' })
  expect(await restart().getSessionState()).toMatchObject({ authorization: 'next', basketId: null })
})

/*
 * Checks when a prefetched layout is used and when the page is requested again. The tests prefetch
 * with `fetchLayoutAhead` or `fetchNextLayout`, then call `fetchLayout` as a screen would, and the
 * requests at the fake backend show whether the prefetched page was taken. The limits on age and
 * patience are tested by moving the clock.
 */
import { eventBus } from '@/events/eventBus'
import { fakeBackend } from '@/testing/fakeBackend'
import { publishAuth0 } from '@/utils/identity'
import { fetchLayout, fetchLayoutAhead, fetchNextLayout } from './fetchLayout'
import { followIdToken } from './idToken'

/**
 * The widget is needed: `readLayout` refuses a page without a named one, and the fetch would then
 * fail.
 */
const pageOf = (name: string) => ({ body: { layout: { name, widgets: [{ name: 'container' }] } } })

it.each([
  ['the shopper for whom it was requested', 'ann', 'ann', ['ann']],
  ['nobody else', 'ann', 'ben', ['ann', 'ben']],
  ['nobody after a sign-out', 'ann', '', ['ann', '']],
  ['a guest', '', '', ['']],
  ['nobody after a sign-in', '', 'ann', ['', 'ann']],
])('gives a prefetched page to %s', async (_, before, now, asked) => {
  const { sentTo } = fakeBackend({ '/api/composer': pageOf('Home') })
  publishAuth0({ getCredentials: async () => ({ idToken: now }) } as never)
  fetchLayoutAhead(before, '')
  expect(await fetchLayout('', now !== '')).toMatchObject({ name: 'Home' })
  expect(sentTo('/api/composer').map(({ headers }) => headers.Authorization)).toEqual(asked)
})

const askForStart = () => fetchLayoutAhead('', '')
const askForNext = () => fetchNextLayout('')

// Settles the session as a guest's. Until then `getLayoutToken` returns undefined, and
// `fetchNextLayout` would request nothing.
beforeEach(() => {
  followIdToken()
  eventBus.emit('refetchLayoutOnIdTokenChange', '')
})

it('keeps a prefetched page for each path', async () => {
  const { sent } = fakeBackend({ '/api/composer': pageOf('Home'), '/api/composer/shop': pageOf('Shop') })
  fetchLayoutAhead('', 'shop')
  fetchLayoutAhead('', '')
  expect(await fetchLayout('shop', false)).toMatchObject({ name: 'Shop' })
  expect(await fetchLayout('', false)).toMatchObject({ name: 'Home' })
  expect(sent).toHaveLength(2)
})

// The limits are 10 minutes and 30 seconds, so 9 and 11 minutes, or 24 and 36 seconds, lie on
// either side.
it.each([
  ['keeps the next page for ten minutes', 1, askForNext, 9],
  ['asks for the next page again later', 2, askForNext, 11],
  ['keeps the first page for half a minute', 1, askForStart, 0.4],
  ['asks for the first page again later, as an order may have changed it', 2, askForStart, 0.6],
])('%s', async (_, requests, ask, minutes) => {
  const { sentTo } = fakeBackend({ '/api/composer': pageOf('Home') })
  ask()
  const now = Date.now()
  jest.spyOn(Date, 'now').mockReturnValue(now + minutes * 60_000)
  await fetchLayout('', false)
  expect(sentTo('/api/composer')).toHaveLength(requests)
})

it.each([
  ['at once if the request for the first page failed', askForStart, 'fails', 0],
  ['after ten seconds if the request for the first page got no answer', askForStart, 'hangs', 10_000],
  ['after three seconds if the request for the next page got no answer', askForNext, 'hangs', 3000],
])('asks again %s, and waits for a slow answer', async (_, ask, fault, pause) => {
  jest.useFakeTimers()
  let isLost = true
  const lose = () =>
    fault === 'fails' ? Promise.reject(new Error('No network')) : new Promise<never>(() => undefined)
  const answerSlowly = () => new Promise<object>((resolve) => setTimeout(() => resolve(pageOf('Home')), 9000))
  const { sentTo } = fakeBackend({ '/api/composer': () => (isLost ? lose() : answerSlowly()) })
  ask()
  isLost = false
  const layout = fetchLayout('', false)
  // Just before the patience ends there is still one request. With a pause of 3000 this stops at
  // 2900; the second request leaves at 3000 and is answered at 12,000, within the 9200 that
  // follow.
  await jest.advanceTimersByTimeAsync(Math.max(0, pause - 100))
  expect(sentTo('/api/composer')).toHaveLength(pause ? 1 : 2)
  await jest.advanceTimersByTimeAsync(9200)
  expect(await layout).toMatchObject({ name: 'Home' })
  expect(sentTo('/api/composer')).toHaveLength(2)
})

it('still takes the first answer if the second request fails before it has come', async () => {
  jest.useFakeTimers()
  const late = new Promise<object>((resolve) => setTimeout(() => resolve(pageOf('Home')), 6000))
  // The prefetch takes the late answer. Its patience ends after 3 seconds, the second request gets
  // the 503, and the first answer still wins at 6 seconds.
  const answers = [late, Promise.resolve({ status: 503 })]
  fakeBackend({ '/api/composer': () => answers.shift() ?? {} })
  askForNext()
  const layout = fetchLayout('', false)
  await jest.advanceTimersByTimeAsync(6000)
  expect(await layout).toMatchObject({ name: 'Home' })
})

import { fakeBackend } from '@/testing/fakeBackend'
import { publishAuth0 } from '@/utils/identity'
import { fetchLayout, fetchLayoutAhead } from './fetchLayout'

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

it('keeps a prefetched page for each path, but not until the next morning', async () => {
  const { sent } = fakeBackend({ '/api/composer': pageOf('Home'), '/api/composer/shop': pageOf('Shop') })
  fetchLayoutAhead('', 'shop')
  fetchLayoutAhead('', '')
  expect(await fetchLayout('shop', false)).toMatchObject({ name: 'Shop' })
  expect(sent).toHaveLength(2)
  const now = Date.now()
  jest.spyOn(Date, 'now').mockReturnValue(now + 8 * 3_600_000)
  await fetchLayout('', false)
  expect(sent).toHaveLength(3)
})

it.each([
  ['failed', () => Promise.reject(new Error('No network'))],
  ['got no answer', () => new Promise<never>(() => undefined)],
])('asks again if the request for a prefetched page %s', async (_, lose) => {
  jest.useFakeTimers()
  let isLost = true
  const { sentTo } = fakeBackend({ '/api/composer': () => (isLost ? lose() : pageOf('Home')) })
  fetchLayoutAhead('', '')
  isLost = false
  const layout = fetchLayout('', false)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(await layout).toMatchObject({ name: 'Home' })
  expect(sentTo('/api/composer')).toHaveLength(2)
})

import { fakeBackend } from '@/testing/fakeBackend'
import { publishAuth0 } from '@/utils/identity'
import { fetchLayout, fetchLayoutAhead } from './fetchLayout'

const page = { body: { layout: { name: 'Home', widgets: [{ name: 'container' }] } } }

it.each([
  ['the shopper for whom it was requested', 'ann', 'ann', ['ann']],
  ['nobody else', 'ann', 'ben', ['ann', 'ben']],
  ['nobody after a sign-out', 'ann', '', ['ann', '']],
  ['a guest', '', '', ['']],
  ['nobody after a sign-in', '', 'ann', ['', 'ann']],
])('gives a prefetched page to %s', async (_, before, now, asked) => {
  const { sentTo } = fakeBackend({ '/api/composer': page })
  publishAuth0({ getCredentials: async () => ({ idToken: now }) } as never)
  fetchLayoutAhead(before, '')
  expect(await fetchLayout('', now !== '')).toMatchObject({ name: 'Home' })
  expect(sentTo('/api/composer').map(({ headers }) => headers.Authorization)).toEqual(asked)
})

it('asks again if the prefetched page was lost', async () => {
  let isLost = true
  const { sentTo } = fakeBackend({
    '/api/composer': () => {
      if (isLost) throw new Error('No network')
      return page
    },
  })
  fetchLayoutAhead('', '')
  isLost = false
  expect(await fetchLayout('', false)).toMatchObject({ name: 'Home' })
  expect(sentTo('/api/composer')).toHaveLength(2)
})

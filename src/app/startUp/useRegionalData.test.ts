import { queryClient } from '@/backend/queryClient'
import { pause } from '@/backend/timeLimit'
import { secureStore } from '@/platform/secureStore'
import { setOnboardingCompleted } from '@/regional/onboarding'
import { fakeBackend } from '@/testing/fakeBackend'
import { idToken } from '@/testing/idToken'
import { askForRegionalData } from './useRegionalData'

jest.mock('expo-secure-store', () => jest.requireActual('@/testing/fakeKeychain'))

const valid = idToken({ minutes: 5 })

it.each([
  ['a guest', null, ['']],
  ['a shopper', { idToken: valid, refreshToken: 'r1' }, [valid]],
  // Only the page for the renewed token is their own.
  ['nobody yet if the sign-in has lapsed', { idToken: idToken({ minutes: -5 }), refreshToken: 'r1' }, []],
])('asks ahead for the home page of %s', async (_, credentials, asked) => {
  queryClient.clear()
  setOnboardingCompleted()
  await secureStore.set('identity-credentials', JSON.stringify(credentials))
  /** Phones render the app as soon as the configuration is published. A later request would have to wait for that. */
  let isRendered = false
  const { sentTo } = fakeBackend({
    '/api/rest/translations': {},
    '/v1/apigw/mobile/config': async () => {
      await pause(20)
      return { body: { body: { config: {} } } }
    },
    '/api/composer': () => {
      isRendered = Boolean(queryClient.getQueryData(['fetchRegionConfig']))
      return { body: { layout: { name: 'Home', widgets: [] } } }
    },
  })
  await askForRegionalData()
  expect(isRendered).toBe(false)
  expect(sentTo('/api/composer').map(({ headers }) => headers.Authorization)).toEqual(asked)
})

import { act, screen, userEvent } from '@testing-library/react-native'
import { openAuthSessionAsync } from 'expo-web-browser'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { eventBus } from '@/events/eventBus'
import { secureStore } from '@/platform/secureStore'
import type { Answers } from '@/testing/fakeBackend'
import { idToken } from '@/testing/idToken'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { useAuthentication } from '@/utils/authentication'
import { auth0, type Credentials } from '@/utils/identity'
import { Auth0Provider } from './Auth0Provider'
import { AuthenticationProvider } from './AuthenticationProvider'

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }))
jest.mock('@/platform/secureStore', () => {
  const entries = new Map<string, string>()
  return {
    secureStore: {
      get: async (key: string) => entries.get(key) ?? null,
      set: async (key: string, value: string) => void entries.set(key, value),
      remove: async (key: string) => void entries.delete(key),
    },
  }
})

const CREDENTIALS = 'identity-credentials'
const held = (fields: Partial<Credentials> = {}) =>
  secureStore.set(CREDENTIALS, JSON.stringify({ idToken: idToken(), refreshToken: 'r1', ...fields }))
const storedRefreshToken = async () =>
  (JSON.parse((await secureStore.get(CREDENTIALS)) ?? '{}') as Credentials).refreshToken

const ann = { GetUserData: { body: { data: { userData: { __typename: 'UserData', ...aShopper() } } } } }
const backend: Answers = { '/api/rest/authorization': {}, ...ann }
const renewed = { body: { id_token: idToken(), refresh_token: 'r2' } }

function Who() {
  const { user, loading, initLogin, logout } = useAuthentication()
  return (
    <>
      <Text>{loading ? 'Checking' : (user?.firstName ?? 'Guest')}</Text>
      <Button text="Sign in" onPress={() => void initLogin('ann@example.com')} />
      <Button text="Sign out" onPress={() => void logout()} />
    </>
  )
}

const start = (answers: Answers) =>
  renderApp(
    <Auth0Provider domain="http://idp" clientId="app">
      <AuthenticationProvider>
        <Who />
      </AuthenticationProvider>
    </Auth0Provider>,
    { answers: { ...backend, ...answers } },
  ).backend

const names = ({ sent }: ReturnType<typeof start>) =>
  sent.map(({ name }) => name).filter((name) => !name.startsWith('/reports'))

beforeEach(() => secureStore.remove(CREDENTIALS))

it('brings a shopper back at the next start, and tells everybody in order', async () => {
  await held()
  const heard: string[] = []
  const topics = ['refetchLayoutOnIdTokenChange', 'loginComplete', 'userLoading', 'userLoggedIn'] as const
  const subscriptions = topics.map((topic) => eventBus.subscribe(topic, () => heard.push(topic)))
  const sent = start({})
  expect(await screen.findByText('Ann')).toBeOnTheScreen()
  expect(heard).toEqual(topics)
  expect(names(sent)).toEqual(['/api/rest/authorization', 'GetUserData'])
  expect(await sent.told()).toEqual(
    expect.arrayContaining([
      ['firebase setUserId', 'hash-1'],
      ['braze changeUser', 'user-1'],
    ]),
  )
  subscriptions.forEach((subscription) => subscription.unsubscribe())
})

it('renews an id token once however many ask, and keeps the old refresh token if no new one comes', async () => {
  await held({ idToken: idToken({ minutes: -1 }) })
  const sent = start({ '/oauth/token': { body: { id_token: idToken() } } })
  await act(() => Promise.all([auth0?.getCredentials(), auth0?.getCredentials()]))
  await screen.findByText('Ann')
  expect(names(sent).filter((name) => name === '/oauth/token')).toHaveLength(1)
  expect(await storedRefreshToken()).toBe('r1')
})

it.each([
  ['the network is gone', undefined, 'r1'],
  ['the provider is in trouble', { status: 503 }, 'r1'],
  ['something else answers', { body: '<h1>Welcome to our hotel</h1>' }, 'r1'],
  ['the provider refuses', { status: 403, body: { error: 'invalid_grant' } }, undefined],
])('signs nobody out but for a refusal: %s', async (_, answer, kept) => {
  await held({ idToken: idToken({ minutes: -1 }) })
  start(answer ? { '/oauth/token': answer } : {})
  await screen.findByText('Guest')
  expect(await storedRefreshToken()).toBe(kept)
})

/** Plays the provider's page: it sends back to the app with what `result` makes of the question. */
const answerSignIn = (result: (question: URLSearchParams) => object) =>
  jest.mocked(openAuthSessionAsync).mockImplementation(async (url) => {
    const back = new URLSearchParams({ ...result(new URL(url).searchParams) })
    return { type: 'success', url: `fernhall://signed-in?${back}` }
  })

it('signs in with a code that belongs to its own question only', async () => {
  const sent = start({ '/oauth/token': renewed })
  await screen.findByText('Guest')
  answerSignIn(() => ({ code: 'stolen', state: 'another' }))
  await userEvent.press(screen.getByText('Sign in'))
  expect(await screen.findByText('Guest')).toBeOnTheScreen()
  expect(names(sent)).toEqual([])

  answerSignIn((question) => ({ code: 'c1', state: question.get('state') }))
  await userEvent.press(screen.getByText('Sign in'))
  expect(await screen.findByText('Ann')).toBeOnTheScreen()
  expect(await storedRefreshToken()).toBe('r2')
})

it('lets a shopper go although the web session does not end, and takes no late answer for the next one', async () => {
  await held()
  let answerLate = () => {}
  const late = new Promise<void>((resolve) => (answerLate = resolve))
  jest.mocked(openAuthSessionAsync).mockRejectedValue(new Error('No browser'))
  start({ GetUserData: () => late.then(() => ann.GetUserData) })
  await userEvent.press(screen.getByText('Sign out'))
  await screen.findByText('Guest')
  await act(async () => answerLate())
  expect(screen.getByText('Guest')).toBeOnTheScreen()
  expect(await secureStore.get(CREDENTIALS)).toBeNull()
})

import { dismissAuthSession, openAuthSessionAsync } from 'expo-web-browser'
import { AppState } from 'react-native'
import { webSession } from '.'

jest.mock('expo-web-browser', () => ({ dismissAuthSession: jest.fn(), openAuthSessionAsync: jest.fn() }))

it('opens the page once the app is in front, and says when an iPhone has closed it', async () => {
  jest.useFakeTimers()
  jest.mocked(openAuthSessionAsync).mockResolvedValue({ type: 'success', url: 'fernhall://signed-in?code=1' })
  const listen = jest.spyOn(AppState, 'addEventListener')
  // A link elsewhere has just brought the app back.
  AppState.currentState = 'inactive'
  const onEnd = jest.fn()
  const page = webSession.open(async () => 'http://idp/authorize')
  void page.finally(webSession.hasClosed).then(onEnd)
  await jest.advanceTimersByTimeAsync(300)
  expect(openAuthSessionAsync).not.toHaveBeenCalled()

  AppState.currentState = 'active'
  listen.mock.calls.forEach(([, change]) => change('active'))
  await jest.advanceTimersByTimeAsync(500)
  expect(openAuthSessionAsync).toHaveBeenCalledTimes(1)
  expect(onEnd).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(500)
  expect(onEnd).toHaveBeenCalledWith('fernhall://signed-in?code=1')
})

it('opens the sign-in page even if an iPhone has lost the page that ends a sign-out', async () => {
  let end: ((result: never) => void) | undefined
  jest.mocked(openAuthSessionAsync).mockImplementation(async () => {
    if (end) throw new Error('Another page is open')
    return new Promise((resolve) => (end = resolve))
  })
  jest.mocked(dismissAuthSession).mockImplementation(() => {
    end?.({ type: 'dismiss' } as never)
    end = undefined
  })
  const signOut = webSession.visit('http://idp/logout')
  await Promise.resolve()
  const page = webSession.open(async () => 'http://idp/authorize')
  await signOut
  end?.({ type: 'success', url: 'fernhall://signed-in?code=2' } as never)
  expect(await page).toBe('fernhall://signed-in?code=2')
})

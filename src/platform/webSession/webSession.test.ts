import { openAuthSessionAsync } from 'expo-web-browser'
import { AppState } from 'react-native'
import { webSession } from '.'

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }))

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

import { logEvent } from '@react-native-firebase/analytics'
import { firebaseAnalytics } from '.'

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'analytics',
  logEvent: jest.fn(),
}))

it.each([
  [
    { index: '2', link: '3' },
    { index: 2, link: '3' },
  ],
  [{ quantity: null, name: null }, { name: null }],
  [{ index: 'top', quantity: 0 }, { quantity: 0 }],
  [undefined, undefined],
])('hands %j to the library as %j', async (params, handed) => {
  await firebaseAnalytics.logEvent('tap', params)
  expect(logEvent).toHaveBeenLastCalledWith('analytics', 'tap', handed)
})

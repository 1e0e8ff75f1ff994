import * as notifications from 'expo-notifications'
import { permissions } from '.'

jest.unmock('.')
jest.mock('expo-notifications', () => ({
  ...jest.requireActual('expo-notifications/build/NotificationPermissions.types'),
  getPermissionsAsync: jest.fn(),
}))

it.each([
  ['GRANTED', { status: 'granted', canAskAgain: true, ios: { status: 2 } }],
  ['LIMITED', { status: 'undetermined', canAskAgain: true, ios: { status: 3 } }],
  ['DENIED', { status: 'undetermined', canAskAgain: true, ios: { status: 0 } }],
  ['DENIED', { status: 'denied', canAskAgain: true }],
  // The permission was granted once and later switched off in the settings.
  ['BLOCKED', { status: 'denied', canAskAgain: false, granted: true }],
])('reads the notification permission as %s from the answer %j', async (status, answer) => {
  jest.mocked(notifications.getPermissionsAsync).mockResolvedValue(answer as never)
  expect(await permissions.check('notifications')).toBe(status)
})

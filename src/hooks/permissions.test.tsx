import { act, renderHook } from '@testing-library/react-native'
import { Alert, AppState } from 'react-native'
import { device } from '@/platform/device'
import * as geolocation from '@/platform/geolocation'
import { permissions } from '@/platform/permissions'
import type { Permission, PermissionStatus } from '@/platform/permissions/types'
import { fakeBackend } from '@/testing/fakeBackend'
import * as configuration from '@/utils/buildConfiguration'
import { isDeviceCompatible } from './permissions'
import { getCurrentLocationIfAvailable } from './useCurrentLocation'
import { usePermissions } from './usePermissions'

/** Fakes a phone whose shopper responds to every permission prompt with `answer`. */
function phone(status: PermissionStatus, answer: PermissionStatus = 'GRANTED') {
  const held = { location: status, notifications: status, camera: status, tracking: status }
  jest.spyOn(permissions, 'check').mockImplementation(async (permission) => held[permission])
  const ask = async (permission: Permission) => (held[permission] = answer)
  return { held, request: jest.spyOn(permissions, 'request').mockImplementation(ask) }
}

const settled = () => act(async () => undefined)

it.each<[PermissionStatus, PermissionStatus, boolean, string | undefined]>([
  ['DENIED', 'GRANTED', true, undefined],
  ['DENIED', 'BLOCKED', false, undefined],
  ['BLOCKED', 'BLOCKED', false, 'Turn on'],
  ['UNAVAILABLE', 'UNAVAILABLE', false, 'Turn on'],
  ['GRANTED', 'GRANTED', true, 'Turn off'],
  ['LIMITED', 'LIMITED', true, 'Turn off'],
])('permission %s, answered %s: switch on: %s, advice: %s', async (status, answer, isOn, explained) => {
  const { request } = phone(status, answer)
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined)
  fakeBackend()
  const { result } = renderHook(usePermissions)
  await settled()
  await act(async () => {
    await result.current.askForLocationPermissionToggle()
    await result.current.askForPushPermissionToggle()
    await result.current.askForCameraPermissionToggle()
  })
  expect(result.current.permissions).toEqual({
    hasLocationPermission: isOn,
    hasPushPermission: isOn,
    hasCameraPermission: isOn,
  })
  expect(request).toHaveBeenCalledTimes(explained ? 0 : 3)
  expect(alert.mock.calls.map(([title]) => title)).toEqual(
    explained ? [`${explained} location services`, `${explained} push notifications`] : [],
  )
})

it('reads the permissions afresh when the app comes back, and tells analytics what changed', async () => {
  jest.spyOn(configuration, 'isTesting').mockReturnValue(false)
  jest.spyOn(configuration, 'getAnalyticsEnabled').mockReturnValue(true)
  const listen = jest.spyOn(AppState, 'addEventListener')
  const { held } = phone('DENIED')
  const { told } = fakeBackend()
  const { result } = renderHook(usePermissions)
  const go = (state: 'active' | 'background') => act(async () => listen.mock.calls.at(-1)?.[1](state))
  await settled()
  await act(() => result.current.askForPushPermissionToggle())
  const answered = [
    ['braze setPushNotificationSubscriptionType', 'optedin'],
    ['firebase logEvent', 'enable_push_notifications', { accepted: true }],
  ]
  expect(await told()).toEqual(answered)

  await go('background')
  await go('active')
  expect(await told()).toEqual(answered)

  held.notifications = 'BLOCKED'
  await go('active')
  expect(result.current.permissions.hasPushPermission).toBe(true)
  await go('background')
  await go('active')
  expect(result.current.permissions.hasPushPermission).toBe(false)
  expect((await told()).slice(2)).toEqual([
    ['firebase logEvent', 'enable_push_notifications', { accepted: false }],
  ])
})

it.each<[PermissionStatus, PermissionStatus, number, boolean]>([
  ['GRANTED', 'GRANTED', 0, true],
  ['DENIED', 'GRANTED', 1, true],
  ['DENIED', 'BLOCKED', 1, false],
  ['BLOCKED', 'BLOCKED', 0, false],
])('location %s, answered %s: asks %i times, finds position: %s', async (status, answer, asked, isFound) => {
  const { request } = phone(status, answer)
  const here = { latitude: 51.5, longitude: -0.1 }
  const getPosition = jest.spyOn(geolocation, 'getPosition').mockResolvedValue(here)
  expect(await getCurrentLocationIfAvailable()).toEqual(isFound ? here : undefined)
  expect(request).toHaveBeenCalledTimes(asked)
  expect(getPosition).toHaveBeenCalledTimes(isFound ? 1 : 0)
})

it.each([
  ['12', true],
  ['13', false],
  ['8.1.0', false],
])('on Android %s, notifications can be set up without a prompt: %s', (version, isPossible) => {
  jest.replaceProperty(device, 'os', 'android')
  jest.replaceProperty(device, 'systemVersion', version)
  expect(isDeviceCompatible()).toBe(isPossible)
})

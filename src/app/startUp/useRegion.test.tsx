import { act, fireEvent, screen } from '@testing-library/react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { eventBus } from '@/events/eventBus'
import * as deviceLocale from '@/platform/deviceLocale'
import { areLocalesOpen, clearLocales, defaultLocales, setLocales } from '@/regional/locales'
import { renderApp } from '@/testing/renderApp'
import { useRegion } from './useRegion'

let mockHasFlags = true
jest.mock('@/analytics/experiments', () => ({
  ...jest.requireActual<object>('@/analytics/experiments'),
  optimizely: { decide: () => ({}) },
  isOptimizelyReady: async () => mockHasFlags,
  isOn: () => true,
}))
jest.mock('./beginExperiments', () => ({ askForFlagsAgain: () => void (mockHasFlags = true) }))

beforeEach(() => {
  setLocales(defaultLocales)
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

function Start() {
  const { state, refetch } = useRegion()
  return (
    <Button onPress={refetch}>
      <Text>{state}</Text>
    </Button>
  )
}

/** Starts with the translations held back until the test releases them. All other requests are answered at once. */
function start() {
  const letThrough: (() => void)[] = []
  const { backend } = renderApp(<Start />, {
    answers: {
      '/api/rest/translations': () => new Promise((resolve) => letThrough.push(() => resolve({ body: {} }))),
      '/v1/apigw/mobile/config': { body: { body: { config: { currency: 'GBP' } } } },
    },
  })
  return { letThrough, backend }
}
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

it('sends a new request on "Try again", even if the first one never ends', async () => {
  const { letThrough, backend } = start()
  await wait(10)
  fireEvent.press(screen.getByText('error'))
  await wait(1)
  expect(screen.getByText('pending')).toBeOnTheScreen()
  letThrough[1]?.()
  await wait(1)
  expect(screen.getByText('finished')).toBeOnTheScreen()
  // The configuration had already arrived, so it was not fetched again.
  expect(backend.sent.filter(({ name }) => name.endsWith('/mobile/config'))).toHaveLength(1)
})

it('opens when a late answer arrives, and waits the full time again after a change of region', async () => {
  const { letThrough } = start()
  await wait(10)
  expect(screen.getByText('error')).toBeOnTheScreen()
  letThrough[0]?.()
  await wait(1)
  expect(screen.getByText('finished')).toBeOnTheScreen()

  const selectedLocales = { ...defaultLocales, countryCode: 'IE', siteId: 20 }
  act(() => eventBus.emit('regionChanged', { selectedLocales }))
  await wait(9)
  expect(screen.getByText('pending')).toBeOnTheScreen()
  letThrough[1]?.()
  await wait(1)
  expect(screen.getByText('finished')).toBeOnTheScreen()
})

it('chooses the country on "Try again" if a first start had no connection', async () => {
  clearLocales()
  mockHasFlags = false
  jest.spyOn(deviceLocale, 'getDeviceLocale').mockReturnValue({ languageCode: 'nl', countryCode: 'NL' })
  const netherlands = { siteId: 40, countryCode: 'NL', supportedLanguages: [{ languageCode: 'nl' }] }
  const answer = (body: object) => () => {
    if (!mockHasFlags) throw new Error('There is no connection')
    return { body }
  }
  const { backend } = renderApp(<Start />, {
    answers: {
      '/api/rest/translations': answer({}),
      '/v1/apigw/mobile/config': answer({ body: { config: {} } }),
      '/v1/apigw/locations': answer({ body: { locations: [netherlands] } }),
    },
  })
  await wait(10)
  fireEvent.press(screen.getByText('error'))
  await wait(1)
  expect(screen.getByText('finished')).toBeOnTheScreen()
  expect(backend.sentTo('/api/rest/translations').at(-1)?.headers).toMatchObject({ 'site-id': '40' })
  expect(backend.sentTo('/v1/apigw/mobile/config').at(-1)?.headers).toMatchObject({ 'fhx-siteid': '40' })
  expect(areLocalesOpen()).toBe(false)
})

import { act, fireEvent, screen } from '@testing-library/react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { eventBus } from '@/events/eventBus'
import { defaultLocales, setLocales } from '@/regional/locales'
import { renderApp } from '@/testing/renderApp'
import { useRegion } from './useRegion'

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

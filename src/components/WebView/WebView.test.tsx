/*
 * Renders the web view within the app and sends it the load, progress and error events that a
 * native view would report. The tests cover which links leave the page, the retry after a failure,
 * how the tracking permission affects the consent cookie, and the time limit. The last group fakes
 * the timers, so its timeouts pass only through the wait helper.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { WebView as LibraryView } from 'react-native-webview'
import { READ_LIMIT } from '@/backend/timeLimit'
import { setLinkRules } from '@/navigation/service/openLink'
import { device } from '@/platform/device'
import { permissions } from '@/platform/permissions'
import { renderApp } from '@/testing/renderApp'
import { WebView } from './WebView'

/**
 * Finds the page even while it counts as hidden from screen readers.
 */
const page = () => screen.getByTestId('page', { includeHiddenElements: true })

// A frame on iOS is not listed, because there the component lets it load without looking at the
// address.
it.each([
  ['of a web page', 'ios', true],
  ['of a web page', 'android', true],
  ['of a frame', 'android', false],
] as const)('opens app links %s within the app: %s', (_, os, isTopFrame) => {
  jest.replaceProperty(device, 'os', os)
  const followed: string[] = []
  setLinkRules((link) => followed.push(link))
  renderApp(<WebView webviewTestId="page" source={{ html: '<a href="fernhall://basket">Basket</a>' }} />)
  const { onShouldStartLoadWithRequest: mayLoad } = screen.UNSAFE_getByType(LibraryView).props
  expect(mayLoad({ url: 'fernhall://basket', isTopFrame })).toBe(false)
  expect(mayLoad({ url: 'https://www.fernhall.example/', isTopFrame })).toBe(true)
  expect(followed).toEqual(['fernhall://basket'])
})

it('offers another try for a page that failed to load', async () => {
  renderApp(<WebView webviewTestId="page" source={{ uri: 'https://www.fernhall.example/' }} />)
  // With loading set to false the loader goes away, and the failure brings up the notice.
  fireEvent(page(), 'error', { nativeEvent: { url: '', loading: false, description: 'No network' } })
  await userEvent.press(await screen.findByText('Try again'))
  await waitFor(() => expect(screen.queryByText('Try again')).not.toBeOnTheScreen())
  // The retry changes the component's key, so this is a newly mounted page and not the failed one.
  expect(page()).toBeOnTheScreen()
})

// GRANTED and UNAVAILABLE let the consent cookie through. The other two remove it but leave the
// locale.
it.each([
  ['ios', 'GRANTED', 'locale=nl; fhx-cookie-consent=ALL'],
  ['ios', 'DENIED', 'locale=nl'],
  ['ios', 'BLOCKED', 'locale=nl'],
  ['android', 'UNAVAILABLE', 'locale=nl; fhx-cookie-consent=ALL'],
] as const)(
  'agrees to tracking on %s with the permission %s by these cookies: %s',
  async (os, status, sent) => {
    jest.replaceProperty(device, 'os', os)
    jest.spyOn(permissions, 'check').mockResolvedValue(status)
    const source = { uri: 'https://www.fernhall.example/' }
    const cookies = { locale: 'nl', 'fhx-cookie-consent': 'ALL' }
    renderApp(<WebView webviewTestId="page" source={source} cookies={cookies} />)
    // The page is rendered only after the permission check has resolved.
    await waitFor(page)
    expect(screen.UNSAFE_getByType(LibraryView).props.source.headers).toEqual({ Cookie: sent })
  },
)

describe('the time limit', () => {
  const source = { uri: 'https://www.fernhall.example/' }
  // The async variant lets promises settle between timers, and act applies the state updates that
  // follow.
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  const tell = (event: string, loading: boolean) =>
    fireEvent(page(), event, { nativeEvent: { url: source.uri, loading } })

  // These three stay real, so that promises and rendering can go on while the timeouts stand
  // still.
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] }))
  afterEach(() => jest.useRealTimers())

  it('ends the wait for a page that never begins to load, and gives each try its own time', async () => {
    renderApp(<WebView webviewTestId="page" source={source} />)
    await wait(READ_LIMIT)
    fireEvent.press(screen.getByText('Try again'))
    // The retry has a full READ_LIMIT of its own, so 1000 ms before its end there is no notice
    // yet.
    await wait(READ_LIMIT - 1000)
    expect(screen.queryByText('Try again')).toBeNull()
    await wait(1000)
    expect(screen.getByText('Try again')).toBeOnTheScreen()
  })

  it('only takes away the loader when a picture is slow, but gives up on a page without any text', async () => {
    renderApp(<WebView webviewTestId="page" source={source} />)
    const report = (progress: number) => fireEvent(page(), 'loadingProgress', { nativeEvent: { progress } })
    report(0.1)
    // 0.4 is above the threshold of 0.11, so the page counts as having text and the timeout ends
    // only the loader.
    report(0.4)
    await wait(READ_LIMIT + 1000)
    expect(screen.queryByTestId('overlay-loader-animation')).toBeNull()
    expect(screen.queryByText('Try again')).toBeNull()

    tell('loadingStart', true)
    // 0.1 is below the threshold and clears that mark again, so this timeout counts as a failure.
    report(0.1)
    await wait(READ_LIMIT)
    expect(screen.getByText('Try again')).toBeOnTheScreen()
  })

  it('does not affect a page that has loaded, but reports a next one that never loads', async () => {
    const onError = jest.fn()
    renderApp(<WebView webviewTestId="page" source={source} onError={onError} />)
    tell('loadingFinish', false)
    // Android reports this when the page changes its own address.
    tell('loadingStart', false)
    // The start event with loading set to false left the loader down, so no timeout is running.
    await wait(2 * READ_LIMIT)
    expect(onError).not.toHaveBeenCalled()

    tell('loadingStart', true)
    await wait(READ_LIMIT)
    expect(onError).toHaveBeenCalledTimes(1)
    // A caller that passes onError deals with the failure itself, so the built-in notice stays
    // away.
    expect(screen.queryByText('Try again')).toBeNull()
  })
})

/*
 * Checks how the magazine's screen recovers from a failed load and which addresses it lets its web
 * view load. No page really loads: the tests fire the web view's events by hand and call its
 * request handler directly, so the order of those events decides whether the screen thinks it is
 * loading.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { WebView } from 'react-native-webview'
import { openLink } from '@/navigation/service/openLink'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { renderApp } from '@/testing/renderApp'
import { getSitePrefix } from '@/utils/buildConfiguration'
import { LeaflineWeb } from './LeaflineWeb'

jest.mock('@/navigation/service/openLink')
jest.mock('@/navigation/service/useIsFocused')

beforeEach(() => jest.mocked(useIsFocused).mockReturnValue(true))

const page = () => screen.getByTestId('leafline-webview', { includeHiddenElements: true })
/**
 * The screen copies `loading` from a load start, so a `loadStart` sent from here leaves the page
 * counted as loaded.
 */
const tell = (event: string) => fireEvent(page(), event, { nativeEvent: { url: '', loading: false } })
const mayLoad = (url: string) =>
  screen.UNSAFE_getByType(WebView).props.onShouldStartLoadWithRequest({ url, isTopFrame: true })

/** The page opens once it is known whether the shopper allows tracking. */
async function open() {
  renderApp(<LeaflineWeb route={{}} />)
  await waitFor(page)
}

it('offers another try if its page fails to load', async () => {
  await open()
  const failed = page()
  tell('error')
  await userEvent.press(screen.getByText('Try again'))
  // A retry changes the web view's key, which mounts a new one, so the element must differ from
  // the failed one.
  await waitFor(() => expect(page()).not.toBe(failed))
})

it('opens no links while another screen covers it', async () => {
  await open()
  // The site redirects to this address.
  expect(mayLoad(`${getSitePrefix()}/info/support`)).toBe(true)
  // From here on, an address on the site no longer passes as a redirect.
  tell('loadEnd')
  jest.mocked(useIsFocused).mockReturnValue(false)
  screen.rerender(<LeaflineWeb route={{}} />)
  expect(mayLoad('https://example.com/')).toBe(false)
  expect(openLink).not.toHaveBeenCalled()

  jest.mocked(useIsFocused).mockReturnValue(true)
  screen.rerender(<LeaflineWeb route={{}} />)
  // The answer is false with and without focus. Only the call to `openLink` shows that the link
  // was now opened.
  expect(mayLoad('https://example.com/')).toBe(false)
  expect(openLink).toHaveBeenCalledTimes(1)
})

it('still opens links in the app after the page has changed its own address', async () => {
  await open()
  tell('loadEnd')
  // Android reports a change of address as a load start, although nothing loads and no end follows.
  tell('loadStart')
  // Had the second start counted as loading, this would be true, as for a redirect.
  expect(mayLoad(`${getSitePrefix()}/info/support`)).toBe(false)
})

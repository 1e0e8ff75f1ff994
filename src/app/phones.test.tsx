import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native'
import { dismissAuthSession, openAuthSessionAsync } from 'expo-web-browser'
import type { ComponentType } from 'react'
import { AppRegistry, Keyboard, KeyboardAvoidingView, NativeModules, Platform } from 'react-native'
import { DecisionKeys } from '@/analytics/decisionKeys'
import { optimizely } from '@/analytics/experiments'
import { openLink } from '@/navigation/service/openLink'
import { setOnboardingCompleted } from '@/regional/onboarding'
import { served } from '../../sandbox/core/testing'
import { flags } from '../../sandbox/flags/flags'
import { sandbox } from '../../sandbox/handler'
import { shoppers } from '../../sandbox/users/shoppers'

jest.mock('@expo/metro-runtime', () => ({}))
// These mocks replace the system's sign-in sheet and its keychain.
jest.mock('expo-web-browser')
jest.mock('expo-secure-store', () => jest.requireActual('@/testing/fakeKeychain'))

const server = served((req, res) => sandbox(req, res, () => res.writeHead(404).end()))

/** This fakes as much of XMLHttpRequest as the experiments library uses. */
class Request {
  static DONE = 4
  readyState = 0
  status = 0
  responseText = ''
  onreadystatechange?: () => void
  url = ''
  open(_: string, url: string) {
    this.url = url
  }
  setRequestHeader() {}
  abort() {}
  getAllResponseHeaders = () => ''
  send() {
    void fetch(this.url).then(async (answer) => {
      Object.assign(this, {
        readyState: Request.DONE,
        status: answer.status,
        responseText: await answer.text(),
      })
      this.onreadystatechange?.()
    })
  }
}

// Searching the whole app takes long on a busy machine, and the app stands still meanwhile. So it is done rarely.
const onceFound = { timeout: 90_000, interval: 300 }

let isOver = false
const requests: Promise<unknown>[] = []
// This also runs after a failure, or the app's remaining requests would reach the next test in this process.
afterEach(async () => {
  isOver = true
  await act(async () => void (await optimizely?.close()))
  // The server closes next, and would reset the connections that it has not answered yet.
  await Promise.allSettled(requests)
})

const post = (url: string, form: Record<string, string>) =>
  fetch(url, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: String(new URLSearchParams(form)),
  })

async function start() {
  const { ask } = await server
  globalThis.fetch = (async (url: string, { method = 'GET', headers, body }: RequestInit = {}) => {
    if (isOver) return new Response('', { status: 503 })
    const { pathname, search } = new URL(url)
    const sent = { headers, body } as Parameters<typeof ask>[2]
    const request = ask(method, pathname + search, sent)
    requests.push(request)
    const answer = await request
    return new Response(answer.text, { status: answer.status, headers: answer.headers as HeadersInit })
  }) as typeof fetch
  globalThis.XMLHttpRequest = Request as never
  setOnboardingCompleted()

  const register = jest.spyOn(AppRegistry, 'registerComponent')
  require('../../index')
  const App = register.mock.lastCall?.[1]() as ComponentType
  render(<App />)
  // Nothing renders until the system has reported the safe area.
  const area = await waitFor(() => screen.UNSAFE_getByType('RNCSafeAreaProvider' as never), onceFound)
  const insets = { top: 47, bottom: 34, left: 0, right: 0 }
  const frame = { x: 0, y: 0, width: 390, height: 844 }
  fireEvent(area, 'insetsChange', { nativeEvent: { insets, frame } })
}

/** A tap on an iPhone's status bar scrolls nothing where two scrollers want it. */
function findScroller() {
  const scrollers = screen.UNSAFE_getAllByType('RCTScrollView' as never)
  expect(scrollers.length).toBeGreaterThan(1)
  expect(scrollers.filter(({ props }) => props.scrollsToTop !== false)).toHaveLength(1)
}

async function fillBasket() {
  const name = /^Tap to add product .* to basket$/
  const [add] = await screen.findAllByLabelText(name, {}, onceFound)
  fireEvent.press(add as never)
  expect(await screen.findByText('Added', {}, onceFound)).toBeOnTheScreen()
  const basket = within(screen.getByTestId('basket-tab-button'))
  await waitFor(() => expect(basket.getByTestId('badge-text')).toHaveTextContent('1'), onceFound)
}

/** An Android window reaches beneath the keyboard, so the app ends above it. On iPhones each scroller makes room. */
async function showKeyboard() {
  const [room] = screen.UNSAFE_getByType(KeyboardAvoidingView).findAllByType('View' as never)
  const laidOut = { persist: () => undefined, nativeEvent: { layout: { y: 0, height: 844 } } }
  const keyboard = { endCoordinates: { screenX: 0, screenY: 508, width: 390, height: 336 } }
  await act(async () => {
    fireEvent(room as never, 'layout', laidOut)
    for (const [event, tell] of jest.mocked(Keyboard.addListener).mock.calls)
      if (event.endsWith('Show')) tell(keyboard as never)
  })
  expect(room).toHaveStyle({ paddingBottom: Platform.OS === 'android' ? 336 : 0 })
}

const press = async (text: string | RegExp) =>
  fireEvent.press((await screen.findAllByText(text, {}, onceFound)).at(-1) as never)

/** An iPhone that is locked while it asks about the sign-in page loses the page. A touch then shows that it is not there. */
async function loseSignInPage() {
  jest
    .mocked(openAuthSessionAsync)
    .mockReturnValue(
      new Promise((resolve) =>
        jest.mocked(dismissAuthSession).mockImplementation(() => resolve({ type: 'dismiss' } as never)),
      ),
    )
  await press('Sign in')
  await waitFor(() => expect(openAuthSessionAsync).toHaveBeenCalled(), onceFound)
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6000)
  await act(async () => fireEvent(screen.getAllByText('Sign in').at(-1) as never, 'touchStart'))
  clock.mockRestore()
}

async function signIn() {
  await act(() => openLink('/my-account'))
  if (Platform.OS === 'ios') await loseSignInPage()
  jest.mocked(openAuthSessionAsync).mockImplementation(async (url) => {
    const shopper = shoppers.current.find(({ firstName }) => firstName === 'Emma')?.id ?? ''
    const { headers } = await (url.includes('/authorize') ? post(url, { shopper }) : fetch(url))
    return { type: 'success', url: headers.get('location') ?? '' }
  })
  await press('Sign in')
  await screen.findByText('Sign out', {}, onceFound)
}

/** Plays the system's web view: it loads what the library requests, and sends the events that each system would. */
async function payAtPage() {
  const view = () => screen.getByTestId('payment-page', { includeHiddenElements: true })
  const { newSource } = (await waitFor(view, onceFound)).props
  const { uri, headers } = newSource as { uri: string; headers: { name: string; value: string }[] }
  const report = (event: string, more: object) =>
    act(async () => fireEvent(view(), event, { nativeEvent: { url: uri, loading: false, ...more } }))
  const show = async (answer: Response) => {
    const page = await answer.text()
    await report('loadingStart', { loading: true })
    await report('loadingFinish', {})
    for (const [, status] of page.matchAll(/tell\('(\w+)'/g))
      await report('message', { data: JSON.stringify({ data: { status } }) })
    return page
  }
  const sent = Object.fromEntries(headers.map(({ name, value }) => [name, value]))
  expect(sent['platform-id']).toBe(Platform.OS)
  const form = await show(await fetch(uri, { headers: sent }))
  const valueOf = (field: string) => new RegExp(`name="${field}" value="(.*?)"`).exec(form)?.[1] ?? ''
  await show(await post(uri, { visit: valueOf('visit'), means: valueOf('means'), ending: 'paid' }))
}

async function checkOut() {
  fireEvent.press(screen.getByTestId('basket-tab-button'))
  const checkout = await screen.findByText(/^Checkout \(/, {}, onceFound)
  await waitFor(() => expect(checkout).toBeEnabled(), onceFound)
  await press(/^Checkout \(/)
  await waitFor(() => expect(screen.queryAllByText(/^14 Meadowsweet Lane/).length).toBe(2), onceFound)
  await waitFor(() => expect(screen.getByTestId('checkout-screen-pay-button')).toBeEnabled(), onceFound)
  await press('Pay now')
  await payAtPage()
  expect(await screen.findByText('Order confirmed!', {}, onceFound)).toBeOnTheScreen()
  expect(await screen.findByText('Order number', {}, onceFound)).toBeOnTheScreen()
  await press('Continue shopping')
}

async function findStores() {
  await act(() => openLink('/stores'))
  const map = await screen.findByTestId('store-locator-map', {}, onceFound)
  // The screen is laid out before the map is ready, and the search field's height becomes the map's padding.
  const field = screen.getByTestId('locality-query-input')
  let search = field
  while (search.parent && String(search.type) !== 'RNCSafeAreaView') search = search.parent
  fireEvent(search, 'layout', { nativeEvent: { layout: { height: 72 } } })
  fireEvent(map, 'layout', { nativeEvent: { layout: { width: 390, height: 844 } } })
  fireEvent(map, 'mapReady')
  expect(map.props.mapPadding).toMatchObject({ top: 72 })

  fireEvent.changeText(field, 'Brighton &')
  await press('Brighton & Hove')
  expect(await screen.findAllByTestId(/^store-locator-map-marker-/, {}, onceFound)).not.toHaveLength(0)
}

async function signOut() {
  const { clearCookies } = NativeModules.Networking as { clearCookies: jest.Mock }
  clearCookies.mockClear()
  await act(() => openLink('/my-account'))
  await press('Sign out')
  await screen.findAllByText('Sign in', {}, onceFound)
  // Otherwise, on Android, the account pages' cookies would make the site treat the next person as this shopper.
  expect(clearCookies).toHaveBeenCalled()
}

// Anything that would crash the app on the native side fails the test too: see src/testing/nativeSide.tsx.
test(`a shopper signs in, pays and finds a store: ${Platform.OS}`, async () => {
  // Phones have no payment sheet, so they must use the payment page even with this flag off.
  flags.current[DecisionKeys.ENABLE_WEB_PAYMENT] = null
  jest.spyOn(Keyboard, 'addListener')
  await start()
  await waitFor(() => expect(optimizely?.getOptimizelyConfig()).toBeTruthy(), onceFound)
  await fillBasket()
  findScroller()
  await signIn()
  await checkOut()
  await findStores()
  await showKeyboard()
  await signOut()
}, 360_000)

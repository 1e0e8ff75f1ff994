import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { AppRegistry, Keyboard, KeyboardAvoidingView, Platform } from 'react-native'
import { optimizely } from '@/analytics/experiments'
import { setOnboardingCompleted } from '@/regional/onboarding'
import { served } from '../../sandbox/core/testing'
import { sandbox } from '../../sandbox/handler'

jest.mock('@expo/metro-runtime', () => ({}))

const server = served((req, res) => sandbox(req, res, () => res.writeHead(404).end()))

/** The older way to ask, as far as the experiments library uses it. */
class Request {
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
      Object.assign(this, { readyState: 4, status: answer.status, responseText: await answer.text() })
      this.onreadystatechange?.()
    })
  }
}

const onceFound = { timeout: 25_000 }

let isOver = false
// Also when the test fails: what the app still asked for would reach the next one in this process.
afterEach(async () => {
  isOver = true
  await act(async () => void (await optimizely?.close()))
})

test(`starts on a phone and fills a basket: ${Platform.OS}`, async () => {
  const { ask } = await server
  globalThis.fetch = (async (url: string, { method = 'GET', headers, body }: RequestInit = {}) => {
    if (isOver) return new Response('', { status: 503 })
    const { pathname, search } = new URL(url)
    const sent = { headers, body } as Parameters<typeof ask>[2]
    const answer = await ask(method, pathname + search, sent)
    return new Response(answer.text, { status: answer.status, headers: answer.headers as HeadersInit })
  }) as typeof fetch
  globalThis.XMLHttpRequest = Request as never
  setOnboardingCompleted()

  const listen = jest.spyOn(Keyboard, 'addListener')
  const register = jest.spyOn(AppRegistry, 'registerComponent')
  require('../../index')
  const App = register.mock.lastCall?.[1]() as ComponentType
  render(<App />)
  // The system says how much of the screen is free; until then nothing is drawn.
  const area = await waitFor(() => screen.UNSAFE_getByType('RNCSafeAreaProvider' as never), onceFound)
  const insets = { top: 47, bottom: 34, left: 0, right: 0 }
  const frame = { x: 0, y: 0, width: 390, height: 844 }
  fireEvent(area, 'insetsChange', { nativeEvent: { insets, frame } })

  const [add] = await screen.findAllByLabelText(/^Tap to add product .* to basket$/, {}, onceFound)
  fireEvent.press(add as never)
  expect(await screen.findByText('Added', {}, onceFound)).toBeOnTheScreen()
  const basket = within(screen.getByTestId('basket-tab-button'))
  await waitFor(() => expect(basket.getByTestId('badge-text')).toHaveTextContent('1'), onceFound)

  // An Android window reaches beneath the keyboard, so the app ends above it. On iPhones each scroller makes room.
  const [room] = screen.UNSAFE_getByType(KeyboardAvoidingView).findAllByType('View' as never)
  const laidOut = { persist: () => undefined, nativeEvent: { layout: { y: 0, height: 844 } } }
  const keyboard = { endCoordinates: { screenX: 0, screenY: 508, width: 390, height: 336 } }
  await act(async () => {
    fireEvent(room as never, 'layout', laidOut)
    for (const [event, tell] of listen.mock.calls) if (event.endsWith('Show')) tell(keyboard as never)
  })
  expect(room).toHaveStyle({ paddingBottom: Platform.OS === 'android' ? 336 : 0 })
}, 60_000)

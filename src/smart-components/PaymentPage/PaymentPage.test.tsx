/*
 * Tests how the payment page opens, which events it believes and what it reports when a payment
 * ends. `open` renders the page in the app with a fake backend; the tests then play the native web
 * view by calling the handlers among its props, and let fake time pass. Results are read from the
 * payment's mocks, the requests sent, the answers to the web view or the route on which the app
 * ends. Where a test depends on what was noted about a payment, it uses a checkout id of its own.
 */
import { act, screen } from '@testing-library/react-native'
import { useEffect, useState } from 'react'
import { AppState, Linking, NativeModules } from 'react-native'
import { getShopperGeneration } from '@/backend/session'
import { CompleteCheckoutErrorCode } from '@/checkout/completeCheckoutErrorCode'
import { openPayment } from '@/checkout/paymentJournal'
import { eventBus } from '@/events/eventBus'
import { acts, followLink } from '@/navigation/links/followLink'
import { isKnown } from '@/navigation/links/getStateFromPath'
import { inApp } from '@/navigation/service/appLinks'
import { getRootState } from '@/navigation/service/navigationService'
import { openLink, setLinkRules, setSiteRules } from '@/navigation/service/openLink'
import { device } from '@/platform/device'
import type { Answers } from '@/testing/fakeBackend'
import { aBasket } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { Auth0Context } from '@/utils/identity'
import { PaymentPage } from './PaymentPage'

const site = 'http://localhost/site/'
const own = `${site}checkout/payment`
const { PAYMENT_FAILED, PAYMENT_TIMEOUT } = CompleteCheckoutErrorCode

/**
 * The page needs the ID token: it sends it as a header, and draws no web view without one.
 */
const credentials = { accessToken: '', expiresIn: 1, tokenType: '', idToken: 'token' }
const identity = {
  authorize: async () => credentials,
  findLateSignIn: async () => undefined,
  getCredentials: async () => credentials,
  clearCredentials: async () => undefined,
  clearCredentialsAndAuthSession: async () => undefined,
}

type Fixture = {
  uri?: string
  /**
   * `null` is a basket whose total is unknown, which is not the same as a total of 0.
   */
  total?: number | null
  checkoutId?: string
  order?: Answers[string]
  basket?: Answers[string]
}

const aWholeBasket = { body: { data: { nativeBasket: aBasket() } } }
const noOrder = { body: { data: { checkout: { id: 'c', orderId: null, customer: null } } } }

async function open({
  uri = own,
  total = 0,
  checkoutId = 'c',
  order = noOrder,
  basket = aWholeBasket,
}: Fixture = {}) {
  const onFailed = jest.fn()
  const onSettling = jest.fn()
  const payment = {
    checkoutId,
    basketId: 'basket-1',
    basket: aBasket({ total }),
    checkout: null,
    shopperGeneration: getShopperGeneration(),
    onSettling,
    onFailed,
  }
  // The page's effect replaces this on mount, so that a test can change the address from outside,
  // as a refetched layout would.
  let readAgain: (address: string) => void = () => undefined
  function Page() {
    const [address, setAddress] = useState(uri)
    // `void` keeps the assigned setter from being returned, as React would take it for the
    // effect's cleanup.
    useEffect(() => void (readAgain = setAddress), [])
    return <PaymentPage uri={address} payment={payment} onOpen={() => openPayment(checkoutId, 'basket-1')} />
  }
  const app = renderApp(
    <Auth0Context value={identity}>{stackOf({ Payment: Page, Checkout: null })}</Auth0Context>,
    {
      answers: {
        GetCheckoutOrderDetails: order,
        GetBasket: basket,
      },
    },
  )
  // Lets the promise for the credentials resolve. Until then there is no token, and so no web
  // view.
  await act(() => jest.advanceTimersByTimeAsync(10))
  // Looked up afresh at each call, as it is undefined while no web view is drawn. These are the
  // native component's props, so the handlers bear the native names, such as `onLoadingStart` for
  // the page's `onLoadStart`.
  const page = () => screen.UNSAFE_queryByType('RNCWebView' as never)?.props
  const hear = (message: string, url = own) =>
    act(async () => {
      // Without a web view the message is dropped in silence, so a test must be sure that the page
      // is open.
      page()?.onMessage({ nativeEvent: { url, data: message } })
      await jest.advanceTimersByTimeAsync(100)
    })
  return {
    ...app,
    onSettling,
    onFailed,
    page,
    hear,
    readAgain: (address: string) => act(() => readAgain(address)),
    say: (status: string, url?: string) => hear(`{"data":{"status":"${status}"}}`, url),
  }
}

beforeEach(() => {
  // These three stay real, so that work queued with them still runs while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] })
  setLinkRules(followLink, acts)
  // An address of the site becomes a link into the app if the app knows its path. This is how the
  // payment's end can be recognised in a web address.
  setSiteRules((address) => {
    const path = address.replace(site, '')
    return isKnown(path) ? inApp(path) : undefined
  })
})
afterEach(() => {
  setLinkRules(undefined)
  jest.useRealTimers()
})

it('opens with the total, even if it is 0, and accepts only the first result of its own site', async () => {
  const { page, say, readAgain, onFailed } = await open()
  expect(page()?.source).toMatchObject({
    uri: own,
    headers: { 'x-fhx-cid': 'c', 'x-fhx-frontend-total': '0', 'x-fhx-mobile-token': 'token' },
  })
  await say('READY')
  // The layout may be refetched meanwhile.
  readAgain(`${own}?again`)
  expect(page()?.source.uri).toBe(own)
  // The sender's origin is not the site's, so the message is dropped before its status is read.
  await say('ERROR', 'https://elsewhere.example/checkout/payment')
  expect(onFailed).not.toHaveBeenCalled()
  await say('ERROR')
  // The failure has ended the payment, so neither this message nor the event after it may turn it
  // into a success.
  await say('COMPLETE')
  await act(async () => eventBus.emit('handlePaymentSuccess'))
  expect(onFailed.mock.calls).toEqual([[PAYMENT_FAILED]])
})

// The first address begins with the same text as the site, so comparing prefixes would not do; the
// origins differ, and it is refused on mount. With an unknown total no web view is drawn, and the
// load timer ends the payment after 10,000 ms, which 10,100 just passes.
it.each([
  ['an address on another site', { uri: 'http://localhost.elsewhere.example/' }, 0, PAYMENT_FAILED],
  ['an unknown total', { total: null }, 10_100, PAYMENT_TIMEOUT],
])('does not open the payment page with %s, and reports a failure', async (_, given, wait, error) => {
  const { page, onFailed } = await open(given)
  await act(() => jest.advanceTimersByTimeAsync(wait))
  expect(page()).toBeUndefined()
  expect(onFailed.mock.calls).toEqual([[error]])
})

it('looks for an order when the page is left, and reports a failure for an unreadable message', async () => {
  const left = await open()
  await left.say('READY')
  left.unmount()
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(left.backend.sent.map(({ name }) => name)).toContain('GetCheckoutOrderDetails')
  // An `onFailed` without an error is a cancellation, not a failed payment.
  expect(left.onFailed.mock.calls).toEqual([[undefined]])

  const { say, hear, onFailed } = await open()
  await say('READY')
  // This is not JSON, so no status can be read and the payment ends as unclear. It becomes a
  // failure when no order turns up in the time that follows.
  await hear('paid')
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  expect(onFailed.mock.calls).toEqual([[PAYMENT_FAILED]])
})

const usedUp = { body: { errors: [{ message: 'Used up', extensions: { code: 404 } }] } }

it.each([
  ['after it has loaded', 1, [[undefined]]],
  ['right after a press on "Pay", which Android reports only once it is answered', 0.1, []],
])('says whether a payment may be pending when the page is closed %s', async (...row) => {
  const [, progress, failures] = row
  // The basket is gone in both rows, so the result hangs on what the page has noted about the
  // payment. The id differs per row, which keeps their notes apart.
  const { page, say, onFailed, unmount } = await open({ checkoutId: `closed ${progress}`, basket: usedUp })
  await say('READY')
  // Below a progress of 0.11 the page counts as awaiting an answer. At 0.1, closing it notes a
  // possible payment and reports no failure; at 1 it is a plain cancellation.
  await act(async () => page()?.onLoadingProgress({ nativeEvent: { url: own, progress } }))
  unmount()
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(onFailed.mock.calls).toEqual(failures)
})

it.each([
  ['the only press on "Pay"', 1, [[PAYMENT_FAILED]]],
  ['a second press on "Pay", as the first is at the bank', 2, []],
])('says what has become of the payment when the page refuses %s', async (_, presses, failures) => {
  const { page, say, onFailed } = await open({ checkoutId: `refused ${presses}`, basket: usedUp })
  const startLoad = () => act(async () => page()?.onLoadingStart({ nativeEvent: { url: own } }))
  await startLoad()
  await say('READY')
  // The page's own load was the first start, so one press makes two and a second makes three. Up
  // to two, a refusal on iOS clears the note and is reported as a failure. At three, the first
  // payment may still be undecided, so nothing is reported.
  for (let i = 0; i < presses; i++) await startLoad()
  await say('ERROR')
  expect(onFailed.mock.calls).toEqual(failures)
})

it.each([
  ["stays open when Android fails to load a link to the bank's app", 'bank://approve', []],
  ['reports a failure when the page itself cannot be loaded', own, [[PAYMENT_FAILED]]],
])('%s', async (_, url, failures) => {
  const { page, say, onFailed } = await open()
  await say('READY')
  await act(async () => {
    // The address decides: an error for a link that is no web address leaves the page open, while
    // one for a web address ends the payment as unclear.
    const event = { url, loading: false, code: -10, description: 'net::ERR' }
    page()?.onLoadingError({
      nativeEvent: event,
      persist: jest.fn(),
      preventDefault: jest.fn(),
      isDefaultPrevented: () => true,
    })
    await jest.advanceTimersByTimeAsync(10_000)
  })
  expect(onFailed.mock.calls).toEqual(failures)
})

// The way back from the bank and the address that ends the payment both carry a `status`, so the
// path has to tell them apart: `payments/3ds/return` loads, while `payments` does not, with or
// without a final slash.
it.each([
  ['a frame with content of its own', 'about:srcdoc', false, true],
  ['an empty page in its own place', 'about:blank', true, false],
  ["the way back from a bank's check", `${site}payments/3ds/return?status=AUTHENTICATED`, true, true],
  ['the address that ends the payment', `${site}payments?status=failed`, true, false],
  ['the same address with a slash', `${site}payments/?status=failed`, true, false],
])('lets the page open %s: %s', async (_, url, isTopFrame, isAllowed) => {
  const { page } = await open()
  // The native side matches an answer to its question by this number, so the reply must repeat it.
  // Its value has no meaning.
  const lockIdentifier = 7
  page()?.onShouldStartLoadWithRequest({ nativeEvent: { url, isTopFrame, lockIdentifier } })
  const { shouldStartLoadWithLockIdentifier: answer } = NativeModules.RNCWebViewModule
  expect(answer).toHaveBeenLastCalledWith(isAllowed, lockIdentifier)
})

// `waits` lasts 12 seconds, and the order exists 3 seconds after `pays`. In the first two rows the
// page ends while the app is in the background, so the search is put off until the return and
// finds the order. In the last row it ends in the foreground: the first wait runs out and reports
// a failure, yet the later return must still lead to the order.
it.each([
  ["is in their bank's app, and its link leads back", 'leaves, ends, waits, pays, link, returns, waits', 0],
  ["is in their bank's app, and comes back without a link", 'leaves, ends, waits, pays, returns, waits', 0],
  ['is about to go there', 'ends, waits, leaves, pays, link, returns, waits', 1],
])(
  'finds the order although the system has ended the page while the shopper %s',
  async (name, events, failures) => {
    jest.spyOn(Linking, 'openURL').mockResolvedValue()
    // `order` reads this at each request, so the backend's answer changes once the payment has
    // arrived.
    let orderId: string | null = null
    const order = () => ({ body: { data: { checkout: { id: name, orderId, customer: null } } } })
    const { page, say, onFailed } = await open({ checkoutId: name, order })
    const view = page()
    await say('READY')
    // Asking for the bank's app marks the payment as possibly made. Without that mark the link
    // back would be ignored.
    view?.onShouldStartLoadWithRequest({ nativeEvent: { url: 'bank://approve', isTopFrame: true } })
    const turn = (state: 'active' | 'background') => {
      // The state is set before the listeners are called by hand, so that one which reads
      // `currentState` sees the new value.
      AppState.currentState = state
      jest.mocked(AppState.addEventListener).mock.calls.forEach(([, change]) => change(state))
    }
    // The keys are the words used in the rows. A misspelt word would be skipped in silence,
    // because of the `?.` in the loop.
    const happen: Record<string, () => unknown> = {
      leaves: () => turn('background'),
      ends: () => view?.onContentProcessDidTerminate({ nativeEvent: {} }),
      waits: () => jest.advanceTimersByTimeAsync(12_000),
      // The backend hears of it a moment later than the shopper.
      pays: () => void setTimeout(() => (orderId = 'order-1'), 3000),
      link: () => openLink('fernhall://payments?status=success'),
      returns: () => turn('active'),
    }
    for (const event of events.split(', ')) await act(async () => void (await happen[event]?.()))
    expect(onFailed).toHaveBeenCalledTimes(failures)
    // This holds for the last row too, where a failure was reported first.
    expect(getRootState()?.routes.at(-1)?.params).toMatchObject({ screen: 'Checkout:OrderConfirmation' })
  },
)

it('neither leaves the page nor signs the shopper out when a frame or a script tries that', async () => {
  const signOut = jest.fn()
  const { unsubscribe } = eventBus.subscribe('logout', signOut)
  const { page } = await open()
  // Going elsewhere in the same web view would show as a new source or as an injected script, so
  // the test checks both.
  const { newSource } = page() ?? {}
  const { Commands } = jest.requireMock('react-native-webview/src/RNCWebViewNativeComponent')
  // An intent can name a web page to open when its app is missing. That page must not take the
  // place of the payment.
  const other = 'S.browser_fallback_url=https%3A%2F%2Fother.example;end'
  for (const os of ['ios', 'android'] as const) {
    jest.replaceProperty(device, 'os', os)
    // The page passes links on with `mayAct: 'payments'`, so a link to sign out must do nothing,
    // whether bare or wrapped in an intent.
    for (const [url, isTopFrame] of [
      [`intent:#Intent;${other}`, false],
      ['fernhall://logout', true],
      [`intent://logout#Intent;scheme=fernhall;${other}`, true],
    ])
      await act(async () => page()?.onShouldStartLoadWithRequest({ nativeEvent: { url, isTopFrame } }))
  }
  unsubscribe()
  expect(page()?.newSource).toEqual(newSource)
  expect(Commands.injectJavaScript).not.toHaveBeenCalled()
  expect(signOut).not.toHaveBeenCalled()
})

describe.each(['success', 'pending'])('a payment link with the status "%s"', (status) => {
  const path = `payments?status=${status}`
  const link = `fernhall://${path}`

  // A link counts once the page has tried to go somewhere after "READY". The first load start
  // proves nothing, even if "READY" came before it: "READY, loads, link" has one start and is
  // ignored, while "loads, READY, loads, link" is accepted for its second.
  it.each([
    ['before the page has loaded', 'link', false],
    ['before the page is ready', 'asks, loads, asks, loads, link, READY', false],
    ['while the page only waits for the shopper', 'asks, loads, READY, link', false],
    ['when "READY" has overtaken the first load start', 'READY, loads, link', false],
    ['once the page has asked to go elsewhere', 'asks, loads, READY, asks, link', true],
    ['after a POST, which Android does not ask about', 'loads, READY, loads, link', true],
    ['when the page itself goes there', 'loads, READY, own link', true],
    ['when the page goes to that address of the site', 'loads, READY, own address', true],
    ['right after the same link was ignored', 'loads, READY, link, own link', true],
  ])('%s (%s) is accepted: %s', async (name, events, counts) => {
    const { page, onSettling } = await open({ checkoutId: `${status} ${name}` })
    // Taken once, so the web view's events all run on the handlers of one render. The page
    // therefore has to keep its progress in refs, as state would still be old.
    const view = page()
    const event = (url: string, more?: object) => ({ nativeEvent: { url, isTopFrame: true, ...more } })
    const happen: Record<string, () => unknown> = {
      asks: () => view?.onShouldStartLoadWithRequest(event(own)),
      loads: () => view?.onLoadingStart(event(own)),
      READY: () => view?.onMessage(event(own, { data: '{"data":{"status":"READY"}}' })),
      // This comes from outside the page, so it does not itself count as the page going somewhere,
      // unlike the two below.
      link: () => openLink(link),
      'own link': () => view?.onShouldStartLoadWithRequest(event(link)),
      'own address': () => view?.onShouldStartLoadWithRequest(event(site + path)),
    }
    // There is no render between the events.
    await act(async () => {
      for (const name of events.split(', ')) await happen[name]?.()
    })
    // An ignored link leaves the payment open, so nothing begins to settle.
    expect(onSettling).toHaveBeenCalledTimes(counts ? 1 : 0)
  })
})

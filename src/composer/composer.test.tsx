/*
 * Tests pages whose content comes from the backend as a layout of named widgets. Some tests render
 * `ComposerScreen` against a fake backend: they call `followIdToken` first, and a
 * `refetchLayoutOnIdTokenChange` event then lets the page load. Others leave the backend out and
 * give `Layout` its data directly, usually after `readLayout` has checked it. Test ids are built
 * from the layout's name, so "Home Page" leads to `home-page-screen` and `home-page-container`.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { InAppNotificationContext } from '@/components/InAppNotification/InAppNotificationContext'
import { eventBus, layoutEvents } from '@/events/eventBus'
import { goBack, navigate, navigationRef } from '@/navigation/service/navigationService'
import { framed } from '@/navigation/ScreenFrame'
import { device } from '@/platform/device'
import { logSink } from '@/utils/logSink'
import type { Answers } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import { publishAuth0 } from '@/utils/identity'
import { ComposerScreen } from './ComposerScreen'
import { followIdToken } from './idToken'
import { readLayout } from './readLayout'
import { Layout } from './Layouts'
import { Footer } from './widgets/Footer/Footer'

const Stack = createNativeStackNavigator()

/**
 * With `keepsLayout`, a page that is already drawn stays as it is when a newer layout arrives.
 */
const payment = { path: 'checkout/payment', keepsLayout: true }

/**
 * The navigator is attached to the app's own `navigationRef`, so `navigate` and `goBack` act on
 * it. The empty path of the first screen is requested as `/api/composer`, and `region` as
 * `/api/composer/region`.
 */
const Pages = () => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator screenLayout={framed}>
      <Stack.Screen name="Home:Home" component={ComposerScreen} initialParams={{ path: '' }} />
      <Stack.Screen name="Region" component={ComposerScreen} initialParams={{ path: 'region' }} />
      <Stack.Screen name="Checkout:Payment" component={ComposerScreen} initialParams={payment} />
    </Stack.Navigator>
  </NavigationContainer>
)

/** Builds an ID token for a shopper. Each `turn` gives a different token for the same shopper. */
const tokenOf = (sub: string, turn: number) =>
  ['', Buffer.from(JSON.stringify({ sub, turn })).toString('base64url'), ''].join('.')

const spacing = { uuid: 'a', name: 'spacing' }
/**
 * A page without widgets gets a `spacing`, because a layout with no valid widget counts as
 * missing.
 */
const page = (name: string, ...widgets: unknown[]) => ({
  body: { layout: { name, widgets: widgets.length ? widgets : [spacing] } },
})

it('keeps an open page that cannot be refreshed, and says so only if the shopper has asked for it', async () => {
  followIdToken()
  const notify = jest.fn()
  const answers: Answers = { '/api/composer': page('Home Page', { name: 'container' }) }
  const { backend } = renderApp(
    <InAppNotificationContext value={{ notify, closeInAppNotification: () => undefined }}>
      <Pages />
    </InAppNotificationContext>,
    { answers },
  )
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('emma', 2)))
  const widget = await screen.findByTestId('home-page-container')

  // The backend reads `answers` at each request, so this change makes the next refresh fail while
  // the page is open.
  answers['/api/composer'] = { status: 404 }
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('emma', 3)))
  await waitFor(() => expect(backend.sent.filter(({ url }) => url.includes('composer'))).toHaveLength(2))
  // The request has been sent, but its failure may not have been handled yet. Without this pause,
  // the next check could pass too early.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)))
  expect(notify).not.toHaveBeenCalled()
  // This event stands for a refresh the shopper has asked for, so its failure must be announced.
  act(() => eventBus.emit('refetchLayout'))
  await waitFor(() => expect(notify).toHaveBeenCalledTimes(1))
  // The same instance, not just an equal one, shows that the page was never taken down.
  expect(screen.getByTestId('home-page-container')).toBe(widget)
})

it("does not replace a shopper's page by a guest's while the sign-in is being renewed", async () => {
  followIdToken()
  // Each call for credentials takes the next entry: the first request gets `old`, the refresh
  // finds no token at first, and a later attempt gets `new`.
  const tokens = ['old', undefined, 'new']
  const getCredentials = async () => {
    const idToken = tokens.shift()
    return idToken && { idToken }
  }
  publishAuth0({ getCredentials } as never)
  eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('ann', 1))
  const { backend } = renderApp(<Pages />, { answers: { '/api/composer': page('Home Page') } })
  await screen.findByTestId('home-page-screen')
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('ann', 2)))
  const asked = () => backend.sent.filter(({ url }) => url.endsWith('composer'))
  // The second request has to wait for another attempt at the credentials, hence the long timeout.
  await waitFor(() => expect(asked()).toHaveLength(2), { timeout: 5000 })
  // Two requests, both with a token: none went out as a guest's in between.
  expect(asked().map(({ headers }) => headers.Authorization)).toEqual(['old', 'new'])
  // The credentials are module state, which would otherwise reach the tests that follow.
  publishAuth0(undefined as never)
})

// The 59 is the top inset set below. A sheet leaves it out and starts at 8.
it.each([
  ['a page below the status bar', undefined, 59],
  ['a sheet at its top edge', true, 8],
])('starts the content of %s', async (_, isSheet, paddingTop) => {
  followIdToken()
  const head = { name: 'header', properties: { withSafeAreaInsets: true } }
  renderApp(
    <SafeAreaInsetsContext value={{ top: 59, right: 0, bottom: 0, left: 0 }}>
      <ComposerScreen route={{ params: { path: 'codes', isSheet } }} navigation={{ isFocused: () => true }} />
    </SafeAreaInsetsContext>,
    { answers: { '/api/composer/codes': page('Codes', head) } },
  )
  // Without a token the event still starts the loading.
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange'))
  expect(await screen.findByTestId('codes-header')).toHaveStyle({ paddingTop })
})

it("ends the content of a page above Android's navigation buttons", async () => {
  jest.replaceProperty(device, 'os', 'android')
  followIdToken()
  renderApp(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 48, left: 0 }}>
      <ComposerScreen route={{ params: { path: 'codes' } }} navigation={{ isFocused: () => true }} />
    </SafeAreaInsetsContext>,
    { answers: { '/api/composer/codes': page('Codes', { name: 'container' }) } },
  )
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange'))
  await screen.findByTestId('codes-container')
  // The search covers the whole rendered tree, so it does not depend on which element carries the
  // padding.
  expect(JSON.stringify(screen.toJSON())).toContain('"paddingBottom":48')
})

// The second answer is a promise that never settles, which keeps the page loading for the whole
// test.
it.each<[string, Answers[string], string]>([
  ['failed to load', { status: 404 }, 'checkout/payment-screen-overlay-error-no-results'],
  ['is still loading', () => new Promise(() => undefined), 'overlay-loader-animation'],
])('offers "Go back" on a page that %s', async (_, answer, sign) => {
  followIdToken()
  renderApp(<Pages />, {
    answers: { '/api/composer': page('Home Page'), '/api/composer/checkout/payment': answer },
  })
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('emma', 4)))
  await screen.findByTestId('home-page-screen')
  act(() => navigate('Checkout:Payment'))
  await screen.findByTestId(sign)
  await userEvent.press(screen.getByLabelText('Go back'))
  // The home page is the first on the stack, so it offers no way back.
  expect(screen.queryByLabelText('Go back')).toBeNull()
})

it('retries a page that failed to load when the shopper comes back to it', async () => {
  followIdToken()
  // The answer is a function that reads this flag at each request, so the backend can recover
  // during the test.
  let isLost = true
  renderApp(<Pages />, {
    answers: {
      '/api/composer': () => (isLost ? { status: 404 } : page('Home Page')),
      '/api/composer/region': page('Region'),
    },
  })
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('niamh', 1)))
  await screen.findByText('Try again')
  act(() => navigate('Region'))
  await screen.findByTestId('region-screen')
  isLost = false
  act(() => goBack())
  expect(await screen.findByTestId('home-page-screen')).toBeOnTheScreen()
})

it('updates a page when the shopper comes back to it after hours, but not sooner', async () => {
  followIdToken()
  const answers: Answers = { '/api/composer': page('Yesterday'), '/api/composer/region': page('Region') }
  const { backend } = renderApp(<Pages />, { answers })
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('niamh', 2)))
  await screen.findByTestId('yesterday-screen')
  answers['/api/composer'] = page('Today')
  const leaveAndReturn = async () => {
    act(() => navigate('Region'))
    await screen.findByTestId('region-screen')
    act(() => goBack())
  }
  // Counts requests for the home page only, since the address of the region page ends differently.
  const asked = () => backend.sent.filter(({ url }) => url.endsWith('composer')).length
  const before = asked()
  await leaveAndReturn()
  expect(asked()).toBe(before)
  const now = Date.now()
  // Moves the time that is read forward by 7,200,000 ms, without running any timers.
  jest.spyOn(Date, 'now').mockReturnValue(now + 2 * 60 * 60 * 1000)
  await leaveAndReturn()
  expect(await screen.findByTestId('today-screen')).toBeOnTheScreen()
})

it('keeps the payment page as it is when a new layout arrives', async () => {
  followIdToken()
  const path = '/api/composer/checkout/payment'
  const answers: Answers = {
    '/api/composer': page('Home Page'),
    [path]: page('Payment', { name: 'container', uuid: 'a' }),
  }
  const { backend } = renderApp(<Pages />, { answers })
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('emma', 4)))
  act(() => navigate('Checkout:Payment'))
  const widget = await screen.findByTestId('payment-container')

  // The new `uuid` makes this another widget, so applying the new layout would replace the
  // instance found above.
  answers[path] = page('Payment', { name: 'container', uuid: 'b' })
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('emma', 5)))
  await waitFor(() => expect(backend.sent.filter(({ url }) => url.endsWith('payment'))).toHaveLength(2))
  // Lets React finish what the answer set off, so that a late replacement would still be noticed.
  await act(async () => undefined)
  expect(screen.getByTestId('payment-container')).toBe(widget)
})

/**
 * For example, `nested(2)` is a container in a container around a `spacing`.
 */
const nested = (depth: number): object =>
  depth ? { name: 'container', children: [nested(depth - 1)] } : spacing
/**
 * The added scroll view keeps the layout valid whatever the test passes in, and gives it something
 * to look for.
 */
const show = (...widgets: unknown[]) => {
  const layout = readLayout({ name: 'Offers', widgets: [...widgets, { name: 'scrollview' }] })
  return renderApp(<>{layout && <Layout layoutData={layout} />}</>)
}

// Each row wraps a single argument: no widgets, a null, and an object without a name.
it.each([[[]], [[null]], [[{}]]])('treats a layout with the widgets %j as missing', (widgets) => {
  expect(readLayout({ name: 'Help', widgets })).toBeUndefined()
})

it('starts event widgets far down a page at once, but renders nothing else there', () => {
  const far = Array.from({ length: 20 }, () => spacing)
  // Turns a `ping` on the layout's bus into a `goBack` on the app's, which proves that the widget
  // is running.
  const relay = { name: 'events', properties: { subscribe: 'ping', emit: 'goBack' } }
  show({ name: 'scrollview', children: [...far, { name: 'container', children: [relay] }] })
  const heard = jest.fn()
  const subscription = eventBus.subscribe('goBack', heard)
  layoutEvents.emit('ping')
  subscription.unsubscribe()
  expect(heard).toHaveBeenCalledTimes(1)
  // Fewer than the 20 spacings are drawn, so the events widget behind them was not reached by
  // normal rendering.
  expect(screen.getAllByTestId('spacing-widget').length).toBeLessThan(far.length)
})

it.each<[string, unknown[]]>([
  ['entries that are no widgets', [null, 'text', 5, [spacing]]],
  ['children and properties of wrong types', [{ name: 'container', children: 'x', properties: null }]],
  ['two identical widgets', [spacing, spacing]],
  ['five hundred nested levels', [nested(500)]],
])('draws the valid widgets of a layout with %s', (_, hostile) => {
  jest.spyOn(logSink, 'warn').mockReturnValue(undefined)
  // Only watched, not silenced. React reports duplicate keys here, which two widgets with the same
  // `uuid` could cause.
  const complain = jest.spyOn(console, 'error')
  show(...hostile)
  expect(screen.getByTestId('offers-scrollview')).toBeOnTheScreen()
  expect(complain).not.toHaveBeenCalled()
})

// Defaults in destructuring apply to `undefined` only, so a null would slip past them.
it("treats null in a widget's properties as a missing value", () => {
  const card = { image: { url: 'https://pictures.example/tea.png' }, analytics: null, accessibility: null }
  const banner = { title: 'Free delivery', subtitle: null }
  show(
    { name: 'horizontalscrollcards', properties: { type: 'BrandCards', items: [card] } },
    { name: 'globalbanner', properties: banner },
  )
  expect(screen.getByTestId('brand-card-0')).toBeOnTheScreen()
  expect(screen.getByText('Free delivery')).toBeOnTheScreen()
})

it('tracks no views of a page whose analytics name is null', async () => {
  followIdToken()
  const frame = { name: 'screen', properties: { analyticsName: null }, children: [spacing] }
  const { backend } = renderApp(<Pages />, { answers: { '/api/composer': page('Home Page', frame) } })
  act(() => eventBus.emit('refetchLayoutOnIdTokenChange', tokenOf('niamh', 3)))
  await screen.findByTestId('home-page-screen')
  expect((await backend.told()).map(([call]) => call)).not.toContain('contentsquare screenView')
})

it('logs each unknown widget name once per page', () => {
  const warn = jest.spyOn(logSink, 'warn').mockReturnValue(undefined)
  // `constructor` exists on every plain object, so a careless lookup would find it. `Spacing`
  // differs from a known name only in its capital, and the last one has no name.
  const strangers = [{ name: 'constructor' }, { name: 'Spacing', children: [spacing] }, {}]
  show(...strangers).unmount()
  show(...strangers)
  expect(screen.queryByTestId('spacing-widget')).not.toBeOnTheScreen()
  // Three names drawn twice give 3 warnings, not 6.
  expect(warn).toHaveBeenCalledTimes(3)
})

it.each(['container', 'row', 'list', 'scrollview'])(
  'does not remount the widgets of a %s when another one is added before them',
  (name) => {
    // The footer is the only one of its type here, so it can be found by type. It moves from index
    // 1 to index 2; with keys taken from the index, React would build a new one.
    const page = (...uuids: string[]) => {
      const children = uuids.map((uuid) => ({ uuid, name: uuid === 'kept' ? 'footer' : 'spacing' }))
      return { name: 'Offers', widgets: [{ uuid: 'outer', name, children }] }
    }
    const { rerender } = render(<Layout layoutData={page('old', 'kept')} />)
    const kept = screen.UNSAFE_getByType(Footer)
    rerender(<Layout layoutData={page('new', 'old', 'kept')} />)
    expect(screen.UNSAFE_getByType(Footer)).toBe(kept)
  },
)

it('still shows the other widgets when one fails to render', () => {
  // React also prints errors that a boundary has caught, which would clutter the output.
  jest.spyOn(console, 'error').mockReturnValue(undefined)
  const report = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  // Reading `margin` throws, so the container fails while it renders, and its sibling `spacing`
  // must survive.
  const properties = {
    get margin(): never {
      throw new Error('Broken')
    },
  }
  // `readLayout` would run the getter, so the layout is rendered without it.
  const row = { uuid: 'r', name: 'row', children: [{ uuid: 'c', name: 'container', properties }, spacing] }
  renderApp(<Layout layoutData={{ name: 'Offers', widgets: [row] }} />)
  expect(screen.getByTestId('spacing-widget')).toBeOnTheScreen()
  expect(report).toHaveBeenCalledTimes(1)
})

/*
 * Runs the app's navigation as a whole: it renders the main stack, feeds it links as the system, a
 * push message, a campaign or a press would, and checks which screens lie open. Most checks read
 * the navigation state instead of the rendered text, since the order of the routes shows what
 * going back will reveal. The onboarding flag, the clock and the note of the latest link outlive a
 * single test, so the setup before each one resets the flag and moves the clock on. Whatever
 * decides the first screen has to be arranged before the app is rendered.
 */
import { StackActions } from '@react-navigation/native'
import { act, screen, userEvent, waitFor } from '@testing-library/react-native'
import { Fragment, useEffect, type ComponentType, type PropsWithChildren } from 'react'
import { Linking } from 'react-native'
import { DecisionKeys } from '@/analytics/experiments'
import { BasketContext, defaultContext as noBasket } from '@/basket/basketState'
import { eventBus } from '@/events/eventBus'
import { messaging } from '@/platform/messaging'
import { resetOnboardingCompleted, setOnboardingCompleted } from '@/regional/onboarding'
import { renderApp } from '@/testing/renderApp'
import { initAppsFlyer, initAppsFlyerDeeplinking } from './links/attributionLinks'
import { pathOf } from './links/incomingPaths'
import { MainStack } from './MainStack'
import { NavigationProvider } from './NavigationProvider'
import {
  getCurrentRouteName,
  getCurrentStateForTab,
  getRootState,
  getSelectedMainTab,
  goBack,
  navigate,
  navigationRef,
  push,
} from './service/navigationService'
import { openLink } from './service/openLink'
import { pushInBrowse } from './service/pushInBrowse'

const site = 'https://www.fernhall.example'
const { ENABLE_NL_APP, LEAFLINE_TAB_ENABLED, UPDATE_ENCOURAGER } = DecisionKeys
/**
 * Switches a feature on: the value is the key followed by "__variation".
 */
const on = (key: string) => ({ [key]: `${key}__variation` })

/**
 * `Around` wraps the main stack inside the providers, so a test can mount a component of its own
 * together with the app.
 */
async function start(
  options?: Parameters<typeof renderApp>[1],
  basket = noBasket,
  Around: ComponentType<PropsWithChildren> = Fragment,
) {
  renderApp(
    <NavigationProvider sitePrefix={site}>
      <BasketContext value={basket}>
        <Around>
          <MainStack />
        </Around>
      </BasketContext>
    </NavigationProvider>,
    options,
  )
  // The launch link is read asynchronously, so there is no current route right after rendering.
  // Tests that acted earlier would meet an app without screens.
  await waitFor(() => expect(getCurrentRouteName()).toBeTruthy())
}
const follow = (link: string) => act(async () => openLink(link))
const open = () => getRootState()?.routes.map(({ name }) => name)

/**
 * Lives outside the setup so that it grows from test to test. The latest link is remembered in a
 * module variable that one test leaves to the next; starting each a minute after the previous
 * one's start exceeds the ten seconds.
 */
let now = Date.now()
beforeEach(() => {
  // A link is ignored if another sender has brought the same one in the last ten seconds.
  jest.useFakeTimers({ now: (now += 60_000) })
  // The default is a shopper who has finished the onboarding. A test of a new shopper undoes this
  // before it calls `start`.
  setOnboardingCompleted()
})
afterEach(() => jest.useRealTimers())

it.each([
  ['the tabs', 'Home:Home', true, on(ENABLE_NL_APP)],
  ['the choice of a region', 'Region', false, on(ENABLE_NL_APP)],
  ['the welcome', 'Onboarding', false, {}],
])('opens on %s', async (_, route, isKnownShopper, flags) => {
  // Has to come before the rendering, which picks the first screen by it.
  if (!isKnownShopper) resetOnboardingCompleted()
  await start({ flags })
  expect(getCurrentRouteName()).toBe(route)
})

// Both routes are expected: the request covers the tabs and does not replace them.
it('asks for an update above the first screen', async () => {
  await start({ flags: on(UPDATE_ENCOURAGER) })
  expect(open()).toEqual(['MainTabs', 'UpdateEncourager'])
})

// From the Home tab, "shop/product/rose-cream-77" becomes "home/shop/product/rose-cream-77" and
// lands in a shop stack on top of Home. Later links keep the routes that are open, so the product
// must still be there, with the id 77 from its address, after each way of going back.
it('opens a link on top of what is open, and comes back to it', async () => {
  await start()
  await follow('shop/product/rose-cream-77')
  await follow('stores')
  expect(open()).toEqual(['MainTabs', 'StoreLocator'])
  act(() => goBack())
  expect(getCurrentRouteName()).toBe('Browse:Detail')
  await follow(`shop/brands`)
  act(() => eventBus.emit('goBack'))
  expect(getCurrentRouteName()).toBe('Browse:Detail')
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ productData: { product: { id: '77' } } })
})

// `addOnTop` by itself would add a second StoreLocator, because it keeps the open one and appends
// the new one.
it('opens one screen above the tabs for two quick presses on its link', async () => {
  await start()
  await follow('stores')
  await follow('stores')
  expect(open()).toEqual(['MainTabs', 'StoreLocator'])
})

// A state for the Home tab contains the tabs alone. If one of these links were taken for the front
// page, StoreLocator would therefore be gone. The %j puts the blank links in quotes in the test's
// name.
it.each(['', ' ', '#returns', '?page=2'])('stays where it is for the link %j', async (link) => {
  await start()
  await follow('stores')
  await follow(link)
  expect(open()).toEqual(['MainTabs', 'StoreLocator'])
})

// The brands page lies in the same tab beneath the quiz, so a push into that older shop stack
// would hide the product or lose the quiz. Going back just once after two presses proves that the
// product was opened once: a second copy would still be on top.
it('opens a product above the quiz, once, although a page of the shop lies beneath', async () => {
  await start()
  await follow('shop/brands')
  await follow('guided/sleep')
  await waitFor(() => expect(getCurrentRouteName()).toBe('GuidedSelling:GuidedSelling'))
  const press = () => act(() => pushInBrowse('Browse:Detail', { productData: { id: '77' } }))
  press()
  press()
  expect(getCurrentRouteName()).toBe('Browse:Detail')
  act(() => goBack())
  expect(getCurrentRouteName()).toBe('GuidedSelling:GuidedSelling')
})

// No shop page is open in either case. The account can show shop pages in its own tab, but above a
// window there is no such tab to use, so the page goes to Browse. Either way something must lie
// beneath for going back.
it.each([
  ['the account', 'my-account', 'Account', 'Account:Account'],
  ['a window above the tabs', 'info/terms-and-conditions', 'Browse', 'Browse:Categories'],
])('opens a shop page from %s with a front page beneath', async (_, from, tab, front) => {
  await start()
  await follow(from)
  act(() => pushInBrowse('Browse:SubCategories', { name: 'Health', categories: [] }))
  await waitFor(() => expect(getCurrentRouteName()).toBe('Browse:SubCategories'))
  expect(getSelectedMainTab()).toBe(tab)
  act(() => goBack())
  expect(getCurrentRouteName()).toBe(front)
})

// The first link opens two routes, the front page and the article. The second must replace both,
// and matching against an array of one also checks that no other route is left.
it('closes the other pages of the Leafline tab when a link opens its front page', async () => {
  await start({ flags: on(LEAFLINE_TAB_ENABLED) })
  await follow('the-leafline/sleep')
  await screen.findAllByTestId(/leafline/)
  await follow('the-leafline')
  expect(getCurrentStateForTab('Leafline').routes).toMatchObject([{ params: { path: '' } }])
})

// Followed in the ordinary way, the article's link would replace what the tab shows, and the
// search would be lost. In place, only the article is pushed. Its path is "/sleep", because just
// "the-leafline" is cut off.
it('comes back from an article to the search that has found it', async () => {
  await start({ flags: on(LEAFLINE_TAB_ENABLED) })
  const inPlace = (link: string) => act(async () => openLink(link, { isInPlace: true }))
  await inPlace('the-leafline')
  act(() => push('Leafline:Search'))
  await inPlace('the-leafline/sleep')
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'Leafline:Web', params: { path: '/sleep' } })
  act(() => goBack())
  expect(getCurrentRouteName()).toBe('Leafline:Search')
})

// The same link is followed in both rows, so the presentation has to depend on the screen beneath.
// The three routes are the tabs, that screen and the codes.
it.each([
  ['a full-screen window above a window, for iPhones', 'info/terms-and-conditions', 'fullScreenModal'],
  ['a page above a page', 'info/feedback', 'card'],
])('opens %s', async (_, beneath, presentation) => {
  await start()
  await follow(beneath)
  await follow('promotions/codes')
  expect(open()).toHaveLength(3)
  expect(navigationRef.getCurrentOptions()).toMatchObject({ presentation })
})

// The link notes Browse as its origin and one account screen beneath its own, so removing the
// settings at index 1 leads back to Browse. That uses up the note, and the settings opened by hand
// afterwards go back to the account's first page.
it('goes back from an account page to the tab whose link opened it', async () => {
  await start()
  await userEvent.press(screen.getByTestId('browse-tab-button'))
  await follow('my-account/settings')
  act(() => goBack())
  expect(getSelectedMainTab()).toBe('Browse')
  // A screen that the shopper opens in the account tab goes back to the account's first page.
  await userEvent.press(screen.getByTestId('account-tab-button'))
  expect(getCurrentRouteName()).toBe('Account:Account')
  act(() => navigate('Account:Settings'))
  act(() => goBack())
  expect(getCurrentRouteName()).toBe('Account:Account')
})

// Pressing a tab discards the note of where the link came from. The settings stay open in their
// tab, but going back from them no longer leaves for Home.
it('goes back within the account once the shopper has changed tabs since the link', async () => {
  await start()
  await follow('my-account/settings')
  await userEvent.press(screen.getByTestId('home-tab-button'))
  await userEvent.press(screen.getByTestId('account-tab-button'))
  expect(getCurrentRouteName()).toBe('Account:Settings')
  act(() => goBack())
  expect(getCurrentRouteName()).toBe('Account:Account')
})

// Nothing can be opened before `start`, so both links have to wait. The basket came first and must
// give way to the campaign's page.
it('follows only the newest of the links that arrive before the first screen', async () => {
  const { deepLinkingCanceller } = initAppsFlyerDeeplinking()
  globalThis.campaignLink = 'shop/brands'
  await openLink('basket')
  initAppsFlyer()
  deepLinkingCanceller()
  await start()
  expect(getCurrentRouteName()).toBe('Browse:Brands')
})

// The system's link and the campaign's name the same page once scheme and query are dropped:
// "shop/brands". Two routes in the Home tab mean its first screen and one shop page; a second
// opening would make three.
it("opens a campaign's page once, if its link names it for the system as well as for the attribution service", async () => {
  const listen = jest.spyOn(Linking, 'addEventListener').mockClear()
  const { deepLinkingCanceller } = initAppsFlyerDeeplinking()
  globalThis.campaignLink = 'shop/brands'
  await start()
  const url = 'fernhall://shop/brands?deep_link_value=shop%2Fbrands'
  // Calls the listeners that the app registered, as the system does when a link arrives. The spy
  // must be in place before `start` to catch them.
  await act(async () => listen.mock.calls.forEach(([, hear]) => hear({ url })))
  await act(async () => initAppsFlyer())
  deepLinkingCanceller()
  expect(getCurrentRouteName()).toBe('Browse:Brands')
  expect(getCurrentStateForTab('Home').routes).toHaveLength(2)
})

// The address names no particular terms, so the general title is expected. The slash at its end
// must not matter.
it('starts on the page of the pressed push message, without the onboarding', async () => {
  resetOnboardingCompleted()
  jest.spyOn(messaging, 'getInitialUrl').mockResolvedValueOnce(`${site}/info/terms-and-conditions/`)
  await start()
  expect(open()).toEqual(['MainTabs', 'Resource'])
  expect(screen.getByTestId('resource-header-title')).toHaveTextContent('Terms & conditions')
})

// For links from the system the host is dropped before the path is read, so it need not equal the
// `site` given to the provider.
it("opens a page of another country's site, too", async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce('https://www.fernhall-nl.example/shop/brands')
  await start()
  expect(getCurrentRouteName()).toBe('Browse:Brands')
})

// The last column counts the addresses handed to the browser. An action such as the cancelled
// payment also stays on Home, and only the count of 0 tells it from a page that the app lacks. The
// last row continues the host name instead of starting a path, which makes it a different site.
it.each([
  ['/shop/brands/', 'Browse:Brands', 0],
  ['/info/terms-and-conditions', 'Resource', 0],
  ['/my-account', 'Account:Account', 0],
  // These pages exist only on the site.
  ['/info/cookies', 'Home:Home', 1],
  ['/my-account/vouchers', 'Home:Home', 1],
  ['/careers', 'Home:Home', 1],
  // So do these, which are below or beside pages of the app.
  ['/my-account/orders/7/return', 'Home:Home', 1],
  ['/my-account/subscriptions/7/skip', 'Home:Home', 1],
  ['/shop/product/rose-cream-77/write-review', 'Home:Home', 1],
  ['/stores/wrenford', 'Home:Home', 1],
  ['/login/new-password', 'Home:Home', 1],
  ['/shopping-guide', 'Home:Home', 1],
  ['/payments?id=1', 'Home:Home', 1],
  ['/payments/return?status=cancelled', 'Home:Home', 1],
  ['/payments?status=cancelled', 'Home:Home', 0],
  ['.evil.example/shop/brands', 'Home:Home', 1],
])("opens the site's page %s in the app, or else in the browser", async (path, route, handedOut) => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue()
  await start()
  await follow(site + path)
  expect([getCurrentRouteName(), openUrl.mock.calls.length]).toEqual([route, handedOut])
})

// The page comes from the parameter `deep_link_value`, decoded to "shop/brands". Without it the
// app has no page to show.
it.each([
  ['the page that it advertises', 'https://sandbox/tea?deep_link_value=shop%2Fbrands', 'Browse:Brands', 0],
  ['the browser, if nobody knows the page', 'https://sandbox/tea', 'Home:Home', 1],
])("opens %s for a campaign's address that is pressed in the app", async (_, address, route, browsed) => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue()
  await start()
  await follow(address)
  expect([getCurrentRouteName(), openUrl.mock.calls.length]).toEqual([route, browsed])
})

describe('a link from outside', () => {
  const browse = jest.spyOn(Linking, 'openURL')
  beforeEach(() => browse.mockClear().mockResolvedValue())

  // Checkout is opened first to show what each link does to it. The browser must leave it on top,
  // the store search covers it, and the campaign's link returns to the tabs. The browser has to
  // receive the address unchanged, with its host and query.
  it.each([
    ['the browser, for a page that only the site has', `${site}/checkout/return?id=1`, 'Checkout', true],
    ["the browser, for another country's site", 'https://www.fernhall-nl.example/afmelden', 'Checkout', true],
    ['the app, for a page of the app', `${site}/stores`, 'StoreLocator', false],
    [
      'the app, for an address that was written as "www.…"',
      'http://www.fernhall.example/stores',
      'StoreLocator',
      false,
    ],
    ['the app, for a campaign', 'https://sandbox/Ab1c/spring', 'MainTabs', false],
  ])('opens %s', async (_, link, top, isBrowsed) => {
    const listen = jest.spyOn(Linking, 'addEventListener').mockClear()
    await start()
    act(() => navigate('Checkout'))
    await act(async () => listen.mock.calls.forEach(([, hear]) => hear({ url: link })))
    expect(open()?.at(-1)).toBe(top)
    expect(browse.mock.calls).toEqual(isBrowsed ? [[link]] : [])
  })

  // A launch link that goes to the browser yields no path for the app, so the start continues as
  // if there were none.
  it('starts the app as usual beneath the browser', async () => {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce(`${site}/unsubscribe?id=1`)
    await start()
    expect(getCurrentRouteName()).toBe('Home:Home')
    expect(browse.mock.calls).toEqual([[`${site}/unsubscribe?id=1`]])
  })
})

// A plain replace would swap only the top route and leave Region beneath the tabs. The onboarding
// has to be marked as done first for both to disappear.
it('leaves no onboarding screen beneath the tabs once the onboarding is done', async () => {
  resetOnboardingCompleted()
  await start({ flags: on(ENABLE_NL_APP) })
  await follow('onboarding')
  expect(open()).toEqual(['Region', 'Onboarding'])
  setOnboardingCompleted()
  act(() => navigationRef.dispatch(StackActions.replace('MainTabs')))
  expect(open()).toEqual(['MainTabs'])
})

it('carries out the link that started the app, even if its listener comes later', async () => {
  const register = jest.fn()
  function Listener({ children }: PropsWithChildren) {
    // React runs the effects of children before those of their parent, so this subscription starts
    // after the effects of the main stack on mounting. An event sent during those must be kept for
    // it.
    useEffect(() => eventBus.subscribe('register', register).unsubscribe, [])
    return children
  }
  jest.spyOn(messaging, 'getInitialUrl').mockResolvedValueOnce('fernhall://register')
  await start(undefined, noBasket, Listener)
  await waitFor(() => expect(register).toHaveBeenCalledTimes(1))
  // An action opens no screen, so the app starts on its usual one.
  expect(getCurrentRouteName()).toBe('Home:Home')
})

// A path after the app's scheme has no leading slash, one after the site keeps it. The scheme http
// or https and the case of the host make no difference, and the bare site gives an empty path,
// which is not the same as undefined for a foreign host.
it.each([
  ['fernhall://shop/x?a=1', 'shop/x?a=1'],
  [`${site}/shop`, '/shop'],
  ['http://www.fernhall.example/shop', '/shop'],
  ['https://Www.Fernhall.example/shop', '/shop'],
  [site, ''],
  [`${site}.evil.example/shop`, undefined],
  ['https://www.example.com/shop', undefined],
])('reads the link %s as the path %s', (link, path) => {
  expect(pathOf(link, site)).toBe(path)
})

// Four buttons show that the Leafline one is absent; the tab itself must still exist as a target
// for links.
it('opens the Leafline tab for a link even while the tab has no button', async () => {
  await start({ flags: { [LEAFLINE_TAB_ENABLED]: null } })
  expect(screen.getAllByRole('tab')).toHaveLength(4)
  await follow('the-leafline')
  expect(getSelectedMainTab()).toBe('Leafline')
})

it('goes back to the first screen of a tab whose button is pressed again', async () => {
  await start()
  await userEvent.press(screen.getByTestId('account-tab-button'))
  act(() => navigate('Account:Settings'))
  await userEvent.press(screen.getByTestId('account-tab-button'))
  // The stack may return to its first screen only after the press has been handled, so this waits.
  await waitFor(() => expect(getCurrentRouteName()).toBe('Account:Account'))
})

it('counts the basket in the tab bar', async () => {
  const body = { data: { nativeBasket: { __typename: 'NativeBasket', id: 'b1', totalItems: 3 } } }
  await start({ answers: { FetchNativeBasketCount: { body } } }, { ...noBasket, basketId: 'b1' })
  // The count arrives with the answer to a query, so the text has to be awaited.
  expect(await screen.findByText('3')).toBeOnTheScreen()
})

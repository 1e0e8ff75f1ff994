/*
 * Tests where links lead, by feeding paths to `getStateFromPath` and comparing the outcome as
 * short text. `follow` fakes the open screens, asks for the new state and checks that the old one
 * was not altered; `write` turns the result into a line such as "MainTabs[Home[=Top]]". Events are
 * recorded by a spy on the event bus and read back through `events`. The tables cover the shop,
 * the tabs, the account, pages above the tabs and links that act. The last two tests try generated
 * links and very long ones.
 */
import type { NavigationState } from '@react-navigation/native'
import { eventBus } from '@/events/eventBus'
import { getCampaignLink } from '../service/campaignLinks'
import { navigationRef } from '../service/navigationService'
import * as routeTables from '../service/routes'
import { getListingParamsFromSlug } from './browseLinks'
import { getStateFromPath } from './getStateFromPath'
import type { LinkRoute, LinkState } from './linkState'
import { parseQueryParam } from './listingOptions'
import { getBasePathForStack } from './redirects'

/**
 * Undefined arguments are left out, so a payment without a transaction id reads as the bare event
 * name.
 */
const events = () =>
  jest.mocked(eventBus.emit).mock.calls.map((call) => call.filter((part) => part !== undefined).join(' '))

/**
 * Formats a state as "Tab[Screen {parameters} > Screen above]". "=" marks a screen that was already open and is kept.
 */
const write = (state: LinkState | undefined, open: unknown[] = []): string =>
  state?.routes
    .map((route) => {
      // `includes` compares by identity, so the mark proves that the very same route object, with
      // its key, was passed on. A copy with the same name would be written without "=".
      if (open.includes(route)) return `=${route.name}`
      // Keys with an undefined value vanish in the JSON, so expectations need not mention
      // parameters that were not given.
      const params = route.params ? ` ${JSON.stringify(route.params).replaceAll('"', '')}` : ''
      return route.name + params + (route.state ? `[${write(route.state, open)}]` : '')
    })
    .join(' > ') ?? 'nothing'

/** What the app shows: the tab in front with its screens, and what lies above the tabs. */
type Shown = { tab: string; screens?: string[]; above?: string[] }

/**
 * Without `shown`, nothing is open yet, as at the start of the app. With it, the given screens lie
 * in the named tab, the other tabs are empty, and `above` is stacked on the tabs.
 */
function follow(path: string, shown?: Shown): string {
  const route = (name: string) => ({ key: `key of ${name}`, name })
  const screens = shown?.screens?.map(route) ?? []
  const names = ['Home', 'Browse', 'Leafline', 'Account', 'Basket']
  const tabs = names.map((name) => ({
    ...route(name),
    state: { routes: name === shown?.tab ? screens : [] },
  }))
  // Without `shown` the index is -1, but then the ref is null and the state is not handed out.
  const main = { ...route('MainTabs'), state: { index: names.indexOf(shown?.tab ?? ''), routes: tabs } }
  const root = [main, ...(shown?.above ?? []).map(route)]
  const state = { routes: root } as unknown as NavigationState
  navigationRef.current = shown ? ({ getRootState: () => state } as typeof navigationRef.current) : null
  // The text taken before and after the call shows up any change to the live navigation state,
  // which must be replaced and not edited.
  const before = JSON.stringify(state)
  // The tabs are not among the routes compared, so a tab itself has no "=", even when its screens
  // are kept.
  const result = write(getStateFromPath(path), [...root, ...screens])
  expect(JSON.stringify(state)).toBe(before)
  return result
}

// The stubbed `emit` only records, so no listener runs during these tests.
beforeEach(() => {
  navigationRef.current = null
  jest.spyOn(eventBus, 'emit').mockReturnValue()
})

/**
 * What a product link reports if it carries no analytics of its own.
 */
const fromLink = 'analytics:{listId:deeplink,listName:Deeplink,listIndex:0}'

// Nothing is open here, so the categories always lie beneath the page. In "A%20%26+B" the "+"
// means a space, and "%26" is decoded only after the query was split at "&", which gives "A & B".
// The brackets of `analytics` may be encoded or plain. A lone "%", which is no valid escape, stays
// as it is.
it.each([
  ['shop/vitamins/?title=A%20%26+B', 'Browse:Listing {title:A & B,categorySlug:vitamins}'],
  ['/shop/food-drink', 'Browse:Landing {path:shop/food-drink}'],
  ['shop/food-drink/drinks', 'Browse:Listing {categorySlug:food-drink/drinks}'],
  ['shop/promotion-page/x', 'Browse:Promotions'],
  ['shop/info/chilled', 'Browse:Landing {path:info/chilled}'],
  ['shop/info/spin-to-reveal', 'Browse:SpinTheWheel'],
  ['shop/product-group/immune-support/', 'Browse:Listing {productGroupPath:immune-support}'],
  ['shop/offers/summer', 'Browse:Listing {promotion:{slug:summer}}'],
  ['shop/brands/', 'Browse:Brands'],
  ['shop/brands/abc', 'Browse:Listing {brand:{slug:abc}}'],
  ['shop/product/c-12/?skuid=78', `Browse:Detail {productData:{id:78,product:{id:12}},${fromLink}}`],
  ['shop/products-of-the-week', `Browse:Detail {productData:{},${fromLink}}`],
  [
    'shop/product/1?analytics%5BlistId%5D=a&analytics[listIndex]=3&analytics[extra]=b#reviews',
    'Browse:Detail {productData:{product:{id:1}},analytics:{listId:a,listIndex:3,extra:b}}',
  ],
  [
    'shop/product/1?analytics[listId]=a',
    'Browse:Detail {productData:{product:{id:1}},analytics:{listId:a,listIndex:0}}',
  ],
  ['search?query=100%', 'Browse:Listing {query:100%}'],
  ['shop?query=rose&so=sort_new-in', 'Browse:Listing {query:rose,sort:new_tags:d}'],
  ['suggestions?x=1', 'Browse:Search'],
  ['christmas/gifts', 'Browse:Landing {path:christmas/gifts}'],
  ['guided/sleep/2/3', page('{campaign:sleep,questionGroup:2,questionNumber:3}')],
  ['guided/sleep/results/abc', page('{campaign:sleep,resultsKey:results/abc}')],
  ['guided', page('{campaign:guided}')],
])('opens %s in the shop', (path, opened) => {
  expect(follow(path)).toBe(`MainTabs[Browse[Browse:Categories > ${opened}]]`)
})

/**
 * This has to be a function declaration: the table above calls it while the file loads, and a
 * `const` would not be initialized by then.
 */
function page(params: string) {
  return `Browse:GuidedSelling[GuidedSelling:GuidedSelling ${params}]`
}

/**
 * Both ways of writing the separator, "+" and "%2B", must give these two values.
 */
const brand = 'filters:[{name:brand,id:brand,values:[abc,def]}]'

// An empty `appFilter`, or one given twice, gives way to `t`. One that holds only a space counts
// as given, so `t` is ignored and no filter results; `appSort` and `so` behave alike. A filter
// without a colon, such as "vegan", has no values. `APPFILTER` is accepted in capitals, `APPSORT`
// is not.
it.each([
  ['APPFILTER=brand:abc+def', brand],
  [
    'appFilter=skin_type:dry,vegan',
    'filters:[{name:skin type,id:skin_type,values:[dry]},{name:vegan,id:vegan,values:[]}]',
  ],
  ['t=brand:abc%2Bdef', brand],
  ['appFilter=&t=brand:abc+def', brand],
  ['appFilter=x:1&appFilter=x:2&t=brand:abc+def', brand],
  ['appFilter=+&t=brand:abc', ''],
  ['appSort=price&so=sort_new-in', 'sort:price'],
  ['appSort=+&so=sort_new-in', ''],
  ['APPSORT=price&so=sort_price', ''],
])('reads filters and order from %s', (query, options) => {
  // Dropping the empty text avoids a trailing comma where no option is expected.
  const params = ['categorySlug:x', options].filter(Boolean).join()
  expect(follow(`shop/x?${query}`)).toBe(`MainTabs[Browse[Browse:Categories > Browse:Listing {${params}}]]`)
})

// These functions are called directly, without a whole navigation state. "stores" belongs to no
// browse rule, so it has no listing parameters.
it.each<[string, text: string, read: (text: string) => unknown, result: unknown]>([
  ['filter', 'brand&abc def', parseQueryParam, [{ name: 'brand', id: 'brand', values: ['abc', 'def'] }]],
  ['filter', ' ', parseQueryParam, undefined],
  ['listing', 'shop/brands/abc', getListingParamsFromSlug, { brand: { slug: 'abc' } }],
  ['listing', 'stores', getListingParamsFromSlug, undefined],
  ['path prefix of the tab', 'Browse', getBasePathForStack, 'shop'],
  ['path prefix of the tab', 'Account', getBasePathForStack, ''],
])('reads the %s "%s"', (_, text, read, result) => {
  // `toEqual` ignores undefined keys, such as the `filters` and `sort` that a listing holds even
  // without a query.
  expect(read(text)).toEqual(result)
})

/**
 * The Leafline's front page, which also lies beneath a deeper page that a link opens.
 */
const front = 'Leafline:Web {path:,hideBackButton:true}'

// "Top" stands for whatever screen is open in the current tab. If the page can open there, "=Top"
// stays beneath it. Otherwise another tab comes forward with its own front screen first, as with
// "shop/brands" from the Basket. An empty path keeps the Home tab as it is, while "home" from
// elsewhere starts it at its front screen. Unknown paths, among them "constructor/x", lead to Home
// as well.
it.each<[tab: string, path: string, state: string]>([
  // The shop opens in the current tab.
  ['Home', 'shop/x?title=T', 'Home[=Top > Browse[Browse:Listing {title:T,categorySlug:x}]]'],
  ['Home', 'shop', 'Home[=Top > Browse]'],
  ['Home', 'guided/a', 'Home[=Top > Home:GuidedSelling[GuidedSelling:GuidedSelling {campaign:a}]]'],
  ['Home', 'suggestions', 'Home[=Top > Browse[Browse:Search]]'],
  ['Browse', 'shop/brands', 'Browse[=Top > Browse:Brands]'],
  ['Browse', 'shop', 'Browse[=Top]'],
  ['Account', 'shop/brands', 'Account[=Top > Account:Account > Account:Browse[Browse:Brands]]'],
  ['Account', 'christmas', 'Browse[Browse:Categories > Browse:Landing {path:christmas}]'],
  ['Basket', 'shop/brands', 'Browse[Browse:Categories > Browse:Brands]'],
  // Some content pages also open in the current tab, and fall back to the Home tab.
  ['Browse', 'info/plant-points/', 'Browse[=Top > Browse:Landing {path:info/plant-points}]'],
  [
    'Account',
    'info/support',
    'Account[=Top > Account:Account > Account:Browse[Browse:Landing {path:info/support}]]',
  ],
  ['Basket', 'info/spin-to-reveal', 'Home[Home:Home > Browse[Browse:SpinTheWheel]]'],
  ['Browse', 'wellness-hubs/other', 'Home[Home:Home > Browse[Browse:Landing {path:wellness-hubs/other}]]'],

  ['Home', '', 'Home[=Top]'],
  ['Browse', 'home', 'Home[Home:Home]'],
  ['Browse', 'constructor/x', 'Home[Home:Home]'],
  ['Browse', 'home/account/orders/7', 'Home[Home:Home > Home:Account[Account:Order {orderId:7}]]'],
  ['Browse', 'home/account/orders', 'Home[Home:Home > Home:Account[Account:Orders]]'],
  [
    'Browse',
    'home/account/subscriptions/7',
    'Home[Home:Home > Home:Account[Account:Subscription {subscriptionId:7}]]',
  ],
  ['Browse', 'home/account/ocl', 'Home[Home:Home > Home:Account[Account:OCL]]'],
  ['Browse', 'home/account/x', 'Home[Home:Home > Home:Account]'],
  ['Browse', 'home/the-leafline', `Home[Home:Home > Home:Leafline[${front}]]`],

  ['Home', 'the-leafline/', `Leafline[${front}]`],
  [
    'Leafline',
    'the-leafline/guides/sleep/',
    `Leafline[${front} > Leafline:Web {path:/guides/sleep,hideBackButton:false}]`,
  ],
  ['Home', 'my-account/leafline/x', `Leafline[${front}]`],
  ['Home', 'Basket.jsp', 'Basket'],
])('from the %s tab, %s leads to %s', (tab, path, state) => {
  expect(follow(path, { tab, screens: ['Top'] })).toBe(`MainTabs[${state}]`)
})

// The front screen is already open here, so it must be kept and not added a second time. An empty
// expectation means that the link adds nothing to it, as for "my-account/ocl/x".
it.each([
  ['my-account/', ''],
  ['account/settings', 'Account:Settings'],
  ['my-account/messages', 'Account:Messages'],
  ['my-account/region', 'Account:Region'],
  ['my-account/offers', 'Account:Offers'],
  ['my-account/orders', 'Account:Orders'],
  ['my-account/orders/7', 'Account:Orders > Account:Order {orderId:7}'],
  ['account/subscriptions/7', 'Account:Subscriptions > Account:Subscription {subscriptionId:7}'],
  ['my-account/addresses', 'Account:Addresses'],
  ['my-account/my-details/view', 'Account:Details'],
  ['my-account/my-details/saved-payments', 'Account:SavedCards'],
  ['my-account/saved-payments', 'Account:SavedCards'],
  ['my-account/delete', 'Account:Delete'],
  ['my-account/ocl', 'Account:OCL'],
  ['my-account/ocl/x', ''],
  ['my-account/favourites', 'Account:Favourites'],
  ['account/search?query=a', 'Account:Browse[Browse:Listing {query:a}]'],
])('opens %s in the account', (path, opened) => {
  const state = ['=Account:Account', opened].filter(Boolean).join(' > ')
  expect(follow(path, { tab: 'Account', screens: ['Account:Account'] })).toBe(`MainTabs[Account[${state}]]`)
})

// The tabs and an open checkout both stay, and the page is stacked on them. An empty expectation
// means that the open screens remain as they are. In "oxford-street-812" the number at the end is
// the store's id and the rest its name; "x-" has no number, so the locator opens.
it.each([
  ['cqa', 'CustomerQualityAssurance'],
  ['onboarding', 'Onboarding'],
  ['preview/a/b/', 'ComposerPreview {path:preview/a/b}'],
  ['help-center/', 'HelpCentre'],
  ['help-center/article/1', 'HelpCentre[HelpCentre:Q&A {path:help-center/article/1}]'],
  ['info/terms-and-conditions', 'Resource {resourceType:Resource:TermsAndConditions}'],
  ['info/terms-and-conditions/ocl', 'Resource {resourceType:Resource:OCLTermsAndConditions}'],
  ['info/delivery-and-returns', 'DeliveryInformationModal'],
  ['info/feedback', 'WebviewFeedback'],
  ['info/orchard-club/', 'OCLSignUp'],
  ['info/other', ''],
  ['promotions/codes/', 'PromotionalCodes'],
  ['promotions/overlay', 'PromotionalOverlay'],
  ['promotions', ''],
  ['stores', 'StoreLocator {isModal:false}'],
  ['stores/x-?isModal=false', 'StoreLocator {isModal:true}'],
  ['stores/oxford-street-812', 'StoreInformation {storeId:812,storeName:Oxford Street}'],
])('opens %s above all that is open', (path, opened) => {
  const state = ['=MainTabs', '=Checkout', opened].filter(Boolean).join(' > ')
  expect(follow(path, { tab: 'Basket', above: ['Checkout'] })).toBe(state)
})

// `follow` gets no open screens here, so the state has to supply the tabs itself. Without them
// there would be nothing to return to when the page is closed.
it('puts the tabs beneath a page that a link opens at the start, except for the onboarding', () => {
  expect([follow('cqa'), follow('onboarding')]).toEqual(['MainTabs > CustomerQualityAssurance', 'Onboarding'])
})

// Only the first segment picks the action, so "login/now" is a login. The status is compared
// exactly: "Success" with a capital, like a missing status, counts as an error.
it.each([
  ['login/now', 'initLogin'],
  ['register', 'register'],
  ['logout', 'logout'],
  ['payments?status=success&transactionId=t1', 'handlePaymentSuccess t1'],
  ['payments/return?status=pending', 'handlePendingPayment'],
  ['payments?status=cancelled', 'handleCancelPayment'],
  ['payments?status=Success', 'handlePaymentError'],
  ['payments', 'handlePaymentError'],
])('opens no screen for %s, but sends the event "%s" once', (path, event) => {
  // `follow` must come first in the array, because its call causes the events that `events` then
  // reads. The list of exactly one entry proves that the event was sent once.
  expect([follow(path, { tab: 'Home' }), events()]).toEqual(['nothing', [event]])
})

// Segments of dots are refused in every spelling tried here: plain, percent-encoded, or next to an
// encoded slash or a backslash. Unlike an unknown path, such a link does not even lead to Home.
it.each([
  'preview/../../users',
  'help-center/%2E%2e/x',
  'preview/a%2f..%2Fx',
  'preview/..\\x',
  'info/./x',
  'discover/shop',
])('does nothing for %s', (path) => {
  expect([follow(path, { tab: 'Home' }), events()]).toEqual(['nothing', []])
})

it('does not take another site whose name begins with "the-leafline" for the Leafline', () => {
  // The first segment must equal the name in full, so this counts as an unknown path and opens
  // Home.
  expect(follow('the-leafline.evil.example/the-leafline')).toBe('MainTabs[Home[Home:Home]]')
})

// A status of "NOT_FOUND" outweighs a link that comes with it, and an empty link counts as none.
it.each([
  [{ deepLinkStatus: 'FOUND', data: { deep_link_value: 'shop/creams' } }, 'shop/creams'],
  [{ deepLinkStatus: 'ERROR' }, undefined],
  [{ deepLinkStatus: 'NOT_FOUND', data: { deep_link_value: 'shop' } }, undefined],
  [{ deepLinkStatus: 'FOUND', data: { deep_link_value: '' } }, undefined],
])('takes from the campaign %j the link %s', (result, link) => {
  expect(getCampaignLink(result)).toBe(link)
})

// Joins random pieces into 10,000 links and checks rules that hold for any link, instead of exact
// results.
it('never throws or opens an unknown screen, whatever the link', () => {
  // Separators are listed several times, so that they are drawn more often and the links get more
  // segments and parameters.
  const words = [
    ...['home', 'shop', 'search', 'guided', 'info', 'christmas', 'account', 'my-account', 'orders', 'stores'],
    ...[
      'product',
      'brands',
      'the-leafline',
      'preview',
      'help-center',
      'login',
      'logout',
      'payments',
      'Basket',
    ],
    ...[
      'query',
      'status',
      'success',
      'appFilter',
      't',
      'analytics',
      '[',
      ']',
      '[listIndex]',
      '=',
      '=',
      '&',
      '&',
    ],
    ...[
      '/',
      '/',
      '/',
      '/',
      '?',
      '?',
      '#',
      ':',
      ',',
      '_',
      '-',
      '+',
      '%',
      '%zz',
      '%2e',
      '%2F',
      '..',
      '\\',
      '\0',
      ' ',
    ],
    ...[
      '__proto__',
      'constructor',
      'toString',
      'javascript:alert(1)',
      'https://evil.example',
      '💊',
      '\ud800',
    ],
  ]
  // The events that a link may send, by its first segment. A map is used because "constructor" and
  // "toString" are among the words, and on a plain object they would find inherited members.
  const actions = new Map([
    ['login', /^initLogin$/],
    ['logout', /^logout$/],
    ['payments', /^handle(PaymentSuccess|PaymentError|PendingPayment|CancelPayment)\b/],
  ])
  // Collects the names of all route tables, so a new route is accepted here without a change to
  // the test.
  const names = Object.values(routeTables).flatMap((table): string[] => Object.values(table))
  // Goes down into nested states, so a wrong name is found at any depth.
  const namesIn = (routes: LinkRoute[]): string[] =>
    routes.flatMap(({ name, state }) => [name, ...namesIn(state?.routes ?? [])])
  // The fixed seed gives the same links on every run, so a failure can be repeated. The first draw
  // is 48271, and 48271 % 9 is 4, so the first link has five pieces. The products stay far below
  // the largest exact integer, and the seed cannot become 0, because the modulus is prime.
  let seed = 1
  const next = (below: number) => (seed = (seed * 48_271) % 2_147_483_647) % below

  for (let i = 0; i < 10_000; i++) {
    const link = Array.from({ length: 1 + next(9) }, () => words[next(words.length)]).join('')
    // `events` reads all calls recorded so far, so those of the previous link have to go first.
    jest.mocked(eventBus.emit).mockClear()
    const state = getStateFromPath(link)
    // Cuts off query and fragment and takes the first segment that is not empty: "//login/x?a"
    // gives "login".
    const action = actions.get(link.split(/[?#]/)[0]?.split('/').find(Boolean) ?? '')
    // A link that acts must return no state and may send one event or none; any other link must
    // send none. Whatever is sent has to fit the action's pattern.
    const isSound =
      namesIn(state?.routes ?? []).every((name) => names.includes(name)) &&
      (action ? !state && events().length <= 1 : !events().length) &&
      events().every((event) => action?.test(event))
    // The thrown text names the link, which a bare comparison of booleans would not show.
    if (!isSound) throw new Error(`${link} leads to ${write(state)} and says ${events().join()}`)
  }
  // Parameters named "__proto__" must not have left keys on the prototype that all objects share.
  expect(Object.keys(Object.prototype)).toEqual([])
})

it('is not held up by a very long link', () => {
  const start = process.cpuUsage()
  // Each part is repeated to about 100,000 characters; `repeat` cuts a fractional count down. The
  // final "x" keeps a long run from reaching the end of the text, which is the slow case for a
  // pattern that looks for such a run there.
  for (const part of ['1', '/', '.', 'a=1&', 'a[b]=1&', '%']) {
    const long = `${part.repeat(100_000 / part.length)}x`
    // The same text is tried as a path and as a query, since different code reads them.
    getStateFromPath(`shop/product/${long}`)
    getStateFromPath(`shop/product?${long}`)
  }
  // This takes a fraction of a second, and with a quadratic algorithm over five seconds for a single link. The time is
  // the processor's, because the machine may be busy with the other tests.
  expect(process.cpuUsage(start).user / 1e6).toBeLessThan(5)
})

/*
 * These tests check the small text helpers for links, and then where `openLink` sends a link: to
 * the app's own handler, to the system, to the web page that holds it, or nowhere with a warning.
 * The handler is the one last given to `setLinkRules`, which outlives a case, so it is set anew
 * before each. `followed` records what stays in the app, and the spy on `Linking.openURL` what
 * leaves it.
 */
import { Linking } from 'react-native'
import { eventBus } from '@/events/eventBus'
import { appsFlyer } from '@/platform/appsFlyer'
import { CONTENT_SQUARE_SCHEME } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { appUrl, appUrlPath, isAnchor, slug, stripLeadingSlash, stripTrailingSlash } from './appLinks'
import { canOpenLink, openLink, setLinkRules, setSiteRules } from './openLink'

const site = 'https://www.fernhall.example'

// The rows are worked out while the table is built. `appUrl` trims slashes at the ends only, so
// "//shop//creams//" keeps its inner pair, whereas `appUrlPath` first removes the prefix and then
// merges slashes, which turns "//shop//x" into "/shop/x". Merging first would break the "://" that
// the prefix is found by.
it.each([
  [appUrl('shop/creams'), 'fernhall://shop/creams'],
  [appUrl('//shop//creams//'), 'fernhall://shop//creams'],
  [appUrl('shop?query=rose'), 'fernhall://shop?query=rose'],
  [appUrl(''), 'fernhall://'],
  [appUrl('tel:0800'), 'tel:0800'],
  [appUrlPath('fernhall://home', site), 'home'],
  [appUrlPath(`${site}//shop//x`, site), '/shop/x'],
  [appUrlPath('fernhall://', site), ''],
  [slug('Hand  Cream'), 'hand--cream'],
  [stripTrailingSlash('a//'), 'a/'],
  [stripLeadingSlash('/'), ''],
  [isAnchor(site, `${site}#top`), true],
  [isAnchor(site, site), false],
  [isAnchor(site, 'other#top'), false],
])('a link helper returns %j, which should be %j', (result, expected) => {
  expect(result).toBe(expected)
})

describe('opening a link', () => {
  const followed: string[] = []
  let handedOut: jest.SpiedFunction<typeof Linking.openURL>
  let warn: jest.SpiedFunction<typeof logSink.warn>
  let error: jest.SpiedFunction<typeof logSink.error>

  beforeEach(() => {
    handedOut = jest.spyOn(Linking, 'openURL').mockResolvedValue()
    warn = jest.spyOn(logSink, 'warn').mockReturnValue()
    error = jest.spyOn(logSink, 'error').mockReturnValue()
    // The system claims to open calls only, so a yes from `canOpenLink` for an app link cannot
    // come from here.
    jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (link) => link.startsWith('tel:'))
    // Empties the array in place, since the handlers hold on to this same array.
    followed.length = 0
    setLinkRules((link) => followed.push(link))
  })

  // A colon or a domain in the query must not count as a scheme or a web address. `appUrl` alone
  // would return the row with "brand:rose" unchanged, because it looks for a colon anywhere.
  it.each([
    ['fernhall://basket', 'fernhall://basket'],
    ['/shop/creams/', 'fernhall://shop/creams'],
    ['shop/x?appFilter=brand:rose', 'fernhall://shop/x?appFilter=brand:rose'],
    [' shop/creams\n', 'fernhall://shop/creams'],
    ['Basket.jsp?from=example.com/x', 'fernhall://Basket.jsp?from=example.com/x'],
  ])('keeps %j in the app', async (link, own) => {
    await openLink(link)
    expect(followed).toEqual([own])
    expect(handedOut).not.toHaveBeenCalled()
    expect(await canOpenLink(link)).toBe(true)
  })

  // Leading spaces, capitals and a line break within the scheme must not hide it. The single
  // warning also shows that `canOpenLink` refuses without logging, as it has run by then.
  it.each([
    'javascript:alert(1)',
    ' JavaScript:alert(1)',
    'java\nscript:x',
    'data:text/html,x',
    'file:///etc',
    'blob:x',
    'content://x',
  ])('refuses %j', async (link) => {
    await openLink(link)
    expect([followed, handedOut.mock.calls, await canOpenLink(link)]).toEqual([[], [], false])
    expect(warn).toHaveBeenCalledTimes(1)
  })

  it.each([
    'intent:alert(1)#Intent;scheme=javascript;end',
    'intent://pay#Intent;scheme=mybank;S.browser_fallback_url=javascript%3Aalert(1);end',
    'intent://logout#Intent;scheme=fernhall;end',
    'intent://www.fernhall.example/logout#Intent;scheme=HTTPS;end',
    `${CONTENT_SQUARE_SCHEME}://logout`,
  ])('refuses what a web page may not do by %j', async (link) => {
    setSiteRules((address) => (address.startsWith(site) ? appUrl(address.slice(site.length)) : undefined))
    // The second function tells which links act on the shopper's behalf. `mayAct: false` bars
    // those.
    setLinkRules(
      (own) => followed.push(own),
      (own) => own.endsWith('logout'),
    )
    await openLink(link, { mayAct: false })
    expect([followed, handedOut.mock.calls]).toEqual([[], []])
    expect(warn).toHaveBeenCalledTimes(1)
  })

  it.each([
    ['apps.example.com/fernhall', 'https://apps.example.com/fernhall'],
    ['www.example.com', 'https://www.example.com'],
    [' https://www.example.com ', 'https://www.example.com'],
    ['tel:+44 20 7946 0010', 'tel:+442079460010'],
  ])('hands %j to the system as %j', async (link, address) => {
    await openLink(link)
    expect([followed, handedOut.mock.calls]).toEqual([[], [[address]]])
  })

  it("opens a campaign's page once, though the shopper presses again before the service has read its address", async () => {
    const read = jest.spyOn(appsFlyer, 'readLink')
    const press = () => openLink('https://sandbox/tea?deep_link_value=shop%2Fteas')
    // Both presses start before either has an answer, so they have to share one reading and one
    // opening.
    await Promise.all([press(), press()])
    expect([followed, read.mock.calls.length]).toEqual([['fernhall://shop/teas'], 1])
    // Once the first opening is over, the same address may be opened again.
    await press()
    expect(followed).toHaveLength(2)
  })

  it('passes other links to the system, and logs a failed one without its query', async () => {
    handedOut.mockRejectedValue(new Error('no app'))
    await openLink('https://example.com/a?token=secret')
    expect(handedOut).toHaveBeenCalledWith('https://example.com/a?token=secret')
    // The details are the second argument of the log call. The query is left out of them because
    // it can hold secrets, although the system got the whole address.
    expect(error.mock.calls[0]?.[1]).toMatchObject({ link: 'https://example.com/a', error: 'no app' })
  })

  const failed = jest.fn()
  const page = 'https://bank.example/no-app?a=1'
  // The terms `package`, `component` and `S.extra` are there to be ignored: only the scheme and
  // the fallback may shape the result.
  const pay = 'intent://pay?id=1#Intent;scheme=mybank;package=a.b;component=x/.Y;S.extra=z;'
  // The page is encoded because ";" separates the terms, and `readIntent` decodes it again.
  const withPage = `${pay}S.browser_fallback_url=${encodeURIComponent(page)};end`
  it.each([
    ["another app's link, which opens", `${pay}end`, ['mybank://pay?id=1'], ['mybank://pay?id=1'], 0, 0],
    ["another app's link with a page in its place", withPage, ['mybank://pay?id=1', page], [page], 0, 0],
    ['the same link on a web page, which loads that page', withPage, ['mybank://pay?id=1'], [], 1, 0],
    ["another app's link without a page", `${pay}end`, ['mybank://pay?id=1'], [], 0, 1],
    ['a link that names no address', 'intent:#Intent;package=a.b;end', [], [], 0, 1],
    ['a call that the shopper has cancelled', 'tel:0800', ['tel:0800'], [], 0, 0],
    ['no empty page', 'about:blank', [], [], 0, 0],
  ])('hands %s to the system', async (_, link, tried, taken, loads, failures) => {
    const { unsubscribe } = eventBus.subscribe('linkFailed', failed)
    handedOut.mockImplementation(async (url) => {
      if (!taken.includes(url)) throw new Error('no app')
    })
    const loadHere = jest.fn()
    // With `loadHere`, the fallback goes to the web page that held the link and not to the system.
    await openLink(link, loads ? { loadHere } : {})
    // A subscription left behind would count the failures of later cases more than once.
    unsubscribe()
    expect(handedOut.mock.calls.flat()).toEqual(tried)
    expect(loadHere.mock.calls).toEqual(loads ? [[page]] : [])
    expect(failed).toHaveBeenCalledTimes(failures)
  })

  it('does not let a web page sign the shopper out', async () => {
    setLinkRules(
      (link) => followed.push(link),
      (link) => link.endsWith('logout'),
    )
    await openLink('fernhall://logout', { mayAct: false })
    // Shows that the bar is on links that act, not on every app link from a web page.
    await openLink('fernhall://stores', { mayAct: false })
    expect(followed).toEqual(['fernhall://stores'])
  })

  it('follows only the newest of the links that came before the app was ready', async () => {
    // Takes away the handler set before the case, as if the app were still starting. Links are
    // then held, and setting a handler follows the held one at once, without a wait.
    setLinkRules(undefined)
    await openLink('shop')
    await openLink('basket')
    setLinkRules((link) => followed.push(link))
    expect(followed).toEqual(['fernhall://basket'])
  })
})

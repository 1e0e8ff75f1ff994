/** @jest-environment node */
import type { Layout, WidgetNode } from '../../src/composer/layout'
import { getStateFromPath } from '../../src/navigation/links/getStateFromPath'
import { idTokenFor } from '../signIn/idTokens'
import { served } from '../core/testing'
import { sandbox } from '../handler'
import { shoppers } from '../users/shoppers'
import { sites } from '../regions/sites'
import { pages } from './layouts'

/**
 * All tests share this one server. The last callback ends the response when the sandbox passes a
 * request on, so that the caller gets an empty reply instead of waiting forever.
 */
const server = served((req, res) => sandbox(req, res, () => res.end()))

/**
 * Asks as a guest on site 10 unless told otherwise. The body is parsed whatever the status, so a
 * 404 must be JSON too, and its layout is then undefined.
 */
async function fetchLayout(path: string, siteId = 10, authorization = '') {
  const { ask } = await server
  const headers = { authorization, 'fhx-siteid': `${siteId}` }
  const address = `/api/composer${path === 'home' ? '' : `/${path}`}`
  const { status, text } = await ask('GET', address, { headers })
  return { status, layout: (JSON.parse(text) as { layout: Layout }).layout }
}

/**
 * Flattens the tree with a parent before its children, so that nested widgets are counted as well.
 */
const nodesOf = (nodes: WidgetNode[]): WidgetNode[] =>
  nodes.flatMap((node) => [node, ...nodesOf(node.children ?? [])])

/** Collects the values of a property at any depth. */
const valuesOf = (content: unknown, key: string) =>
  [...JSON.stringify(content).matchAll(new RegExp(`"${key}":"([^"]+)"`, 'g'))].map(([, value = '']) => value)

/** Returns the names of the screens that a link opens, and the paths of the pages that they show. */
function opened(link: string) {
  const state = getStateFromPath(link) ?? {}
  return { screens: valuesOf(state, 'name'), paths: valuesOf(state, 'path') }
}

/**
 * Links and addresses are remembered here for the whole file, across tests, shoppers and months.
 * One that was met before is not fetched again, which keeps the many layouts affordable.
 */
const checked = new Set<string>()
/**
 * This filter has a side effect: it marks what it lets through. The first "shop" returns the set
 * itself, which is truthy, and a second "shop" returns false, even within the same layout.
 */
const notYet = (what: string) => !checked.has(what) && checked.add(what)

async function expectSoundLinks(layout: Layout) {
  // An unknown link just opens the tabs.
  const unknown = ['nowhere', 'info/nowhere'].map((link) => opened(link).screens.join())
  for (const link of valuesOf(layout, 'link').filter(notYet)) {
    const { screens, paths } = opened(link)
    // The link stands on both sides so that a failure names it. Only "home" may open the same
    // screens as an unknown link, because the tabs are where it leads.
    expect([link, unknown.includes(screens.join())]).toEqual([link, link === 'home'])
    // Paths that begin with a slash are the magazine's web pages, which have no layout.
    for (const path of paths.filter((one) => !one.startsWith('/'))) {
      expect([link, (await fetchLayout(path)).status]).toEqual([link, 200])
    }
  }
}

/** Checks the addresses of a layout's pictures and web pages. */
async function expectSoundAddresses(layout: Layout) {
  const { ask, origin } = await server
  const addresses = JSON.stringify(layout).match(new RegExp(`${origin}[^"]+`, 'g')) ?? []
  for (const address of addresses.filter(notYet)) {
    const path = address.slice(origin.length)
    expect([path, (await ask('GET', path)).status]).toEqual([path, 200])
  }
}

const visits = sites.flatMap(({ id }) => ['nobody', 'Emma', 'Niamh'].map((name) => ({ id, name })))

it.each(visits)(
  'lays out each page for $name on site $id',
  async ({ id, name }) => {
    // Nobody has the first name "nobody", so the shopper and the token are undefined and
    // fetchLayout falls back to its empty authorization.
    const shopper = shoppers.current.find(({ firstName }) => firstName === name)
    const token = shopper && idTokenFor(shopper, '', '').id_token
    for (const path of pages.keys()) {
      const { status, layout } = await fetchLayout(path, id, token)
      expect([path, status]).toEqual([path, 200])
      const nodes = nodesOf(layout.widgets)
      expect(new Set(nodes.map(({ uuid }) => uuid)).size).toBe(nodes.length)
      // Looks for values that went wrong inside texts, since JSON itself drops undefined
      // properties and writes NaN as null. An unfilled "{name}" fails, while "${name}" passes
      // because of the lookbehind.
      expect(JSON.stringify(layout).match(/undefined|NaN|\[object|(?<!\$)\{\w+\}/)).toBeNull()
      await expectSoundLinks(layout)
      await expectSoundAddresses(layout)
    }
  },
  30_000,
)

it('has sound links and pictures on its seasonal pages in every month', async () => {
  const openings = new Set<string>()
  for (let month = 0; month < 12; month++) {
    // The date is faked, but the timers in this list stay real, because the server and its
    // requests depend on them. The 28th exists in every month.
    jest.useFakeTimers({
      now: new Date(2027, month, 28),
      doNotFake: ['nextTick', 'setImmediate', 'setTimeout', 'queueMicrotask', 'performance', 'hrtime'],
    })
    for (const path of ['home', 'shop', 'christmas']) {
      const { layout } = await fetchLayout(path)
      await expectSoundLinks(layout)
      await expectSoundAddresses(layout)
      if (path === 'home') openings.add(valuesOf(layout, 'id')[0] ?? '')
    }
  }
  jest.useRealTimers()
  // The first id on the home page stands for its opening, so the twelve months must bring at least
  // seven different ones.
  expect(openings.size).toBeGreaterThan(6)
})

it('answers 404 for an unknown page, and lists all pages for an unknown preview', async () => {
  expect((await fetchLayout('info/nowhere')).status).toBe(404)
  // A plain object would find its inherited "constructor" here. The pages are in a Map, which
  // finds only its own keys.
  expect((await fetchLayout('constructor')).status).toBe(404)
  expect(valuesOf((await fetchLayout('preview/next-week')).layout, 'link')).toContain('preview/home')
})

/** @jest-environment node */
import type { Layout, WidgetNode } from '../../src/composer/layout'
import { getStateFromPath } from '../../src/navigation/links/getStateFromPath'
import { idTokenFor } from '../core/idTokens'
import { served } from '../core/testing'
import { sandbox } from '../handler'
import { shoppers } from '../shoppers'
import { sites } from '../sites'
import { pages } from './layouts'

const server = served((req, res) => sandbox(req, res, () => res.end()))

const nodesOf = (nodes: WidgetNode[]): WidgetNode[] =>
  nodes.flatMap((node) => [node, ...nodesOf(node.children ?? [])])

async function fetchLayout(path: string, siteId: number, authorization: string) {
  const { ask } = await server
  const headers = { authorization, 'fhx-siteid': `${siteId}` }
  const { status, text } = await ask('GET', `/api/composer${path === 'home' ? '' : `/${path}`}`, { headers })
  return { status, layout: (JSON.parse(text) as { layout: Layout }).layout }
}

/** The values of a property, wherever it stands. */
const valuesOf = (content: unknown, key: string) =>
  [...JSON.stringify(content).matchAll(new RegExp(`"${key}":"([^"]+)"`, 'g'))].map(([, value = '']) => value)

/** The names of the screens that a link opens, and the paths of the pages that they show. */
function opened(link: string) {
  const state = getStateFromPath(link) ?? {}
  return { screens: valuesOf(state, 'name'), paths: valuesOf(state, 'path') }
}

/** The magazine's pages come from the web. */
const isElsewhere = (path: string) => path.startsWith('/')

/** Of pictures and web pages, from all layouts. */
const addresses = new Set<string>()

const visits = sites.flatMap(({ id }) => [undefined, 'Emma', 'Niamh'].map((name) => ({ id, name })))

it.each(visits)('lays out each page for $name on site $id', async ({ id, name }) => {
  const { origin } = await server
  const shopper = shoppers.current.find(({ firstName }) => firstName === name)
  const token = shopper ? idTokenFor(shopper, '', '').id_token : ''
  const links = new Set<string>()
  for (const path of pages.keys()) {
    const { status, layout } = await fetchLayout(path, id, token)
    expect([path, status]).toEqual([path, 200])
    const nodes = nodesOf(layout.widgets)
    expect(new Set(nodes.map(({ uuid }) => uuid)).size).toBe(nodes.length)
    expect(JSON.stringify(layout).match(/undefined|NaN|\[object|(?<!\$)\{\w+\}/)).toBeNull()
    valuesOf(layout, 'link').forEach((link) => links.add(link))
    JSON.stringify(layout)
      .match(new RegExp(`${origin}[^"]+`, 'g'))
      ?.forEach((address) => addresses.add(address))
  }

  // A link that nobody knows opens the tabs as they are.
  const unknown = ['nowhere', 'info/nowhere'].map((link) => opened(link).screens.join())
  for (const link of links) {
    const { screens, paths } = opened(link)
    expect([link, unknown.includes(screens.join())]).toEqual([link, link === 'home'])
    for (const path of paths.filter((one) => !isElsewhere(one))) {
      expect([link, (await fetchLayout(path, id, token)).status]).toEqual([link, 200])
    }
  }
})

it('serves all that its layouts show', async () => {
  const { ask, origin } = await server
  expect(addresses.size).toBeGreaterThan(500)
  for (const address of addresses) {
    const path = address.slice(origin.length)
    expect([path, (await ask('GET', path)).status]).toEqual([path, 200])
  }
}, 30_000)

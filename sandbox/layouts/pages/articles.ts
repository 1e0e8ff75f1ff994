/*
 * Turns the shop's own written articles into pages, one for each path. The paths are collected
 * once, from the default site, when the module loads, while each page fetches its text again on
 * every visit so that it suits the visitor's site. A page shows a banner, the introduction and the
 * parts, then a link onward if its path has one, links to the articles below it, and a product row
 * on the same theme.
 */
import { topSellers } from '../../assortment/selections'
import { clockOf } from '../../core/days'
import type { Words } from '../../core/words'
import { chaptersOf } from '../../content/prose/chapters'
import { picturePath } from '../../pictures/pictures'
import { siteOf, type Site } from '../../regions/sites'
import { backHead, productRow } from '../blocks'
import type { Page } from '../types'
import {
  buttonlink,
  container,
  html,
  image,
  list,
  listrow,
  scrollview,
  spacing,
  text,
  title,
} from '../widgets'

/** Maps a page to the link that leads on from it. */
const ways: Record<string, { text: Words; link: string }> = {
  'info/our-suppliers': { text: ['All brands', 'Alle merken'], link: 'shop/brands' },
  'info/comic-relief': { text: ['To my basket', 'Naar mijn mandje'], link: 'basket' },
  'info/orchard-club-offers': { text: ['See the offers', 'Bekijk de acties'], link: 'shop/promotion-page' },
  'info/spin-to-reveal': { text: ['To the wheel', 'Naar het rad'], link: 'info/spin-to-reveal' },
  'info/support': { text: ['Book a call', 'Plan een gesprek'], link: 'cqa' },
  'info/womens-health-support': {
    text: ['Read on', 'Lees verder'],
    link: 'wellness-hubs/womens-hormone-health',
  },
  'wellness-hubs/womens-hormone-health': { text: ['Ask an expert', 'Vraag een expert'], link: 'cqa' },
}

/** Returns the articles that belong to the shop rather than to the magazine, by path. */
export const articlesFor = (site: Site) =>
  chaptersOf('pages', site, { year: `${clockOf(site).getUTCFullYear()}` }).map(
    ({ heading: [path = '', theme = '', name = ''], ...content }) => ({ path, theme, name, ...content }),
  )

/**
 * Holds nothing but the path, so the words, the year and the products are those of the moment and
 * the site of the visit.
 */
const articlePage = (path: string): Page => ({
  name: path,
  content: (visit) => {
    const { site, say, at } = visit
    const all = articlesFor(site)
    const article = all.find((one) => one.path === path)
    // An article that the default site has may be missing on the visitor's site, and the page is
    // then empty.
    if (!article) return []
    const { theme, name, introduction, parts } = article
    // The lookup gives undefined for a path without an entry, and the `&&` further down then
    // leaves out the button.
    const way = ways[path]
    // The slash in the filter matters: `info/terms-and-conditions` lists
    // `info/terms-and-conditions/ocl`, but neither itself nor a path that merely begins with the
    // same letters.
    return [
      backHead('', visit),
      scrollview(
        image({
          image: {
            url: at(picturePath.banner(theme, 1200, 675)),
            dimensions: { aspect: 16 / 9 },
          },
          fit: { fitType: { value: 'fillWidth' } },
        }),
        container(
          { margin: { top: 16 } },
          title({ text: name, size: 'h2' }),
          text({ text: introduction, size: 'lg', color: 'Green' }),
          spacing({ size: 'M' }),
          ...parts.flatMap((part) => [
            title({ text: part.title, size: 'h4' }),
            html({ content: part.content }),
          ]),
          way && buttonlink({ text: say(way.text), link: way.link }),
          list(
            ...all
              .filter((other) => other.path.startsWith(`${path}/`))
              .map((other) => listrow({ text: other.name, link: other.path, borders: { bottom: true } })),
          ),
        ),
        spacing({ size: 'L' }),
        productRow(['From our shelves', 'Uit ons schap'], topSellers(site, theme), visit),
      ),
    ]
  },
})

export const articlePages = Object.fromEntries(
  articlesFor(siteOf({})).map(({ path }) => [path, articlePage(path)]),
)

/*
 * Answers the app's requests for page layouts. The path is looked up in one map of pages, the page
 * builds its content for the visit, and layoutOf turns that into the layout that is sent as JSON.
 * The map is filled once, when the module loads, but content is called per request, so it can
 * differ by shopper, site and date.
 */
import { pathOf, trails } from '../assortment/range'
import { json, type SandboxRequest } from '../core/answers'
import { backHead } from './blocks'
import { layoutOf } from './layoutOf'
import type { Page } from './types'
import { account, addresses, details, myOffers } from './pages/account'
import { articlePages } from './pages/articles'
import { payment } from './pages/checkoutPayment'
import { christmas } from './pages/christmas'
import { helpPages } from './pages/help'
import { home } from './pages/home'
import { orchardClub } from './pages/orchardClub'
import { playground, webPage } from './pages/playground'
import { codes, overlay } from './pages/promotions'
import { change, firstChoice } from './pages/regionChoice'
import { categoryPage, shop } from './pages/shop'
import { afterRegistration, afterSignIn } from './pages/verification'
import { visitOf } from './visit'
import { container, list, listrow, screen, scrollview } from './widgets'

/**
 * The keys are formed just as linkTo forms its links, with "shop/" and pathOf, so that a link to a
 * category finds its page.
 */
const categoryPages = Object.fromEntries(
  trails.map((trail) => [`shop/${pathOf(trail)}`, categoryPage(trail)]),
)

/** Holds every page that the app can request, by path. */
export const pages = new Map<string, Page>(
  Object.entries({
    home,
    shop,
    ...categoryPages,
    ...articlePages,
    christmas,
    'my-account': account,
    'my-account/region': change,
    'my-account/my-details/view': details,
    'my-account/addresses': addresses,
    'my-account/offers': myOffers,
    region: firstChoice,
    'promotions/codes': codes,
    'promotions/overlay': overlay,
    'auth/verify-email-after-signin': afterSignIn,
    'auth/verify-email-after-registration': afterRegistration,
    'checkout/payment': payment,
    'info/orchard-club': orchardClub,
    ...helpPages,
    playground,
    'playground/web-page': webPage,
  }),
)

/** This page lists all pages, for developers who look for one. */
const contents: Page = {
  name: 'Preview',
  content: (visit) => [
    backHead('Preview', visit),
    scrollview(
      container(
        {},
        list(
          ...[...pages.keys()].map((path) =>
            listrow({ text: path, link: `preview/${path}`, borders: { bottom: true } }),
          ),
        ),
      ),
    ),
  ],
}

/** A preview path shows the page of that name, or the list of all pages when there is none. */
const pageAt = (path: string) =>
  /^preview(\/|$)/.test(path) ? (pages.get(path.replace(/^preview\/?/, '')) ?? contents) : pages.get(path)

/**
 * An unknown path gives a 404, but an unknown preview gives the list of pages, so a preview never
 * fails this way.
 */
export function layouts(request: SandboxRequest) {
  // "/api/composer/shop/" becomes "shop", and a bare "/api/composer" becomes empty and so "home".
  const path = request.path.replace(/^\/api\/composer\/?/, '').replace(/\/$/, '') || 'home'
  const page = pageAt(path)
  if (!page) return json({ error: `There is no page "${path}".` }, 404)
  const visit = visitOf(request)
  const { name, countsItself } = page
  // A null name keeps a page that counts itself from being counted a second time by the screen.
  const frame = screen({ analyticsName: countsItself ? null : name }, ...page.content(visit))
  // Modals come after the screen as its siblings, not inside it. The ids start with the requested
  // path, so the preview of a page has other ids than the page itself.
  return json({ layout: layoutOf(path, name, [frame, ...(page.above?.(visit) ?? [])]) })
}

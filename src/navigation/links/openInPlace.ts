import { push } from '../service/navigationService'
import { isWithinReach, pushInBrowse } from '../service/pushInBrowse'
import type { RouteName, RouteParams } from '../service/routeParams'
import { BrowseStackScreens, LeaflineStackScreens } from '../service/routes'
import type { LinkRoute, LinkState } from './linkState'

const { CATEGORIES, ...pages } = BrowseStackScreens

/** Finds the route that a link's state adds. Routes that are already open have a key; new ones do not. */
function added({ routes }: LinkState): LinkRoute | undefined {
  const top = routes.at(-1)
  return top?.state ? added(top.state) : top?.key ? undefined : top
}

/**
 * Opens a link's shop page on top of the current screen, or its article on top of other articles or the article search.
 * Returns whether the link was such a page.
 */
export function openInPlace(state: LinkState): boolean {
  const page = added(state)
  const name = Object.values(pages).find((one) => one === page?.name)
  if (name) {
    pushInBrowse<RouteName>(name, page?.params as RouteParams[RouteName])
    return true
  }
  const { ARTICLES_WEB } = LeaflineStackScreens
  const article = page?.name === ARTICLES_WEB && (page.params as RouteParams[typeof ARTICLES_WEB])
  if (!article || !article.path || !isWithinReach(ARTICLES_WEB)) return false
  push(ARTICLES_WEB, article)
  return true
}

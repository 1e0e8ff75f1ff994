import type { LinkRoute, LinkState } from './links/linkState'
import { pushInBrowse } from './service/pushInBrowse'
import type { RouteName, RouteParams } from './service/routeParams'
import { BrowseStackScreens } from './service/routes'

const { CATEGORIES, ...pages } = BrowseStackScreens

/** What the state of a link adds to what is open. That has keys. */
function added({ routes }: LinkState): LinkRoute | undefined {
  const top = routes.at(-1)
  return top?.state ? added(top.state) : top?.key ? undefined : top
}

/** Opens the page of the shop that a link leads to above the screen on show. Says whether it is such a page. */
export function openInPlace(state: LinkState): boolean {
  const page = added(state)
  const name = Object.values(pages).find((one) => one === page?.name)
  if (name) pushInBrowse<RouteName>(name, page?.params as RouteParams[RouteName])
  return Boolean(name)
}

import type { getRootState } from '@/navigation/service/navigationService'
import {
  AccountStackScreens,
  BasketStackScreens,
  BrowseStackScreens,
  HomeStackScreens,
} from '@/navigation/service/routes'

type State = { index?: number; routes: readonly { name: string; state?: State }[] }

/** The open navigators from the outermost to the one whose screen is on top. */
const openNavigators = ({ index, routes }: State): State[] => {
  const inner = routes[index ?? routes.length - 1]?.state
  return [{ routes }, ...(inner ? openNavigators(inner) : [])]
}

const has = (state: State | undefined, name: string) =>
  Boolean(state?.routes.some((route) => route.name === name))

/** Finds where the scanner is being opened from. The scanner opens its result in the same place. */
export function scannerOrigin(root: ReturnType<typeof getRootState>) {
  const [own, parent] = root ? openNavigators(root).reverse() : []
  if (has(parent, AccountStackScreens.FAVOURITES)) return AccountStackScreens.FAVOURITES
  if (has(own, BrowseStackScreens.CATEGORIES)) return BrowseStackScreens.CATEGORIES
  if (has(parent, BasketStackScreens.BASKET)) return BasketStackScreens.BASKET
  return HomeStackScreens.HOME
}

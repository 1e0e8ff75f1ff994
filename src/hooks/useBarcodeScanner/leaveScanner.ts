import { navigate } from '@/navigation/service/navigationService'
import type { RouteName } from '@/navigation/service/routeParams'
import {
  AccountStackScreens,
  BasketStackScreens,
  BrowseStackScreens,
  MainStackScreens,
  MainTabsScreens,
} from '@/navigation/service/routes'

const { DETAIL, SEARCH, CATEGORIES } = BrowseStackScreens

/** Returns the tab that the scanner was opened from and, if product pages live in a nested stack there, that stack. */
function homeOf(origin: RouteName | undefined): [tab: RouteName, browseStack?: RouteName] {
  if (origin === CATEGORIES) return [MainTabsScreens.BROWSE]
  if (origin === AccountStackScreens.FAVOURITES) return [MainTabsScreens.ACCOUNT, AccountStackScreens.BROWSE]
  if (origin === BasketStackScreens.BASKET) return [MainTabsScreens.BASKET, BasketStackScreens.BROWSE]
  return [MainTabsScreens.HOME, MainTabsScreens.BROWSE]
}

// Navigating to the tabs closes every screen above them, including the scanner.

export function openProduct(
  found: { skuId: string; productId: string },
  origin: RouteName | undefined,
): void {
  const [tab, browseStack] = homeOf(origin)
  const page = {
    screen: DETAIL,
    params: {
      productData: { id: found.skuId, product: { id: found.productId } },
      analytics: { listId: 'barcode_scanner', listName: 'Barcode Scanner', listIndex: 0 },
    },
  }
  navigate(MainStackScreens.MAIN_TABS, {
    screen: tab,
    params: browseStack ? { screen: browseStack, params: page } : page,
  })
}

/** Opens the search in the shop tab, with that tab's first page beneath it. */
export const typeToSearch = (): void =>
  navigate(MainStackScreens.MAIN_TABS, {
    screen: MainTabsScreens.BROWSE,
    params: { screen: SEARCH, initial: false },
  })

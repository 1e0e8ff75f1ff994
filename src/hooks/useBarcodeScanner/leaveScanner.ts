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

/** The tab that the scanner was opened from, and the stack in it that holds product pages where that is not the tab's own. */
function homeOf(origin: RouteName | undefined): [tab: RouteName, browseStack?: RouteName] {
  if (origin === CATEGORIES) return [MainTabsScreens.BROWSE]
  if (origin === AccountStackScreens.FAVOURITES) return [MainTabsScreens.ACCOUNT, AccountStackScreens.BROWSE]
  if (origin === BasketStackScreens.BASKET) return [MainTabsScreens.BASKET, BasketStackScreens.BROWSE]
  return [MainTabsScreens.HOME, MainTabsScreens.BROWSE]
}

// Going to the tabs closes what lies above them, the scanner too.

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

/** In the shop's own tab, with its first page beneath. */
export const typeToSearch = (): void =>
  navigate(MainStackScreens.MAIN_TABS, {
    screen: MainTabsScreens.BROWSE,
    params: { screen: SEARCH, initial: false },
  })

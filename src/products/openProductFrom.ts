import { trackSelectProduct } from '@/analytics/tracking/shopping'
import { push, type navigate } from '@/navigation/service/navigationService'
import {
  BrowseStackScreens,
  type AccountStackScreens,
  type MainTabsScreens,
} from '@/navigation/service/routes'
import type { Product } from './products'

type Options = {
  /** Names the stack to open the page in, for a screen whose own stack has no product pages. */
  within?: typeof AccountStackScreens.BROWSE | typeof MainTabsScreens.BROWSE
  /** Replaces `push`, which always opens a new page on top. */
  go?: typeof navigate
  /** Analytics events for recommendations leave out the brand. */
  isRecommendation?: boolean
}

/** Returns the press handler for a list's products. It opens the product's page and reports which list it came from. */
export const openProductFrom =
  (listId: string, listName: string, { within, go, isRecommendation }: Options = {}) =>
  (product: Product, listIndex: number): void => {
    const params = { productData: product, analytics: { listId, listName, listIndex } }
    const open = go ?? push
    if (within) open(within, { screen: BrowseStackScreens.DETAIL, params })
    else open(BrowseStackScreens.DETAIL, params)
    const { id, name, finalPrice } = product
    const brand = isRecommendation ? undefined : product.brand?.name
    trackSelectProduct(listName, listId, id ?? '', name, brand, finalPrice, listIndex)
  }

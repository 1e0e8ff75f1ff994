import { trackSelectProduct } from '@/analytics/tracking/shopping'
import { push, type navigate } from '@/navigation/service/navigationService'
import {
  BrowseStackScreens,
  type AccountStackScreens,
  type MainTabsScreens,
} from '@/navigation/service/routes'
import type { Product } from './products'

type Options = {
  /** The stack that holds the page, for a screen whose own one has no such pages. */
  within?: typeof AccountStackScreens.BROWSE | typeof MainTabsScreens.BROWSE
  /** In place of `push`, which opens one more page whatever lies beneath. */
  go?: typeof navigate
  /** Reports of these name no brand. */
  isRecommendation?: boolean
}

/** For the products of a list: opens the page of one and reports from where. */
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

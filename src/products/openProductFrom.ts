import { trackSelectProduct } from '@/analytics/tracking/shopping'
import { push } from '@/navigation/service/navigationService'
import { BrowseStackScreens, type AccountStackScreens } from '@/navigation/service/routes'
import type { Product } from './products'

type Options = {
  /** The stack that holds the page, for a screen whose own one has no such pages. */
  within?: typeof AccountStackScreens.BROWSE
  /** Reports of these name no brand. */
  isRecommendation?: boolean
}

/** For the products of a list: opens the page of one and reports from where. */
export const openProductFrom =
  (listId: string, listName: string, { within, isRecommendation }: Options = {}) =>
  (product: Product, listIndex: number): void => {
    const params = { productData: product, analytics: { listId, listName, listIndex } }
    if (within) push(within, { screen: BrowseStackScreens.DETAIL, params })
    else push(BrowseStackScreens.DETAIL, params)
    const { id, name, finalPrice } = product
    const brand = isRecommendation ? undefined : product.brand?.name
    trackSelectProduct(listName, listId, id ?? '', name, brand, finalPrice, listIndex)
  }

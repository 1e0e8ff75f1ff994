import { trackSelectProduct } from '@/analytics/tracking/shopping'
import { push } from '@/navigation/service/navigationService'
import { AccountStackScreens, BrowseStackScreens } from '@/navigation/service/routes'
import type { Product } from '@/products/products'
import type { GetOrderQuery } from './GetOrder.generated'

export type LoadedOrder = NonNullable<GetOrderQuery['order']>
export type OrderParcel = NonNullable<NonNullable<LoadedOrder['parcels']>[number]>
type Images = NonNullable<NonNullable<NonNullable<LoadedOrder['items']>[number]>['productData']>['images']

/** Orders name one picture of a product, where products have several. */
export const asProduct = <T extends { images: Images }>(product: T) => ({
  ...product,
  images: [product.images],
})

/** Opens a product's page on top of the order, and names the list that it comes from. */
export function openProduct(product: Product, listId: string, listName: string, listIndex: number) {
  const params = { productData: product, analytics: { listId, listName, listIndex } }
  push(AccountStackScreens.BROWSE, { screen: BrowseStackScreens.DETAIL, params })
  const { id, name, brand, finalPrice } = product
  trackSelectProduct(listName, listId, id ?? '', name, brand?.name, finalPrice, listIndex)
}

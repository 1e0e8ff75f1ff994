import type { GetOrderQuery } from './GetOrder.generated'

export type LoadedOrder = NonNullable<GetOrderQuery['order']>
export type OrderParcel = NonNullable<NonNullable<LoadedOrder['parcels']>[number]>
type Images = NonNullable<NonNullable<NonNullable<LoadedOrder['items']>[number]>['productData']>['images']

/** Orders name one picture of a product, where products have several. */
export const asProduct = <T extends { images: Images }>(product: T) => ({
  ...product,
  images: [product.images],
})

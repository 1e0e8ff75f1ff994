import type { GetOrderQuery } from './GetOrder.generated'

export type LoadedOrder = NonNullable<GetOrderQuery['order']>
export type OrderParcel = NonNullable<NonNullable<LoadedOrder['parcels']>[number]>
type Images = NonNullable<NonNullable<NonNullable<LoadedOrder['items']>[number]>['productData']>['images']

const areSets = (images: Images | Images[]): images is Images[] => Boolean(images?.some(Array.isArray))

/** Tiles take a set of resolutions for each picture. An order gives either such sets or a single one. */
export const asProduct = <T extends { images: Images | Images[] }>({ images, ...product }: T) => ({
  ...product,
  images: areSets(images) ? images : [images as Images],
})

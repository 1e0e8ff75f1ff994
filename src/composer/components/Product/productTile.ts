import type { ProductCardProps } from './ProductCard/ProductCard'

/** On a phone: the second one peeks in. */
export const PRODUCT_CAROUSEL_ITEMS_TO_SHOW = 1.8

/** A product as the content service and the list of viewed products give it. Numbers may come as texts. */
export type ProductTile = Omit<
  ProductCardProps,
  'image' | 'link' | 'rating' | 'reviewsCount' | 'onAddToBasket' | 'accessibilityLabel' | 'accessibilityHint'
> & {
  /** Of the product; all its sizes and flavours share it. */
  id?: string
  images?: string[]
  /** Of five stars, whatever its name says. */
  rating100?: string | number
  reviewsCount?: string | number
  url?: string
  quantityInBasket?: number
  pricePerUnit?: string
  favoriteId?: string
  inStockInStore?: boolean
}

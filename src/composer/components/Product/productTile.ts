import type { ProductCardProps } from './ProductCard/ProductCard'

/** How many products a phone shows at once: the second one peeks in. */
export const PRODUCT_CAROUSEL_ITEMS_TO_SHOW = 1.8

/** A product as the content service and the recently viewed list provide it. Numbers may arrive as strings. */
export type ProductTile = Omit<
  ProductCardProps,
  'image' | 'link' | 'rating' | 'reviewsCount' | 'onAddToBasket' | 'accessibilityLabel' | 'accessibilityHint'
> & {
  /** The product's id, which all its sizes and flavours share. */
  id?: string
  images?: string[]
  /** The rating is out of five stars, despite the name. */
  rating100?: string | number
  reviewsCount?: string | number
  url?: string
  quantityInBasket?: number
  pricePerUnit?: string
  favoriteId?: string
  inStockInStore?: boolean
}

import { normalizeSize } from '@/theme/normalizeSize'

/** The second one peeks in. */
export const PRODUCT_CAROUSEL_ITEMS_TO_SHOW = 1.8

/** As many more as a wide window has room for: cards as wide as half a desk would be all picture. */
export const productsAcross = (width: number): number =>
  PRODUCT_CAROUSEL_ITEMS_TO_SHOW + Math.max(Math.floor(width / normalizeSize(260)) - 1, 0)

import type { ProductData } from '@/navigation/service/routeParams'

let noted: ProductData | undefined

/**
 * Remembers a tile's product before the tile opens it through a link. A link carries only ids, and this lets the page
 * show the name, price and picture before its request is answered.
 */
export const noteProduct = (product: ProductData): void => void (noted = product)

/** Returns the remembered product once, and only to the page of that SKU. */
export function takeNotedProduct(skuId: string | null | undefined): ProductData | undefined {
  const product = noted
  noted = undefined
  return product?.id === skuId ? product : undefined
}

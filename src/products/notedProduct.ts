import type { ProductData } from '@/navigation/service/routeParams'

let noted: ProductData | undefined

/**
 * What a tile shows of a product that it opens by a link. A link carries ids only; with this the page shows name, price
 * and picture before any answer.
 */
export const noteProduct = (product: ProductData): void => void (noted = product)

/** Once, and only for the page that was opened with it. */
export function takeNotedProduct(skuId: string | null | undefined): ProductData | undefined {
  const product = noted
  noted = undefined
  return product?.id === skuId ? product : undefined
}

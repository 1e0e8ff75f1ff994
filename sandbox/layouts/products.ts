/*
 * Flattens a product into the tile that layouts show, and derives the tile's type from that
 * result, so that a field added to the one appears in the other.
 */
import type { Product } from '../assortment/products'
import { canBeBought } from '../assortment/selections'
import { picturePath } from '../pictures/pictures'
import type { Visit } from './visit'

/** Converts a product to the form that layouts use. */
export const tileOf = (product: Product, { at }: Visit) => {
  // The product's own `id` becomes `skuId`, while the tile's `id` comes from the nested `product`.
  // An old price appears only with a real reduction: 10 and 8 give `oldPrice` 10, but 10 and 10
  // give none.
  const { id, name, images, rating, numberOfReviews, listPrice, finalPrice, promotions, flags } = product
  // Without a top left flag the empty object keeps this from throwing, and the tile gets no label.
  const { overrides } = flags.topLeft ?? {}
  return {
    id: product.product.id,
    skuId: id,
    name,
    images: images.length ? [at(picturePath.product(id))] : [],
    rating100: rating,
    reviewsCount: numberOfReviews,
    actualPrice: finalPrice,
    oldPrice: finalPrice < listPrice ? listPrice : undefined,
    promotion: promotions[0]?.text,
    is16Plus: product.age16,
    is18Plus: product.age18,
    isAvailable: canBeBought(product),
    productLabel: overrides && {
      textLabelInfo: {
        text: overrides.text,
        textColor: overrides.color,
        backgroundColor: overrides.backgroundColor,
      },
    },
  }
}

export type ProductTile = ReturnType<typeof tileOf>

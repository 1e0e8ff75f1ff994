import type { GetProductsQuery } from '@/backend/documents/GetProducts.generated'
import type { ProductTile } from '@/composer/components/Product/productTile'
import { get } from '@/platform/asyncStore'

type Products = NonNullable<NonNullable<GetProductsQuery['searchResults']>['products']>
type Product = NonNullable<Products[number]>

/** By country; others keep no list. */
const RECENTLY_VIEWED_LIST_IDS = new Map([
  ['GB', 'recently-viewed'],
  ['NL', 'recently-viewed-nl'],
])

/** The stored list of SKU ids as JSON, the latest first. */
export async function getRecentlyViewed(countryCode: string): Promise<string | null> {
  const key = RECENTLY_VIEWED_LIST_IDS.get(countryCode)
  return key ? get(key).catch(() => null) : null
}

/** The pictures that are made for tiles. */
const TILE_RESOLUTION = 370

const pictureOf = ({ images }: Product) =>
  images?.flat().find((image) => image?.resolution === TILE_RESOLUTION)?.address ?? ''

const labelOf = ({ flags }: Product) => {
  const { roundel, text, color, backgroundColor } = flags?.topLeft?.overrides ?? {}
  return {
    image: roundel ?? '',
    textLabelInfo: { text: text ?? '', textColor: color ?? '', backgroundColor: backgroundColor ?? '' },
  }
}

const tileOf = (product: Product): ProductTile => ({
  id: product.product?.id ?? '',
  skuId: product.id ?? '',
  name: product.name ?? '',
  images: [pictureOf(product)],
  actualPrice: product.finalPrice?.toString(),
  oldPrice: product.listPrice?.toString(),
  rating100: product.rating?.toString(),
  reviewsCount: product.numberOfReviews?.toString(),
  promotion: product.promotions?.[0]?.text ?? '',
  is16Plus: product.age16 ?? false,
  is18Plus: product.age18 ?? false,
  isAvailable: product.availability?.status === 'INSTOCK',
  productLabel: labelOf(product),
})

export const transformSearchResultsProducts = (products: Products | null | undefined): ProductTile[] =>
  products?.flatMap((product) => (product ? [tileOf(product)] : [])) ?? []

import type { GetProductsQuery } from '@/backend/documents/GetProducts.generated'
import { recentlyViewedProductsVar } from '@/backend/localState'
import type { ProductTile } from '@/composer/components/Product/productTile'
import { get, save } from '@/platform/asyncStore'
import { parseTexts } from '@/utils/storedTexts'

type Products = NonNullable<NonNullable<GetProductsQuery['searchResults']>['products']>
type Product = NonNullable<Products[number]>

/** Holds the storage key for each country. Other countries keep no list. */
const RECENTLY_VIEWED_LIST_IDS = new Map([
  ['GB', 'recently-viewed'],
  ['NL', 'recently-viewed-nl'],
])

const DEFAULT_COUNTRY = 'GB'

/** The stored list of SKU ids as JSON, the latest first. Rejects when the storage fails. */
export async function getRecentlyViewed(countryCode = DEFAULT_COUNTRY): Promise<string | null> {
  const key = RECENTLY_VIEWED_LIST_IDS.get(countryCode)
  return key ? get(key) : null
}

/** Resolves whether the list was stored. */
export async function saveToRecentlyViewed(text: string, countryCode = DEFAULT_COUNTRY): Promise<boolean> {
  const key = RECENTLY_VIEWED_LIST_IDS.get(countryCode)
  if (!key) return false
  return save(key, text).then(
    () => true,
    () => false,
  )
}

const LENGTH = 10
let latestUpdate: Promise<unknown> = Promise.resolve()

/** Puts a product at the front of the list. Updates are queued, because two pages may open at once. */
export function addToRecentlyViewed(skuId: string, countryCode = DEFAULT_COUNTRY): void {
  const update = async () => {
    const before = parseTexts(await getRecentlyViewed(countryCode))
    const list = [skuId, ...before.filter((id) => id !== skuId)].slice(0, LENGTH)
    recentlyViewedProductsVar(list)
    await saveToRecentlyViewed(JSON.stringify(list), countryCode)
  }
  // A list that cannot be read now is left as it is.
  latestUpdate = latestUpdate.then(update).catch(() => undefined)
}

/** The resolution of the pictures that are made for tiles. */
const TILE_RESOLUTION = 370

const pictureOf = ({ images }: Product) =>
  images?.flat().find((image) => image?.resolution === TILE_RESOLUTION)?.address ?? ''

const transformSearchResultsProductFlag = (flags: NonNullable<Product['flags']>) => {
  const { roundel, text, color, backgroundColor } = flags.topLeft?.overrides ?? {}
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
  productLabel: product.flags ? transformSearchResultsProductFlag(product.flags) : {},
  // The content service supplies these fields with its tiles, but a search does not.
  url: '',
  quantityInBasket: 0,
  pricePerUnit: '',
  favoriteId: '',
  inStockInStore: false,
})

export const transformSearchResultsProducts = (products: Products | null | undefined): ProductTile[] =>
  products?.flatMap((product) => (product ? [tileOf(product)] : [])) ?? []

import type { ProductDetailQuery } from '@/backend/documents/ProductDetail.generated'
import type { ProductData } from '@/navigation/service/routeParams'

export type LoadedProduct = NonNullable<ProductDetailQuery['productDetail']>
type Images = ProductData['images']

/** Tiles and basket lines hold the renditions of one picture; products hold a list of renditions for each picture. */
const pictureSets = (images: Images) => {
  if (!Array.isArray(images)) return []
  return images.every((set) => Array.isArray(set) || !set) ? images : ([images] as unknown as typeof images)
}

/** The whole page depends on these lists, so a value that is not an array must not crash it. */
const asList = <T>(value: readonly T[] | null | undefined): readonly T[] =>
  Array.isArray(value) ? value : []

/**
 * Merges what the page shows of the product: the loaded data, falling back to the data that the page was opened with.
 * That data describes one variant only, so it is ignored for any other.
 */
export function shownProduct(passed: ProductData, loaded: LoadedProduct | undefined) {
  const known = !loaded || !passed.id || passed.id === loaded.id ? passed : undefined
  // These go with the price, so they come from the same answer: an offer may have ended since the other one.
  const { finalPrice, listPrice, pricePerUom, points, promotions, stockPromotionThreshold } =
    (loaded?.finalPrice ? loaded : known) ?? {}
  return {
    skuId: loaded?.id || known?.id,
    productId: loaded?.product?.id || known?.product?.id,
    name: loaded?.name || known?.name || '',
    slug: loaded?.slug || known?.slug,
    brand: loaded?.brand?.name || known?.brand?.name,
    brandSlug: loaded?.brand?.slug || known?.brand?.slug,
    categorySlug: loaded?.primaryCategory?.slug || known?.primaryCategory?.slug,
    images: pictureSets(loaded?.images ?? known?.images),
    promotions: asList(promotions ?? loaded?.promotions).map((promotion, index) => ({
      text: promotion?.text,
      slug: promotion?.slug || loaded?.promotions?.[index]?.slug,
    })),
    stockPromotionThreshold: { key: stockPromotionThreshold?.key },
    /** Undefined until it is known whether there is one. */
    rating: loaded?.rating || known?.rating || (loaded ? 0 : undefined),
    finalPrice,
    listPrice,
    pricePerUom,
    points,
    isSubscribable: Boolean(loaded?.isSubscribable ?? known?.isSubscribable),
  }
}

export type ShownProduct = ReturnType<typeof shownProduct>

/**
 * Lists the keys by which a banner of the content service can target the page: the brand, categories, offers and the
 * SKU that it was opened with.
 */
export function bannerRules(passed: ProductData, loaded: LoadedProduct | undefined): string[] {
  const { brandSlug, promotions } = shownProduct(passed, loaded)
  const category = passed.primaryCategory?.slug || loaded?.primaryCategory?.slug
  return [
    brandSlug,
    ...asList(loaded?.categorySlugs),
    ...promotions.map(({ slug }) => slug),
    category,
    passed.id,
    // Missing keys become empty texts, because a page without any keys would get every banner.
  ].map((rule) => rule ?? '')
}

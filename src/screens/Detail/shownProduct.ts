import type { ProductDetailQuery } from '@/backend/documents/ProductDetail.generated'
import type { ProductData } from '@/navigation/service/routeParams'

export type LoadedProduct = NonNullable<ProductDetailQuery['productDetail']>
type Images = ProductData['images']

/** Lists for tiles and lines of the basket hold renditions of one picture, products a list of them for each picture. */
const pictureSets = (images: Images) => {
  if (!Array.isArray(images)) return []
  return images.every((set) => Array.isArray(set) || !set) ? images : ([images] as unknown as typeof images)
}

/** The whole page is drawn by these lists: one that is none must not take it away. */
const asList = <T>(value: readonly T[] | null | undefined): readonly T[] =>
  Array.isArray(value) ? value : []

/**
 * What the page says of the product: what has been loaded, and until then, or for want of it, what the page was opened
 * with. That speaks of one variant only, so it says nothing of another one.
 */
export function shownProduct(passed: ProductData, loaded: LoadedProduct | undefined) {
  const known = !loaded || !passed.id || passed.id === loaded.id ? passed : undefined
  // Offers are the exception: those that the shopper has seen in the list stay.
  const promotions = asList(known?.promotions ?? loaded?.promotions)
  return {
    skuId: loaded?.id || known?.id,
    productId: loaded?.product?.id || known?.product?.id,
    name: loaded?.name || known?.name || '',
    slug: loaded?.slug || known?.slug,
    brand: loaded?.brand?.name || known?.brand?.name,
    brandSlug: loaded?.brand?.slug || known?.brand?.slug,
    categorySlug: loaded?.primaryCategory?.slug || known?.primaryCategory?.slug,
    images: pictureSets(loaded?.images ?? known?.images),
    promotions: promotions.map((promotion, index) => ({
      text: promotion?.text,
      slug: promotion?.slug || loaded?.promotions?.[index]?.slug,
    })),
    stockPromotionThreshold: {
      key: loaded?.stockPromotionThreshold?.key || known?.stockPromotionThreshold?.key,
    },
    rating: loaded?.rating || known?.rating || 0,
    finalPrice: loaded?.finalPrice || known?.finalPrice,
    listPrice: loaded?.listPrice || known?.listPrice,
    pricePerUom: loaded?.pricePerUom || known?.pricePerUom,
    points: loaded?.points || known?.points,
    isSubscribable: Boolean(loaded?.isSubscribable || known?.isSubscribable),
  }
}

export type ShownProduct = ReturnType<typeof shownProduct>

/** By which a banner of the content service can name the page: brand, categories, offers, and the SKU it was opened with. */
export function bannerRules(passed: ProductData, loaded: LoadedProduct | undefined): string[] {
  const { brandSlug, promotions } = shownProduct(passed, loaded)
  const category = passed.primaryCategory?.slug || loaded?.primaryCategory?.slug
  return [
    brandSlug,
    ...asList(loaded?.categorySlugs),
    ...promotions.map(({ slug }) => slug),
    category,
    passed.id,
  ].filter((rule) => typeof rule === 'string')
}

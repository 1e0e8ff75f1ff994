/*
 * Turns the products resolved for the layout into a product list, or into nothing if there are
 * none. The title serves twice: as the heading, and as a slug that names the list and becomes part
 * of its id.
 */
import { ProductList } from '@/composer/components/Product/ProductList/ProductList'
import type { ProductTile } from '@/composer/components/Product/productTile'
import { recordsOf } from '@/composer/recordsOf'
import type { WidgetProps } from '@/composer/widget'
import { translateTemplate } from '@/regional/translation'

type ProductRecommendationsProps = Partial<WidgetProps<{ title: string }>>

/** The products that the content service has chosen for the layout. */
type Chosen = { tiles?: ProductTile[] } | null | undefined

const hint = (name: string, place: number, count: number) =>
  translateTemplate`Shows detail for product ${name}, which is ${place} of ${count} items in list.`

export function ProductRecommendations({
  properties,
  resolveParamValues,
  meta,
  testID = 'product-recommendations',
}: ProductRecommendationsProps) {
  // The cast checks nothing at runtime; the optional chaining covers an absent result.
  const tiles = recordsOf((resolveParamValues?.products_tiles_2_0_0?.data as Chosen)?.tiles)
  if (!tiles.length) return null
  const title = properties?.title
  // "Recommended For You" becomes "recommended-for-you". Without a title the name stays undefined,
  // and the filter below drops it from the id, so no stray underscore is left.
  const name = title && String(title).replace(/\s+/g, '-').toLowerCase()
  return (
    <ProductList
      title={title}
      testID={testID}
      tiles={tiles}
      list={{
        id: [meta?.layoutName, 'productrecommendations', name].filter(Boolean).join('_'),
        name,
        reportedAs: name ?? '',
      }}
      hintOf={(tile, index) => hint(tile.name ?? '', index + 1, tiles.length)}
    />
  )
}

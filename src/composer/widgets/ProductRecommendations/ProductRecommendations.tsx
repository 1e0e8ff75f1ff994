import { ProductList } from '@/composer/components/Product/ProductList/ProductList'
import type { ProductTile } from '@/composer/components/Product/productTile'
import type { WidgetProps } from '@/composer/widget'
import { translateTemplate } from '@/regional/translation'

type ProductRecommendationsProps = Partial<WidgetProps<{ title: string }>>

/** What the content service has chosen for the layout. */
function tilesOf(data: unknown): ProductTile[] {
  const tiles = (data as { tiles?: unknown } | undefined | null)?.tiles
  return Array.isArray(tiles) ? tiles.filter((tile) => typeof tile === 'object' && tile) : []
}

const hint = (name: string, place: number, count: number) =>
  translateTemplate`Shows detail for product ${name}, which is ${place} of ${count} items in list.`

export function ProductRecommendations({
  properties,
  resolveParamValues,
  meta,
  testID = 'product-recommendations',
}: ProductRecommendationsProps) {
  const tiles = tilesOf(resolveParamValues?.products_tiles_2_0_0?.data)
  if (!tiles.length) return null
  const title = properties?.title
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

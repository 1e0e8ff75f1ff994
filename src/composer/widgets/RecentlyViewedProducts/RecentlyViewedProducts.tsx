/*
 * Shows the outcome of the hook that loads the viewed products: a placeholder during loading, then
 * the list. An error or an empty history leaves no trace on the screen, not even a title.
 */
import { ProductList } from '@/composer/components/Product/ProductList/ProductList'
import type { WidgetProps } from '@/composer/widget'
import { useRecentlyViewedProducts } from '@/hooks/useRecentlyViewedProducts'
import { translateTemplate } from '@/regional/translation'
import { GhostLoaderHorizontalProductList } from './GhostLoaderHorizontalProductList'

type RecentlyViewedProductsProps = Partial<Pick<WidgetProps, 'meta' | 'testID'>>

/** Lists the products that the shopper has viewed on this device. */
export function RecentlyViewedProducts({
  meta,
  testID = 'recently-viewed-products',
}: RecentlyViewedProductsProps) {
  const { products, loading, error } = useRecentlyViewedProducts()
  // The error is checked first, so a failed request cannot leave the placeholder standing.
  if (error) return null
  if (loading) return <GhostLoaderHorizontalProductList />
  if (!products.length) return null
  // The title is translated, but the names for the list are fixed, so they are the same in every
  // language.
  return (
    <ProductList
      title={translateTemplate`Recently viewed`}
      testID={testID}
      tiles={products}
      list={{
        id: [meta?.layoutName, 'RecentlyViewedProducts'].filter(Boolean).join('_'),
        name: 'Recently Viewed',
        reportedAs: 'recently-viewed',
      }}
    />
  )
}

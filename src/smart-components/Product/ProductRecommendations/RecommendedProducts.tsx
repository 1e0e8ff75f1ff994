import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import type { Product } from '@/products/products'
import {
  HorizontalProductList,
  type HorizontalProductListProps,
} from '../ProductListing/HorizontalProductList'

type Products = HorizontalProductListProps['products']

export type RecommendationsProps = Omit<
  HorizontalProductListProps,
  'products' | 'sectionTitle' | 'onSelectItem'
> & {
  /** The products to base the recommendations on. Without any, they are for the signed-in shopper. */
  skuIds?: string[]
  skipRequest?: boolean
  /** The title above the recommended products. */
  title?: string
  /** Shown when nothing was recommended. */
  fallbackProducts?: Products
  fallbackTitle?: string
  onPress?: (product: Product, index: number) => void
}

type RecommendedProductsProps = Omit<RecommendationsProps, 'skuIds' | 'skipRequest'> & {
  recommended: Products | null | undefined
}

/** Shows the backend's recommendations, or the caller's fallback products. A failure here does not break the page. */
export function RecommendedProducts(props: RecommendedProductsProps) {
  const { recommended, title, fallbackProducts = [], fallbackTitle, onPress, ...list } = props
  const isRecommended = Boolean(recommended?.length)
  const products = (isRecommended && recommended) || fallbackProducts
  return (
    <ErrorBoundary>
      <HorizontalProductList
        {...list}
        products={products}
        sectionTitle={(isRecommended && title) || fallbackTitle}
        onSelectItem={(productId, index) => {
          const product = products[index]
          if (product && productId) onPress?.(product, index)
        }}
      />
    </ErrorBoundary>
  )
}

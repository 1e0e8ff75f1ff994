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
  /** What to recommend for; without any it is the signed-in shopper. */
  skuIds?: string[]
  skipRequest?: boolean
  /** Above what was recommended. */
  title?: string
  /** Shown when nothing was recommended. */
  fallbackProducts?: Products
  fallbackTitle?: string
  onPress?: (product: Product, index: number) => void
}

type RecommendedProductsProps = Omit<RecommendationsProps, 'skuIds' | 'skipRequest'> & {
  recommended: Products | null | undefined
}

/** What the backend recommends, or what the caller has instead. When it fails, the page around it stays. */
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

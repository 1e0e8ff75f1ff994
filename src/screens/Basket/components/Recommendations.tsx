import { trackTapSelectBasketRecommendation } from '@/analytics/tracking/basket'
import { trackQuickAdd } from '@/analytics/tracking/shopping'
import { push } from '@/navigation/service/navigationService'
import { BasketStackScreens, BrowseStackScreens } from '@/navigation/service/routes'
import type { Product } from '@/products/products'
import { ProductRecommendations } from '@/smart-components/Product/ProductRecommendations/ProductRecommendations'
import type { RecommendationsProps } from '@/smart-components/Product/ProductRecommendations/RecommendedProducts'

type BasketRecommendationsProps = Pick<
  RecommendationsProps,
  'skipRequest' | 'fallbackProducts' | 'fallbackTitle' | 'loading'
> & {
  /** The basket's SKU ids, joined with commas. Unlike an array, the string stays equal when only a quantity changes. */
  skuIds?: string
  isCompact?: boolean
  /** Called with the SKU id of the product that was added. */
  onAdded(skuId: string): void
}

type List = { listId: string; listName: string }

/** Analytics has one list name for opening a product, and another for adding it straight to the basket. */
const upsell = { listId: 'recommended_products', listName: 'Recommended Products' }
const opened = { listId: 'basket_recommendations', listName: 'Basket Recommendations' }
const added = { listId: 'product_recommendations', listName: 'Product Recommendations' }

const openFrom = (list: List) => (product: Product, listIndex: number) => {
  push(BasketStackScreens.BROWSE, {
    screen: BrowseStackScreens.DETAIL,
    params: { productData: product, analytics: { ...list, listIndex } },
  })
  void trackTapSelectBasketRecommendation(product.id, product.name, product.finalPrice)
}

/** Recommends products that go with the basket and can be added directly. */
export function Recommendations(props: BasketRecommendationsProps) {
  const { isCompact = false, skuIds, onAdded, ...question } = props
  const quickAdd = ({ id, name }: Product, index: number) => {
    if (!id) return
    const { listId, listName } = isCompact ? upsell : added
    onAdded(id)
    void trackQuickAdd(listName, listId, id, name, 1, index)
  }
  return (
    <ProductRecommendations
      fallbackTitle=""
      {...question}
      skuIds={skuIds?.split(',')}
      {...(isCompact && { compact: true, itemsToShow: 1.5, ...upsell })}
      onPress={openFrom(isCompact ? upsell : opened)}
      onQuickAdd={quickAdd}
    />
  )
}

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
  /** What is in the basket, with commas between: a text stays the same when only a quantity changes. */
  skuIds?: string
  isCompact?: boolean
  /** With the SKU id of what is in the basket now. */
  onAdded(skuId: string): void
}

type List = { listId: string; listName: string }

/** Lists have one name for who opens a product, and another for who adds it in place. */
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

/** What goes with a basket, to be added in place. */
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

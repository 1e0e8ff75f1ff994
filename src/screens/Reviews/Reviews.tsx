/*
 * Joins the review list and the basket sheet for the product in the route parameters.
 */
import { Screen } from '@/components/Screen/Screen'
import type { RouteParams } from '@/navigation/service/routeParams'
import { AddToBasketSheet } from '@/smart-components/AddToBasket/AddToBasketSheet/AddToBasketSheet'
import { useAddToBasketSheet } from '@/smart-components/AddToBasket/AddToBasketSheet/useAddToBasketSheet'
import { ReviewList } from './components/ReviewList'

type ReviewsProps = { route: { params?: Partial<RouteParams['Reviews']> } }

/** Shows a product's reviews, with a button to buy it. */
export function Reviews({ route }: ReviewsProps) {
  const product = route.params?.productData
  // The two ids differ: the sheet is opened for productData's own id, while the reviews belong to
  // the product nested inside it. Swapping them would ask for the wrong item.
  const sheet = useAddToBasketSheet(product?.id)
  return (
    <Screen analyticsName="Reviews" screenTestId="review-screen">
      <ReviewList productId={product?.product?.id ?? ''} rating={product?.rating} />
      <AddToBasketSheet {...sheet} isCompact boxShadow product={product} />
    </Screen>
  )
}

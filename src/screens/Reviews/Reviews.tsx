import { OptionsPickerProvider } from '@/components/OptionsPicker/OptionsPickerProvider'
import { Screen } from '@/components/Screen/Screen'
import type { RouteParams } from '@/navigation/service/routeParams'
import { AddToBasketSheet } from '@/smart-components/AddToBasket/AddToBasketSheet/AddToBasketSheet'
import { ReviewList } from './components/ReviewList'

type ReviewsProps = { route: { params?: Partial<RouteParams['Reviews']> } }

/** What other shoppers think of a product, which can be bought right there. */
export function Reviews({ route }: ReviewsProps) {
  const product = route.params?.productData
  return (
    <Screen analyticsName="Reviews" screenTestId="review-screen">
      {/* Its own, as the app's would open beneath this one. */}
      <OptionsPickerProvider>
        <ReviewList productId={product?.product?.id ?? ''} rating={product?.rating} />
        <AddToBasketSheet isCompact boxShadow product={product} />
      </OptionsPickerProvider>
    </Screen>
  )
}

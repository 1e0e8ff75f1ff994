import { push } from '@/navigation/service/navigationService'
import type { ProductData } from '@/navigation/service/routeParams'
import { MainStackScreens } from '@/navigation/service/routes'
import type { Maybe } from '@/utils/present'

/** Does nothing until the product has loaded, because the id that its reviews need may be missing before. */
export function openReviews(product: Maybe<ProductData>): void {
  if (product?.product?.id) push(MainStackScreens.REVIEWS, { productData: product })
}

import { push } from '@/navigation/service/navigationService'
import type { ProductData } from '@/navigation/service/routeParams'
import { MainStackScreens } from '@/navigation/service/routes'
import type { Maybe } from '@/utils/present'

/** Once the product has been loaded: its reviews are known by an id that may be missing before. */
export function openReviews(product: Maybe<ProductData>): void {
  if (product?.product?.id) push(MainStackScreens.REVIEWS, { productData: product })
}

import { push } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import type { LoadedProduct } from './shownProduct'

/** Once the product has come: its reviews are known by an id that may be missing before. */
export function openReviews(product: LoadedProduct | undefined): void {
  if (product?.product?.id) push(MainStackScreens.REVIEWS, { productData: product })
}

/*
 * Hands the route's product id to SubmitReview, with an empty string when the route carries none.
 */
import type { RouteParams } from '@/navigation/service/routeParams'
import { SubmitReview } from '@/smart-components/SubmitReview/SubmitReview'

type SubmitReviewScreenProps = { route: { params?: Partial<RouteParams['SubmitReview']> } }

export const SubmitReviewScreen = ({ route }: SubmitReviewScreenProps) => (
  <SubmitReview productId={route.params?.productId ?? ''} />
)

/*
 * Runs the V2 query and hands its `productRecommendationsV2` field to `RecommendedProducts`, with
 * its own defaults for the list id, list name and fallback title. The rules for skipping and for
 * holding data are shared with `ProductRecommendations`, so changing those helpers affects both.
 */
import { useGetProductRecommendationsV2Query } from '@/backend/documents/GetProductRecommendationsV2.generated'
import { translateTemplate } from '@/regional/translation'
import { RecommendedProducts, type RecommendationsProps } from './RecommendedProducts'
import { dataToShow, useRecommendationOptions } from './useRecommendationOptions'

/** Like `ProductRecommendations`, but uses the backend's second recommendation query. */
export function ProductRecommendationsV2({
  skuIds = [],
  skipRequest = false,
  loading = false,
  fallbackTitle,
  listId = 'customers_also_like',
  listName = 'Customers also like',
  ...list
}: RecommendationsProps) {
  const answer = useGetProductRecommendationsV2Query(useRecommendationOptions(skuIds, skipRequest))
  // When `skuIds` goes from tea to tea and honey, this is the answer for tea until the new one
  // arrives.
  const data = dataToShow(answer, skuIds)
  return (
    <RecommendedProducts
      {...list}
      recommended={data?.productRecommendationsV2}
      loading={loading || (answer.loading && !data)}
      fallbackTitle={fallbackTitle ?? translateTemplate`Customers also like`}
      listId={listId}
      listName={listName}
    />
  )
}

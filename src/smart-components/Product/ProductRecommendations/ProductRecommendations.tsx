/*
 * Queries the backend for recommendations and passes the result to `RecommendedProducts`, which
 * chooses between it and the fallback products. `useRecommendationOptions` decides what to ask and
 * whether to ask at all, and `dataToShow` decides which answer may be shown meanwhile.
 */
import { useGetProductRecommendationsQuery } from '@/backend/documents/GetProductRecommendations.generated'
import { translateTemplate } from '@/regional/translation'
import { RecommendedProducts, type RecommendationsProps } from './RecommendedProducts'
import { dataToShow, useRecommendationOptions } from './useRecommendationOptions'

/** A carousel of recommendations for the given products, or for the shopper. */
export function ProductRecommendations({
  skuIds = [],
  skipRequest = false,
  loading = false,
  fallbackTitle,
  listId = 'product_recommendations',
  listName = 'Product Recommendations',
  ...list
}: RecommendationsProps) {
  const answer = useGetProductRecommendationsQuery(useRecommendationOptions(skuIds, skipRequest))
  // Data held from the previous basket also keeps the loading state off below, unless the caller
  // sets `loading` itself.
  const data = dataToShow(answer, skuIds)
  return (
    <RecommendedProducts
      {...list}
      recommended={data?.productRecommendations}
      loading={loading || (answer.loading && !data)}
      fallbackTitle={fallbackTitle ?? translateTemplate`Recommended for you`}
      listId={listId}
      listName={listName}
    />
  )
}

import { useGetProductRecommendationsQuery } from '@/backend/documents/GetProductRecommendations.generated'
import { translateTemplate } from '@/regional/translation'
import { RecommendedProducts, type RecommendationsProps } from './RecommendedProducts'
import { held, useQuestion } from './useQuestion'

/** A carousel of what goes with some products, or is for the shopper. */
export function ProductRecommendations({
  skuIds = [],
  skipRequest = false,
  loading = false,
  fallbackTitle,
  listId = 'product_recommendations',
  listName = 'Product Recommendations',
  ...list
}: RecommendationsProps) {
  const answer = useGetProductRecommendationsQuery(useQuestion(skuIds, skipRequest))
  const data = held(answer, skuIds)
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

/*
 * Queries the top sellers of one category and passes them to the shared recommendations list, with
 * a default title and default list names that the caller can override.
 */
import { useGetCategoryTopSellersQuery } from '@/backend/documents/GetCategoryTopSellers.generated'
import { translateTemplate } from '@/regional/translation'
import {
  RecommendedProducts,
  type RecommendationsProps,
} from '@/smart-components/Product/ProductRecommendations/RecommendedProducts'

type TopSellersProps = Omit<RecommendationsProps, 'skuIds'> & {
  /** The category's slug. */
  categoryName?: string | null
}

/** What sells best in a category. */
export function CategoryTopSellersRecommendations({
  categoryName,
  skipRequest = false,
  loading: isAwaited = false,
  fallbackTitle,
  listId = 'top_sellers_in_this_category',
  listName = 'Top Sellers In This Category',
  ...list
}: TopSellersProps) {
  // Without a slug the query is skipped, so the empty string is never sent as a category.
  const { data, loading } = useGetCategoryTopSellersQuery({
    variables: { categoryName: categoryName ?? '' },
    skip: skipRequest || !categoryName,
  })
  // `isAwaited` lets the caller keep the list in its loading state while the query is still
  // skipped, for example until the slug is known.
  return (
    <RecommendedProducts
      {...list}
      recommended={data?.categoryTopSellers}
      loading={loading || isAwaited}
      fallbackTitle={fallbackTitle ?? translateTemplate`Top sellers in this category`}
      listId={listId}
      listName={listName}
    />
  )
}

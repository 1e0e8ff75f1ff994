/*
 * Fills a listing that has no products with a message and, below it, recommendations. A search
 * gets advice on its wording and no title, while other listings get an apology and a hint to look
 * elsewhere. The content's items and title are handed on as fallbacks, with null turned into
 * undefined because those props are optional.
 */
import { View } from 'react-native'
import { trackQuickAdd } from '@/analytics/tracking/shopping'
import { NoResults } from '@/components/NoResults/NoResults'
import { openProductFrom } from '@/products/openProductFrom'
import type { Product } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { ProductRecommendations } from '@/smart-components/Product/ProductRecommendations/ProductRecommendations'

type EmptyListingProps = {
  isSearch: boolean
  /** The content service's suggestions for an empty list. */
  content?: { title: string | null; items: (Product | null)[] | null }
  /**
   * Passed on as the loading state of the recommendations; the message above does not wait for it.
   */
  isContentLoading: boolean
}

/**
 * Shared by opening and quick-adding, so that both are tracked under the same list.
 */
const listId = 'product_recommendations'
const open = openProductFrom(listId, 'Listing', { isRecommendation: true })

/**
 * `as const` keeps literals such as 'left', where a plain string would not fit the style types.
 */
const left = { alignSelf: 'flex-start', maxWidth: '100%', textAlign: 'left' } as const
/**
 * Takes growth and vertical padding away from the message, so that the recommendations follow
 * right below it.
 */
const tight = { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingTop: 0, paddingBottom: 0 } as const

/** Shown when there are no products: it gives tips and suggests other products. */
export const EmptyListing = ({ isSearch, content, isContentLoading }: EmptyListingProps) => (
  <View>
    <NoResults
      noResultsTestId="listing-list-no-results"
      accessibilityLabel={translateTemplate`No results`}
      accessibilityHint={translateTemplate`There are no product results for that term`}
      title={isSearch ? undefined : translateTemplate`Sorry!`}
      text={
        isSearch
          ? translateTemplate`Try checking your spelling, different keywords or more general search terms.`
          : translateTemplate`We don't seem to have any products in this category. Try a new search or another category.`
      }
      titleStyles={left}
      textStyles={left}
      containerStyles={tight}
    />
    <ProductRecommendations
      loading={isContentLoading}
      fallbackProducts={content?.items ?? undefined}
      fallbackTitle={content?.title ?? undefined}
      onPress={open}
      onQuickAdd={({ id, name }, index) =>
        trackQuickAdd('Product Recommendations', listId, id ?? '', name, undefined, index)
      }
    />
  </View>
)

/*
 * Draws articles as a scrolling list of cards that can be pulled down to refresh. Each article
 * passes through `renderArticle`, which skips it or wraps it in an `ArticleCard`. The list keeps
 * no state: the parent owns the articles and the loading flags, and changes them in answer to
 * `onRefresh` and `onLoadMore`.
 */
import { FlatList, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { ListLoadingIndicator } from '../ListLoadingIndicator/ListLoadingIndicator'
import { NoResults } from '../NoResults/NoResults'
import { RefreshControl } from '../RefreshControl/RefreshControl'
import type { TagRecord } from '../Tags/Tags'
import { ArticleCard } from './ArticleCard'
import { NoArticlesIcon } from './NoArticlesIcon'

/**
 * Only the ID is certain. The other fields may be missing, and `renderArticle` checks them before
 * it draws a card.
 */
export type Article = {
  id: string
  title?: string
  tags?: TagRecord[]
  coverImage?: string
  preview?: string
  content?: string
}

/**
 * Generic, so that `onSelectItem` gets back the caller's own article type with any further fields.
 */
type ArticlesListProps<T extends Article> = {
  articles: T[]
  loadingMore: boolean
  isRefreshing: boolean
  hasMoreResults: boolean
  onLoadMore?(): void
  onRefresh(): void
  onSelectItem?(article: T): void
}

/** A list of articles that loads more as it is scrolled. Incomplete articles are left out. */
export function ArticlesList<T extends Article>(props: ArticlesListProps<T>) {
  const { hasMoreResults, onLoadMore, onRefresh, onSelectItem } = props

  const renderArticle = (article: T) => {
    const { title, tags, coverImage, preview, content } = article
    // An empty string counts as missing, but an empty `tags` array does not. The article still
    // takes its place in `data`, so the empty state depends on the articles passed in, not on the
    // cards drawn.
    if (!title || !tags || !coverImage || !preview || !content) return null
    return (
      <View style={{ paddingBottom: Spacing.L }}>
        <ArticleCard
          title={title}
          tags={tags}
          coverImage={coverImage}
          preview={preview}
          onSelectItem={() => onSelectItem?.(article)}
        />
      </View>
    )
  }

  return (
    <FlatList
      testID="articles-list"
      data={props.articles}
      keyExtractor={({ id }, index) => `${id}-${index}`}
      renderItem={({ item }) => renderArticle(item)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: SPACING_OUTSIDE }}
      refreshControl={<RefreshControl refreshing={props.isRefreshing} onRefresh={() => onRefresh()} />}
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        // The list reports its end when half a screen or less is left below. After the last page
        // that must not ask for more.
        if (hasMoreResults) onLoadMore?.()
      }}
      ListFooterComponent={<ListLoadingIndicator loading={props.loadingMore} />}
      ListEmptyComponent={
        <NoResults
          noResultsTestId="articles-list-no-results"
          Icon={NoArticlesIcon}
          title={translateTemplate`No results`}
          text={translateTemplate`No articles found`}
        />
      }
    />
  )
}

/*
 * Loads a product's reviews page by page for a given sort, filter, search and set of review ids.
 * The loader answers with items and a total, or with undefined if the page could not be read, so a
 * failure is never mistaken for a product without reviews.
 */
import { ReviewsFilterOption, ReviewsSortOption } from '@/backend/generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { logError } from '@/utils/log'
import { createPagedList } from '@/utils/pagedList'
import { PAGE_SIZE } from '@/utils/pageSize'
import { present } from '@/utils/present'
import {
  GetReviewsDocument,
  type GetReviewsQuery,
  type GetReviewsQueryVariables,
} from './GetReviews.generated'

type Answer = NonNullable<GetReviewsQuery['reviews']>
export type Review = NonNullable<NonNullable<Answer['entries']>[number]>
export type ReviewsResult = Partial<Omit<Answer, 'entries'>>

type Choice = Pick<GetReviewsQueryVariables, 'sort' | 'filter' | 'search' | 'reviewsIds'>

/**
 * Sent with the first request, until the shopper chooses otherwise.
 */
const start: Choice = {
  sort: ReviewsSortOption.HelpfulnessDescending,
  filter: ReviewsFilterOption.All,
  reviewsIds: [],
}

/** Creates the paged list of a product's reviews. Changing one of its options keeps the others. */
export const createReviewList = (productId: string) =>
  createPagedList(start, async (choice, page) => {
    // Without a product there is nothing to ask, so this counts as a successful empty list.
    if (!productId) return { result: {} as ReviewsResult, items: [] as Review[], total: 0 }
    try {
      // Pages count from 0: with a page size of 10, page 2 starts at offset 20.
      const { data } = await graphqlClient.query({
        query: GetReviewsDocument,
        variables: { productId, limit: PAGE_SIZE, offset: page * PAGE_SIZE, ...choice },
        fetchPolicy: 'network-only',
      })
      const answer = data?.reviews
      // A missing page is a failure, not an empty page.
      if (!answer || (!answer.entries && answer.totalResults)) return undefined
      // The entries are split off, so result holds just the figures about the whole list.
      const { entries, ...result } = answer
      return { result, items: present(entries), total: result.totalResults ?? 0 }
    } catch (failure) {
      logError({ scope: 'Reviews', message: 'Reviews did not load', error: failure })
      return undefined
    }
  })

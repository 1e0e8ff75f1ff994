import { graphqlClient } from '@/backend/graphqlClient'
import { trackProductReviewHelpfulnessVote, trackReportProductReview } from '@/analytics/tracking/reviews'
import type { ReviewHelpfulnessVote } from '@/products/reviewHelpfulnessVote'
import { logError } from '@/utils/log'
import { ReportReviewDocument, VoteReviewHelpfulnessDocument } from './judgeReview.generated'

const logged = (message: string) => (failure: unknown) => {
  logError({ scope: 'Reviews', message, error: failure })
  throw failure
}

/** Returns the review with its new counts. Rejects when the vote was not accepted. */
export async function voteOnReview(reviewId: string, vote: ReviewHelpfulnessVote) {
  const { data } = await graphqlClient
    .mutate({ mutation: VoteReviewHelpfulnessDocument, variables: { reviewId, vote } })
    .catch(logged('A vote failed'))
  trackProductReviewHelpfulnessVote(reviewId, vote)
  return data?.reviewVoteHelpfulness
}

/** Rejects when the report was not accepted. */
export async function reportReview(reviewId: string): Promise<void> {
  await graphqlClient
    .mutate({ mutation: ReportReviewDocument, variables: { reviewId } })
    .catch(logged('A report failed'))
  trackReportProductReview(reviewId)
}

/*
 * Sends a shopper's vote on a review, or a report of it, and tracks the action only after the
 * backend write has resolved.
 */
import { sendWrite } from '@/backend/sendWrite'
import { trackProductReviewHelpfulnessVote, trackReportProductReview } from '@/analytics/tracking/reviews'
import type { ReviewHelpfulnessVote } from '@/products/reviewHelpfulnessVote'
import { logError } from '@/utils/log'
import { ReportReviewDocument, VoteReviewHelpfulnessDocument } from './judgeReview.generated'

/**
 * Takes the message first, so that the result fits straight into catch. Throwing again is
 * essential: if it returned, a failed write would go on to be tracked and look like a success to
 * the caller.
 */
const logged = (message: string) => (failure: unknown) => {
  logError({ scope: 'Reviews', message, error: failure })
  throw failure
}

/** Returns the review with its new counts. Rejects unless the vote was accepted. */
export async function voteOnReview(reviewId: string, vote: ReviewHelpfulnessVote) {
  const { record } = await sendWrite(VoteReviewHelpfulnessDocument, { reviewId, vote }).catch(
    logged('A vote failed'),
  )
  trackProductReviewHelpfulnessVote(reviewId, vote)
  return record
}

/** Rejects unless the report was accepted. */
export async function reportReview(reviewId: string): Promise<void> {
  await sendWrite(ReportReviewDocument, { reviewId }).catch(logged('A report failed'))
  trackReportProductReview(reviewId)
}

import type { ReviewHelpfulnessVote } from '@/products/reviewHelpfulnessVote'
import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

export const trackProductReviewHelpfulnessVote = analyticsCall(
  (reviewId: string, vote: ReviewHelpfulnessVote) =>
    trackEvent(AnalyticEvents.REVIEWS_HELPFULNESS_VOTE, { reviewId, vote }),
)
export const trackReportProductReview = analyticsCall((reviewId: string) =>
  trackEvent(AnalyticEvents.REVIEWS_REPORT_REVIEW, { reviewId }),
)

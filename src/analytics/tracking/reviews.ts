import type { HelpfulnessVote } from '@/backend/generated'
import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

export const trackProductReviewHelpfulnessVote = analyticsCall((reviewId: string, vote: HelpfulnessVote) =>
  trackEvent(AnalyticEvents.REVIEWS_HELPFULNESS_VOTE, { reviewId, vote }),
)
export const trackReportProductReview = analyticsCall((reviewId: string) =>
  trackEvent(AnalyticEvents.REVIEWS_REPORT_REVIEW, { reviewId }),
)

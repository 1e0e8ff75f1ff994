/** Whether a review has helped its reader. The values go to the backend and into analytics. */
export const ReviewHelpfulnessVote = { POSITIVE: 'POSITIVE', NEGATIVE: 'NEGATIVE' } as const
export type ReviewHelpfulnessVote = (typeof ReviewHelpfulnessVote)[keyof typeof ReviewHelpfulnessVote]

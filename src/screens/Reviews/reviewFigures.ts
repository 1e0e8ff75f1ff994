import type { GetProsAndConsQuery } from '@/backend/documents/GetProsAndCons.generated'
import { present } from '@/utils/present'
import type { ReviewsResult } from './reviewList'

type Distribution = NonNullable<ReviewsResult['statistics']>['ratingDistribution']

/** Returns the percentage of reviews for each number of stars. The caller rounds it. */
export function percentDistribution(distribution: Distribution | undefined, numberOfReviews?: number | null) {
  const share = (count: number | null | undefined) =>
    numberOfReviews ? ((count ?? 0) / numberOfReviews) * 100 : 0
  return {
    five: share(distribution?.five),
    four: share(distribution?.four),
    three: share(distribution?.three),
    two: share(distribution?.two),
    one: share(distribution?.one),
  }
}

/** The features that reviewers mention, each with the reviews that mention it. */
export type Features = NonNullable<GetProsAndConsQuery['prosAndCons']>['pros']

/** A chip for each feature that reviewers mention: "Taste (12)". */
export const mapProsAndCons = (entries: Features | undefined) =>
  present(entries).map(({ feature, mentions }) => ({
    id: feature ?? '',
    value: feature ?? '',
    label: `${feature ?? ''} (${mentions ?? 0})`,
  }))

import type { GetProsAndConsQuery } from '@/backend/documents/GetProsAndCons.generated'
import { present } from '@/utils/present'
import type { ReviewsResult } from './reviewList'

type Distribution = NonNullable<ReviewsResult['statistics']>['ratingDistribution']

/** How many of a hundred reviews gave so many stars. Who shows it rounds it. */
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

/** What reviewers mention, with the reviews that do. */
export type Features = NonNullable<GetProsAndConsQuery['prosAndCons']>['pros']

/** A chip for each feature that reviewers mention: "Taste (12)". */
export const mapProsAndCons = (entries: Features | undefined) =>
  present(entries).map(({ feature, mentions }) => ({
    id: feature ?? '',
    value: feature ?? '',
    label: `${feature ?? ''} (${mentions ?? 0})`,
  }))

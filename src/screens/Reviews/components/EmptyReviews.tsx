/*
 * Fills the place of the review list when it has nothing to show, with one of two messages. A
 * search without matches gets a title alone, while a product without reviews also gets an
 * explanation and accessibility texts. The country decides separately how the shopper can write a
 * review.
 */
import { NoResults } from '@/components/NoResults/NoResults'
import { push } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { useLocalisation } from '@/regional/locales'
import { StoreCountry } from '@/regional/regionConfig'
import { translateTemplate } from '@/regional/translation'
import { SpeechBubbleIcon } from './SpeechBubbleIcon'

type EmptyReviewsProps = {
  productId: string
  hidden: boolean
  /** True when a search is active: the product may have reviews, but none that match. */
  isSearched: boolean
}

/** The list around it has margins already. */
const inList = { paddingHorizontal: 0 }

export function EmptyReviews({ productId, hidden, isSearched }: EmptyReviewsProps) {
  const { countryCode } = useLocalisation().locales
  // In NL ctaText is undefined, so there is no button and the shopper reads leaveReviewText about
  // the email instead. Rating applies the same country rule to its own button, so a change here
  // belongs there too.
  const canWrite = countryCode !== StoreCountry.NL
  return (
    <NoResults
      noResultsTestId="review-list-no-results"
      hidden={hidden}
      Icon={SpeechBubbleIcon}
      containerStyles={inList}
      {...(isSearched
        ? { title: translateTemplate`Sorry, no results found` }
        : {
            title: translateTemplate`No reviews`,
            text: translateTemplate`It looks like there are no reviews for this product yet`,
            accessibilityLabel: translateTemplate`No reviews`,
            accessibilityHint: translateTemplate`There are no reviews to show for this product`,
          })}
      ctaText={canWrite ? translateTemplate`Write a review` : undefined}
      ctaAccessibilityLabel={translateTemplate`Write a review`}
      onPressCta={() => push(MainStackScreens.SUBMIT_REVIEW, { productId })}
      leaveReviewText={translateTemplate`Would you like to leave a review yourself? One month after purchasing the product, you will receive an email asking you to leave a review.`}
    />
  )
}

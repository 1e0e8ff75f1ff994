/*
 * Builds the summary of a product's ratings: a disclaimer, the average, the number of reviews, a
 * button to write one and the chart of shares. The figures come in ready-made through the props,
 * and nothing is fetched or calculated here. The disclaimer leads to the legal text about reviews,
 * and the button to the form for a new review. The chart is left to RatingDistribution.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { MultilineTextLink } from '@/components/MultilineTextLink/MultilineTextLink'
import { ratingFigure } from '@/components/Stars/rating'
import { Stars } from '@/components/Stars/Stars'
import { Text } from '@/components/Text/Text'
import { push } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import { MainStackScreens } from '@/navigation/service/routes'
import { useLocalisation } from '@/regional/locales'
import { StoreCountry } from '@/regional/regionConfig'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import type { percentDistribution } from '../reviewFigures'
import { RatingDistribution } from './RatingDistribution'

/**
 * The testID is the stem for the ids of the parts, except those of the write button, which are
 * fixed.
 */
type RatingProps = {
  testID: string
  disclaimer: string
  /** The product's own rating. The distribution may give a slightly different average. */
  rating: number
  /**
   * Shown in brackets beneath the stars, for example '(Based on 3 reviews)'.
   */
  numberOfReviews: number
  /**
   * Shares from 0 to 100 for the five star ratings, as percentDistribution returns them, not the
   * raw counts.
   */
  distribution: ReturnType<typeof percentDistribution>
  productId: string
}

/**
 * Children of a column stretch to its full width by default. The flex-start alignment keeps the
 * button as wide as its content, with 154 as the minimum. The average may wrap, so that with large
 * text the figure moves below the stars and is not cut off.
 */
const styles = StyleSheet.create({
  disclaimer: { marginBottom: Spacing.M, fontWeight: 'normal' },
  statistics: { alignItems: 'flex-start' },
  average: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.S },
  total: { marginBottom: Spacing.M },
  write: { flexGrow: 0, minWidth: 154, marginBottom: Spacing.L, paddingHorizontal: Spacing.S },
})

/**
 * Takes the figure as text that is already formatted: '3.7' becomes '3.7 out of 5'.
 */
const outOfFive = (figure: string) => translateTemplate`${figure} out of 5`
/**
 * Only exactly 1 takes the singular, so 0 gives 'Based on 0 reviews'.
 */
const basedOn = (reviews: number) =>
  reviews === 1
    ? translateTemplate`Based on ${reviews} review`
    : translateTemplate`Based on ${reviews} reviews`

/** Summarises all ratings of a product. */
export function Rating({ testID: id, disclaimer, rating, numberOfReviews, ...props }: RatingProps) {
  // Decides whether the write button appears: it is left out in NL, where EmptyReviews offers no
  // button either.
  const { countryCode } = useLocalisation().locales
  const interactive = useColour(Colours.INTERACTIVE)
  return (
    <>
      <MultilineTextLink
        testID={`${id}-disclaimer`}
        text={disclaimer}
        link={translateTemplate`Find out more`}
        fontStyle={FontStyle.EXTRA_SMALL}
        accessibilityLabel={disclaimer}
        accessibilityHint={translateTemplate`Press to find out more`}
        onPress={() =>
          push(MainStackScreens.RESOURCE, { resourceType: ResourceType.REVIEWS_TERMS_CONDITIONS })
        }
        style={styles.disclaimer}
      />
      <View style={styles.statistics}>
        <View style={styles.average}>
          <Stars testID={`${id}-stars`} rating={rating} />
          <Text fontStyle={FontStyle.HEADING_THREE} textTestId={`${id}-rating`}>
            {outOfFive(ratingFigure(rating))}
          </Text>
        </View>
        <Text textTestId={`${id}-total-reviews`} style={[styles.total, { color: interactive }]}>
          {`(${basedOn(numberOfReviews)})`}
        </Text>
      </View>
      {countryCode !== StoreCountry.NL && (
        <View style={styles.statistics}>
          <Button
            type="secondary"
            size="small"
            touchableTestId="rating-write-review-button"
            textTestId="rating-write-review-button-title"
            text={translateTemplate`Write a review`}
            onPress={() => push(MainStackScreens.SUBMIT_REVIEW, { productId: props.productId })}
            style={styles.write}
          />
        </View>
      )}
      <RatingDistribution {...props.distribution} testID={`${id}-rating-distribution`} />
    </>
  )
}

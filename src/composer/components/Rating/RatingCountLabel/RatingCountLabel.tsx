import { View } from 'react-native'
import { ratingFigure, spokenRating } from '@/components/Stars/rating'
import { Text, type TextProps } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

export type RatingCountLabelProps = {
  rating: number
  /** The count is shown whenever it is given, even when it is 0. */
  reviewsCount?: number
  hideCountAverage?: boolean
  /** The size of the stars beside the label. */
  size?: number
  testID?: string
  totalReviewsStyle?: TextProps['style']
}

const totalLabel = (total: number) => translateTemplate`Total of reviews: ${total}.`

/** Shows the average rating as a number, and the number of reviews. */
export function RatingCountLabel(props: RatingCountLabelProps) {
  const { rating, reviewsCount = -1, hideCountAverage, size = 20, testID } = props
  const fontStyle = size > 20 ? FontStyle.MEDIUM : FontStyle.SMALL
  return (
    <View
      testID={testID && `${testID}-count-container`}
      style={{ flexDirection: 'row', alignItems: 'center', marginLeft: Spacing.XS }}
    >
      {!hideCountAverage && (
        <Text
          textTestId={testID && `${testID}-count-average`}
          fontStyle={fontStyle}
          accessibilityLabel={spokenRating(rating)}
        >
          {`${ratingFigure(rating)} `}
        </Text>
      )}
      {reviewsCount >= 0 && (
        <Text
          textTestId={testID && `${testID}-count-total`}
          fontStyle={fontStyle}
          accessibilityLabel={totalLabel(reviewsCount)}
          style={props.totalReviewsStyle}
        >
          {`(${reviewsCount})`}
        </Text>
      )}
    </View>
  )
}

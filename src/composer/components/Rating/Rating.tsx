/*
 * Joins the stars and the count label in one row that can be pressed as a whole. `Rating` keeps
 * `style` and `onPress` for the row and hands the other props down, so both parts show the same
 * rating.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Touchable } from '../Touchable/Touchable'
import { RatingCountLabel, type RatingCountLabelProps } from './RatingCountLabel/RatingCountLabel'
import { RatingStars } from './RatingStars/RatingStars'

/**
 * `totalReviewsStyle` is left out because `Rating` sets it itself, from whether the row can be
 * pressed.
 */
type RatingProps = Omit<RatingCountLabelProps, 'totalReviewsStyle'> & {
  style?: StyleProp<ViewStyle>
  onPress?: () => void
}

/** Shows the stars and the number of reviews. A press may open the reviews. */
export function Rating({ style, onPress, ...rating }: RatingProps) {
  // A count of 0 disables the row, but a missing count does not: with `onPress` given, it stays
  // pressable.
  const isDisabled = rating.reviewsCount === 0 || !onPress
  const color = useColour(isDisabled ? Colours.MEDIUM_GREY : Colours.INTERACTIVE)
  return (
    <Touchable
      testID={rating.testID && `${rating.testID}-container`}
      delayOnPress={0}
      activeOpacity={1}
      hitSlop={{ top: 4, bottom: 4 }}
      disabled={isDisabled}
      onPress={onPress}
      style={[{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }, style]}
    >
      <RatingStars rating={rating.rating} size={rating.size} testID={rating.testID} />
      <RatingCountLabel {...rating} totalReviewsStyle={{ color }} />
    </Touchable>
  )
}

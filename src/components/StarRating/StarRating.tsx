/*
 * Combines the stars, the average and the review count in one touchable row. A single flag, worked
 * out from the count and the handler, decides whether the row is a button, how it is announced and
 * which colour the count has. The figure and its spoken label come from the same rating helpers,
 * so they agree with each other.
 */
import { StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { ratingFigure, spokenRating } from '../Stars/rating'
import { Stars } from '../Stars/Stars'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

type StarRatingProps = {
  rating: number
  starRatingTestID: string
  /** Shown whenever it is given, even if it is 0. */
  numberOfRatings?: number | null
  /**
   * Hides only the average figure. The stars and the number of reviews stay.
   */
  hideCountAverage?: boolean
  size?: number
  style?: StyleProp<ViewStyle>
  onPress?: (event: GestureResponderEvent) => void
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.XS },
  texts: { flexDirection: 'row', alignItems: 'center' },
})

/**
 * Spoken in place of the bare number in brackets, which would mean little when read aloud.
 */
const totalLabel = (total: number) => translateTemplate`Total of reviews: ${total}.`

/** Stars, their average as a figure and the number of reviews, which a press may lead to. */
export function StarRating({
  rating,
  starRatingTestID: id,
  numberOfRatings,
  hideCountAverage = false,
  size = 20,
  style,
  onPress,
}: StarRatingProps) {
  // Only a count of exactly 0 disables the press. If the count is null or left out, the row still
  // works as a button as long as there is a handler.
  const isDisabled = numberOfRatings === 0 || !onPress
  const totalColour = useColour(isDisabled ? Colours.MEDIUM_GREY : Colours.INTERACTIVE)
  // The texts grow with the stars: size 20 still gets the small font, 21 the medium one.
  const fontStyle = size > 20 ? FontStyle.MEDIUM : FontStyle.SMALL
  return (
    <Touchable
      touchableTestId={`${id}-container`}
      // Stars that are no button let presses through to the tile that they lie on, and are read as a part of it.
      accessible={!isDisabled}
      accessibilityRole={isDisabled ? 'text' : 'button'}
      activeOpacity={1}
      hitSlop={{ top: 4, bottom: 4 }}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <Stars testID={id} rating={rating} size={size} />
      <View testID={`${id}-count-container`} style={styles.texts}>
        {!hideCountAverage && (
          <Text
            textTestId={`${id}-count-average`}
            fontStyle={fontStyle}
            accessibilityLabel={spokenRating(rating)}
          >
            {`${ratingFigure(rating)} `}
          </Text>
        )}
        {typeof numberOfRatings === 'number' && numberOfRatings >= 0 && (
          <Text
            textTestId={`${id}-count-total`}
            fontStyle={fontStyle}
            accessibilityLabel={totalLabel(numberOfRatings)}
            style={{ color: totalColour }}
          >
            {`(${numberOfRatings})`}
          </Text>
        )}
      </View>
    </Touchable>
  )
}

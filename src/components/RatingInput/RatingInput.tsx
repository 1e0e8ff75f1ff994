/*
 * Renders a row of pressable stars and keeps the chosen rating in its own state. A press on a star
 * goes through the shared `press` function, which stores the number and hands it to `onChange`.
 * The new state flows back down as two flags per star, one for its colour and one for its chosen
 * state. No prop feeds a rating in, so a parent hears of changes but cannot set them.
 */
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { INPUT_HEIGHT, Spacing } from '@/theme/sizes'
import { Caption } from '../Form/Caption'
import { StarIcon } from '../icons/StarIcon'
import { chosen } from '../OptionButton/chosen'
import { Touchable } from '../Touchable/Touchable'

export type RatingInputProps = {
  count?: number
  size?: number
  onChange?: (rating: number) => void
  label?: string
  required?: boolean
  /** Any truthy value gives the caption its error colour. */
  error?: unknown
  testID?: string
}

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', flexWrap: 'wrap' },
  star: { paddingVertical: Spacing.XXS, paddingRight: Spacing.XS },
})

const starHint = (rating: number) => translateTemplate`Set rating to ${rating}`

type StarProps = {
  rating: number
  /**
   * True for each star up to the rating, whereas `isChosen` holds for one star at most. With a
   * rating of 3, stars 1 to 3 are filled and only star 3 is chosen.
   */
  isFilled: boolean
  isChosen: boolean
  size: number
  label: string
  onPress: (rating: number) => void
}

// Memoised by hand, so that a press re-renders only the stars that it changes.
const Star = memo(function Star({ rating, isFilled, isChosen, size, label, onPress }: StarProps) {
  // Without a label the template would start with a space, hence the trim: the third star is then
  // called "3".
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={`${label} ${rating}`.trim()}
      accessibilityHint={starHint(rating)}
      {...chosen(isChosen)}
      activeOpacity={0.7}
      onPress={() => onPress(rating)}
      style={styles.star}
    >
      <StarIcon
        svgTestID={`rating-input-star-${rating}`}
        size={size}
        filled
        color={isFilled ? Colours.MANGO : Colours.LIGHT_GREY}
      />
    </Touchable>
  )
})

/** Lets the shopper give a star rating. It starts empty, and a rating cannot be cleared again. */
export function RatingInput(props: RatingInputProps) {
  const { count = 5, size = INPUT_HEIGHT, label = '', onChange } = props
  // Zero means no rating yet. The stars count from 1, so none is filled or chosen.
  const [rating, setRating] = useState(0)
  // Pressing the star that is already chosen still calls `onChange`, with the same number.
  const press = (stars: number) => {
    setRating(stars)
    onChange?.(stars)
  }
  return (
    <View testID={props.testID}>
      {!!label && (
        <Caption
          label={label}
          required={props.required}
          hasError={Boolean(props.error)}
          captionTestId="rating-input-label"
        />
      )}
      <View style={styles.stars}>
        {Array.from({ length: count }, (_, i) => i + 1).map((stars) => (
          <Star
            key={stars}
            rating={stars}
            isFilled={stars <= rating}
            isChosen={stars === rating}
            size={size}
            label={label}
            onPress={press}
          />
        ))}
      </View>
    </View>
  )
}

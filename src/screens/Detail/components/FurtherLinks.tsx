/*
 * Renders two tappable rows, one that calls back for the reviews and one that opens the delivery
 * modal itself. The reviews row adapts its layout: `useBrokenWord` supplies a flag and a callback,
 * the callback reaches the title through `BrokenWordContext`, and the flag comes back as wrapping
 * styles. The delivery row also holds the countdown, which can render nothing without affecting
 * the row's link.
 */
import { StyleSheet, View } from 'react-native'
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon'
import { ToolTipIcon } from '@/components/icons/ToolTipIcon'
import { StarRating } from '@/components/StarRating/StarRating'
import { BrokenWordContext, useBrokenWord } from '@/components/Text/brokenWord'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { push } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { DeliveryCountdown } from './DeliveryCountdown'

/**
 * `minHeight` keeps a row at 44 or more but lets it grow with larger text. `wrapped` and
 * `wholeRow` belong together: the title claims the full width and refuses to shrink, and wrapping
 * then moves the stars and the chevron to the next line. With `wholeRow` alone they would be
 * pushed out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
    minHeight: 44,
    paddingVertical: Spacing.S,
    paddingHorizontal: SPACING_OUTSIDE,
  },
  wrapped: { flexWrap: 'wrap' },
  text: { flexShrink: 1 },
  wholeRow: { flexBasis: '100%', flexShrink: 0 },
  end: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
})

/**
 * An undefined rating hides the stars, whereas a rating of 0 still shows them. `isAvailable`
 * affects the countdown and not the delivery link.
 */
type FurtherLinksProps = { rating: number | undefined; isAvailable: boolean; onPressReviews(): void }

/** Links to the product's reviews and to its delivery information. */
export function FurtherLinks({ rating, isAvailable, onPressReviews }: FurtherLinksProps) {
  const colour = useColour(Colours.INTERACTIVE)
  // The flag switches on `wrapped` for the row and `wholeRow` for its title in the same render.
  // Both come last in their style arrays, so that `wholeRow` overrides the `flexShrink` of `text`.
  const [isBroken, onBreak] = useBrokenWord()
  // The context surrounds the reviews title alone, so the texts of the delivery row cannot trigger
  // the wrapped layout.
  return (
    <View>
      <Touchable
        touchableTestId="product-details-ratings-touchable"
        accessibilityRole="button"
        onPress={onPressReviews}
        style={[styles.row, isBroken && styles.wrapped]}
      >
        <BrokenWordContext value={onBreak}>
          <Text
            textTestId="product-details-ratings-touchable"
            fontStyle={FontStyle.HEADING_FOUR}
            accessibilityLabel={translateTemplate`Customer reviews for this product`}
            accessibilityHint={translateTemplate`Tap to go to customer reviews for this product`}
            style={[styles.text, isBroken && styles.wholeRow]}
          >
            {translateTemplate`Customer reviews`}
          </Text>
        </BrokenWordContext>
        <View style={styles.end}>
          {rating !== undefined && (
            <StarRating starRatingTestID="product-details-rating-link-rating" size={18} rating={rating} />
          )}
          <ChevronRightIcon size={22} color={colour} />
        </View>
      </Touchable>
      <Touchable
        touchableTestId="product-details-delivery-touchable"
        accessibilityRole="button"
        onPress={() => push(MainStackScreens.DELIVERY_INFORMATION_MODAL)}
        style={styles.row}
      >
        <View style={styles.text}>
          <Text
            textTestId="product-details-delivery-touchable-text"
            fontStyle={FontStyle.HEADING_FOUR}
            accessibilityLabel={translateTemplate`Product delivery information`}
            accessibilityHint={translateTemplate`Tap to navigate to delivery information`}
          >
            {translateTemplate`Delivery information`}
          </Text>
          <DeliveryCountdown isAvailable={isAvailable} />
        </View>
        <ToolTipIcon size={22} color={colour} />
      </Touchable>
    </View>
  )
}

/*
 * Draws one delivery option: its name and price in a row, then its description, a note for staff
 * and its times. The lines about time come from `deliveryTimes`, which gets the current time from
 * `useNow`, so they change with the clock. If a word of the name breaks, the row wraps and the
 * name takes a line of its own.
 */
import { StyleSheet, View } from 'react-native'
import { PriceLabel } from '@/components/PriceLabel/PriceLabel'
import { rowEnd } from '@/components/RowItem/rowEnd'
import { BrokenWordContext, useBrokenWord } from '@/components/Text/brokenWord'
import { Text } from '@/components/Text/Text'
import { useNow } from '@/hooks/useNow'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { present } from '@/utils/present'
import type { DeliveryOption } from './choice'
import { deliveryTimes } from './deliveryTimes'

/**
 * The price in `option` is not always the option's own. `DeliveryOptionsForm` replaces it with
 * that of the chosen day.
 */
type DeliveryOptionLabelProps = { option: DeliveryOption; isStaff: boolean }

/**
 * `wrapped` and `wholeRow` belong together: the name claims the full width, and wrapping lets the
 * price move to the next line.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.XS },
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: Spacing.S },
  wrapped: { flexWrap: 'wrap' },
  name: { flexShrink: 1 },
  wholeRow: { flexBasis: '100%', flexShrink: 0 },
  // This aligns the price with the name.
  price: { lineHeight: LineHeight.MEDIUM },
})

export function DeliveryOptionLabel({ option, isStaff }: DeliveryOptionLabelProps) {
  const promotion = useColour(Colours.PROMOTION)
  // The amount is text. '4.99' is shown as the number 4.99 and '0' as 0, while a missing price
  // leaves the label out, hence the check of the type and not of the value.
  const amount = option.price?.amount
  const now = useNow()
  // The name's `Text` gets `onBreak` through the context, and the layout follows `isNameBroken`.
  const [isNameBroken, onBreak] = useBrokenWord()
  // The description and time lines use their own text as key, so the lines within one of these
  // lists must differ.
  return (
    <View style={styles.column}>
      <View testID="delivery-option-item" style={[styles.row, isNameBroken && styles.wrapped]}>
        <BrokenWordContext value={onBreak}>
          <Text
            fontStyle={FontStyle.MEDIUM}
            textTestId="delivery-option-label"
            style={[styles.name, isNameBroken && styles.wholeRow]}
          >
            {option.label}
          </Text>
        </BrokenWordContext>
        {typeof amount === 'string' && (
          <PriceLabel
            size="small"
            textTestId="delivery-option-price-label"
            containerStyle={rowEnd}
            style={styles.price}
          >
            {Number(amount)}
          </PriceLabel>
        )}
      </View>
      {present(option.description).map((line) => (
        <Text key={line} fontStyle={FontStyle.SMALL} textTestId="delivery-option-description">
          {line}
        </Text>
      ))}
      {isStaff && option.freeForStaff && (
        <Text textTestId="delivery-option-staff-text" style={{ color: promotion }}>
          {translateTemplate`Free Delivery - Staff benefit`}
        </Text>
      )}
      {deliveryTimes(option, now).map((text) => (
        <Text key={text} fontStyle={FontStyle.SMALL} textTestId="delivery-option-cuttoff-label">
          {text}
        </Text>
      ))}
    </View>
  )
}

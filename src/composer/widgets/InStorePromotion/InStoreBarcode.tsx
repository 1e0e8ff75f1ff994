/*
 * Shows a promotion's barcode in a white box, with its digits or letters written out below it and
 * an optional heading above.
 */
import { StyleSheet, View } from 'react-native'
import { Barcode } from '@/components/Barcode/Barcode'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { TextWidget } from '../Text/TextWidget'

/**
 * Each part is left out when its value is missing or empty. The box itself is drawn even if both
 * are.
 */
type InStoreBarcodeProps = { title?: string; barcode?: string }

/**
 * The text colour is fixed together with the background. A colour that followed dark mode could
 * become unreadable on the box, which stays white.
 */
const styles = StyleSheet.create({
  // The background stays light in dark mode, because tills cannot scan a barcode on a dark background.
  column: {
    marginHorizontal: SPACING_OUTSIDE,
    marginBottom: SPACING_OUTSIDE,
    padding: SPACING_GUTTER,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.WHITE,
  },
  symbol: { alignItems: 'center', gap: Spacing.S, marginVertical: Spacing.L },
  text: { color: Colours.BODY },
})

/**
 * For the title 'Tea' the English heading is 'Tea in store'. It is called only when there is a
 * title, so the sentence never lacks its first part.
 */
const heading = (title: string) => translateTemplate`${title} in store`

/** A promotion's code for the till. */
export const InStoreBarcode = ({ title, barcode }: InStoreBarcodeProps) => (
  <View style={styles.column}>
    {!!title && (
      <TextWidget
        accessibilityRole="header"
        properties={{ text: heading(title), size: 'h3', align: 'center' }}
        style={styles.text}
      />
    )}
    {!!barcode && (
      <View style={styles.symbol}>
        <Barcode value={barcode} />
        <TextWidget properties={{ text: barcode }} style={styles.text} />
      </View>
    )}
  </View>
)

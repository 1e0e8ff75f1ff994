import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { priceOf, selectedIn, type BundleItem } from './bundle'

type ButtonLabelProps = {
  /** The SKU ids that are chosen. */
  bundle: string[]
  items: BundleItem[]
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', flexShrink: 1 },
  total: { fontWeight: FontWeight.MEDIUM },
})

const inBrackets = (total: number) => ` (${formatAsPrice(total)})`

/** What the button does, and what all that is chosen costs together. */
export function ButtonLabel({ bundle, items }: ButtonLabelProps) {
  const total = selectedIn(items, bundle).reduce((sum, item) => sum + priceOf(item), 0)
  return (
    <View style={styles.label}>
      <Text fontStyle={FontStyle.BUTTON} display="light">
        {bundle.length ? translateTemplate`Add to basket` : translateTemplate`Please select a product`}
      </Text>
      {/* The total is hidden if any price is invalid. */}
      {total > 0 && (
        <Text fontStyle={FontStyle.BUTTON} display="light" style={styles.total}>
          {inBrackets(total)}
        </Text>
      )}
    </View>
  )
}

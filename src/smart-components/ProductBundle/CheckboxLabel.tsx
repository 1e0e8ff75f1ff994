/*
 * Builds the text beside a bundle checkbox: the title, a note if the product is out of stock, and
 * the price below them. The price is marked when the product is the one whose bundle is shown.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { formatAsPrice } from '@/regional/price'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { priceOf, type BundleItem } from './bundle'

type CheckboxLabelProps = {
  /** The SKU id of the product whose bundle it is. */
  bundleId?: string | null
  product: BundleItem
  /** Draws a divider below the item. */
  hasLine: boolean
}

const styles = StyleSheet.create({
  label: { flex: 1, gap: Spacing.XS },
  line: {
    paddingBottom: Spacing.S,
    marginBottom: Spacing.S,
    borderBottomWidth: 1,
    borderBottomColor: Colours.LIGHT_GREY,
  },
  title: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.XS },
})

/**
 * A function and not a constant, so the translation is looked up on each render instead of once
 * when the module loads.
 */
const unavailable = () => `(${translateTemplate`Out of stock`})`
const ownPrice = (price: string) => translateTemplate`${price} (this product)`

export function CheckboxLabel({ bundleId, product, hasLine }: CheckboxLabelProps) {
  const price = formatAsPrice(priceOf(product))
  // `bundleId` is tested before the comparison because both ids can be missing, and two missing
  // ids could count as equal and mark the wrong product as this one.
  return (
    <View style={[styles.label, hasLine && styles.line]}>
      <View style={styles.title}>
        <Text fontStyle={FontStyle.SMALL} textTestId="product-bundle-checkbox-label">
          {product.title}
        </Text>
        {!product.available && (
          <Text fontStyle={FontStyle.SMALL} textTestId="product-bundle-unavailable-text">
            {unavailable()}
          </Text>
        )}
      </View>
      <Text>{bundleId && product.skuid === bundleId ? ownPrice(price) : price}</Text>
    </View>
  )
}

/*
 * Renders a checkbox for each product of a bundle. The parent owns the selection: the ticks are
 * derived from `bundle`, and a press only reports a SKU id through `onChange`.
 */
import { StyleSheet, View } from 'react-native'
import { FormCheckBox } from '@/components/Form/FormCheckBox'
import { FollowsControl } from '@/components/Touchable/followsControl'
import type { BundleItem } from './bundle'
import { CheckboxLabel } from './CheckboxLabel'

type BundleItemsProps = {
  /** The SKU id of the product whose bundle it is. */
  bundleId?: string | null
  /** The SKU ids that are chosen. */
  bundle: string[]
  items: BundleItem[]
  /**
   * Gets the same argument for ticking and unticking, so the receiver has to compare the id with
   * its own selection to know which one happened.
   */
  onChange(skuId: string): void
}

const styles = StyleSheet.create({ row: { marginRight: 0 } })

export const BundleItems = ({ bundleId, bundle, items, onChange }: BundleItemsProps) => (
  <View testID="product-bundle-checkbox-list">
    <FollowsControl value>
      {items.map((product, i) => {
        // A missing SKU id becomes an empty string, which disables the checkbox below even if the
        // product is available.
        const skuId = product.skuid ?? ''
        return (
          <View key={i} testID="product-bundle-checkbox-list-item">
            <FormCheckBox
              formCheckBoxContainerTestId="product-bundle-checkbox"
              style={styles.row}
              value={bundle.includes(skuId)}
              disabled={!skuId || !product.available}
              onChange={() => onChange(skuId)}
              label={<CheckboxLabel bundleId={bundleId} product={product} hasLine={i < items.length - 1} />}
            />
          </View>
        )
      })}
    </FollowsControl>
  </View>
)

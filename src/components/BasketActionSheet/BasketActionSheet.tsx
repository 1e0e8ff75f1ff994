/*
 * Lays out a price, a quantity chooser and the caller's action button in a sheet. The caller owns
 * the quantity: a press goes through a local handler that checks the limit and then reports the
 * wanted number through `updateQuantity`. The `quantity` passed to the chooser changes only when
 * the caller hands in a new one. The compact form moves the action into the price's row and leaves
 * out the previous price.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { getMaxQty } from '@/utils/buildConfiguration'
import { NumberChooser } from '../NumberChooser/NumberChooser'
import { PriceLabel } from '../PriceLabel/PriceLabel'
import { SheetContainer } from '../SheetContainer/SheetContainer'

/** The children are the action button. */
export type BasketActionSheetProps = PropsWithChildren<{
  /**
   * Passed on as the previous price, except in the compact form.
   */
  listPrice?: number | null
  finalPrice?: number | null
  boxShadow?: boolean
  /**
   * Missing or 0 hides the chooser.
   */
  quantity?: number
  /** Without it the quantity cannot be changed. */
  updateQuantity?: (quantity: number) => void
  /** Puts the action beside the quantity. */
  isCompact?: boolean
  /**
   * False hides the chooser but leaves the price and the action, so the caller has to adapt the
   * action itself.
   */
  isProductAvailable?: boolean
}>

/**
 * If the row is too narrow, the actions wrap onto a line of their own. Their automatic left margin
 * keeps them at the right there, where `space-between` would put a single item at the start.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
  },
  actions: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', gap: Spacing.S },
  below: { marginTop: Spacing.M },
})

const countLabel = (quantity: number) =>
  quantity === 1 ? translateTemplate`${quantity} product` : translateTemplate`${quantity} products`

/** Shows a product's price, a quantity chooser and an action button. */
export function BasketActionSheet(props: BasketActionSheetProps) {
  const { quantity = 0, updateQuantity, isCompact, isProductAvailable = true, children } = props
  // Has to be a real boolean. With a quantity of 0, the bare `&&` chain would yield that 0, and
  // React Native would be asked to render a number outside a text component.
  const isQuantityShown = Boolean(updateQuantity && quantity && isProductAvailable)
  const increase = () => {
    // At the highest quantity or above it, nothing is reported.
    if (quantity < getMaxQty()) updateQuantity?.(quantity + 1)
  }
  // The website allows more than the app's highest quantity, and such a number can be lowered here too.
  const decrease = () => {
    // The lowest number reported is 1: a quantity of 2 gives 1, and at 1 a press has no effect.
    // The sheet therefore never asks for a quantity of 0.
    if (quantity > 1) updateQuantity?.(quantity - 1)
  }
  // Of the two props that hide the price from screen readers, `accessibilityElementsHidden` works
  // on iOS and `importantForAccessibility` on Android, so both are needed.
  return (
    <SheetContainer boxShadow={props.boxShadow}>
      <View testID="basket-action-sheet-container" style={styles.row}>
        <View testID="basket-action-sheet-price-label">
          <PriceLabel
            size="large"
            direction="vertical"
            wasPrice={isCompact ? undefined : props.listPrice}
            accessibilityElementsHidden
            importantForAccessibility="no-hide-descendants"
            textTestId="basket-action-sheet-price-label-text"
          >
            {props.finalPrice}
          </PriceLabel>
        </View>
        <View style={styles.actions}>
          {isQuantityShown && (
            <NumberChooser
              value={quantity}
              onIncrease={increase}
              onDecrease={decrease}
              containerTestId="basket-action-sheet-quantity-chooser-container"
              valueAccessibilityLabel={countLabel(quantity)}
              valueAccessibilityHint={translateTemplate`Total number of products to be added into basket`}
            />
          )}
          {isCompact && children}
        </View>
      </View>
      {!isCompact && <View style={styles.below}>{children}</View>}
    </SheetContainer>
  )
}

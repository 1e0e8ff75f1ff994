/*
 * Joins a quantity chooser and the add button around one shared quantity. The state comes from
 * `useAddToBasketSheet`, which the parent calls: the chooser changes the quantity through
 * `updateQuantity`, and the button receives it, along with the running request, through the spread
 * props.
 */
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { BasketActionSheet } from '@/components/BasketActionSheet/BasketActionSheet'
import { isAvailable } from '@/products/products'
import { normalizeSize } from '@/theme/normalizeSize'
import { AddToBasketButton, type AddToBasketButtonProps } from '../AddToBasketButton/AddToBasketButton'
import type { useAddToBasketSheet } from './useAddToBasketSheet'

/**
 * Using the hook's return type lets a screen spread the hook's result straight into the sheet.
 */
export type AddToBasketSheetProps = Pick<
  AddToBasketButtonProps,
  'product' | 'subscription' | 'isCompact' | 'disabled' | 'onComplete'
> &
  ReturnType<typeof useAddToBasketSheet> & { boxShadow?: boolean }

/** The quantity chooser and add button at the bottom of a product's screens. */
export function AddToBasketSheet({ product, boxShadow, updateQuantity, ...button }: AddToBasketSheetProps) {
  // Even with this switched on, the button offers the notification only if the product's
  // availability allows it.
  const isNotifyEnabled = useFeatureEnabled(DecisionKeys.NOTIFY_ME_WHEN_AVAILABLE_ENABLED)
  const isProductAvailable = isAvailable(product?.availability)
  // A missing price and a price of 0 are both passed on as `NaN`.
  return (
    <BasketActionSheet
      boxShadow={boxShadow}
      isCompact={button.isCompact}
      isProductAvailable={isProductAvailable}
      finalPrice={product?.finalPrice || NaN}
      listPrice={product?.listPrice || NaN}
      quantity={button.quantity}
      updateQuantity={updateQuantity}
    >
      <AddToBasketButton
        {...button}
        type="primary"
        product={product}
        isNotifyEnabled={isNotifyEnabled}
        // For an unavailable product the button must be wide enough for "Out of stock - Notify me".
        style={{ minWidth: normalizeSize(isProductAvailable ? 108 : 224), flexGrow: 0, flexShrink: 1 }}
      />
    </BasketActionSheet>
  )
}

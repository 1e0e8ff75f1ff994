import { useState } from 'react'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { BasketActionSheet } from '@/components/BasketActionSheet/BasketActionSheet'
import { isAvailable } from '@/products/products'
import { normalizeSize } from '@/theme/normalizeSize'
import { AddToBasketButton, type AddToBasketButtonProps } from '../AddToBasketButton/AddToBasketButton'

export type AddToBasketSheetProps = Pick<
  AddToBasketButtonProps,
  'product' | 'subscription' | 'isCompact' | 'disabled' | 'onComplete'
> & { boxShadow?: boolean }

/** The quantity chooser and add button at the bottom of a product's screens. */
export function AddToBasketSheet({ product, boxShadow, ...button }: AddToBasketSheetProps) {
  const skuId = product?.id
  const [choice, setChoice] = useState({ skuId, quantity: 1 })
  const isNotifyEnabled = useFeatureEnabled(DecisionKeys.NOTIFY_ME_WHEN_AVAILABLE_ENABLED)
  // The quantity resets to 1 for another product or variant.
  if (choice.skuId !== skuId) setChoice({ skuId, quantity: 1 })
  const isProductAvailable = isAvailable(product?.availability)
  return (
    <BasketActionSheet
      boxShadow={boxShadow}
      isCompact={button.isCompact}
      isProductAvailable={isProductAvailable}
      finalPrice={product?.finalPrice || NaN}
      listPrice={product?.listPrice || NaN}
      quantity={choice.quantity}
      updateQuantity={(quantity) => setChoice({ skuId, quantity })}
    >
      <AddToBasketButton
        {...button}
        type="primary"
        product={product}
        quantity={choice.quantity}
        isNotifyEnabled={isNotifyEnabled}
        // For an unavailable product the button must be wide enough for "Out of stock - Notify me".
        style={{ minWidth: normalizeSize(isProductAvailable ? 108 : 224), flexGrow: 0, flexShrink: 1 }}
      />
    </BasketActionSheet>
  )
}

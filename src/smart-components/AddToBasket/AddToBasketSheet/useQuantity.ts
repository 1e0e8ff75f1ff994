import { useState } from 'react'

/**
 * Holds how many of a product are to be added. It belongs to the screen, because the sheet moves when a phone is rotated
 * and would forget the number. The quantity resets to 1 for another product or variant.
 */
export function useQuantity(skuId: string | null | undefined) {
  const [choice, setChoice] = useState({ skuId, quantity: 1 })
  if (choice.skuId !== skuId) setChoice({ skuId, quantity: 1 })
  return { quantity: choice.quantity, updateQuantity: (quantity: number) => setChoice({ skuId, quantity }) }
}

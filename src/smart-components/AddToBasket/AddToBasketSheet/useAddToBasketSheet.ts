import { useState } from 'react'
import { useAddToBasket } from '@/basket/useAddToBasket'

/**
 * Holds how many of a product are to be added, and whether that is under way. It belongs to the screen, because the
 * sheet moves when a phone is rotated and would forget both. The quantity resets to 1 for another product or variant.
 */
export function useAddToBasketSheet(skuId: string | null | undefined) {
  const adding = useAddToBasket()
  const [choice, setChoice] = useState({ skuId, quantity: 1 })
  if (choice.skuId !== skuId) setChoice({ skuId, quantity: 1 })
  const updateQuantity = (quantity: number) => setChoice({ skuId, quantity })
  return { adding, quantity: choice.quantity, updateQuantity }
}

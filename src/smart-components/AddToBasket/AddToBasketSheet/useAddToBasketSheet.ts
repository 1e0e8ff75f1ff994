import { useState } from 'react'
import { useAddToBasket } from '@/basket/useAddToBasket'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'

/**
 * Holds how many of a product are to be added, and whether that is under way. It belongs to the screen, because the
 * sheet moves when a phone is rotated and would forget both. The quantity resets to 1 for another product or variant.
 */
export function useAddToBasketSheet(skuId: string | null | undefined) {
  const { addToBasket, addToBasketStatus } = useAddToBasket()
  // The status belongs to the variant that was added. Another one may be shown by the time of the response.
  const [addedSkuId, setAddedSkuId] = useState<typeof skuId>()
  const adding: ReturnType<typeof useAddToBasket> = {
    addToBasket(items) {
      setAddedSkuId(skuId)
      return addToBasket(items)
    },
    addToBasketStatus: addedSkuId === skuId ? addToBasketStatus : AsyncStatus.IDLE,
  }
  const [choice, setChoice] = useState({ skuId, quantity: 1 })
  if (choice.skuId !== skuId) setChoice({ skuId, quantity: 1 })
  const updateQuantity = (quantity: number) => setChoice({ skuId, quantity })
  return { adding, quantity: choice.quantity, updateQuantity }
}

/*
 * Gives its children the wish list and the two functions that change it. Both pass `change` a
 * function of the current list, which answers with a new array, or with undefined when there is
 * nothing to change.
 */
import type { PropsWithChildren } from 'react'
import { useStoredTexts } from '@/hooks/useStoredTexts'
import { actionFeedback } from '@/platform/haptics'
import { getWishList, saveToWishList, WishListContext } from './wishListState'

export function WishListProvider({ children }: PropsWithChildren) {
  const [wishList, change] = useStoredTexts(getWishList, saveToWishList)

  const addToWishList = (skuId: string) =>
    change((list) => {
      if (list.includes(skuId)) return undefined
      // This comes after the check, so a duplicate gives no feedback.
      actionFeedback()
      return [...list, skuId]
    })
  const removeFromWishList = (skuId: string) =>
    change((list) => {
      if (!list.includes(skuId)) return undefined
      actionFeedback()
      return list.filter((id) => id !== skuId)
    })

  return <WishListContext value={{ wishList, addToWishList, removeFromWishList }}>{children}</WishListContext>
}

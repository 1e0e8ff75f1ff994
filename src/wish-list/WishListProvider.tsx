import type { PropsWithChildren } from 'react'
import { useStoredTexts } from '@/hooks/useStoredTexts'
import { dropSecondClick } from '@/platform/doubleClick'
import { actionFeedback } from '@/platform/haptics'
import { getWishList, saveToWishList, WishListContext } from './wishListState'

export function WishListProvider({ children }: PropsWithChildren) {
  const [wishList, change] = useStoredTexts(getWishList, saveToWishList)

  const addToWishList = (skuId: string) =>
    change((list) => {
      if (list.includes(skuId)) return undefined
      actionFeedback()
      return [...list, skuId]
    })
  const removeFromWishList = (skuId: string) =>
    change((list) => {
      if (!list.includes(skuId)) return undefined
      actionFeedback()
      // In the list of favourites the next product moves into the removed one's place, right under the pointer.
      dropSecondClick(500)
      return list.filter((id) => id !== skuId)
    })

  return <WishListContext value={{ wishList, addToWishList, removeFromWishList }}>{children}</WishListContext>
}

import { createContext, use } from 'react'
import { get, save } from '@/platform/asyncStore'
import { asyncNoop } from '@/utils/noop'

export type WishList = {
  /** Sku ids in the order in which they were added. */
  wishList: string[]
  /** Both resolve true when the changed list was stored, and false when storing failed or nothing changed. */
  addToWishList(skuId: string): Promise<boolean>
  removeFromWishList(skuId: string): Promise<boolean>
}

export const defaultContext: WishList = {
  wishList: [],
  addToWishList: asyncNoop(true),
  removeFromWishList: asyncNoop(true),
}
export const WishListContext = createContext(defaultContext)
export const useWishList = (): WishList => use(WishListContext)

export const WISH_LIST_ID_KEY = 'wish-list'

/** Rejects when the storage fails. */
export const getWishList = (): Promise<string | null> => get(WISH_LIST_ID_KEY)

export const saveToWishList = (text: string): Promise<boolean> =>
  save(WISH_LIST_ID_KEY, text).then(
    () => true,
    () => false,
  )

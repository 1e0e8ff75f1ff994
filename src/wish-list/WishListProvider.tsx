import { useRef, useState, type PropsWithChildren } from 'react'
import { dropSecondClick } from '@/platform/doubleClick'
import { actionFeedback } from '@/platform/haptics'
import { parseTexts } from '@/utils/storedTexts'
import { useOnMount } from '@/utils/useOnMount'
import { getWishList, saveToWishList, WishListContext } from './wishListState'

export function WishListProvider({ children }: PropsWithChildren) {
  const [wishList, setWishList] = useState<string[]>([])
  /** The same list, which the next of two quick presses sees at once. */
  const latest = useRef<string[]>([])
  const reading = useRef<Promise<void>>(undefined)

  const publish = (list: string[]) => {
    latest.current = list
    setWishList(list)
  }
  const read = () => {
    reading.current = reading.current ?? getWishList().then((stored) => publish(parseTexts(stored)))
    return reading.current
  }
  useOnMount(() => void read())

  /** Changes wait for the stored list: they would overwrite it. */
  const change = async (isListed: boolean, skuId: string) => {
    await read()
    if (latest.current.includes(skuId) === isListed) return false
    publish(isListed ? [...latest.current, skuId] : latest.current.filter((id) => id !== skuId))
    actionFeedback()
    // In the list of favourites the next product takes the place of one that has gone, right under the pointer.
    if (!isListed) dropSecondClick(500)
    return saveToWishList(JSON.stringify(latest.current))
  }
  const addToWishList = (skuId: string) => change(true, skuId)
  const removeFromWishList = (skuId: string) => change(false, skuId)

  return <WishListContext value={{ wishList, addToWishList, removeFromWishList }}>{children}</WishListContext>
}

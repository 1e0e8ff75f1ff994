/*
 * Tests the provider together with the storage module. Each test stores a text first, then mounts
 * the hook, changes the list through the context and compares both the shown list and the stored
 * text.
 */
import { act, renderHook } from '@testing-library/react-native'
import * as asyncStore from '@/platform/asyncStore'
import { useWishList, WISH_LIST_ID_KEY } from './wishListState'
import { WishListProvider } from './WishListProvider'

/**
 * The text is saved before the provider mounts, as otherwise the provider could read an empty
 * storage.
 */
const open = async (stored: string) => {
  await asyncStore.save(WISH_LIST_ID_KEY, stored)
  return renderHook(useWishList, { wrapper: WishListProvider }).result
}
const stored = async () => JSON.parse((await asyncStore.get(WISH_LIST_ID_KEY)) ?? 'null') as unknown

it('keeps the stored list when changes come before it is read, in quick succession', async () => {
  const wishList = await open('["a","b"]')
  const { addToWishList, removeFromWishList } = wishList.current
  // All five calls use the functions of the first render, so each change must build on the one
  // before: a,b then a,b,c then b,c then b,c,d. The last two change nothing and give false.
  const results = await act(() =>
    Promise.all([
      addToWishList('c'),
      removeFromWishList('a'),
      addToWishList('d'),
      addToWishList('c'),
      removeFromWishList('z'),
    ]),
  )
  expect(results).toEqual([true, true, true, false, false])
  expect(wishList.current.wishList).toEqual(['b', 'c', 'd'])
  expect(await stored()).toEqual(['b', 'c', 'd'])
})

it.each(['{"a":1}', '["a"', '""'])('starts a new wish list when the stored one is %s', async (text) => {
  const wishList = await open(text)
  await act(() => wishList.current.addToWishList('b'))
  expect(await stored()).toEqual(['b'])
})

it('leaves favourites alone that cannot be read, and reads them again at the next change', async () => {
  // The mock also affects `stored`, so it is restored before the storage is checked.
  const reading = jest.spyOn(asyncStore, 'get').mockRejectedValue(new Error('Locked'))
  const wishList = await open('["a"]')
  expect(await act(() => wishList.current.addToWishList('b'))).toBe(false)
  reading.mockRestore()
  expect(await stored()).toEqual(['a'])
  expect(await act(() => wishList.current.addToWishList('b'))).toBe(true)
  expect(await stored()).toEqual(['a', 'b'])
})

it('says that a change was not stored, and stores it with the next one', async () => {
  const wishList = await open('[]')
  // The mock is set after `open`, whose own save would otherwise use up the single rejection.
  jest.spyOn(asyncStore, 'save').mockRejectedValueOnce(new Error('Full'))
  expect(await act(() => wishList.current.addToWishList('a'))).toBe(false)
  expect(wishList.current.wishList).toEqual(['a'])
  expect(await act(() => wishList.current.addToWishList('b'))).toBe(true)
  expect(await stored()).toEqual(['a', 'b'])
})

import { useEffect, useState, useSyncExternalStore } from 'react'
import type { SearchInput } from '@/backend/generated'
import { createProductList } from './productList'

/** A list of products for as long as the component lives. Later changes of the input go through the list itself. */
export function useProductList(input: SearchInput) {
  const [list] = useState(() => createProductList(input))
  useEffect(() => void list.load(), [list])
  return { list, ...useSyncExternalStore(list.subscribe, list.getState) }
}

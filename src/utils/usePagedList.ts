import { useEffect, useState, useSyncExternalStore } from 'react'
import type { PagedList } from './pagedList'

/** A list for as long as the component lives. Later choices go through the list itself. */
export function usePagedList<Choice, Result, Item>(make: () => PagedList<Choice, Result, Item>) {
  const [list] = useState(make)
  useEffect(() => void list.load(), [list])
  return { list, ...useSyncExternalStore(list.subscribe, list.getState) }
}

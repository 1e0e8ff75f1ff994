import { useEffect, useState, useSyncExternalStore } from 'react'
import { isOutdated, useFreshnessCheck } from './freshness'
import type { PagedList } from './pagedList'

/** Creates a paged list once per component. Make later changes of the choice through the list itself. */
export function usePagedList<Choice, Result, Item>(make: () => PagedList<Choice, Result, Item>) {
  const [list] = useState(make)
  useEffect(() => void list.load(), [list])
  useFreshnessCheck(() => {
    if (isOutdated(list.getReadAt())) void list.renew()
  })
  return { list, ...useSyncExternalStore(list.subscribe, list.getState) }
}

import { useEffect, useState, useSyncExternalStore } from 'react'
import { useFreshnessCheck, useIsOutdated } from './freshness'
import type { Listed, PagedList } from './pagedList'

/** Creates a paged list once per component. Make later changes of the choice through the list itself. */
export function usePagedList<Choice, Result extends object, Item extends Listed>(
  make: () => PagedList<Choice, Result, Item>,
) {
  const [list] = useState(make)
  useEffect(() => void list.load(), [list])
  const state = useSyncExternalStore(list.subscribe, list.getState)
  const isOld = useIsOutdated(state.result)
  useFreshnessCheck(() => {
    if (state.hasFailed || isOld()) void list.renew()
    else if (state.nextPage === 'failed') void list.loadMore()
  })
  return { list, ...state }
}

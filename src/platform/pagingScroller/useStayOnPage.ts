import { useEffect, useEffectEvent, type RefObject } from 'react'
import type { PagingScrollerHandle } from './types'

/**
 * Scrolls to the page again when its width has changed. Phones keep the offset when they are rotated, and would stay
 * between two pages.
 */
export function useStayOnPage(
  scroller: RefObject<PagingScrollerHandle | null>,
  pageWidth: number,
  getOffset: () => number,
): void {
  const show = useEffectEvent(() => {
    const offset = getOffset()
    // The first page begins at 0 whatever its width.
    if (offset > 0) scroller.current?.scrollTo(offset, false)
  })
  useEffect(() => show(), [pageWidth])
}

import { useWindowSize } from '@/platform/size'
import { columnWidth } from './sizes'

/** Of one of so many items in view at once; none for items of their own width. */
export function useItemWidth(itemsToShow: number | undefined): number | undefined {
  // The compiler does not see that the width of a column depends on the window, which may be turned or resized.
  'use no memo'
  useWindowSize()
  return itemsToShow ? columnWidth(itemsToShow) : undefined
}

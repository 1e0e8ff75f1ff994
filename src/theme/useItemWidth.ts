import { usePageWidth } from '@/platform/size'
import { columnWidth } from './sizes'

/** Returns the width of one item when `itemsToShow` are in view, or undefined if items keep their own width. */
export function useItemWidth(itemsToShow: number | undefined): number | undefined {
  const width = usePageWidth()
  return itemsToShow ? columnWidth(itemsToShow, width) : undefined
}

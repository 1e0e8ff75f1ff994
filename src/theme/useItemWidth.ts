import { usePageWidth } from '@/platform/size'
import { columnWidth } from './sizes'

/** Of one of so many items in view at once; none for items of their own width. */
export function useItemWidth(itemsToShow: number | undefined): number | undefined {
  const width = usePageWidth()
  return itemsToShow ? columnWidth(itemsToShow, width) : undefined
}

import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { createContext, use } from 'react'
import type { Edge } from 'react-native-safe-area-context'

/** Whether the screen is already clear of the status bar, because it has a header or is on a sheet. */
export const ClearTopContext = createContext(false)
/** Whether the screen is on an iPhone's sheet. */
export const SheetContext = createContext(false)

/**
 * Returns the edges at which a screen needs its own safe-area padding. A header and the tab bar already pad their
 * edges, and the library's safe area would add the same space again.
 */
export function useOpenEdges(): Edge[] {
  const isTopClear = use(ClearTopContext)
  const isAboveTabs = use(BottomTabBarHeightContext) !== undefined
  const edges: Edge[] = ['left', 'right']
  if (!isTopClear) edges.push('top')
  if (!isAboveTabs) edges.push('bottom')
  return edges
}

import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { createContext, use } from 'react'
import type { Edge } from 'react-native-safe-area-context'

/** Whether the phone's bar at the top is out of the screen's way: a header lies between, or the screen is on a sheet. */
export const ClearTopContext = createContext(false)
/** Whether the screen is on an iPhone's sheet. */
export const SheetContext = createContext(false)

/**
 * The edges at which a screen has to keep clear of the phone's own bars itself. Beneath a header and above the tabs, these
 * do so already, and the library's safe area would leave the same room free once more.
 */
export function useOpenEdges(): Edge[] {
  const isTopClear = use(ClearTopContext)
  const isAboveTabs = use(BottomTabBarHeightContext) !== undefined
  const edges: Edge[] = ['left', 'right']
  if (!isTopClear) edges.push('top')
  if (!isAboveTabs) edges.push('bottom')
  return edges
}

import { createContext, createRef, type RefObject } from 'react'
import type { HostInstance, ScrollView, View } from 'react-native'
import { syncNoop } from '@/utils/noop'

/** Which point of the waypoint comes to the top of the view. */
export type ScrollPositionTarget = 'top' | 'middle' | 'end'
export type Waypoint = { view: View; scrollPositionTarget: ScrollPositionTarget }
export type ScrollToWaypoint = (id: string) => void

export const ScrollViewContext = createContext({
  scrollViewRef: undefined as RefObject<ScrollView | null> | undefined,
  registerWaypoint: syncNoop() as (id: string, waypoint: Waypoint) => void,
  scrollToWaypoint: syncNoop() as ScrollToWaypoint,
})

export const getTargetYPosition = (y: number, height: number, target: ScrollPositionTarget): number =>
  y + { top: 0, middle: height / 2, end: height }[target]

// The types leave it out.
type Scroller = ScrollView & { getInnerViewRef(): HostInstance | null }

/** Those of one scroll view. Nothing is drawn anew when they come. */
export function createWaypoints() {
  const waypoints = new Map<string, Waypoint>()
  const scrollViewRef = createRef<ScrollView>()

  return {
    scrollViewRef,
    register: (id: string, waypoint: Waypoint) => void waypoints.set(id, waypoint),
    /** A turn later, so that what is being drawn is in its place. */
    scrollTo: (id: string) => {
      setTimeout(() => {
        const waypoint = waypoints.get(id)
        const scrollView = scrollViewRef.current
        const content = (scrollView as Scroller | null)?.getInnerViewRef()
        if (!waypoint || !content) return
        const { view, scrollPositionTarget } = waypoint
        // Measured only now: what stands above it may have grown since.
        view.measureLayout(content, (_x, y, _width, height) =>
          scrollView?.scrollTo({ y: getTargetYPosition(y, height, scrollPositionTarget), animated: true }),
        )
      })
    },
  }
}

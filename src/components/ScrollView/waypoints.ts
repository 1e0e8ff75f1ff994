import { createContext, createRef, type RefObject } from 'react'
import type { ScrollViewInstance, ViewInstance } from 'react-native'
import { syncNoop } from '@/utils/noop'

/** Which point of the waypoint comes to the top of the view. */
export type ScrollPositionTarget = 'top' | 'middle' | 'end'
export type Waypoint = { view: ViewInstance; scrollPositionTarget: ScrollPositionTarget }
/** Scrolls to the first of these waypoints that there is. */
export type ScrollToWaypoint = (...ids: string[]) => void

export const ScrollViewContext = createContext({
  scrollViewRef: undefined as RefObject<ScrollViewInstance | null> | undefined,
  registerWaypoint: syncNoop() as (id: string, waypoint: Waypoint) => void,
  scrollToWaypoint: syncNoop() as ScrollToWaypoint,
})

export const getTargetYPosition = (y: number, height: number, target: ScrollPositionTarget): number =>
  y + { top: 0, middle: height / 2, end: height }[target]

/** Creates the registry of one scroll view's waypoints. Registering a waypoint causes no re-render. */
export function createWaypoints() {
  const waypoints = new Map<string, Waypoint>()
  const scrollViewRef = createRef<ScrollViewInstance>()

  return {
    scrollViewRef,
    register: (id: string, waypoint: Waypoint) => void waypoints.set(id, waypoint),
    /** Scrolls on the next tick, so that content that is being rendered is in place. */
    scrollTo: (...ids: string[]) => {
      setTimeout(() => {
        const waypoint = ids.map((id) => waypoints.get(id)).find(Boolean)
        const scrollView = scrollViewRef.current
        const content = scrollView?.getInnerViewRef()
        if (!waypoint || !content) return
        const { view, scrollPositionTarget } = waypoint
        // The position is measured only now, because the content above may have grown.
        view.measureLayout(content, (_x, y, _width, height) =>
          scrollView?.scrollTo({ y: getTargetYPosition(y, height, scrollPositionTarget), animated: true }),
        )
      })
    },
  }
}

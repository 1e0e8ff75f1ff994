/*
 * Wraps a section in a view and hands that view to the enclosing `ScrollView` through the context,
 * under the section's id. No position is kept here, because the view is measured when a scroll is
 * asked for.
 */
import { use, useEffect, useRef, type ReactNode } from 'react'
import { View, type StyleProp, type ViewInstance, type ViewStyle } from 'react-native'
import { useOnMount } from '@/utils/useOnMount'
import { ScrollViewContext, type ScrollPositionTarget, type ScrollToWaypoint } from './waypoints'

type ScrollWaypointProps = {
  id: string
  scrollPositionTarget?: ScrollPositionTarget
  /** Scrolls the section into view when it mounts. */
  followOnMount?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode | ((scrollToWaypoint: ScrollToWaypoint) => ReactNode)
}

/** A section of a `ScrollView` that can be scrolled to by its id. */
export function ScrollWaypoint(props: ScrollWaypointProps) {
  const { id, scrollPositionTarget = 'top', followOnMount = false, children } = props
  const { registerWaypoint, scrollToWaypoint } = use(ScrollViewContext)
  const view = useRef<ViewInstance>(null)

  useEffect(() => {
    // The ref is set before effects run. Registering an id again replaces its entry, so this
    // effect may run repeatedly.
    if (view.current) registerWaypoint(id, { view: view.current, scrollPositionTarget })
  }, [registerWaypoint, id, scrollPositionTarget])
  useOnMount(() => {
    // The id is looked up on the next tick, by which time the effect above has registered it.
    if (followOnMount) scrollToWaypoint(id)
  })

  return (
    <View ref={view} testID={`scroll-waypoint-${id}`} style={props.style}>
      {typeof children === 'function' ? children(scrollToWaypoint) : children}
    </View>
  )
}

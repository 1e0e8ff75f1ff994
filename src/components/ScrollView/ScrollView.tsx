import { useRef, useState, type ReactElement, type ReactNode } from 'react'
import {
  KeyboardAvoidingView,
  ScrollView as PlatformScrollView,
  type RefreshControlProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { ScrollWaypoint } from './ScrollWaypoint'
import { createWaypoints, ScrollViewContext, type ScrollToWaypoint, type Waypoint } from './waypoints'

type ScrollViewProps = {
  children?: ReactNode | ((scrollToWaypoint: ScrollToWaypoint) => ReactNode)
  avoidsKeyboard?: boolean
  /** A waypoint to scroll to once, as soon as it is there. */
  onLoadScrollToId?: string
  refreshControl?: ReactElement<RefreshControlProps>
  bounces?: boolean
  /** Takes what is off the screen out of the phone's views. */
  removeClippedSubviews?: boolean
  scrollViewTestId?: string
  /** Of the content. */
  style?: StyleProp<ViewStyle>
}

/** For long screens whose sections can be scrolled to by name. */
export function ScrollView(props: ScrollViewProps) {
  const { children, onLoadScrollToId, removeClippedSubviews = true } = props
  const [{ attach, register, scrollTo }] = useState(createWaypoints)
  const hasScrolledOnLoad = useRef(false)

  const registerWaypoint = (id: string, waypoint: Waypoint) => {
    register(id, waypoint)
    if (hasScrolledOnLoad.current || id !== onLoadScrollToId) return
    hasScrolledOnLoad.current = true
    scrollTo(id)
  }

  const content = typeof children === 'function' ? children(scrollTo) : children
  return (
    <ScrollViewContext value={{ registerWaypoint, scrollToWaypoint: scrollTo }}>
      <PlatformScrollView
        ref={attach}
        testID={props.scrollViewTestId}
        refreshControl={props.refreshControl}
        bounces={props.bounces}
        removeClippedSubviews={removeClippedSubviews}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={props.style}
      >
        {props.avoidsKeyboard ? (
          <KeyboardAvoidingView behavior="position" keyboardVerticalOffset={80}>
            {content}
          </KeyboardAvoidingView>
        ) : (
          content
        )}
      </PlatformScrollView>
    </ScrollViewContext>
  )
}
ScrollView.Waypoint = ScrollWaypoint

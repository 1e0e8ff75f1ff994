import { useRef, useState, type ReactElement, type ReactNode } from 'react'
import {
  ScrollView as PlatformScrollView,
  type RefreshControlProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useScreenReaderContext } from '@/utils/screenReader'
import { ScrollWaypoint } from './ScrollWaypoint'
import { createWaypoints, ScrollViewContext, type ScrollToWaypoint, type Waypoint } from './waypoints'

type ScrollViewProps = {
  children?: ReactNode | ((scrollToWaypoint: ScrollToWaypoint) => ReactNode)
  /** Keeps the focused field above the iOS keyboard. Android resizes the app by itself. */
  avoidsKeyboard?: boolean
  /** A waypoint to scroll to once, as soon as it is there. */
  onLoadScrollToId?: string
  refreshControl?: ReactElement<RefreshControlProps>
  bounces?: boolean
  showsScrollIndicator?: boolean
  /**
   * Detaches off-screen native views. It is off by default where the keyboard is used, because a detached field cannot
   * take the focus, and while a screen reader is on, because VoiceOver would leave the page at the last attached view.
   */
  removeClippedSubviews?: boolean
  scrollViewTestId?: string
  /** The style of the content. */
  style?: StyleProp<ViewStyle>
}

/** A scroll view for long screens, whose sections can be scrolled to by id. */
export function ScrollView(props: ScrollViewProps) {
  const { children, onLoadScrollToId } = props
  const [{ scrollViewRef, register, scrollTo }] = useState(createWaypoints)
  const hasScrolledOnLoad = useRef(false)
  const { isScreenReaderEnabled } = useScreenReaderContext()

  const registerWaypoint = (id: string, waypoint: Waypoint) => {
    register(id, waypoint)
    if (hasScrolledOnLoad.current || id !== onLoadScrollToId) return
    hasScrolledOnLoad.current = true
    scrollTo(id)
  }

  const content = typeof children === 'function' ? children(scrollTo) : children
  return (
    <ScrollViewContext value={{ scrollViewRef, registerWaypoint, scrollToWaypoint: scrollTo }}>
      <PlatformScrollView
        ref={scrollViewRef}
        testID={props.scrollViewTestId}
        refreshControl={props.refreshControl}
        bounces={props.bounces}
        removeClippedSubviews={
          props.removeClippedSubviews ?? !(props.avoidsKeyboard || isScreenReaderEnabled)
        }
        showsVerticalScrollIndicator={props.showsScrollIndicator ?? false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets={props.avoidsKeyboard}
        keyboardDismissMode={props.avoidsKeyboard ? 'interactive' : 'none'}
        contentContainerStyle={props.style}
      >
        {content}
      </PlatformScrollView>
    </ScrollViewContext>
  )
}
ScrollView.Waypoint = ScrollWaypoint

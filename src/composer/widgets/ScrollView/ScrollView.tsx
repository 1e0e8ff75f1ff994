import { Children, startTransition, useRef, useState, type PropsWithChildren } from 'react'
import { ScrollView as PlatformScrollView, StyleSheet, View } from 'react-native'
import { createWaypoints, ScrollViewContext } from '@/components/ScrollView/waypoints'
import { actsUnseen } from '@/composer/unseenWidgets'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { keyFocus } from '@/platform/keyFocus'
import { useWindowSize } from '@/platform/size'
import { Spacing } from '@/theme/sizes'
import { keyOf } from '@/utils/keyOf'
import { useScreenReaderContext } from '@/utils/screenReader'
import { InsideScroller } from './insideScroller'
import { RefreshControl } from './RefreshControl'

type ScrollViewProps = PropsWithChildren<{ testID?: string }>

/** How many widgets are rendered at first: about as many as fit on a screen. */
const INITIAL_WIDGETS = 4
/** How far below the visible area the page is rendered, in screen heights. A strong swipe would stop where it ends. */
const SCREENS_AHEAD = 3

const styles = StyleSheet.create({ notReached: { height: 0, overflow: 'hidden' } })

/** The scrolling part of a page. Pulling it down fetches the page again. */
export function ScrollView({ testID = 'scroll-view', children }: ScrollViewProps) {
  const items = Children.toArray(children)
  const { height } = useWindowSize()
  // Pages are long, so widgets further down are rendered only when the shopper scrolls near them.
  const [reached, setReached] = useState(INITIAL_WIDGETS)
  // Screen readers and keyboards move from element to element, and would leave the page at the last rendered widget.
  const count = useScreenReaderContext().isScreenReaderEnabled ? Infinity : reached
  const scrolled = useRef(0)
  const drawnTo = useRef(0)
  const isOpen = useIsFocused()
  const isOpenNow = useFocusCheck()
  const drawMore = () => {
    // The browser takes a covered page out of the layout, so the page would seem to end above the screen.
    if (!isOpenNow()) return
    if (count >= items.length || drawnTo.current > scrolled.current + (1 + SCREENS_AHEAD) * height) return
    startTransition(() => setReached(count + 1))
  }
  const draw = (item: (typeof items)[number], index: number) => {
    if (!actsUnseen(item)) return index < count ? item : null
    // Such a widget is mounted with the page, but takes no space until the widgets above it are rendered.
    return (
      <View key={keyOf(item, index)} collapsable={false} style={index >= count && styles.notReached}>
        {item}
      </View>
    )
  }
  // Anchors in HTML texts use these to scroll to their targets.
  const [{ scrollViewRef, register, scrollTo }] = useState(createWaypoints)

  return (
    <PlatformScrollView
      ref={scrollViewRef}
      {...keyFocus(() => setReached(Infinity))}
      testID={testID}
      refreshControl={<RefreshControl />}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: Spacing.S }}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        scrolled.current = nativeEvent.contentOffset.y
        drawMore()
      }}
      onContentSizeChange={(_, contentHeight) => {
        drawnTo.current = contentHeight
        drawMore()
      }}
    >
      <ScrollViewContext value={{ scrollViewRef, registerWaypoint: register, scrollToWaypoint: scrollTo }}>
        <InsideScroller value>{items.map(draw)}</InsideScroller>
      </ScrollViewContext>
      {/* The key remounts this marker, so that `onLayout` also fires when nothing moved but more can be rendered. */}
      <View
        key={`end ${[count, items.length, height, isOpen].join()}`}
        onLayout={({ nativeEvent }) => {
          drawnTo.current = nativeEvent.layout.y
          drawMore()
        }}
      />
    </PlatformScrollView>
  )
}

import { Children, startTransition, useRef, useState, type PropsWithChildren } from 'react'
import { ScrollView as PlatformScrollView, StyleSheet, View } from 'react-native'
import { createWaypoints, ScrollViewContext } from '@/components/ScrollView/waypoints'
import { actsUnseen } from '@/composer/actsUnseen'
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

/** About as many as a screen has room for. */
const FIRST = 4
/** How far below the screen the page is drawn, in screens: the next swipe finds it there. */
const AHEAD = 1

const styles = StyleSheet.create({ notReached: { height: 0, overflow: 'hidden' } })

/** What scrolls on a page. Pulled down, it fetches the page again. */
export function ScrollView({ testID = 'scroll-view', children }: ScrollViewProps) {
  const items = Children.toArray(children)
  const { height } = useWindowSize()
  // Pages are long: what stands further down is drawn when the shopper comes near it.
  const [reached, setReached] = useState(FIRST)
  // Screen readers and keys go from one thing to the next, and would leave the page where no more is drawn.
  const count = useScreenReaderContext().isScreenReaderEnabled ? Infinity : reached
  const scrolled = useRef(0)
  const drawnTo = useRef(0)
  const isOpen = useIsFocused()
  const isOpenNow = useFocusCheck()
  const drawMore = () => {
    // The browser takes a covered page out of the layout: it then seems to end above the screen.
    if (!isOpenNow()) return
    if (count >= items.length || drawnTo.current > scrolled.current + (1 + AHEAD) * height) return
    startTransition(() => setReached(count + 1))
  }
  const draw = (item: (typeof items)[number], index: number) => {
    if (!actsUnseen(item)) return index < count ? item : null
    // It is mounted with the page, but takes no room until the widgets above it are drawn.
    return (
      <View key={keyOf(item, index)} collapsable={false} style={index >= count && styles.notReached}>
        {item}
      </View>
    )
  }
  // An anchor in an HTML text scrolls to its place through these.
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
      {/* A new one each time: it also tells when nothing has moved, but there is more to draw or more room. */}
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

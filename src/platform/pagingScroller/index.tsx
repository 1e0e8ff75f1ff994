import { useImperativeHandle, useRef } from 'react'
import { Platform } from 'react-native'
import Animated, { useAnimatedRef, useAnimatedScrollHandler } from 'react-native-reanimated'
import type { PagingScrollerProps } from './types'

/** Scrolls sideways and snaps to whole pages, each as wide as the scroller. Each child begins a page. */
export function PagingScroller({ ref, offset, onDrag, onRest, onScroll, ...props }: PagingScrollerProps) {
  const scroller = useAnimatedRef<Animated.ScrollView>()
  const follow = useAnimatedScrollHandler(({ contentOffset }) => offset?.set(contentOffset.x))
  /** Where the scroller has last come to rest, or is about to. */
  const rest = useRef(0)
  const scrollTo = (x: number, isAnimated = true) => {
    rest.current = x
    // Android scrolls before it lays out what was rendered just now, and would stop where the old content ended.
    requestAnimationFrame(() => scroller.current?.scrollTo({ x, animated: isAnimated }))
  }
  useImperativeHandle(ref, () => ({ scrollTo }))

  const contentWidth = useRef(0)
  const stayWithin = (width: number) => {
    // When the last pages go, Android stays where they were and shows nothing. Any scroll stops at the new end.
    if (Platform.OS === 'android' && width < contentWidth.current) scrollTo(rest.current, false)
    contentWidth.current = width
  }
  return (
    <Animated.ScrollView
      showsHorizontalScrollIndicator={false}
      {...props}
      ref={scroller}
      horizontal
      scrollsToTop={false}
      pagingEnabled
      onScroll={offset ? follow : onScroll}
      onScrollBeginDrag={onDrag}
      onMomentumScrollEnd={({ nativeEvent }) => {
        rest.current = nativeEvent.contentOffset.x
        onRest?.(rest.current)
      }}
      onContentSizeChange={stayWithin}
    />
  )
}

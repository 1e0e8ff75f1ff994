import { useImperativeHandle } from 'react'
import Animated, { useAnimatedRef, useAnimatedScrollHandler } from 'react-native-reanimated'
import type { PagingScrollerProps } from './types'

/** Scrolls sideways and snaps to whole pages, each as wide as the scroller. Each child begins a page. */
export function PagingScroller({ ref, offset, onDrag, onRest, onScroll, ...props }: PagingScrollerProps) {
  const scroller = useAnimatedRef<Animated.ScrollView>()
  const follow = useAnimatedScrollHandler(({ contentOffset }) => offset?.set(contentOffset.x))
  useImperativeHandle(ref, () => ({
    // Android scrolls before it lays out what was rendered just now, and would stop where the old content ended.
    scrollTo: (x, isAnimated = true) =>
      void requestAnimationFrame(() => scroller.current?.scrollTo({ x, animated: isAnimated })),
  }))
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
      onMomentumScrollEnd={({ nativeEvent }) => onRest?.(nativeEvent.contentOffset.x)}
    />
  )
}

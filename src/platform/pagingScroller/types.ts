import type { Ref } from 'react'
import type { ScrollViewProps } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

export type PagingScrollerHandle = { scrollTo(offset: number, isAnimated?: boolean): void }

type Replaced =
  'horizontal' | 'pagingEnabled' | 'onScrollBeginDrag' | 'onMomentumScrollEnd' | 'onContentSizeChange'

export type PagingScrollerProps = Omit<ScrollViewProps, Replaced> & {
  ref?: Ref<PagingScrollerHandle>
  /**
   * Receives the scroll offset. On phones it is updated off the JavaScript thread, and `onScroll` is then not called.
   */
  offset?: SharedValue<number>
  /** Called when the shopper begins to drag. */
  onDrag?(): void
  /** Called when the scroller comes to rest, whether the shopper or the app moved it. */
  onRest?(offset: number): void
}

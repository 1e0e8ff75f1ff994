import type { Ref } from 'react'
import type { ScrollViewProps } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'

export type PagingScrollerHandle = { scrollTo(offset: number, isAnimated?: boolean): void }

type Replaced = 'horizontal' | 'pagingEnabled' | 'onScrollBeginDrag' | 'onMomentumScrollEnd'

export type PagingScrollerProps = Omit<ScrollViewProps, Replaced> & {
  ref?: Ref<PagingScrollerHandle>
  /** Follows the scroll, on phones without passing through the script: "onScroll" is not told then. */
  offset?: SharedValue<number>
  /** The shopper begins to move it. */
  onDrag?(): void
  /** It has come to rest at this offset, whoever moved it. */
  onRest?(offset: number): void
}

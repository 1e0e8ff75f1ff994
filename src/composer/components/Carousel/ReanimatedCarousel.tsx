import { Children, useDeferredValue, useRef, type PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useDerivedValue, useSharedValue } from 'react-native-reanimated'
import { PagingScroller } from '@/platform/pagingScroller'
import { pageAt } from '@/platform/pagingScroller/rests'
import type { PagingScrollerHandle } from '@/platform/pagingScroller/types'
import { useStayOnPage } from '@/platform/pagingScroller/useStayOnPage'
import { usePageWidth } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { keyOf } from '@/utils/keyOf'
import { useItemWidth } from '@/theme/useItemWidth'
import { CarouselControls } from './CarouselControls/CarouselControls'
import { ReanimatedCarouselItem } from './CarouselItem/ReanimatedCarouselItem'
import { snapOffsets } from './snapOffsets'

export type ReanimatedCarouselProps = PropsWithChildren<{
  /** How many slides are visible side by side. With 1.1 the next one peeks in. */
  itemsToShow?: number
  /** The space before the first slide and after the last. */
  offset?: number
  /** The space between two slides. */
  spacing?: number
  bounces?: boolean
  /** Leaves out the dots. */
  hideControls?: boolean
  controlsContainerStyle?: StyleProp<ViewStyle>
}>

/** Slides that are swiped one at a time. The slides and dots are animated off the JavaScript thread. */
export function ReanimatedCarousel(props: ReanimatedCarouselProps) {
  const { itemsToShow = 1, offset = SPACING_OUTSIDE, spacing = SPACING_OUTSIDE, bounces = false } = props
  const slides = Children.toArray(props.children)
  const count = slides.length
  // The first render includes only the visible slides; the others follow right after it.
  const drawn = useDeferredValue(count, Math.ceil(itemsToShow))
  const screenWidth = usePageWidth()
  const column = useItemWidth(itemsToShow) ?? 0
  const itemWidth = itemsToShow === 1 ? screenWidth - 2 * offset : column
  const animatedScrollX = useSharedValue(0)
  const relativePosition = useDerivedValue(() => animatedScrollX.get() / (itemWidth + spacing))
  const rests = snapOffsets({ count, width: itemWidth, spacing, offset, screenWidth })
  const scroller = useRef<PagingScrollerHandle>(null)
  const shown = useRef(0)
  useStayOnPage(scroller, screenWidth, () => rests[shown.current] ?? 0)

  return (
    <>
      <PagingScroller
        ref={scroller}
        offset={animatedScrollX}
        onRest={(x) => (shown.current = pageAt(x, rests))}
        testID="reanimated-carousel"
        accessibilityRole="adjustable"
        accessibilityLabel={translateTemplate`Banner slider`}
        accessibilityHint={translateTemplate`Horizontal slider containing articles and promotions`}
        accessibilityLiveRegion="polite"
        decelerationRate="fast"
        snapToOffsets={rests}
        snapToAlignment="center"
        scrollEnabled={count > 1}
        scrollEventThrottle={1}
        bounces={bounces}
        bouncesZoom={false}
        // The slides' shadows need room below.
        contentContainerStyle={{ gap: spacing, paddingHorizontal: offset, paddingBottom: Spacing.S }}
      >
        {slides.map((slide, i) => (
          <ReanimatedCarouselItem
            key={keyOf(slide, i)}
            index={i}
            relativePosition={relativePosition}
            width={itemWidth}
          >
            {i < drawn && slide}
          </ReanimatedCarouselItem>
        ))}
      </PagingScroller>
      {count > 1 && !props.hideControls && (
        <CarouselControls
          length={count}
          relativePosition={relativePosition}
          containerStyle={props.controlsContainerStyle}
        />
      )}
    </>
  )
}

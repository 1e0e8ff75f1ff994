/*
 * Lays slides side by side in a paging scroller and derives sizes, page count and dots from the
 * page width and the number of slides shown at once. Scroll events move the selected dot, while
 * coming to rest records the leftmost slide and tells the parent. That recorded slide gives the
 * offset to return to when the layout or the slides change. A pinch on a slide switches scrolling
 * off until it ends.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
} from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { PagingScroller } from '@/platform/pagingScroller'
import type { PagingScrollerHandle } from '@/platform/pagingScroller/types'
import { useStayOnPage } from '@/platform/pagingScroller/useStayOnPage'
import { usePageWidth } from '@/platform/size'
import { getSelectedImageFromOffset, inPages, pageCount } from './carouselPages'
import { CarouselStyleSheet as styles } from './carouselStyles'
import { Indicator } from './Indicator'
import { PinchZoom } from './PinchZoom'

export type CarouselProps = {
  /** The slides; each is made to fill its square. */
  children?: ReactNode
  numberOfSlidesShown?: number
  startingIndex?: number
  /** Called with the index of the page on which scrolling has stopped. */
  onEndChangeSlide?(index: number): void
  enablePinchZoom?: boolean
  /** Limits the height of the slides, so that they leave room for other content. */
  maxHeight?: number
  containerStyles?: StyleProp<ViewStyle>
  indicatorContainerStyles?: StyleProp<ViewStyle>
}

/**
 * Only checks that the child is an element. The style in the type is a promise by the caller: a
 * slide that ignores its style prop will not fill its square.
 */
const isSlide = (child: ReactNode): child is ReactElement<{ style: unknown }> => isValidElement(child)

/** Square slides across the window, with a dot for each page. */
export function Carousel(props: CarouselProps) {
  const { numberOfSlidesShown: shown = 2, startingIndex = 0, enablePinchZoom = false } = props
  const scroller = useRef<PagingScrollerHandle>(null)
  /** The slide at the left edge when the scroller last came to rest. */
  const first = useRef(startingIndex)
  // The starting index is only the initial value, here and in the ref above, so changing the prop
  // later moves nothing.
  const [selected, setSelected] = useState(startingIndex)
  const [isZooming, setZooming] = useState(false)

  // toArray drops null and booleans and gives each element a key, which the rows below rely on;
  // the filter then drops plain text and numbers. A fragment counts as one slide.
  const slides = Children.toArray(props.children).filter(isSlide)
  const pageWidth = usePageWidth()
  const size = pageWidth / shown
  // Only the height is capped; the width must stay a fraction of the page for the offsets to add
  // up.
  const height = Math.min(size, props.maxHeight ?? size)
  const square = { width: size, height }
  const width = size * slides.length
  const pages = pageCount(slides.length, shown)
  // The page count can be a fraction: five slides, two at once, give 5 / 1.5 = 3.33 and so three
  // dots.
  const dots = Math.floor(pages)
  // With five slides of 200 and three dots, a dot covers 1000 / 3 = 333 of the width, so offset
  // 600 gives 1.8 and selects the last dot, index 2.
  const pageAt = (offset: number) => getSelectedImageFromOffset(offset, width, dots)

  // Another variant of the product may have fewer pictures.
  useStayOnPage(scroller, pageWidth, () => Math.min(first.current, slides.length - shown) * size)

  return (
    <View
      testID="carousel"
      aria-hidden
      style={[styles.sliderTrack, props.containerStyles, { flexGrow: 0, height }]}
    >
      <PagingScroller
        ref={scroller}
        testID="carousel-slider"
        bounces={false}
        bouncesZoom={false}
        scrollEnabled={pages > 1 && !isZooming}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setSelected(pageAt(nativeEvent.contentOffset.x))}
        onRest={(offset) => {
          // Counts slides, not pages: offset 400 with slides of 200 is slide 2, although the
          // callback below may report page 1.
          first.current = Math.round(offset / size)
          props.onEndChangeSlide?.(pageAt(offset))
        }}
        contentContainerStyle={{ width, marginLeft: slides.length === 1 && shown > 1 ? pageWidth / 4 : 0 }}
      >
        {inPages(slides, shown).map((page) => (
          <View key={page[0]?.key} style={{ flexDirection: 'row' }}>
            {page.map((slide) => (
              <View key={slide.key} testID="carousel-slide" style={[styles.slide, square]}>
                <PinchZoom
                  testID="carousel-slide-zoomable-view"
                  isEnabled={enablePinchZoom}
                  onBegin={() => setZooming(true)}
                  onEnd={() => setZooming(false)}
                >
                  <View style={square}>{cloneElement(slide, { style: square })}</View>
                </PinchZoom>
              </View>
            ))}
          </View>
        ))}
      </PagingScroller>
      {pages > 1 && (
        <Indicator numberOfSlides={dots} selectedImage={selected} style={props.indicatorContainerStyles} />
      )}
    </View>
  )
}

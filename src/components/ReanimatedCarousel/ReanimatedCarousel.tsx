/*
 * Pages through slides that share one scroll offset, and can move by itself until the shopper
 * takes over. The slides receive the offset as a shared value, and the bullets a page position
 * derived from it. React state holds the current page, which drives the timer and the
 * accessibility value. A drag switches the automatic movement off for as long as the component
 * stays mounted.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import {
  useAnimatedReaction,
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { PagingScroller } from '@/platform/pagingScroller'
import type { PagingScrollerHandle } from '@/platform/pagingScroller/types'
import { screenSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { BulletIndicator } from '../BulletIndicator/BulletIndicator'

export type ReanimatedCarouselProps = {
  /** Slides as wide as the screen, which may move with the scroll offset. */
  children(animatedScrollX: SharedValue<number>): ReactNode
  /**
   * Has to equal the number of slides that `children` renders, since the wrap-around and the
   * bullets rely on it.
   */
  length: number
  /** Scrolls automatically, or previews the next slide once. Either stops for good when the shopper scrolls. */
  autoAnimationBehavior?: 'autoScroll' | 'previewNext' | null
  showBullets?: boolean
  bulletIndicatorContainerStyle?: StyleProp<ViewStyle>
  bounces?: boolean
}

/**
 * Read once, when the module loads. Pages and offsets are converted with it in both directions, so
 * page 2 sits at twice this width.
 */
const SCREEN_WIDTH = screenSize().width
/**
 * In the units of the scroll offset. The preview moves this far, and an offset beyond it counts as
 * an overshoot.
 */
const PREVIEW_OFFSET = 50
const INTERVAL = 3000

/** A slide on each page, with bullets that follow the finger. */
export function ReanimatedCarousel(props: ReanimatedCarouselProps) {
  const { children, length, autoAnimationBehavior, showBullets = true, bounces = false } = props
  const scroller = useRef<PagingScrollerHandle>(null)
  const [isDragged, setDragged] = useState(false)
  const [index, setIndex] = useState(0)
  const animatedScrollX = useSharedValue(0)
  const relativePosition = useDerivedValue(() => animatedScrollX.get() / SCREEN_WIDTH)
  // Reduced motion, a drag or fewer than two slides each rule out automatic movement. `movement`
  // is then undefined and no timer starts.
  const isStill = useReducedMotion() || isDragged || length < 2
  const movement = isStill ? undefined : autoAnimationBehavior

  useEffect(() => {
    if (!movement) return
    const timer = setTimeout(() => {
      if (movement === 'autoScroll') {
        // With three slides, index 2 gives (2 + 1) % 3 = 0, so the first slide follows the last.
        const next = (index + 1) % length
        scroller.current?.scrollTo(next * SCREEN_WIDTH)
        // The new index runs the effect again, which turns this one-shot timer into a repeating
        // one.
        setIndex(next)
      } else if (index === 0) {
        // The index stays 0 here, so the preview does not start the effect again by itself.
        scroller.current?.scrollTo(PREVIEW_OFFSET)
      }
    }, INTERVAL)
    return () => clearTimeout(timer)
  }, [movement, length, index])

  // Does nothing once the shopper has dragged, because `movement` is then undefined. Otherwise a
  // swipe past the preview offset would be pulled back.
  const scrollToStart = () => {
    if (movement === 'previewNext') scroller.current?.scrollTo(0)
  }
  // Android may turn the short preview of the next slide into a full page scroll.
  useAnimatedReaction(
    () => animatedScrollX.get() > PREVIEW_OFFSET,
    (isBeyond) => {
      // The reaction runs on the UI thread, so the call that uses the scroller's ref is handed
      // over to the React Native thread.
      if (isBeyond) scheduleOnRN(scrollToStart)
    },
  )

  return (
    <>
      <PagingScroller
        ref={scroller}
        offset={animatedScrollX}
        testID="reanimated-carousel"
        accessibilityRole="adjustable"
        accessibilityLabel={translateTemplate`Banner slider`}
        accessibilityHint={translateTemplate`Horizontal slider containing articles and promotions`}
        accessibilityLiveRegion="polite"
        aria-valuemin={1}
        aria-valuemax={length}
        aria-valuenow={index + 1}
        decelerationRate="fast"
        bounces={bounces}
        bouncesZoom={false}
        scrollEnabled={length > 1}
        onDrag={() => setDragged(true)}
        onRest={(offset) => {
          // A preview that rests at 50 rounds to page 0 on a screen wider than 100. As its offset
          // is above 0, it is sent back to the start.
          const page = Math.round(offset / SCREEN_WIDTH)
          setIndex(page)
          if (page === 0 && offset > 0) scrollToStart()
        }}
      >
        {children(animatedScrollX)}
      </PagingScroller>
      {showBullets && (
        <BulletIndicator
          length={length}
          relativePosition={relativePosition}
          containerStyle={props.bulletIndicatorContainerStyle}
        />
      )}
    </>
  )
}

import { Children, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { ScrollView, View, type ScrollViewInstance, type ViewStyle } from 'react-native'
import { movementOf, type Movement } from './movement'
import type { PagingScrollerProps } from './types'

// The types lack these CSS properties. A page is a row so that it is as high as the scroller, as on phones.
const page = { flexDirection: 'row', scrollSnapStop: 'always' } as ViewStyle
const atStart = { scrollSnapAlign: 'start' } as ViewStyle
const centred = { scrollSnapAlign: 'center' } as ViewStyle

/** React Native Web reports neither the start of a drag nor the end of a scroll, so `movementOf` detects both. */
export function PagingScroller(all: PagingScrollerProps) {
  const { ref, offset, onDrag, onRest, onScroll, accessibilityHint, children, ...props } = all
  // A locked scroller gets no snap points, because Chrome's arrow keys would still move to the next one.
  const rests = props.scrollEnabled !== false && (props.snapToAlignment === 'center' ? centred : atStart)
  const scroller = useRef<ScrollViewInstance>(null)
  const movement = useRef<Movement>(null)
  const drag = useEffectEvent(() => onDrag?.())
  const rest = useEffectEvent((x: number) => onRest?.(x))

  useEffect(() => {
    const element: unknown = scroller.current
    if (!(element instanceof HTMLElement)) return
    movement.current = movementOf(element, { onDrag: () => drag(), onRest: (x) => rest(x) })
    return movement.current.forget
  }, [])
  useEffect(() => {
    const element: unknown = scroller.current
    if (accessibilityHint && element instanceof HTMLElement) {
      element.setAttribute('aria-description', accessibilityHint)
    }
  }, [accessibilityHint])
  useImperativeHandle(ref, () => ({
    scrollTo: (x, isAnimated = true) => movement.current?.scrollTo(x, isAnimated),
  }))

  return (
    <ScrollView
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      {...(props.accessibilityRole === 'adjustable' && {
        'aria-valuemin': 1,
        'aria-valuemax': Children.count(children),
        'aria-valuenow': 1,
      })}
      {...props}
      ref={scroller}
      horizontal
      scrollsToTop={false}
      onScroll={(event) => {
        offset?.set(event.nativeEvent.contentOffset.x)
        onScroll?.(event)
      }}
    >
      {Children.map(children, (child) => (
        <View style={[page, rests]}>{child}</View>
      ))}
    </ScrollView>
  )
}

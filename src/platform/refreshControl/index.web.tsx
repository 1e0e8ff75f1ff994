import { useRef, useState, type PropsWithChildren } from 'react'
import { ActivityIndicator, View, type GestureResponderEvent, type ViewInstance } from 'react-native'
import { Pressable } from '../pressable'
import type { RefreshControlProps } from './types'

/** These are the distance that triggers a refresh and the height that the spinner takes. */
const PULL_THRESHOLD = 60
const SPINNER_HEIGHT = 48

const height = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0

/** Implements pull-to-refresh, which browsers lack. The scroll view passes itself in as the only child. */
export function RefreshControl({
  refreshing,
  onRefresh,
  accessibilityLabel,
  tintColor,
  testID,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  const frame = useRef<ViewInstance>(null)
  const start = useRef<number>(undefined)
  const [pull, setPull] = useState(0)
  // At rest the button is too small to see, so it opens when it gets keyboard focus.
  const [isFocused, setFocused] = useState(false)
  const isOpen = refreshing || isFocused

  const touch = (event: GestureResponderEvent) => {
    const list = (frame.current as unknown as HTMLElement).lastElementChild
    start.current = list && list.scrollTop <= 0 ? height(event) : undefined
  }
  const move = (event: GestureResponderEvent) => {
    if (start.current === undefined) return
    setPull(Math.min(1.5 * PULL_THRESHOLD, Math.max(0, (height(event) - start.current) / 2)))
  }
  const release = () => {
    start.current = undefined
    setPull(0)
  }

  return (
    <View
      ref={frame}
      onTouchStart={touch}
      onTouchMove={move}
      onTouchCancel={release}
      onTouchEnd={() => {
        if (pull >= PULL_THRESHOLD && !refreshing) void onRefresh?.()
        release()
      }}
      style={{ flexGrow: 1, flexShrink: 1, overflow: 'hidden' }}
    >
      <Pressable
        testID={testID}
        role="button"
        aria-label={accessibilityLabel}
        aria-busy={refreshing}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onPress={() => onRefresh?.()}
        style={{
          height: isOpen ? SPINNER_HEIGHT : Math.max(1, pull),
          justifyContent: 'center',
          overflow: 'hidden',
        }}
      >
        {(isOpen || pull > 0) && (
          <ActivityIndicator color={tintColor} animating={refreshing || pull > 0} hidesWhenStopped={false} />
        )}
      </Pressable>
      {children}
    </View>
  )
}

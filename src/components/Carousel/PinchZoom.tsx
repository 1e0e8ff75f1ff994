import type { PropsWithChildren } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

type PinchZoomProps = PropsWithChildren<{
  isEnabled: boolean
  onBegin(): void
  onEnd(): void
  testID: string
}>

// One finger still scrolls what lies around it. The type knows single words only.
const touchAction = 'pan-x pan-y' as 'pan-x'

/** Enlarges up to twice its size between two fingers, and stays so. */
export function PinchZoom({ isEnabled, onBegin, onEnd, testID, children }: PinchZoomProps) {
  const scale = useSharedValue(1)
  const start = useSharedValue(1)
  const zoom = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
  const pinch = Gesture.Pinch()
    .enabled(isEnabled)
    .onStart(() => {
      start.set(scale.get())
      scheduleOnRN(onBegin)
    })
    .onUpdate((event) => scale.set(Math.min(2, Math.max(1, start.get() * event.scale))))
    .onEnd(() => scheduleOnRN(onEnd))
  return (
    <GestureDetector gesture={pinch} touchAction={touchAction}>
      <Animated.View testID={testID} style={zoom}>
        {children}
      </Animated.View>
    </GestureDetector>
  )
}

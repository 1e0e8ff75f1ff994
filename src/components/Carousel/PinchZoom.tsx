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

// One finger must still scroll the surrounding views. The cast is needed because the type only allows single values.
const touchAction = 'pan-x pan-y' as 'pan-x'

/** Lets the shopper pinch its content up to twice its size. The zoom stays when the fingers lift. */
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

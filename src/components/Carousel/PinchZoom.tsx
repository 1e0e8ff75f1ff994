import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

type ZoomableProps = PropsWithChildren<{
  onBegin(): void
  onEnd(): void
  testID: string
}>

// One finger must still scroll the surrounding views. The cast is needed because the type only allows single values.
const touchAction = 'pan-x pan-y' as 'pan-x'

function Zoomable({ onBegin, onEnd, testID, children }: ZoomableProps) {
  const scale = useSharedValue(1)
  const start = useSharedValue(1)
  const zoom = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
  const pinch = Gesture.Pinch()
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

/**
 * Lets the shopper pinch its content up to twice its size. The zoom stays when the fingers lift. Without the zoom there
 * is no gesture detector, which would make browsers compute the styles of each picture.
 */
export const PinchZoom = ({ isEnabled, ...props }: ZoomableProps & { isEnabled: boolean }) =>
  isEnabled ? <Zoomable {...props} /> : <View testID={props.testID}>{props.children}</View>

/*
 * Lays out the switches with the open panels below them and lets the user drag the edge between
 * story and panels. The drag writes to shared values, which the animated style reads, so the
 * height changes without a React render. The requested height outlives closing the panels, because
 * it is held here and not in the view that is removed.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { Colours } from '@/theme/colours'
import { useColour, useStyles } from '@/theme/darkMode'
import { look } from './look'

/**
 * This limits the requested height. In a small window the view can still shrink below it.
 */
const LOWEST = 100

type LowerPanelsProps = PropsWithChildren<{ switches: ReactNode; isOpen: boolean }>

/** The panels below the story. Their upper edge can be dragged, so that both stay visible. */
export function LowerPanels({ switches, isOpen, children }: LowerPanelsProps) {
  const looks = useStyles(look)
  const handle = useColour({ light: Colours.LIGHT_GREY, dark: Colours.MEDIUM_GREY })
  const height = useSharedValue(280)
  // The actual height, which is less than the requested one if the window is too small.
  const shown = useSharedValue(0)
  // The drag starts from the actual height. If 600 were requested but only 400 fitted, starting
  // from 600 would leave the first 200 points of a downward drag without effect.
  const start = useSharedValue(0)
  const size = useAnimatedStyle(() => ({ height: height.get() }))
  // Upward movement is negative, so it adds height: from 280, a translation of -50 gives 330,
  // while 250 would give 30 and is raised to 100.
  const drag = Gesture.Pan()
    .enabled(isOpen)
    .onBegin(() => start.set(shown.get()))
    .onUpdate(({ translationY }) => height.set(Math.max(LOWEST, start.get() - translationY)))

  return (
    <View style={[looks.line, { borderTopWidth: 1, flexShrink: 1 }]}>
      <GestureDetector gesture={drag}>
        <View>
          {isOpen && (
            <View
              style={{
                position: 'absolute',
                top: 4,
                alignSelf: 'center',
                width: 36,
                height: 4,
                borderRadius: 2,
                backgroundColor: handle,
              }}
            />
          )}
          {switches}
        </View>
      </GestureDetector>
      {isOpen && (
        <Animated.View
          onLayout={({ nativeEvent }) => shown.set(nativeEvent.layout.height)}
          style={[size, { flexShrink: 1 }]}
        >
          {children}
        </Animated.View>
      )}
    </View>
  )
}

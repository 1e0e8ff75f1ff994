/*
 * Turns the horizontal position of a touch into a number and draws the thumb at the current value.
 * It holds only its measured width: the new number goes out through `onSlide`, and the thumb moves
 * when the caller passes it back as `value`.
 */
import { useState } from 'react'
import { View, type GestureResponderEvent } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { onStep, type NumberLimits } from './numberLimits'

const THUMB = 20

const sheet = createStyles({
  area: { flex: 1, height: 44, justifyContent: 'center' },
  track: {
    height: 4,
    borderRadius: 2,
    backgroundColor: { light: Colours.LIGHT_GREY, dark: Colours.DARK_GREY },
  },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: Colours.INTERACTIVE,
  },
})

type SliderProps = { value: number; limits: NumberLimits; testID: string; onSlide(value: number): void }

/** A slider for touch and mouse. The keyboard and screen readers use the field beside it, which has the same value. */
export function Slider({ value, limits, testID, onSlide }: SliderProps) {
  const styles = useStyles(sheet)
  const { min = 0, max = 100 } = limits
  const [width, setWidth] = useState(0)
  // The thumb's left edge can travel this far: 200 points at a width of 220. The minimum of 1
  // prevents a division by zero before the first layout.
  const room = Math.max(1, width - THUMB)
  // Half a thumb is subtracted so that the thumb's centre follows the finger. From 0 to 5 with 200
  // points of room, x = 110 gives 2.5, and x = 0 gives -0.25 before `onStep` applies the limits.
  // The track and the thumb ignore touches, because `locationX` is relative to the touched view.
  const slide = ({ nativeEvent }: GestureResponderEvent) =>
    onSlide(onStep(min + ((max - min) * (nativeEvent.locationX - THUMB / 2)) / room, limits))
  return (
    <View
      testID={testID}
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={slide}
      onResponderMove={slide}
      // The slider keeps the drag, or the panel would scroll with it.
      onResponderTerminationRequest={() => false}
      style={styles.area}
    >
      <View style={[styles.track, { pointerEvents: 'none' }]} />
      <View
        style={[styles.thumb, { pointerEvents: 'none', left: (room * (value - min)) / (max - min || 1) }]}
      />
    </View>
  )
}

/*
 * Draws a horizontal bar whose length stands for a percentage, by default with the number beside
 * it. One shared value runs from 0 to 1 after mounting, and both the bar's width and the number's
 * opacity are computed from it. The target length is worked out separately on each render, from
 * either a maximum width or the measured container.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useWindowSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Colours, type ColourPair } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import type { FontStyle } from '@/theme/typeScale'
import { AnimatedText } from '../Text/AnimatedText'
import type { TextProps } from '../Text/Text'

export type BarProps = {
  /** 0 to 100. */
  percent: number
  /** When false, the bar is measured against its container instead of `maxWidth`. */
  showPercentText?: boolean
  /** Length of a full bar. */
  maxWidth?: number
  height?: number
  color?: string | ColourPair
  /** The colour of the track. */
  backgroundColor?: string | ColourPair
  /** How long the bar takes to grow when it is first shown, in milliseconds. */
  duration?: number
  fontStyle?: FontStyle
  textStyle?: TextProps['style']
  accessibilityLabel?: string
  accessibilityHint?: string
  testID?: string
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
})

/**
 * The default label for screen readers. It takes the percentage as passed, while the visible text
 * drops the decimals: 66.7 is shown as 66%.
 */
const barLabel = (percent: number) => translateTemplate`Bar at ${percent} percent`

/** Grows when it is first shown; later changes take effect at once. */
export function Bar(props: BarProps) {
  const { percent, showPercentText = true, height = 24, duration = 500, testID: id } = props
  const windowWidth = useWindowSize().width
  // Stays 0 until the first layout is reported, so a bar without the number has no length before
  // then.
  const [containerWidth, setContainerWidth] = useState(0)
  const color = useColour(props.color ?? Colours.MANGO)
  const backgroundColor = useColour(props.backgroundColor ?? 'transparent')

  // Without `maxWidth`, a full bar takes 40 percent of the window, up to 200: a window of 400
  // gives 160, and one of 600 gives 200 rather than 240.
  const full = showPercentText ? (props.maxWidth ?? Math.min(200, 0.4 * windowWidth)) : containerWidth
  // With a full length of 160, 25 percent gives 40. Nothing is clamped here, so the caller has to
  // keep `percent` within its range.
  const length = (percent / 100) * full
  // Holds the share of the growth that is done, not the percentage. Once it is 1, a new `length`
  // shows without an animation.
  const progress = useSharedValue(0)
  const grown = useAnimatedStyle(() => ({ width: progress.get() * length }))
  // The number fades in along with the bar and ends at an opacity of 0.7, unless `textStyle`
  // overrides it.
  const faded = useAnimatedStyle(() => ({ opacity: progress.get() * 0.7 }))
  // `percent` is deliberately no dependency, as it does not affect the target of 1. A changed
  // `duration` runs this again, but that moves nothing once the bar has grown.
  useEffect(() => {
    progress.set(withTiming(1, { duration, easing: Easing.linear }))
  }, [progress, duration])

  return (
    <View
      testID={id}
      onLayout={({ nativeEvent }) => setContainerWidth(nativeEvent.layout.width)}
      style={[styles.track, { backgroundColor }]}
    >
      <Animated.View testID={`${id}-bar`} style={[{ height, backgroundColor: color }, grown]} />
      {showPercentText && (
        <AnimatedText
          textTestId={`${id}-percent`}
          fontStyle={props.fontStyle}
          accessibilityLabel={props.accessibilityLabel ?? barLabel(percent)}
          accessibilityHint={props.accessibilityHint}
          style={[faded, props.textStyle]}
        >
          {`${Math.trunc(percent)}%`}
        </AnimatedText>
      )}
    </View>
  )
}

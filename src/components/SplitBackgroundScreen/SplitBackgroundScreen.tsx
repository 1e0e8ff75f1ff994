/*
 * Lays two coloured bands behind the content of a Screen. The bands fill an absolutely positioned
 * view that comes before the children, so the children are drawn over them and don't affect their
 * heights.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue } from 'react-native-reanimated'
import { Screen, type ScreenProps } from '../Screen/Screen'

/**
 * A shared value lets a caller animate a band's colour without rendering again, which is why the
 * bands are Animated views.
 */
type Colour = string | SharedValue<string>

type SplitBackgroundScreenProps = PropsWithChildren<{
  analyticsName: ScreenProps['analyticsName']
  topBackgroundColor: Colour
  bottomBackgroundColor: Colour
  splitBackgroundScreenTestId: string
}>

/**
 * The heights are in the ratio 3 to 2: of 800 points, the top band gets 480 and the bottom one
 * 320.
 */
const styles = StyleSheet.create({ top: { flex: 3 }, bottom: { flex: 2 } })

/** A screen on two bands of colour. */
export function SplitBackgroundScreen(props: SplitBackgroundScreenProps) {
  const { splitBackgroundScreenTestId: id } = props
  return (
    <Screen screenTestId={id} analyticsName={props.analyticsName}>
      <View style={StyleSheet.absoluteFill}>
        <Animated.View
          testID={`${id}-background-top`}
          style={[styles.top, { backgroundColor: props.topBackgroundColor }]}
        />
        <Animated.View
          testID={`${id}-background-bottom`}
          style={[styles.bottom, { backgroundColor: props.bottomBackgroundColor }]}
        />
      </View>
      {props.children}
    </Screen>
  )
}

import type { PropsWithChildren } from 'react'
import Animated, { type SharedValue } from 'react-native-reanimated'
import { Screen, type ScreenProps } from '../Screen/Screen'

type Colour = string | SharedValue<string>

type SplitBackgroundScreenProps = PropsWithChildren<{
  analyticsName: ScreenProps['analyticsName']
  topBackgroundColor: Colour
  bottomBackgroundColor: Colour
  splitBackgroundScreenTestId: string
}>

const bottomBand = { position: 'absolute', top: '60%', bottom: 0, left: 0, right: 0 } as const
const topBand = { position: 'absolute', top: 0, bottom: '40%', left: 0, right: 0 } as const

/** A screen on two bands of colour. */
export function SplitBackgroundScreen(props: SplitBackgroundScreenProps) {
  const { splitBackgroundScreenTestId: id } = props
  return (
    <Screen screenTestId={id} analyticsName={props.analyticsName}>
      <Animated.View
        testID={`${id}-background-bottom`}
        style={[bottomBand, { backgroundColor: props.bottomBackgroundColor }]}
      />
      <Animated.View
        testID={`${id}-background-top`}
        style={[topBand, { backgroundColor: props.topBackgroundColor }]}
      />
      {props.children}
    </Screen>
  )
}

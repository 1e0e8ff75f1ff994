import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Colours } from '@/theme/colours'
import { FontStyle } from '@/theme/typeScale'
import { Button } from '../Button/Button'
import { SvgText } from '../icons/ForeignSvg'
import { LocationPinIcon } from '../icons/LocationPinIcon'
import { Text } from '../Text/Text'
import { landingAngle, POINTER_ANGLE } from './landingAngle'

type SpinningWheelProps = {
  /** One for each segment of the picture. */
  prizes: readonly unknown[]
  /** Width and height of the wheel; the pointer stands out above it by less than a tenth. */
  size: number
  /** In milliseconds, without the swing back at the end. */
  duration: number
  /** Called once, when the wheel starts. */
  getWinningIndex(): number
  tickerColor?: string
  disabled?: boolean
  /** The segment on which an earlier spin ended, or -1 if that is not on this wheel. */
  stoppedOn?: number
  /** Called with the segment on which the wheel is going to stop. */
  onStartSpin?(index: number): void
  /** Called with the segment on which the wheel has stopped. */
  onFinishSpin?(index: number): void
  /** An SVG document, drawn for `landingAngle`. */
  svg?: string
}

const OVERSHOOT = 10
/** The pointer's swing to either side, and the time in milliseconds from one to the other. */
const SWING = 15
const SWING_TIME = 100
// Ends the spring once it moves by less than a tenth of a degree.
const spring = { damping: 10, mass: 1, stiffness: 500, energyThreshold: (0.1 / OVERSHOOT) ** 2 }

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', pointerEvents: 'none' },
  pointer: { transform: [{ rotate: `${POINTER_ANGLE}deg` }] },
  dimmed: { opacity: 0.7 },
  start: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  button: { backgroundColor: Colours.WHITE, flexGrow: 0 },
  label: { color: Colours.DARK_GREEN },
})

/** A wheel of fortune. It turns once, then rests on its prize for as long as it is shown. */
export function SpinningWheel(props: SpinningWheelProps) {
  const { prizes, size, duration, tickerColor, svg, stoppedOn = -1 } = props
  const isDisabled = props.disabled || prizes.length === 0
  const rotation = useSharedValue(0)
  const tick = useSharedValue(0)
  const [isSpinning, setSpinning] = useState(false)
  // This is a ref, so that it also blocks a second press that comes before the button has gone.
  const hasTurned = useRef(false)
  const start = stoppedOn < 0 ? 0 : landingAngle(stoppedOn, prizes.length)
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get() || start}deg` }] }))
  const swing = useAnimatedStyle(() => ({ transform: [{ rotate: `${tick.get()}deg` }] }))

  const finish = (index: number) => {
    props.onFinishSpin?.(index)
    setSpinning(false)
  }

  const spin = () => {
    if (isDisabled || hasTurned.current) return
    hasTurned.current = true
    setSpinning(true)
    const index = props.getWinningIndex()
    props.onStartSpin?.(index)
    const angle = landingAngle(index, prizes.length)
    tick.set(
      withSequence(
        withTiming(SWING, { duration: SWING_TIME / 2 }),
        withRepeat(withTiming(-SWING, { duration: SWING_TIME }), duration / SWING_TIME - 1, true),
        withTiming(0, { duration: SWING_TIME / 2 }),
      ),
    )
    rotation.set(
      withSequence(
        withTiming(angle + OVERSHOOT, { duration }),
        withSpring(angle, spring, (hasFinished) => {
          'worklet'
          if (hasFinished) scheduleOnRN(finish, index)
        }),
      ),
    )
  }

  const pointerSize = size / 9
  return (
    <View style={{ width: size, height: size }}>
      <View style={isDisabled && styles.dimmed}>
        <Animated.View testID="spinning-wheel" style={[{ width: size, height: size }, turn]}>
          {!!svg && <SvgText xml={svg} width={size} height={size} />}
        </Animated.View>
      </View>
      <View style={[styles.layer, styles.pointer, isDisabled && styles.dimmed]}>
        {/* Its tip reaches over the wheel's edge. */}
        <Animated.View style={[{ width: pointerSize, height: pointerSize, top: -0.7 * pointerSize }, swing]}>
          <LocationPinIcon filled size="100%" color={tickerColor ?? Colours.BODY} />
        </Animated.View>
      </View>
      {!isDisabled && !isSpinning && (
        <View style={styles.start}>
          <Button
            type="secondary"
            variant="outlined"
            touchableTestId="spin-to-reveal-button"
            accessibilityLabel="spin the wheel button"
            accessibilityHint="starts the wheel to reveal a discount"
            style={styles.button}
            onPress={spin}
          >
            <Text fontStyle={FontStyle.BUTTON} textTestId="spin-to-reveal-button-text" style={styles.label}>
              Spin to play!
            </Text>
          </Button>
        </View>
      )}
    </View>
  )
}

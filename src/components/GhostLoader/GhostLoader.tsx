import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LinearGradient } from 'expo-linear-gradient'
import Animated from 'react-native-reanimated'
import { screenSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'

type Size = number | `${number}%`

type GhostLoaderProps = {
  width: Size
  height: number
  ghostLoaderTestId?: string
  /** The outline of what is expected, made of `GhostLoader.Rect`. */
  children?: ReactNode
}

type RectProps = { x?: Size; y?: Size; width: Size; height: Size; rx?: number; ry?: number }

const sheet = createStyles({
  box: { overflow: 'hidden' },
  shape: { position: 'absolute', overflow: 'hidden', backgroundColor: Colours.BACKGROUND_ALTERNATIVE },
})

const sweep = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  width: screenSize().width,
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationDuration: '1s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const
const start = { x: 0, y: 0 }
const end = { x: 1, y: 0 }

/** One placeholder shape. Each shape offsets its shimmer to the box's left edge, so that all seem to share one. */
function Rect({ x = 0, y = 0, width, height, rx, ry }: RectProps) {
  const styles = useStyles(sheet)
  const light = useColour(Colours.BACKGROUND)
  return (
    <View style={[styles.shape, { left: x, top: y, width, height, borderRadius: rx ?? ry }]}>
      <Animated.View style={[sweep, { left: typeof x === 'number' ? -x : 0 }]}>
        <LinearGradient
          style={StyleSheet.absoluteFill}
          start={start}
          end={end}
          // The shimmer is translucent, so that the shapes never vanish.
          colors={[`${light}00`, `${light}aa`, `${light}00`]}
        />
      </Animated.View>
    </View>
  )
}

/** A skeleton placeholder, shown while content loads. */
export function GhostLoader({ width, height, ghostLoaderTestId, children }: GhostLoaderProps) {
  const styles = useStyles(sheet)
  return (
    <View testID={ghostLoaderTestId} aria-hidden style={[styles.box, { width, height }]}>
      {children}
    </View>
  )
}
GhostLoader.Rect = Rect

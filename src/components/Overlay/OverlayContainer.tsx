import { useEffect, useState, type PropsWithChildren, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { inert } from '@/platform/inert'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'

type OverlayContainerProps = PropsWithChildren<{
  overlay?: ReactNode
  showOverlay?: boolean
  /** Of the layer while it is shown. */
  opacity?: number
  overlayContainerTestId?: string
  /** Applied last to the layer. */
  containerStyles?: StyleProp<ViewStyle>
}>

const FADE = 320

const sheet = createStyles({
  container: { flex: 1 },
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.BACKGROUND,
  },
  gone: { display: 'none' },
})

/** Fades a layer in and out over its children. While it goes, the children can be pressed already. */
export function OverlayContainer(props: OverlayContainerProps) {
  const { showOverlay = false, opacity = 1, overlayContainerTestId: id } = props
  const styles = useStyles(sheet)
  const current = useSharedValue(showOverlay ? opacity : 0)
  const fade = useAnimatedStyle(() => ({ opacity: current.get() }))
  // A transparent layer would still be read out, and the Tab key would reach its buttons.
  const [isGone, setGone] = useState(!showOverlay)

  useEffect(() => {
    current.set(withTiming(showOverlay ? opacity : 0, { duration: FADE }))
    if (showOverlay) return setGone(false)
    const end = setTimeout(() => setGone(true), FADE)
    return () => clearTimeout(end)
  }, [current, showOverlay, opacity])

  return (
    <View testID={id} style={styles.container}>
      <Animated.View
        testID={id && `${id}-animated`}
        style={[
          styles.layer,
          { pointerEvents: showOverlay ? 'auto' : 'none' },
          fade,
          props.containerStyles,
          isGone && !showOverlay && styles.gone,
        ]}
      >
        {(showOverlay || !isGone) && props.overlay}
      </Animated.View>
      <View style={styles.container} {...inert(showOverlay)}>
        {props.children}
      </View>
    </View>
  )
}

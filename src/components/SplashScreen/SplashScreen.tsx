import { useEffect, useState, type PropsWithChildren } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { hideBootSplash } from '@/platform/bootSplash'
import { windowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { SplashLogo } from './SplashLogo'
import { useSplasAnimationEnabled } from './useSplasAnimationEnabled'

const SPRING_DISTANCE = 40
const STEP = { duration: 300 }
const screenHeight = windowSize().height

const container = { flex: 1 }
const sheet = createStyles({
  cover: {
    position: 'absolute',
    left: 0,
    right: 0,
    // Its lower edge stays out of sight while it springs up.
    top: -SPRING_DISTANCE,
    bottom: -SPRING_DISTANCE,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colours.BACKGROUND,
  },
})

function Cover({ isLeaving, onGone }: { isLeaving: boolean; onGone: (isGone: boolean) => void }) {
  const styles = useStyles(sheet)
  const { isSplashAnimationEnabled: isAnimated } = useSplasAnimationEnabled()
  const offset = useSharedValue(0)
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  useEffect(() => {
    if (isLeaving || !isAnimated) hideBootSplash()
  }, [isLeaving, isAnimated])
  // The native splash screen is also hidden on unmount, or it would cover the error shown when the app fails to render.
  useEffect(() => () => hideBootSplash(), [])

  useEffect(() => {
    if (!isLeaving) return offset.set(0)
    offset.set(
      withSequence(
        withTiming(-SPRING_DISTANCE, STEP),
        withTiming(screenHeight + SPRING_DISTANCE, STEP, (hasFinished) => {
          if (hasFinished) scheduleOnRN(onGone, true)
        }),
      ),
    )
  }, [isLeaving, offset, onGone])

  return (
    <Animated.View testID="splash-screen" style={[styles.cover, slide]}>
      <SplashLogo isAnimated={isAnimated} isLeaving={isLeaving} />
    </Animated.View>
  )
}

/** Covers the screen with the logo while the app starts, then slides away from its children. */
export function SplashScreen({ isShowing, children }: PropsWithChildren<{ isShowing: boolean }>) {
  // The cover is unmounted afterwards. If it only moved off screen, rotating or enlarging the window would reveal it.
  const [isGone, setGone] = useState(false)
  useEffect(() => {
    if (isShowing) setGone(false)
  }, [isShowing])

  return (
    <View style={container}>
      {(isShowing || !isGone) && <Cover isLeaving={!isShowing} onGone={setGone} />}
      {!isShowing && children}
    </View>
  )
}

import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { AnimationPlayer } from '@/platform/animationPlayer'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { loaderAnimation } from '../Overlay/loaderAnimation'
import { emblemAnimation } from './emblemAnimation'
import { Leaf, LetterF, LetterH } from './logoParts'
import { useSetTimout } from './useSetTimout'

const LETTER = 69
const EMBLEM = { width: 65, height: 105 }
const PLAY_DELAY = 500

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  firstLetter: { left: normalizeSize(3) },
  emblem: {
    left: normalizeSize(2),
    width: normalizeSize(EMBLEM.width),
    height: normalizeSize(EMBLEM.height),
  },
  lastLetter: { right: normalizeSize(2) },
  emblemAnimation: { position: 'absolute', inset: 0 },
  loader: { position: 'absolute', top: '65%', height: 100, width: 100 },
  loaderAnimation: { height: 100, width: 100 },
})

/** Dims the static leaf while the animated one grows over it, then restores it, so that the logo never has a gap. */
const dimmedLeaf = {
  animationName: {
    from: { opacity: 1 },
    '5%': { opacity: 0.25 },
    '90%': { opacity: 0.25 },
    to: { opacity: 1 },
  },
  animationDuration: 4700,
}

type SplashLogoProps = {
  /** Animates the leaf instead of showing jumping dots below the logo. */
  isAnimated: boolean
  isLeaving: boolean
}

/** The short logo. It animates only during a slow start, so that a quick start need not load the animation player. */
export function SplashLogo({ isAnimated, isLeaving }: SplashLogoProps) {
  const letterColour = useColour(Colours.DYNAMIC_TEXT_GREEN)
  const [isMoving, setMoving] = useState(false)
  useSetTimout(() => setMoving(true), isLeaving ? null : PLAY_DELAY)

  return (
    <>
      <View style={styles.logo}>
        <LetterF size={LETTER} color={letterColour} style={styles.firstLetter} />
        <View style={styles.emblem}>
          <Animated.View style={isAnimated && isMoving && dimmedLeaf}>
            <Leaf {...EMBLEM} color={Colours.LIGHT_GREEN} />
          </Animated.View>
          {isAnimated && isMoving && (
            <AnimationPlayer
              source={emblemAnimation}
              autoPlay
              loop={false}
              resizeMode="cover"
              style={styles.emblemAnimation}
              testID="overlay-loader-animation"
            />
          )}
        </View>
        <LetterH size={LETTER} color={letterColour} style={styles.lastLetter} />
      </View>
      {!isAnimated && isMoving && (
        <View style={styles.loader}>
          <AnimationPlayer
            source={loaderAnimation}
            autoPlay
            loop
            style={styles.loaderAnimation}
            testID="overlay-loader-animation"
          />
        </View>
      )}
    </>
  )
}

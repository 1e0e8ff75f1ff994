import { useEffect, useRef } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'
import { AnimationPlayer } from '@/platform/animationPlayer'
import type { AnimationHandle } from '@/platform/animationPlayer/types'
import { LAST_FRAME, successAnimation } from './successAnimation'

type SuccessAnimationProps = {
  /** Its width and height. */
  size?: number
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** Says once, in a second, that something is done. Who wants no motion sees how it ends. */
export function SuccessAnimation({ size = 140, style, testID }: SuccessAnimationProps) {
  const player = useRef<AnimationHandle>(null)
  const isStill = useReducedMotion()
  useEffect(() => {
    if (isStill) player.current?.play(LAST_FRAME, LAST_FRAME)
  }, [isStill])
  return (
    <View testID={testID} aria-hidden style={[{ alignSelf: 'center' }, style]}>
      <AnimationPlayer
        ref={player}
        source={successAnimation}
        autoPlay={!isStill}
        loop={false}
        speed={1.5}
        style={{ width: size, height: size }}
      />
    </View>
  )
}

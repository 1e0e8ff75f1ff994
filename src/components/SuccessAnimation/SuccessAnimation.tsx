import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'
import { AnimationPlayer } from '@/platform/animationPlayer'
import { AT_REST, tickAnimation } from './tickAnimation'

type SuccessAnimationProps = {
  /** Its width and height. */
  size?: number
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A one-second success animation that plays once. With reduced motion only its last frame is shown. */
export function SuccessAnimation({ size = 140, style, testID }: SuccessAnimationProps) {
  const isStill = useReducedMotion()
  return (
    <View testID={testID} aria-hidden style={[{ alignSelf: 'center' }, style]}>
      <AnimationPlayer
        source={tickAnimation}
        autoPlay={!isStill}
        progress={isStill ? AT_REST : 0}
        loop={false}
        speed={1.5}
        style={{ width: size, height: size }}
      />
    </View>
  )
}

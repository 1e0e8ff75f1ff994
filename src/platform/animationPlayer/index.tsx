import LottieView from 'lottie-react-native'
import type { Ref } from 'react'
import type { AnimationPlayer as Player } from './types'

export const AnimationPlayer: Player = ({ ref, ...props }) => (
  <LottieView {...props} ref={ref as Ref<LottieView>} />
)

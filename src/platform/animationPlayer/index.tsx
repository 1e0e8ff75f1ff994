import LottieView from 'lottie-react-native'
import { useImperativeHandle, useRef } from 'react'
import type { AnimationPlayer as Player } from './types'

export const AnimationPlayer: Player = ({ ref, ...props }) => {
  const view = useRef<LottieView>(null)
  const isWanted = useRef(false)
  const setWanted = (isNowWanted: boolean) => {
    isWanted.current = isNowWanted
    if (isNowWanted) view.current?.play()
    else view.current?.reset()
  }
  useImperativeHandle(ref, () => ({ play: () => setWanted(true), reset: () => setWanted(false) }))

  return (
    <LottieView
      {...props}
      ref={view}
      // iOS ignores a `play` that arrives while the animation is still loading.
      onAnimationLoaded={() => isWanted.current && view.current?.play()}
    />
  )
}

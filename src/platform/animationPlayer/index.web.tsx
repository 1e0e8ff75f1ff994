import { useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import { startAnimation, type PageAnimation } from './pageAnimation'
import type { AnimationPlayer as Player } from './types'

/** The browser has its own player, because the phones' library would fetch its engine from a public server. */
export const AnimationPlayer: Player = ({
  ref,
  source,
  autoPlay = false,
  progress = 0,
  loop,
  speed = 1,
  resizeMode = 'contain',
  colorFilters,
  style,
  testID,
}) => {
  const box = useRef<ViewInstance>(null)
  const animation = useRef<PageAnimation>(undefined)

  useLayoutEffect(() => {
    const container = box.current as unknown as HTMLElement
    const options = { source, autoPlay, progress, loop, speed, resizeMode, colorFilters }
    const current = startAnimation(container, options)
    animation.current = current
    return () => current.remove()
  }, [source, autoPlay, progress, loop, speed, resizeMode, colorFilters])

  useImperativeHandle(ref, () => ({
    play: () => animation.current?.play(),
    reset: () => animation.current?.reset(),
  }))

  return <View ref={box} testID={testID} style={style} />
}

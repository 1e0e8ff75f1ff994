import type { AnimationObject } from 'lottie-react-native'
import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A vector animation in the Lottie format. */
export type AnimationDocument = AnimationObject

export type AnimationHandle = {
  /** Plays from the start, even if the animation has not loaded yet. */
  play(): void
  /** Stops at the first frame. */
  reset(): void
}

export type AnimationPlayerProps = {
  ref?: Ref<AnimationHandle>
  source: AnimationDocument | { uri: string }
  autoPlay?: boolean
  /** The moment that shows until it plays, from 0 to 1. */
  progress?: number
  loop: boolean
  speed?: number
  resizeMode?: 'contain' | 'cover'
  /** Recolours the fills and strokes of the layers with these names. Colours are "#rrggbb". */
  colorFilters?: { keypath: string; color: string }[]
  /** The style must give a size, or nothing shows. */
  style: StyleProp<ViewStyle>
  testID?: string
}

export type AnimationPlayer = (props: AnimationPlayerProps) => ReactNode

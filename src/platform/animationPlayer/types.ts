import type { AnimationObject } from 'lottie-react-native'
import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

/** A vector animation in the Lottie format. */
export type AnimationDocument = AnimationObject

export type AnimationHandle = {
  /** All of it, or from one frame to another; one frame twice is a still picture. */
  play(...frames: [] | [from: number, to: number]): void
  /** Stops at the first frame. */
  reset(): void
}

export type AnimationPlayerProps = {
  ref?: Ref<AnimationHandle>
  source: AnimationDocument | { uri: string }
  autoPlay?: boolean
  loop: boolean
  speed?: number
  resizeMode?: 'contain' | 'cover'
  /** Paints what the layers of these names fill or outline; as "#rrggbb". */
  colorFilters?: { keypath: string; color: string }[]
  /** Without a size nothing shows. */
  style: StyleProp<ViewStyle>
  testID?: string
}

export type AnimationPlayer = (props: AnimationPlayerProps) => ReactNode

/*
 * Lays a looping animation over its children by giving `OverlayContainer` both the overlay and the
 * flag that shows it. While `loading` is false or unset the animation is not rendered at all.
 */
import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { AnimationPlayer } from '@/platform/animationPlayer'
import { loaderAnimation } from './loaderAnimation'
import { OverlayContainer } from './OverlayContainer'

export type OverlayLoaderProps = PropsWithChildren<{
  loading?: boolean
  opacity?: number
  /** See `OverlayContainer`. */
  keepsFocus?: boolean
  overlayLoaderTestId?: string
  containerStyles?: StyleProp<ViewStyle>
}>

const size = { width: 120, height: 80 }

/** Covers its children while they load. */
export function OverlayLoader({ loading, overlayLoaderTestId, ...rest }: OverlayLoaderProps) {
  // `rest` carries the children and the remaining props through. It is spread first, so the props
  // named after it win.
  return (
    <OverlayContainer
      {...rest}
      overlayContainerTestId={overlayLoaderTestId}
      showOverlay={loading}
      overlay={
        loading && (
          <AnimationPlayer
            source={loaderAnimation}
            autoPlay
            loop
            style={size}
            testID="overlay-loader-animation"
          />
        )
      }
    />
  )
}

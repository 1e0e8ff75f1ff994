import type { PropsWithChildren } from 'react'
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { OverlayContainer } from './OverlayContainer'

export type OverlayLoaderProps = PropsWithChildren<{
  loading?: boolean
  opacity?: number
  overlayLoaderTestId?: string
  containerStyles?: StyleProp<ViewStyle>
}>

/** Covers its children while they load. */
export function OverlayLoader({ loading, overlayLoaderTestId, ...rest }: OverlayLoaderProps) {
  return (
    <OverlayContainer
      {...rest}
      overlayContainerTestId={overlayLoaderTestId}
      showOverlay={loading}
      overlay={
        loading && (
          <ActivityIndicator testID="overlay-loader-animation" size="large" color={Colours.LIGHT_GREEN} />
        )
      }
    />
  )
}

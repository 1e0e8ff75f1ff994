import { useState, type PropsWithChildren } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { fade, FadingView } from '@/platform/fadingView'
import { CachedImage, type CachedImageProps } from './CachedImage'
import {
  addCacheControl,
  addPriority,
  chooseImage,
  type ImageCache,
  type ImagePriority,
  type ImageSource,
} from './imageSource'

type PassedOn = 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityIgnoresInvertColors' | 'accessible'

/** Children are drawn on top of the picture. */
export type ImageProps = PropsWithChildren<Pick<CachedImageProps, 'onLoad' | 'onError' | PassedOn>> & {
  source: ImageSource
  /** Fades the picture in once it has loaded. */
  animate?: boolean
  priority?: ImagePriority
  cache?: ImageCache
  resizeMode?: 'contain' | 'cover'
  /** The style of the frame that the picture fills. */
  style?: StyleProp<ViewStyle>
  imageTestID?: string
}

const shown = { opacity: 1 }
const hidden = { opacity: 0 }
const clipped = { overflow: 'hidden' } as const

/** The component for all of the app's raster images. */
export function Image({
  source,
  animate = true,
  priority = 'normal',
  cache,
  resizeMode,
  style,
  onLoad,
  onError,
  imageTestID,
  accessibilityLabel = '',
  accessible,
  children,
  ...rest
}: ImageProps) {
  const request = addCacheControl(addPriority(chooseImage(source), priority), cache)
  const willLoad = typeof request === 'number' || Boolean(request.uri)
  // A failed load also counts as settled, so that the children on top of the picture still appear.
  const [isSettled, setSettled] = useState(false)
  const settle = () => setSettled(true)
  return (
    <FadingView
      testID={imageTestID && `${imageTestID}-wrapper`}
      style={[clipped, style, animate && [fade, willLoad && !isSettled ? hidden : shown]]}
    >
      <CachedImage
        {...rest}
        source={request}
        contentFit={resizeMode}
        // Otherwise screen readers would stop at a picture of which they have nothing to say.
        accessible={accessible ?? accessibilityLabel !== ''}
        accessibilityLabel={accessibilityLabel}
        testID={imageTestID}
        style={StyleSheet.absoluteFill}
        onLoad={(event) => {
          settle()
          onLoad?.(event)
        }}
        onError={(event) => {
          settle()
          onError?.(event)
        }}
      />
      {children}
    </FadingView>
  )
}

import { use, useState, type PropsWithChildren } from 'react'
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
import { ImageWaitContext } from './ImageWaitContext'
import { RetryPause } from './RetryPause'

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

/** The component for all of the app's raster images. A picture that fails to load is asked for again. */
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
  const address = typeof request === 'number' ? String(request) : request.uri
  // A failed load also counts as settled, so that the children on top of the picture still appear.
  const [isSettled, setSettled] = useState(false)
  const settle = () => setSettled(true)
  // The failures are those of one address, because lists reuse the component for other pictures.
  const [failed, setFailed] = useState({ address, failures: 0, isPausing: false })
  const { failures, isPausing } = failed.address === address ? failed : { failures: 0, isPausing: false }
  const isWaiting = use(ImageWaitContext) || isPausing
  return (
    <FadingView
      testID={imageTestID && `${imageTestID}-wrapper`}
      style={[clipped, style, animate && [fade, address && !isSettled ? hidden : shown]]}
    >
      <CachedImage
        {...rest}
        // An iPhone would go on showing the picture before the one that failed.
        key={failures}
        source={isWaiting ? {} : request}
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
          setFailed({ address, failures: failures + 1, isPausing: true })
          onError?.(event)
        }}
      />
      {isPausing && (
        <RetryPause failures={failures} onEnd={() => setFailed({ address, failures, isPausing: false })} />
      )}
      {children}
    </FadingView>
  )
}

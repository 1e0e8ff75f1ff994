import { Image, type ImageProps } from 'expo-image'
import type { SingleSource } from './imageSource'

export type CachedImageProps = Omit<ImageProps, 'source' | 'priority' | 'cachePolicy'> & {
  source: SingleSource
}

/** Wraps the platform's caching image. The request options come from `source`. It cannot have children. */
export function CachedImage({ source, ...rest }: CachedImageProps) {
  if (typeof source === 'number') return <Image {...rest} source={source} />
  const { priority, cache, ...picture } = source
  // Without an address the browser would frame the empty place.
  return <Image {...rest} source={picture.uri ? picture : null} priority={priority} cachePolicy={cache} />
}

import { Image, type ImageProps } from 'expo-image'
import type { SingleSource } from './imageSource'

export type CachedImageProps = Omit<ImageProps, 'source' | 'priority' | 'cachePolicy'> & {
  source: SingleSource
}

/** The platform's cached picture. It takes the request's options from its source; nothing can stand inside it. */
export function CachedImage({ source, ...rest }: CachedImageProps) {
  if (typeof source === 'number') return <Image {...rest} source={source} />
  const { priority, cache, ...picture } = source
  // Without an address the browser would frame the empty place.
  return <Image {...rest} source={picture.uri ? picture : null} priority={priority} cachePolicy={cache} />
}

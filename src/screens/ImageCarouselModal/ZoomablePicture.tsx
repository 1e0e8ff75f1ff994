import { useState } from 'react'
import { fitContainer } from 'react-native-zoom-toolkit'
import { Image } from '@/components/Image/Image'
import type { ImageSource } from '@/components/Image/imageSource'
import { useWindowSize } from '@/platform/size'

/** The whole picture, as large as fits. Once enlarged it can be moved as far as it reaches, not its empty margins. */
export function ZoomablePicture({ source }: { source: ImageSource }) {
  const { width, height } = useWindowSize()
  const [ratio, setRatio] = useState<number>()
  return (
    <Image
      source={source}
      resizeMode="contain"
      accessibilityIgnoresInvertColors
      imageTestID="image-carousel-modal-image"
      // A drawing may have no size of its own.
      onLoad={({ source: loaded }) => setRatio(loaded.width / loaded.height || undefined)}
      style={ratio ? fitContainer(ratio, { width, height }) : { width, height }}
    />
  )
}

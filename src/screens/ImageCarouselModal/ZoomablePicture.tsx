import { useState } from 'react'
import { fitContainer } from 'react-native-zoom-toolkit'
import type { ImageSource } from '@/components/Image/imageSource'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { useWindowSize } from '@/platform/size'

/** The whole picture, as large as fits. Once enlarged it can be moved as far as it reaches, not its empty margins. */
export function ZoomablePicture({ source }: { source: ImageSource }) {
  const { width, height } = useWindowSize()
  const [ratio, setRatio] = useState<number>()
  return (
    <ProductPicture
      source={source}
      imageTestID="image-carousel-modal-image"
      // A drawing may have no size of its own.
      onLoad={({ source: loaded }) => setRatio(loaded.width / loaded.height || undefined)}
      style={ratio ? fitContainer(ratio, { width, height }) : { width, height }}
    />
  )
}

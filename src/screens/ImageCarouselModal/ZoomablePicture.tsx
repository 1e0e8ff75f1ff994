import { useState } from 'react'
import { fitContainer } from 'react-native-zoom-toolkit'
import type { ImageSource } from '@/components/Image/imageSource'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { useWindowSize } from '@/platform/size'

/** Fits the whole picture to the screen. When zoomed, it can be panned to its own edges, not into the empty margins. */
export function ZoomablePicture({ source }: { source: ImageSource }) {
  const { width, height } = useWindowSize()
  const [ratio, setRatio] = useState<number>()
  return (
    <ProductPicture
      source={source}
      imageTestID="image-carousel-modal-image"
      // An SVG may have no intrinsic size.
      onLoad={({ source: loaded }) => setRatio(loaded.width / loaded.height || undefined)}
      style={ratio ? fitContainer(ratio, { width, height }) : { width, height }}
    />
  )
}

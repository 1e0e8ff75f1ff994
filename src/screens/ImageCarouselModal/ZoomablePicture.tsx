import { useState } from 'react'
import { PixelRatio, View } from 'react-native'
import { fitContainer } from 'react-native-zoom-toolkit'
import type { ImageSource } from '@/components/Image/imageSource'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { useWindowSize } from '@/platform/size'

/** How many pixels of a picture's longer side are kept for zooming. Each picture then takes up to 36 MB of memory. */
const LARGEST = 3000

/** Fits the whole picture to the screen. When zoomed, it can be panned to its own edges, not into the empty margins. */
export function ZoomablePicture({ source }: { source: ImageSource }) {
  const { width, height } = useWindowSize()
  const [ratio, setRatio] = useState<number>()
  const size = ratio ? fitContainer(ratio, { width, height }) : { width, height }
  // Phones shrink a picture to the pixels of its frame, and it would be blurred when zoomed. So the frame is larger than
  // what is shown. Without any limit, Android ends the app when it has to draw a very large picture.
  const detail = Math.max(LARGEST / PixelRatio.get() / Math.max(size.width, size.height), 1)
  return (
    <View style={size}>
      <ProductPicture
        source={source}
        imageTestID="image-carousel-modal-image"
        // An SVG may have no intrinsic size. The phone reports that of the shrunk picture, which may vary by a pixel.
        onLoad={({ source: loaded }) => setRatio(ratio ?? (loaded.width / loaded.height || undefined))}
        style={{
          width: detail * size.width,
          height: detail * size.height,
          transformOrigin: 'top left',
          transform: [{ scale: 1 / detail }],
        }}
      />
    </View>
  )
}

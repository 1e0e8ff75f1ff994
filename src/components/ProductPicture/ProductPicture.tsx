import { useEffect, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { ShoppingBagIcon } from '../icons/ShoppingBagIcon'
import { Image, type ImageProps } from '../Image/Image'
import { BLANK_IMAGE, chooseImage, type ImagePriority, type ImageSource } from '../Image/imageSource'

type ProductPictureProps = {
  source: ImageSource | undefined
  priority?: ImagePriority
  imageTestID: string
  accessibilityLabel?: string
  accessibilityHint?: string
  onLoad?: ImageProps['onLoad']
  /** The style of the frame that the picture fills. */
  style: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ missing: { alignItems: 'center', justifyContent: 'center' } })

/** The delay before a failed picture is first retried, in milliseconds. Each further retry waits four times as long. */
const FIRST_RETRY_DELAY = 5000

/** Retries a picture invisibly until it loads, as the network may only have been down for a while. */
function Retry(picture: { source: ImageSource; imageTestID: string; onLoad: () => void }) {
  const [tries, setTries] = useState(0)
  useEffect(() => {
    const timer = setTimeout(() => setTries(tries + 1), FIRST_RETRY_DELAY * 4 ** tries)
    return () => clearTimeout(timer)
  }, [tries])
  return tries > 0 && <Image {...picture} key={tries} accessible={false} style={StyleSheet.absoluteFill} />
}

/** Shows a product's picture uncropped, or a drawing of a bag while the picture is missing or fails to load. */
export function ProductPicture({ source = [], imageTestID, style, ...image }: ProductPictureProps) {
  const picture = chooseImage(source)
  const address = typeof picture === 'object' && picture !== BLANK_IMAGE ? picture.uri : undefined
  const [failed, setFailed] = useState<string>()
  if (!address || address === failed)
    return (
      <View testID={imageTestID} style={[style, styles.missing]}>
        <ShoppingBagIcon size="40%" strokeWidth={1} color={Colours.LIGHT_GREY} />
        {address && (
          <Retry source={source} imageTestID={`${imageTestID}-retry`} onLoad={() => setFailed(undefined)} />
        )}
      </View>
    )
  return (
    <Image
      {...image}
      source={source}
      resizeMode="contain"
      imageTestID={imageTestID}
      accessibilityIgnoresInvertColors
      onError={() => setFailed(address)}
      style={style}
    />
  )
}

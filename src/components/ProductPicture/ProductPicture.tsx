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
  /** Of the place that the picture fills. */
  style: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ missing: { alignItems: 'center', justifyContent: 'center' } })

/** Milliseconds until a picture that failed is asked for again; each further time takes four times as long. */
const PAUSE = 5000

/** Asks for a picture out of sight until it comes: the network may have been lost for a while. */
function Retry(picture: { source: ImageSource; imageTestID: string; onLoad: () => void }) {
  const [tries, setTries] = useState(0)
  useEffect(() => {
    const timer = setTimeout(() => setTries(tries + 1), PAUSE * 4 ** tries)
    return () => clearTimeout(timer)
  }, [tries])
  return tries > 0 && <Image {...picture} key={tries} accessible={false} style={StyleSheet.absoluteFill} />
}

/** The whole of a product's picture; a drawn bag where there is none, or as long as it cannot be had. */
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

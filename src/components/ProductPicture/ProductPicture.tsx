import { useState } from 'react'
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

/** The whole of a product's picture; a drawn bag where there is none or it cannot be had. */
export function ProductPicture({ source = [], imageTestID, style, ...image }: ProductPictureProps) {
  const picture = chooseImage(source)
  const address = typeof picture === 'object' && picture !== BLANK_IMAGE ? picture.uri : undefined
  const [failed, setFailed] = useState<string>()
  if (!address || address === failed)
    return (
      <View testID={imageTestID} style={[style, styles.missing]}>
        <ShoppingBagIcon size="40%" strokeWidth={1} color={Colours.LIGHT_GREY} />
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

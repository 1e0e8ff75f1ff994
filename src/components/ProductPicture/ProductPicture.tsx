/*
 * Picks an address from the source and draws either the picture or a bag. Without a usable
 * address, a plain view with the bag takes the frame. Otherwise the image stays mounted even after
 * an error, with the bag laid over it, so a later load event can still remove the bag.
 */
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
  /** The style of the frame that the picture fills. */
  style: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ missing: { alignItems: 'center', justifyContent: 'center' } })

const bag = <ShoppingBagIcon size="40%" strokeWidth={1} color={Colours.LIGHT_GREY} />

/** Shows a product's picture uncropped, or a drawing of a bag while the picture is missing or fails to load. */
export function ProductPicture({ source = [], imageTestID, onLoad, style, ...image }: ProductPictureProps) {
  const picture = chooseImage(source)
  // A chosen image that is not an object, or is the blank one, counts as missing.
  const address = typeof picture === 'object' && picture !== BLANK_IMAGE ? picture.uri : undefined
  // Holds the address that failed, not a flag, so a failure of one picture does not put the bag
  // over the next source.
  const [failed, setFailed] = useState<string>()
  if (!address)
    return (
      <View testID={imageTestID} style={[style, styles.missing]}>
        {bag}
      </View>
    )
  return (
    <Image
      {...image}
      source={source}
      resizeMode="contain"
      imageTestID={imageTestID}
      accessibilityIgnoresInvertColors
      onLoad={(event) => {
        setFailed(undefined)
        onLoad?.(event)
      }}
      onError={() => setFailed(address)}
      style={style}
    >
      {address === failed && (
        <View testID={`${imageTestID}-missing`} style={[StyleSheet.absoluteFill, styles.missing]}>
          {bag}
        </View>
      )}
    </Image>
  )
}

import { useState } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Image } from '../Image/Image'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'
import type { Align, Picture } from './blockTypes'
import { placement } from './htmlStyles'
import { siteAddress } from './siteAddress'
import type { Page } from './TextBlock'

type Size = { width: number; height: number }
type PictureBlockProps = { picture: Picture; align?: Align; page: Page; style: StyleProp<ViewStyle> }

/** Returns the size that the text asks for, or else the picture's own. A picture is never distorted. */
function sizeOf({ width, height }: Picture, own: Size | undefined) {
  const written = typeof width === 'number' && height ? width / height : 2
  const aspectRatio = own ? own.width / own.height : written
  return { width: width ?? (height ? height * aspectRatio : (own?.width ?? '100%')), aspectRatio }
}

/** A picture, no wider than its place. If it does not load, its description takes that place. */
export function PictureBlock({ picture, align = 'left', page, style }: PictureBlockProps) {
  const { address, label, link } = picture
  const [own, setOwn] = useState<Size>()
  const [hasFailed, setFailed] = useState(false)
  if (hasFailed && !label) return null
  const { width, aspectRatio } = sizeOf(picture, own)
  const content = hasFailed ? (
    <Text style={page.baseStyle}>{label}</Text>
  ) : (
    <Image
      source={{ uri: siteAddress(address, page.sitePrefix) }}
      // Android scales a picture down to the size of its view, and then takes that for the picture's own size. With
      // "cover" it is at least as wide as the view, so a large picture still fills its place.
      resizeMode="cover"
      accessible={!!label}
      accessibilityLabel={label}
      accessibilityIgnoresInvertColors
      // Phones compute the height from a width that is not limited yet, so the limit is on the view around.
      style={{ aspectRatio }}
      onLoad={({ source }) => {
        // Android loads the picture again whenever its view changes size. The frame must not follow these sizes.
        if (source.width > 0 && source.height > 0) setOwn((known) => known ?? source)
      }}
      onError={() => setFailed(true)}
    />
  )
  const frame = [placement[align], !hasFailed && { width }, style]
  if (!link) return <View style={frame}>{content}</View>
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={label}
      onPress={() => page.open(link)}
      style={frame}
    >
      {content}
    </Touchable>
  )
}

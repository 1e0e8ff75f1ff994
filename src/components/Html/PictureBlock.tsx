import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Image } from '../Image/Image'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'
import type { Align, Picture } from './blockTypes'
import { siteAddress } from './siteAddress'
import type { Page } from './TextBlock'

type Size = { width: number; height: number }
type PictureBlockProps = { picture: Picture; align?: Align; page: Page; style: StyleProp<ViewStyle> }

const styles = StyleSheet.create({
  left: { alignSelf: 'flex-start', maxWidth: '100%' },
  center: { alignSelf: 'center', maxWidth: '100%' },
  right: { alignSelf: 'flex-end', maxWidth: '100%' },
})

/** Returns the size that the text asks for, or else the picture's own. A picture is never distorted. */
function sizeOf({ width, height }: Picture, own: Size | undefined): ViewStyle {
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
  const content = hasFailed ? (
    <Text style={page.baseStyle}>{label}</Text>
  ) : (
    <Image
      source={{ uri: siteAddress(address, page.sitePrefix) }}
      resizeMode="contain"
      accessible={!!label}
      accessibilityLabel={label}
      accessibilityIgnoresInvertColors
      style={StyleSheet.absoluteFill}
      onLoad={({ source }) => {
        if (source.width > 0 && source.height > 0) setOwn(source)
      }}
      onError={() => setFailed(true)}
    />
  )
  const frame = [styles[align], !hasFailed && sizeOf(picture, own), style]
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

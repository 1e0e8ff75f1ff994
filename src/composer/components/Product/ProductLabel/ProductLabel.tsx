import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { RemoteSvg } from '@/components/icons/ForeignSvg'
import { Image } from '@/components/Image/Image'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'

export type ProductLabelRecord = {
  /** The URL of a picture. It takes precedence over the text. */
  image?: string
  textLabelInfo?: { text?: string; textColor?: string; backgroundColor?: string }
}

type ProductLabelProps = ProductLabelRecord & {
  /** Positions the label. */
  style?: StyleProp<ViewStyle>
  testID?: string
}

const SIZE = 50

const styles = StyleSheet.create({
  picture: { width: SIZE, height: SIZE, margin: Spacing.XS },
  tab: { maxWidth: '100%', padding: Spacing.S, borderBottomRightRadius: BorderRadius.MEDIUM },
})

/** Shows an attribute of a product, such as "vegan", as a picture or a text tab in a corner of its image. */
export function ProductLabel({ image, textLabelInfo, style, testID = 'product-label' }: ProductLabelProps) {
  if (image?.includes('.svg'))
    return (
      <View style={[styles.picture, style]}>
        <RemoteSvg uri={image} width={SIZE} height={SIZE} testID={`${testID}-svg`} />
      </View>
    )
  if (image)
    return (
      <View style={[styles.picture, style]}>
        <Image
          source={{ uri: image }}
          imageTestID={`${testID}-image`}
          style={{ width: SIZE, height: SIZE }}
        />
      </View>
    )
  const { text, textColor, backgroundColor } = textLabelInfo ?? {}
  if (!text) return null
  // The colours are only used as a pair: one without the other might make the text unreadable.
  const [ground, ink] =
    backgroundColor && textColor ? [backgroundColor, textColor] : [Colours.BRAND_PRIMARY, Colours.WHITE]
  return (
    <View testID={testID} style={[styles.tab, { backgroundColor: ground }, style]}>
      <TextWidget
        properties={{ text, size: 'sm', accessibility: { testID: `${testID}-text` } }}
        numberOfLines={2}
        style={{ color: ink }}
      />
    </View>
  )
}

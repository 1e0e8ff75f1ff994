import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { RemoteSvg } from '@/components/icons/ForeignSvg'
import { Image } from '@/components/Image/Image'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'

export type ProductLabelRecord = {
  /** The address of a picture. It wins over a text. */
  image?: string
  textLabelInfo?: { text?: string; textColor?: string; backgroundColor?: string }
}

type ProductLabelProps = ProductLabelRecord & {
  /** Where it is placed. */
  style?: StyleProp<ViewStyle>
  testID?: string
}

const SIZE = 50

const styles = StyleSheet.create({
  picture: { width: SIZE, height: SIZE, margin: Spacing.XS },
  tab: { maxWidth: '100%', padding: Spacing.S, borderBottomRightRadius: BorderRadius.MEDIUM },
})

/** What a product is or does without, as a mark or as a tab in a corner of its picture. */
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
  // One colour without the other might hide the text.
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

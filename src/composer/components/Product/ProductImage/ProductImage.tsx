import { StyleSheet, View } from 'react-native'
import { addResolution } from '@/components/Image/imageSource'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'

type ProductImageProps = {
  /** The URI may contain the placeholder "{resolution}". */
  source: { uri?: string }
  /** The width in pixels at which the picture is requested. */
  resolution?: number
  accessibilityTestID?: string
  accessibilityLabel?: string
  accessibilityHint?: string
}

const styles = StyleSheet.create({
  // The background is white in both colour schemes, because the pictures are made for white.
  box: { width: '100%', padding: Spacing.S, backgroundColor: Colours.WHITE },
  picture: { width: '100%', aspectRatio: 1 },
})

/** Shows a product's picture in a square that fills the available width. */
export const ProductImage = ({
  source,
  resolution = 724,
  accessibilityTestID = 'product-image',
  accessibilityLabel,
  accessibilityHint,
}: ProductImageProps) => (
  <View style={styles.box}>
    <ProductPicture
      source={addResolution(source, resolution)}
      priority="high"
      imageTestID={accessibilityTestID}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      style={styles.picture}
    />
  </View>
)

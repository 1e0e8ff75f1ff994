import { StyleSheet, View } from 'react-native'
import { addResolution } from '@/components/Image/imageSource'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'

type ProductImageProps = {
  /** Its address may hold "{resolution}". */
  source: { uri?: string }
  /** Width in pixels that is asked for. */
  resolution?: number
  accessibilityTestID?: string
  accessibilityLabel?: string
  accessibilityHint?: string
}

const styles = StyleSheet.create({
  // White in both schemes: that is what the pictures are made for.
  box: { width: '100%', padding: Spacing.S, backgroundColor: Colours.WHITE },
  picture: { width: '100%', aspectRatio: 1 },
})

/** A product's picture in a square as wide as there is room. */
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

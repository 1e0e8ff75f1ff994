import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ShoppingBagIcon } from '@/components/icons/ShoppingBagIcon'
import { Image } from '@/components/Image/Image'
import { addResolution } from '@/components/Image/imageSource'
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
  missing: { alignItems: 'center', justifyContent: 'center' },
})

/** A product's picture in a square as wide as there is room. */
export function ProductImage({
  source,
  resolution = 724,
  accessibilityTestID = 'product-image',
  accessibilityLabel,
  accessibilityHint,
}: ProductImageProps) {
  const [failed, setFailed] = useState<string>()
  return (
    <View style={styles.box}>
      {!source.uri || source.uri === failed ? (
        <View testID={accessibilityTestID} style={[styles.picture, styles.missing]}>
          <ShoppingBagIcon size={64} strokeWidth={1} color={Colours.LIGHT_GREY} />
        </View>
      ) : (
        <Image
          source={addResolution(source, resolution)}
          priority="high"
          resizeMode="contain"
          imageTestID={accessibilityTestID}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          accessibilityIgnoresInvertColors
          onError={() => setFailed(source.uri)}
          style={styles.picture}
        />
      )}
    </View>
  )
}

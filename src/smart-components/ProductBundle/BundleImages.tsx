/*
 * Draws a bundle as a centred row of square pictures joined by plus signs, and opens a product's
 * detail page when its picture is pressed. `BundleImages` lays out the items, and `open` turns the
 * pressed item and its position into navigation parameters and analytics. No state is held here,
 * and the separator's colour follows dark mode through `useStyles`.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { pushInBrowse } from '@/navigation/service/pushInBrowse'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import type { BundleItem } from './bundle'

/**
 * The pictures share the width that the separators leave. Two products in a row 332 wide have one
 * separator of 32 between them, so each picture is 150 wide and, through `aspectRatio`, 150 high.
 */
const sheet = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // Pictures of products are made for a light ground.
  picture: {
    flex: 1,
    aspectRatio: 1,
    borderRadius: BorderRadius.SMALL,
    backgroundColor: Colours.LIGHT,
    overflow: 'hidden',
  },
  separator: {
    width: 32,
    textAlign: 'center',
    color: { light: Colours.BACKGROUND_DARK, dark: Colours.LIGHT_GREEN },
  },
})

/**
 * `listIndex` counts from zero. An item without a `skuid` has its picture disabled below, so the
 * detail page is not opened without an id.
 */
const open = ({ skuid, variantId, title }: BundleItem, listIndex: number) =>
  pushInBrowse(BrowseStackScreens.DETAIL, {
    productData: { id: skuid, name: title, product: { id: variantId } },
    analytics: { listId: 'product_bundle', listName: 'Product Bundle', listIndex },
  })

/** The products side by side, with a "+" between them. */
export function BundleImages({ items }: { items: BundleItem[] }) {
  const styles = useStyles(sheet)
  // The index is the key because a `skuid` can be missing, and missing or repeated ids would
  // clash.
  return (
    <View style={styles.row}>
      {items.map((item, i) => (
        <Fragment key={i}>
          {i > 0 && (
            <Text
              fontStyle={FontStyle.HEADING_THREE}
              textTestId="product-bundle-separator"
              style={styles.separator}
            >
              +
            </Text>
          )}
          <Touchable
            touchableTestId="product-bundle-image-item"
            accessibilityRole="button"
            accessibilityLabel={item.title ?? undefined}
            activeOpacity={0.7}
            disabled={!item.skuid}
            onPress={() => open(item, i)}
            style={styles.picture}
          >
            <ProductPicture
              source={{ uri: item.thumbnail ?? '' }}
              imageTestID="product-bundle-image"
              style={StyleSheet.absoluteFill}
            />
          </Touchable>
        </Fragment>
      ))}
    </View>
  )
}

/*
 * Shows a heading above a horizontally scrolling row of captioned pictures, one `ImageText` for
 * each entry that is not null. The heading is rendered even when the list is empty.
 */
import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { HorizontalScrollList } from '../../HorizontalScrollList/HorizontalScrollList'
import { Text } from '../../Text/Text'
import { ImageText } from './ImageText'

/**
 * Null entries are skipped but still count towards the keys, which are positions: the list a,
 * null, b gets the keys 0 and 2. An item that moves to another place is therefore matched with
 * whatever stood there before.
 */
export type ProductFreeFromProps = {
  /** The address of a picture, and its caption. */
  freeFrom: readonly ({ image?: string | null; text?: string | null } | null)[]
}

/**
 * The side margin belongs to the title alone, so it does not narrow the scrolling row.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.S },
})

/** Lists what a product is free from. */
export const ProductFreeFrom = ({ freeFrom }: ProductFreeFromProps) => (
  <View>
    <Text
      textTestId="product-free-from-title"
      fontStyle={FontStyle.HEADING_FOUR}
      accessibilityRole="header"
      accessibilityLabel={translateTemplate`Free from`}
      accessibilityHint={translateTemplate`Represents the list of items that the product is free from`}
      style={styles.title}
    >
      {translateTemplate`Free from`}
    </Text>
    <HorizontalScrollList spacing={Spacing.M}>
      {freeFrom.map(
        (item, index) =>
          item && (
            <ImageText
              key={index}
              image={item.image}
              text={item.text}
              accessibilityHint={item.text ?? undefined}
              imageTextTestId="product-free-from-item"
            />
          ),
      )}
    </HorizontalScrollList>
  </View>
)

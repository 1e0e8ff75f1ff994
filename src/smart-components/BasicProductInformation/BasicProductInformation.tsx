/*
 * Lays out a square picture beside a column with the name, size, unit price and price. The picture
 * takes its side from the page width, and may carry a favourites button in its corner. The text
 * column is one touch target, separate from that button, so a press on the heart does not count as
 * a press on the title. Optional parts without a value are left out.
 */
import { StyleSheet, View } from 'react-native'
import { getImageSet } from '@/components/Image/imageSource'
import { PriceLabel } from '@/components/PriceLabel/PriceLabel'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { usePageWidth } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { unbroken } from '@/utils/text'
import { AddToWishListButton } from '../AddToWishListButton/AddToWishListButton'

export type BasicProductInformationProps = {
  basicProductInformationTestId: string
  name: string
  /**
   * Goes to the price label as its main price and to the favourites button, which gets null when
   * it is undefined.
   */
  finalPrice?: number | null
  listPrice?: number | null
  /**
   * Taken from the parameter of `getImageSet`, so the two types cannot drift apart.
   */
  images?: Parameters<typeof getImageSet>[0]
  /**
   * The size line needs both a value and a unit. Zero counts as no value, and `!!` keeps a bare 0
   * from being rendered outside a `Text`, which React Native does not allow.
   */
  sizeValue?: string | number | null
  sizeUnit?: string | null
  /**
   * Shown exactly as given, so the caller must format it.
   */
  pricePerUom?: string | null
  /** The favourites button needs the SKU id. */
  skuId?: string
  /**
   * Has no effect while `skuId` is missing or empty.
   */
  showWishListButton?: boolean
  /**
   * Without it the text column is disabled as a touch target, but still shown.
   */
  onPressTitle?(): void
}

/**
 * The picture fills the square around it, and `heart` is placed against that square's top left
 * corner. `flex: 1` gives the text the width that remains, so a long name wraps instead of pushing
 * past the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Spacing.M,
    paddingHorizontal: SPACING_OUTSIDE,
    paddingTop: Spacing.S,
  },
  picture: {
    width: '100%',
    height: '100%',
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.LIGHT,
  },
  heart: { position: 'absolute', top: 0, left: 0 },
  text: { flex: 1, gap: Spacing.XS },
})

/** In a wide window, a quarter of the width would make the picture too large. */
const LARGEST_PICTURE = 160

/** A unit's symbol follows its number directly, as in "100g"; a word such as "tablets" does not. */
const isSymbol = (unit: string) => unit.length <= 2

/** A short summary of a product and its price. */
export function BasicProductInformation(props: BasicProductInformationProps) {
  const { basicProductInformationTestId: id, name, finalPrice, listPrice, skuId, onPressTitle } = props
  // A page 400 wide gives a side of 100. At 800 a quarter would be 200, so the limit of 160
  // applies, as it does from 640 upwards.
  const side = Math.min(usePageWidth() / 4, LARGEST_PICTURE)
  return (
    <View testID={id} style={styles.row}>
      <View style={{ width: side, height: side }}>
        <ProductPicture
          source={getImageSet(props.images)}
          imageTestID={`${id}-image`}
          style={styles.picture}
        />
        {props.showWishListButton && !!skuId && (
          <View style={styles.heart}>
            <AddToWishListButton
              addToWishListButtonTestId={`${id}-wishlist`}
              product={{ id: skuId, name, finalPrice: finalPrice ?? null }}
              size={20}
            />
          </View>
        )}
      </View>
      <Touchable
        touchableTestId={`${id}-touchable`}
        accessibilityRole="button"
        activeOpacity={1}
        disabled={!onPressTitle}
        onPress={onPressTitle}
        style={styles.text}
      >
        <Text fontStyle={FontStyle.HEADING_FIVE} textTestId={`${id}-name`}>
          {unbroken(name)}
        </Text>
        {!!props.sizeValue && !!props.sizeUnit && (
          <Text fontStyle={FontStyle.SMALL} textTestId={`${id}-size`}>
            {[props.sizeValue, isSymbol(props.sizeUnit) ? '' : ' ', props.sizeUnit]}
          </Text>
        )}
        {!!props.pricePerUom && (
          <Text fontStyle={FontStyle.SMALL} textTestId={`${id}-price-per-uom`}>
            {props.pricePerUom}
          </Text>
        )}
        <PriceLabel size="small" direction="horizontal" wasPrice={listPrice} textTestId={`${id}-price`}>
          {finalPrice}
        </PriceLabel>
      </Touchable>
    </View>
  )
}

/*
 * Draws one product line of a basket or order from plain props. Each pressable part goes through
 * `Area`, so the handlers passed in decide what is a button, while `Facts` lays out size and
 * prices under the name. The only state is whether a word of the name had to be broken. The name's
 * text reports that through a context, and the row then wraps to give the text column a line of
 * its own below the picture.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { NativeBasketItem } from '@/basket/basketState'
import { IconButton } from '@/components/IconButton/IconButton'
import { getImageSet } from '@/components/Image/imageSource'
import { DepositReturnsLabel } from '@/components/OrderSummary/DepositReturnsLabel'
import { PriceLabel } from '@/components/PriceLabel/PriceLabel'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { StaticAlert } from '@/components/StaticAlert/StaticAlert'
import { BrokenWordContext, useBrokenWord } from '@/components/Text/brokenWord'
import { Text } from '@/components/Text/Text'
import { wholeLines } from '@/components/Text/wholeLines'
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable'
import { usePageWidth } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { unbroken } from '@/utils/text'
import { PurchaseOptions } from '../PurchaseOptions/PurchaseOptions'
import type { PurchaseOptionsListProps } from '../PurchaseOptions/PurchaseOptionsList'

/**
 * A null in either price leaves the deposit label out. The total, not the unit price, becomes the
 * label's amount.
 */
type Deposit = { material?: string | null; unitPrice?: string | null; totalPrice?: string | null }

/**
 * Only the SKU id, name and quantity are required. The rest may be null or absent, so a caller can
 * hand on basket fields without filling gaps, and the matching part is left out.
 */
type BasketListItemProps = {
  skuId: string
  name: string
  quantity: number
  /** What the line costs, and what it would cost without discounts. */
  finalPrice?: number | null
  /**
   * Goes to `PriceLabel` as the former price without being compared to `finalPrice` here.
   */
  listPrice?: number | null
  /**
   * The image set of one picture, not the product's list of sets: `BasketList` passes the first
   * entry of that list.
   */
  images?: Parameters<typeof getImageSet>[0]
  /**
   * Shown only together with `sizeUnit`; a missing, empty or zero value hides both.
   */
  sizeValue?: string | number | null
  sizeUnit?: string | null
  pricePerUom?: string | null
  promoAttractMessage?: string | null
  /**
   * Appears as an alert below the whole row, not inside the text column.
   */
  message?: string | null
  deposit?: Deposit | null
  /**
   * Unless this is true, the purchase options stay hidden, whatever `subscription` and `benefits`
   * hold.
   */
  isSubscribable?: boolean | null
  subscription?: NativeBasketItem['subscription']
  benefits?: PurchaseOptionsListProps['benefits']
  // Parts of the line without a handler cannot be pressed, as in a placed order, where nothing can be changed.
  onPress?(): void
  /**
   * Without this handler the edit button is left out altogether, whereas the other parts stay
   * visible as plain views.
   */
  onPressEdit?(): void
  onPressQuantity?(): void
  onPressSubscriptionInput?: PurchaseOptionsListProps['onPressSubscriptionInput']
  /**
   * Merged after the line's own style, so its values win.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * Holds theme colours, so the components don't use it directly but resolve it through `useStyles`
 * at render. In `column`, the zero basis with grow and shrink gives the text whatever width the
 * quantity and picture leave over.
 */
const sheet = createStyles({
  line: {
    gap: Spacing.M,
    paddingVertical: Spacing.M,
    paddingHorizontal: SPACING_OUTSIDE,
    borderBottomWidth: 1,
    borderColor: Colours.BACKGROUND_ALTERNATIVE,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.S },
  quantity: { minWidth: Spacing.L, minHeight: Spacing.L },
  interactive: { color: Colours.INTERACTIVE },
  picture: { borderRadius: BorderRadius.SMALL },
  column: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: Spacing.XS },
  // Below the picture a long word has more room. Phones would not wrap an item that may shrink.
  wrapped: { flexWrap: 'wrap' },
  below: { flexBasis: '100%', flexShrink: 0 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.S },
  name: { flex: 1 },
  promotion: { color: Colours.PROMOTION },
  edit: { width: 'auto', paddingHorizontal: Spacing.S },
  editText: { ...wholeLines, color: Colours.BACKGROUND },
  // The row wraps, because with large text its two parts do not fit side by side.
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: Spacing.S },
  fact: { flexShrink: 1 },
  price: { marginLeft: 'auto', justifyContent: 'flex-end' },
  deposit: { alignSelf: 'flex-end' },
  options: {
    borderWidth: 1,
    borderColor: Colours.BACKGROUND_ALTERNATIVE,
    borderRadius: BorderRadius.MEDIUM,
  },
})

/** In a large window, a sixth of its size would make the picture too large. */
const LARGEST_PICTURE = 120

const quantityHint = (name: string) => translateTemplate`Click to change the quantity for product ${name}`
/**
 * Used for both the picture and the name, because the two are separate buttons with the same
 * `onPress`.
 */
const detailsHint = (name: string) => translateTemplate`Click to view details for product ${name}`

/** A part of the line. It is a button only if it has a handler, so that the whole line can be a button instead. */
const Area = ({ touchableTestId, style, children, ...touchable }: TouchableProps) =>
  touchable.onPress ? (
    <Touchable {...touchable} accessibilityRole="button" touchableTestId={touchableTestId} style={style}>
      {children}
    </Touchable>
  ) : (
    <View testID={touchableTestId} style={style}>
      {children}
    </View>
  )

/**
 * Takes the full props of the line but reads only sizes and prices. A value of 500 with unit "g"
 * reads "500 g". The `!!` matters: a bare 0 or empty string left by `&&` would be rendered as text
 * directly in a `View`, which React Native does not allow. The automatic left margin keeps the
 * price at the right edge, even after it has wrapped to its own row.
 */
function Facts({ sizeValue, sizeUnit, pricePerUom, finalPrice, listPrice }: BasketListItemProps) {
  const styles = useStyles(sheet)
  return (
    <View style={styles.facts}>
      <View style={styles.fact}>
        {!!sizeValue && !!sizeUnit && (
          <Text fontStyle={FontStyle.SMALL} textTestId="basket-list-item-size">
            {[sizeValue, ' ', sizeUnit]}
          </Text>
        )}
        {!!pricePerUom && (
          <Text fontStyle={FontStyle.SMALL} textTestId="basket-list-item-uom">
            {pricePerUom}
          </Text>
        )}
      </View>
      <PriceLabel
        size="small"
        direction="horizontal"
        wasPrice={listPrice}
        textTestId="basket-list-item-price"
        containerStyle={styles.price}
      >
        {finalPrice}
      </PriceLabel>
    </View>
  )
}

/** A line of a basket or an order. */
export function BasketListItem(props: BasketListItemProps) {
  const { skuId, quantity, deposit, onPress, onPressEdit, onPressQuantity } = props
  const styles = useStyles(sheet)
  // A page 390 wide gives a picture of 65; from 720 upwards the limit of 120 applies, so 1200
  // gives 120 and not 200.
  const side = Math.min(usePageWidth() / 6, LARGEST_PICTURE)
  // Trimming makes a name of only spaces count as empty, so the title can fall back to ' - '. The
  // hints and the purchase options use the trimmed name too.
  const name = props.name.trim()
  // The callback is provided around the name alone, so a long word in the promotion text does not
  // move the column. Once the flag is set, `wrapped` and `below` must be applied together: the
  // full-width basis needs a row that may wrap, and wrapping has no effect while the column's
  // basis is zero.
  const [isNameBroken, onBreak] = useBrokenWord()
  // The message and the purchase options sit outside the row, so they span the full width of the
  // line and are not squeezed into the text column.
  return (
    <View testID="basket-list-item" style={[styles.line, props.style]}>
      <View style={[styles.row, isNameBroken && styles.wrapped]}>
        <Area
          touchableTestId="basket-list-item-quantity"
          accessibilityHint={quantityHint(name)}
          onPress={onPressQuantity}
          hitSlop={8}
          style={styles.quantity}
        >
          <Text
            fontStyle={FontStyle.EXTRA_LARGE}
            textTestId="basket-list-item-quantity-text"
            style={styles.interactive}
          >
            {[quantity, 'x']}
          </Text>
        </Area>
        <Area accessibilityLabel={name} accessibilityHint={detailsHint(name)} onPress={onPress}>
          <ProductPicture
            source={getImageSet(props.images)}
            imageTestID="basket-list-item-image"
            style={[styles.picture, { width: side, height: side }]}
          />
        </Area>
        <View style={[styles.column, isNameBroken && styles.below]}>
          <View style={styles.title}>
            <Area
              touchableTestId="basket-list-item-button"
              accessibilityHint={detailsHint(name)}
              onPress={onPress}
              style={styles.name}
            >
              {!!props.promoAttractMessage && (
                <Text
                  fontStyle={FontStyle.EXTRA_SMALL}
                  textTestId="basket-list-item-promo-attract-message"
                  style={styles.promotion}
                >
                  {props.promoAttractMessage}
                </Text>
              )}
              <BrokenWordContext value={onBreak}>
                <Text fontStyle={FontStyle.HEADING_SIX} textTestId="basket-list-item-name">
                  {unbroken(name) || ' - '}
                </Text>
              </BrokenWordContext>
            </Area>
            {onPressEdit && (
              <IconButton onPress={onPressEdit} containerStyle={styles.edit}>
                <Text
                  fontStyle={FontStyle.EXTRA_SMALL}
                  textTestId="basket-item-edit-icon"
                  style={styles.editText}
                >
                  {translateTemplate`Edit`}
                </Text>
              </IconButton>
            )}
          </View>
          <Facts {...props} />
          {deposit?.unitPrice && deposit.totalPrice && (
            <DepositReturnsLabel {...deposit} amount={deposit.totalPrice} style={styles.deposit} />
          )}
        </View>
      </View>
      {!!props.message && <StaticAlert text={props.message} />}
      {props.isSubscribable && (
        <View testID="purchase-options">
          <PurchaseOptions
            skuId={skuId}
            name={name}
            subscription={props.subscription}
            benefits={props.benefits}
            onPressSubscriptionInput={props.onPressSubscriptionInput}
            summaryContainerStyle={styles.options}
          />
        </View>
      )}
    </View>
  )
}

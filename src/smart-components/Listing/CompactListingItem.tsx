/*
 * Lays out a product as a low card: facts and price on one side, a small picture on the other, and
 * an optional quick-add button in the corner. The button lies over the card as a sibling of the
 * link, so the price has to leave room for it through its margin. Card and button share the
 * product, and a successful add is reported back with the product and its index. Shared sizes at
 * the top keep the button, the price row and the badge in step.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { PlusIcon } from '@/components/icons/PlusIcon'
import { QuickAddBasketIcon } from '@/components/icons/QuickAddBasketIcon'
import { getImageSet } from '@/components/Image/imageSource'
import { PriceLabel } from '@/components/PriceLabel/PriceLabel'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { RoundelBasic } from '@/components/Roundel/RoundelBasic'
import { StarRating } from '@/components/StarRating/StarRating'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { canNotify, isForAdults } from '@/products/products'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { isEqual } from '@/utils/isEqual'
import { unbroken } from '@/utils/text'
import { AddToBasketButton } from '../AddToBasket/AddToBasketButton/AddToBasketButton'
import type { ListingItemProps } from './ListingItem'
import { OutOfStockNotice, PromotionRoundel, PurchasesFlag, StockPromotion } from './productFacts'

/**
 * The card has one fixed layout and no wish list button, so these two props of the larger item are
 * not accepted.
 */
type CompactListingItemProps = Omit<ListingItemProps, 'itemSize' | 'showWishListButton'>

/** The add button has the lower right corner to itself, beside the price. On a tablet it grows with its icon. */
const BUTTON = Math.max(4 * SPACING_OUTSIDE, normalizeSize(4 * SPACING_OUTSIDE))
/**
 * Width and height of the badge, and twice its corner radius, which makes it a circle.
 */
const BADGE = normalizeSize(18)
const PICTURE = Spacing.L + Spacing.ML

/**
 * The button's inset equals the padding of the product row, Spacing.S, so its right edge lines up
 * with the edge of the text column. The price's margin of BUTTON + Spacing.XS then leaves a gap of
 * exactly Spacing.XS between the two. The price is also at least as high as the button, which
 * centres it beside the button. Changing the padding, the inset or BUTTON alone would break this
 * alignment.
 */
const sheet = createStyles({
  card: {
    flexGrow: 1,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.BACKGROUND_CARD,
    shadowColor: Colours.DARK,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.15,
    shadowRadius: 4,
    elevation: 2,
  },
  // The name comes first for screen readers, but is shown beside the picture.
  product: {
    flexGrow: 1,
    flexDirection: 'row-reverse',
    alignItems: 'flex-start',
    gap: Spacing.S,
    padding: Spacing.S,
  },
  left: { alignItems: 'center', gap: Spacing.XS },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: BorderRadius.SMALL,
    backgroundColor: Colours.LIGHT,
  },
  right: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', gap: Spacing.XS },
  price: { minHeight: BUTTON, alignContent: 'center', alignItems: 'center' },
  besideButton: { marginRight: BUTTON + Spacing.XS },
  add: { position: 'absolute', right: Spacing.S, bottom: Spacing.S },
  button: {
    flexGrow: 0,
    width: BUTTON,
    height: BUTTON,
    padding: 0,
    borderRadius: Spacing.S,
    backgroundColor: Colours.DARK_GREEN,
  },
})

/**
 * The badge hangs over the icon's upper right corner. Where normalizeSize leaves numbers
 * unchanged, it is 18 wide and pushed out by 13, so 5 of it overlap the icon's box. Being
 * absolute, it adds nothing to the size of that box, and the icon stays centred in the button.
 */
const icon = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -normalizeSize(13),
    right: -normalizeSize(13),
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    borderWidth: 1,
    borderColor: Colours.WHITE,
    backgroundColor: Colours.DARK_GREEN,
  },
})

/**
 * Despite its name it handles no press: it is the picture handed to AddToBasketButton, which does
 * the work.
 */
export const QuickAddButton = () => (
  <View testID="add-to-basket">
    <QuickAddBasketIcon size={24} />
    <View style={icon.badge}>
      <PlusIcon color={Colours.WHITE} size={16} />
    </View>
  </View>
)

/** A product as a low card, for carousels that leave room for other things. */
export const CompactListingItem = memo(function CompactListingItem({
  product,
  index = 0,
  listId = 'plp',
  listName = 'PLP',
  onPress,
  onQuickAdd,
  priorityImage = false,
  showQuickAddButton = true,
  buttonType = 'primary',
  isNotifyEnabled = false,
  isSocialProofProductsEnabled = false,
}: CompactListingItemProps) {
  // The comparison given to memo is isEqual instead of React's own, so it decides whether changed
  // props, handlers included, lead to a new render.
  const styles = useStyles(sheet)
  // The product may be undefined: the name then becomes an empty string and the rating 0, and the
  // card keeps its shape. The texts stand before the picture in the tree and row-reverse swaps
  // them on screen, so reordering the children changes both the reading order and the layout. The
  // price gives up its margin when the quick-add button is hidden. onQuickAdd is called only after
  // the basket reports a successful add and if there is a product; a failed add stays silent here.
  return (
    <View testID="compact-listing-item" style={styles.card}>
      <Touchable
        touchableTestId="compact-listing-item-touchable"
        accessibilityRole="link"
        activeOpacity={1}
        onPress={onPress}
        style={styles.product}
      >
        <View style={styles.right}>
          {isSocialProofProductsEnabled && <PurchasesFlag product={product} />}
          <Text numberOfLines={2} textTestId="compact-listing-item-title">
            {unbroken(product?.name ?? '')}
          </Text>
          <StockPromotion product={product} testID="compact-listing-item-stock-promotion-threshold" />
          <PromotionRoundel product={product} />
          {isNotifyEnabled && canNotify(product?.availability) && <OutOfStockNotice />}
          <View>
            <StarRating
              rating={product?.rating ?? 0}
              numberOfRatings={product?.numberOfReviews}
              size={14}
              starRatingTestID="compact-listing-item-star-rating"
            />
            <PriceLabel
              size="extraSmall"
              direction="horizontal"
              wasPrice={product?.listPrice}
              textTestId="compact-listing-item-price"
              containerStyle={[styles.price, showQuickAddButton && styles.besideButton]}
            >
              {product?.finalPrice}
            </PriceLabel>
          </View>
        </View>
        <View testID="compact-listing-item-image-container" style={styles.left}>
          <ProductPicture
            source={getImageSet(product?.images?.[0])}
            priority={priorityImage ? 'high' : 'normal'}
            imageTestID="compact-listing-image"
            style={styles.picture}
          />
          {isForAdults(product?.flags?.topRight) && (
            <RoundelBasic
              text="18+"
              color={Colours.MEDIUM_GREY}
              accessibilityLabel="product-flag-age-warning"
              accessibilityHint="age warning"
            />
          )}
        </View>
      </Touchable>
      {/* The button is outside the link, because the keyboard and screen readers could not reach it inside. */}
      {showQuickAddButton && (
        <View style={styles.add}>
          <AddToBasketButton
            product={product}
            type={buttonType}
            iconOnly
            icon={<QuickAddButton />}
            isNotifyEnabled={isNotifyEnabled}
            listId={listId}
            listName={listName}
            listIndex={index}
            onComplete={(wasAdded) => wasAdded && product && onQuickAdd?.(product, index)}
            style={styles.button}
          />
        </View>
      )}
    </View>
  )
}, isEqual)

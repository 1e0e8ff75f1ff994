/*
 * Draws a product tile as two layers of controls: a link that holds the picture and the facts, and
 * beside it the favourites and quick-add buttons. The facts come from small components that leave
 * themselves out when the product lacks the data, so the tile does not check for them. Stock
 * status and the notify-me setting together decide the button's text and the out-of-stock notice.
 * The add button reports back through its completion callback, which passes the product and index
 * on only if something was added. The tile skips a render when isEqual finds its props equal.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ButtonProps } from '@/components/Button/Button'
import { Flags } from '@/components/Flags/Flags'
import { BasketEmptyIcon } from '@/components/icons/BasketEmptyIcon'
import { getImageSet } from '@/components/Image/imageSource'
import { PriceLabel } from '@/components/PriceLabel/PriceLabel'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { StarRating } from '@/components/StarRating/StarRating'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { canNotify, isAvailable, type Product } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { isEqual } from '@/utils/isEqual'
import { unbroken } from '@/utils/text'
import { AddToBasketButton } from '../AddToBasket/AddToBasketButton/AddToBasketButton'
import { AddToWishListButton } from '../AddToWishListButton/AddToWishListButton'
import { OutOfStockNotice, PromotionRoundel, PurchasesFlag, StockPromotion } from './productFacts'

export type ListingItemProps = {
  /**
   * Without a product the tile still renders, with an empty title and no favourites button, and a
   * completed add is not reported.
   */
  product?: Product
  /** Its place in the list, from 0. */
  index?: number
  /** This and the next prop identify the list in add-to-basket analytics events. */
  listId?: string
  listName?: string
  onPress?: () => void
  /** Called after the product was added. */
  onQuickAdd?: (product: Product, index: number) => void
  /** Loads the picture before others. */
  priorityImage?: boolean
  /** Side of the square that holds the picture. */
  itemSize?: number
  /**
   * The favourites button also needs a product, so this alone does not show it.
   */
  showWishListButton?: boolean
  showQuickAddButton?: boolean
  buttonType?: ButtonProps['type']
  /** Offers a notification for when the product is back in stock. */
  isNotifyEnabled?: boolean
  /** Shows how often the product was bought. */
  isSocialProofProductsEnabled?: boolean
}

/**
 * Two reversed columns set the order on screen. In the link, the details come first in the markup
 * and the picture is drawn above them; in the heading, the name comes first and the purchase count
 * is drawn above it. The heart layer is absolute and lies over the picture with its button in the
 * lower corner. Its box-none setting lets presses beside the button through to the link
 * underneath.
 */
const styles = StyleSheet.create({
  tile: { flexGrow: 1 },
  // The name comes first for screen readers, but is shown below the picture and the purchase count.
  product: { flexGrow: 1, flexDirection: 'column-reverse' },
  heading: { flexDirection: 'column-reverse', gap: Spacing.XS },
  picture: {
    maxWidth: '100%',
    aspectRatio: 1,
    padding: Spacing.XS / 2,
    overflow: 'hidden',
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.LIGHT,
  },
  image: { width: '100%', aspectRatio: 1 },
  heart: {
    position: 'absolute',
    maxWidth: '100%',
    aspectRatio: 1,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    padding: Spacing.S,
    pointerEvents: 'box-none',
  },
  details: { flexGrow: 1, justifyContent: 'space-between', gap: Spacing.S, paddingVertical: Spacing.S },
  facts: { gap: Spacing.XS },
  add: { flexGrow: 0, paddingHorizontal: Spacing.S },
})

/**
 * Picks the button text from the stock, and availability wins over the notify-me setting. INSTOCK
 * gives "Quick add" either way. EMWA gives "Notify me" if the setting is on and "Out of stock" if
 * it is off, while OUTOFSTOCK gives "Out of stock" in both cases. A missing product or
 * availability also ends at "Out of stock".
 */
function quickAddText(product: Product | undefined, isNotifyEnabled: boolean): string {
  if (isAvailable(product?.availability)) return translateTemplate`Quick add`
  // The notice inside the link depends on the same two conditions. Change them together, or the
  // button could offer a notification without the notice that explains it.
  return isNotifyEnabled && canNotify(product?.availability)
    ? translateTemplate`Notify me`
    : translateTemplate`Out of stock`
}

/** A product in a grid or a carousel: it opens the product's page, and can be added to basket and favourites. */
export const ListingItem = memo(function ListingItem({
  product,
  index = 0,
  listId = 'plp',
  listName = 'PLP',
  onPress,
  onQuickAdd,
  priorityImage = false,
  itemSize,
  showWishListButton = true,
  showQuickAddButton = true,
  buttonType = 'primary',
  isNotifyEnabled = false,
  isSocialProofProductsEnabled = false,
}: ListingItemProps) {
  // Shared by the picture and the heart layer, so that the two keep the same size and the heart
  // stays on the picture. Only the width is set, because both styles have an aspect ratio of 1: an
  // itemSize of 160 gives 160 by 160, and none gives the full width of the tile.
  const square = { width: itemSize ?? ('100%' as const) }
  return (
    <View testID="listing-item" style={styles.tile}>
      <Touchable
        touchableTestId="listing-item-touchable"
        accessibilityRole="link"
        activeOpacity={1}
        onPress={onPress}
        style={styles.product}
      >
        <View style={styles.details}>
          <View style={styles.heading}>
            <View style={styles.facts}>
              <Text textTestId="listing-item-title">{unbroken(product?.name ?? '')}</Text>
              <StockPromotion product={product} testID="listing-item-stock-promotion-threshold" />
            </View>
            {isSocialProofProductsEnabled && <PurchasesFlag product={product} />}
          </View>
          <View style={styles.facts}>
            <PromotionRoundel product={product} />
            <StarRating
              rating={product?.rating ?? 0}
              numberOfRatings={product?.numberOfReviews}
              size={14}
              starRatingTestID="listing-item-star-rating"
            />
            {isNotifyEnabled && canNotify(product?.availability) && <OutOfStockNotice />}
            <PriceLabel direction="horizontal" wasPrice={product?.listPrice} textTestId="listing-item-price">
              {product?.finalPrice}
            </PriceLabel>
          </View>
        </View>
        <View testID="listing-item-image-container" style={[styles.picture, square]}>
          <Flags flags={product?.flags} flagsTestId="listing-item-flags" />
          <ProductPicture
            source={getImageSet(product?.images?.[0])}
            priority={priorityImage ? 'high' : 'normal'}
            imageTestID="listing-image"
            style={styles.image}
          />
        </View>
      </Touchable>
      {/* The buttons are outside the link, because the keyboard and screen readers could not reach them inside. */}
      {showWishListButton && product && (
        <View style={[styles.heart, square]}>
          <AddToWishListButton product={product} addToWishListButtonTestId="listing-item-wish-list-button" />
        </View>
      )}
      {showQuickAddButton && (
        <AddToBasketButton
          product={product}
          type={buttonType}
          text={quickAddText(product, isNotifyEnabled)}
          icon={<BasketEmptyIcon color={Colours.WHITE} size={18} />}
          isNotifyEnabled={isNotifyEnabled}
          listId={listId}
          listName={listName}
          listIndex={index}
          onComplete={(wasAdded) => wasAdded && product && onQuickAdd?.(product, index)}
          style={styles.add}
        />
      )}
    </View>
  )
}, isEqual)

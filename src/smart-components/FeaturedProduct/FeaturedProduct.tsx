/*
 * Renders a single highlighted product: an optional title, a pressable name and picture, then the
 * brand, rating, prices and a basket button. The data comes in through props; the component
 * fetches nothing and holds no state. Presses lead out by separate routes: the picture pushes the
 * detail screen, the brand opens a link and the reviews go to openReviews. The picture's size is
 * worked out at module level and shared by the real layout and the loading placeholder.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { trackTapBrand } from '@/analytics/tracking/browse'
import type { ButtonProps } from '@/components/Button/Button'
import { GhostLoaderFeaturedProduct } from '@/components/GhostLoader/GhostLoaderFeaturedProduct'
import { getImageSet } from '@/components/Image/imageSource'
import { OverlayGhostLoader } from '@/components/OverlayGhostLoader/OverlayGhostLoader'
import { ProductInformation } from '@/components/Product/ProductInformation/ProductInformation'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { openLink } from '@/navigation/service/openLink'
import { pushInBrowse } from '@/navigation/service/pushInBrowse'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { windowSize } from '@/platform/size'
import { openReviews } from '@/products/openReviews'
import type { Product } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { unbroken } from '@/utils/text'
import { AddToBasketButton } from '../AddToBasket/AddToBasketButton/AddToBasketButton'

type FeatureProductProps = {
  /**
   * While this is missing, the name is empty, pressing the picture does nothing and no basket
   * button appears.
   */
  product?: Product | null
  loading?: boolean
  title?: string | null
  /**
   * Applied after the component's own container style, so it can override the side padding.
   */
  containerStyles?: StyleProp<ViewStyle>
  buttonType?: ButtonProps['type']
  /** Offers a notification for when the product is back in stock. */
  isNotifyEnabled?: boolean
  /**
   * Also the stem for the title's test id: 'spot' gives 'spot-title'. Without it the title has
   * none.
   */
  featuredProductTestId?: string
}

/**
 * Used both as analytics for opening the product and, spread as props, by the basket button, so
 * the keys must be prop names that the button accepts.
 */
const list = { listId: 'featured_product', listName: 'Featured Product' }

/**
 * Measured once, when the module loads. With 394 left between the side margins, SIDE is 254,
 * unless half the window's height is less.
 */
const { width, height } = windowSize()
// The height is capped, so that in a desktop window the picture does not push everything else out of view.
const SIDE = Math.min(((width - 2 * SPACING_OUTSIDE) * 254) / 394, height / 2)

/**
 * In `image`, hiding the overflow clips the picture to the rounded corners, and the white
 * background fills the space beside a picture narrower than the page.
 */
const styles = StyleSheet.create({
  container: { paddingHorizontal: SPACING_OUTSIDE },
  image: {
    alignItems: 'center',
    marginVertical: Spacing.S,
    overflow: 'hidden',
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.WHITE,
  },
  picture: { width: SIDE, height: SIDE },
  add: { flexGrow: 0, marginTop: Spacing.M },
})

const viewLabel = (name: string) => translateTemplate`Tap to view product ${name}`
const viewHint = (name: string) => translateTemplate`Shows detail for product ${name}`

/** One product in the spotlight, as wide as the page. */
export function FeatureProduct({
  product,
  loading,
  title,
  containerStyles,
  buttonType = 'seasonal',
  isNotifyEnabled,
  featuredProductTestId: id,
}: FeatureProductProps) {
  const name = product?.name ?? ''
  const brand = product?.brand

  // The index is 0 because this list holds a single product.
  const openProduct = () => {
    if (product)
      pushInBrowse(BrowseStackScreens.DETAIL, { productData: product, analytics: { ...list, listIndex: 0 } })
  }
  // The name passed in is used for tracking, while the link is built from the slug of the brand in
  // scope.
  const openBrand = (brandName: string) => {
    trackTapBrand(brandName)
    void openLink(`shop/brands/${brand?.slug ?? ''}`)
  }

  // The placeholder takes its heights from the same text styles and SIDE as the content below, so
  // a change of either style must be made in both places.
  return (
    <OverlayGhostLoader
      loading={loading}
      GhostLoaderComponent={
        <GhostLoaderFeaturedProduct
          titleHeight={LineHeight.HEADING_TWO}
          productNameHeight={LineHeight.MEDIUM}
          imageHeight={SIDE}
        />
      }
      containerStyles={[styles.container, containerStyles]}
    >
      {!!title && (
        <Text fontStyle={FontStyle.HEADING_TWO} accessibilityRole="header" textTestId={id && `${id}-title`}>
          {title}
        </Text>
      )}
      <Touchable
        touchableTestId={id}
        accessibilityRole="button"
        accessibilityLabel={viewLabel(name)}
        accessibilityHint={viewHint(name)}
        activeOpacity={1}
        onPress={openProduct}
      >
        <Text fontStyle={FontStyle.MEDIUM} textTestId="promotion-landing-product-name">
          {unbroken(name)}
        </Text>
        <View style={styles.image}>
          <ProductPicture
            source={getImageSet(product?.images?.[0])}
            imageTestID="listing-image"
            style={styles.picture}
          />
        </View>
      </Touchable>
      {/* This is outside the area that opens the product, because the brand and the reviews can be pressed too. */}
      <ProductInformation
        skuId={product?.id}
        brand={brand?.name}
        onPressBrand={brand?.name ? () => openBrand(brand.name ?? '') : undefined}
        rating={product?.rating}
        numberOfReviews={product?.numberOfReviews ?? 0}
        onPressReviews={() => openReviews(product)}
        oclPoints={product?.points}
        finalPrice={product?.finalPrice}
        listPrice={product?.listPrice}
        pricePerUom={product?.pricePerUom}
      />
      {product && (
        <AddToBasketButton
          {...list}
          product={product}
          type={buttonType}
          text={translateTemplate`Add to basket`}
          isNotifyEnabled={isNotifyEnabled}
          style={styles.add}
        />
      )}
    </OverlayGhostLoader>
  )
}

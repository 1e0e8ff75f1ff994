/*
 * Shows the product's pictures with flags, social proof, a favourites button and a share button on
 * top. The images in `shown` become sources, from which the slides are picked according to how
 * much has loaded, and each slide gets a key built from its URL. With no slides to show, a loaded
 * product falls back to its first picture and an unloaded one to a ghost. A tap on a slide is
 * tracked and opens the image modal. While `isWhole` is false, the overlaid buttons and bubbles
 * are left out, which keeps the first render small.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { trackTapImageModal, trackTapShareProduct } from '@/analytics/tracking/browse'
import { Carousel } from '@/components/Carousel/Carousel'
import { Flags } from '@/components/Flags/Flags'
import { GhostLoaderBasicRectangle } from '@/components/GhostLoader/GhostLoaderBasicRectangle'
import { chooseImage, getImageSet, type ImageSource } from '@/components/Image/imageSource'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { ShareButton } from '@/components/ShareButton/ShareButton'
import { Touchable } from '@/components/Touchable/Touchable'
import { push } from '@/navigation/service/navigationService'
import type { ProductData } from '@/navigation/service/routeParams'
import { MainStackScreens } from '@/navigation/service/routes'
import { inert } from '@/platform/inert'
import { usePageWidth, useWindowSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { AddToWishListButton } from '@/smart-components/AddToWishListButton/AddToWishListButton'
import { PDPSocialProofBubblesExperiment } from '@/smart-components/SocialProof/PDPSocialProofBubblesExperiment'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { LineHeight } from '@/theme/typeScale'
import { useIsTablet } from '@/theme/viewport'
import { useProductShareUrl } from '../useProductShareUrl'
import type { LoadedProduct, ShownProduct } from '../shownProduct'

type GalleryProps = {
  /**
   * Can be rendered before the load has finished, whereas `loaded` is undefined until then.
   */
  shown: ShownProduct
  loaded: LoadedProduct | undefined
  /** The product that the heart adds to the favourites. `passedName` is the name that the page was opened with. */
  product: ProductData
  /**
   * Used for the share event in analytics. The shared message and the button's label use the name
   * in `shown`.
   */
  passedName: string
  /** True while another variant is loading. */
  isHeartIdle: boolean
  /** When false, only the first picture is rendered. */
  isWhole: boolean
}

/** How far the dots reach below the pictures. */
const DOTS_OVERHANG = LineHeight.HEADING_ONE / 2 + Spacing.M - Spacing.XS

/**
 * The block's margin plus a page gap of `Spacing.M` equals `DOTS_OVERHANG`, which is how far
 * `dots` hangs below the pictures. Changing one of these without the others makes the dots overlap
 * the next block or leaves extra space.
 */
const styles = StyleSheet.create({
  // The page adds its own gap after this block.
  block: { marginBottom: DOTS_OVERHANG - Spacing.M },
  dots: { bottom: -DOTS_OVERHANG },
  bubbles: { position: 'absolute', inset: 0, zIndex: 10, alignItems: 'center', justifyContent: 'center' },
  heart: { position: 'absolute', left: SPACING_OUTSIDE, bottom: SPACING_OUTSIDE },
  share: { position: 'absolute', right: SPACING_OUTSIDE, bottom: SPACING_OUTSIDE },
})
const sheet = createStyles({
  // Product pictures are made for a light background.
  picture: { backgroundColor: Colours.LIGHT },
  button: { backgroundColor: Colours.BACKGROUND },
})

const shareText = (name: string) => translateTemplate`Check out this product ${name} from Fernhall`
const shareLabel = (name: string) => translateTemplate`Share ${name}`
const shareHint = (name: string) => translateTemplate`Tap to share ${name} with someone`

/**
 * A slide without `onPress` is disabled. Index 0 is loaded with high priority, the others with
 * normal priority.
 */
type SlideProps = { source: ImageSource; index: number; onPress?: () => void; style?: StyleProp<ViewStyle> }

/** The pictures are hidden from screen readers, so the keyboard skips them too. */
const Slide = ({ source, index, onPress, style }: SlideProps) => (
  <Touchable
    accessibilityRole="button"
    activeOpacity={1}
    focusable={false}
    disabled={!onPress}
    onPress={onPress}
    style={style}
  >
    <ProductPicture
      source={source}
      priority={index ? 'normal' : 'high'}
      imageTestID={`detail-image-${index}`}
      style={StyleSheet.absoluteFill}
    />
  </Touchable>
)

/**
 * Gives undefined for a picture that is not an object with a `uri`, such as the number that React
 * Native uses for a bundled image.
 */
const addressOf = (source: ImageSource) => {
  const picture = chooseImage(source)
  return typeof picture === 'object' ? picture.uri : undefined
}

/** Keys are based on URLs, so that an unchanged picture stays mounted and a view never shows a stale one. */
const keysOf = (sources: ImageSource[]) => {
  const addresses = sources.map(addressOf)
  // The suffix counts earlier occurrences of the same URL, so repeated pictures still get unique
  // keys: addresses a, b, a give "a 0", "b 0", "a 1". A position as suffix would change the key of
  // a picture that merely moved, and so remount it.
  return addresses.map(
    (address, index) => `${address} ${addresses.slice(0, index).filter((other) => other === address).length}`,
  )
}

/** The product's pictures, with the buttons and labels on top of them. */
export function Gallery({ shown, loaded, product, passedName, isHeartIdle, isWhole }: GalleryProps) {
  const { images, name } = shown
  const colours = useStyles(sheet)
  const width = usePageWidth()
  const window = useWindowSize()
  // Pictures are as high as the page is wide, except that a tablet caps them at half the window's
  // height. A page 800 wide in a window 1100 high gives 550 on a tablet, while a phone page 390
  // wide gives 390.
  const height = useIsTablet() ? Math.min(width, window.height / 2) : width
  const shareUrl = useProductShareUrl(shown.slug, shown.skuId, shown.productId)
  const sources = images.map((set) => getImageSet(set))
  // The first picture is meant for tiles, but it is shown until the others have loaded.
  const isTile = !loaded && sources.length === 1
  // With four sources and a loaded product, the slides are the last three, or just the second
  // source while `isWhole` is false. A loaded product with a single source leaves no slides, so
  // the static picture below is used. If nothing has loaded and there are no sources, the list is
  // also empty and the ghost appears.
  const pictures = isTile ? sources : sources.slice(1, isWhole ? undefined : 2)
  const keys = keysOf(pictures)
  const open = (selectedIndex: number) => {
    trackTapImageModal()
    // The copy gives the route parameters an array of their own, separate from the one in `shown`.
    push(MainStackScreens.IMAGE_CAROUSEL_MODAL, { images: [...images], selectedIndex })
  }
  // The tile shown before loading gets no `onPress`, so the modal cannot be opened from it. While
  // another variant loads, the heart stays in place but is made inert and ignores touches, so a
  // press cannot change the favourites during the switch.
  return (
    <View style={styles.block}>
      <Flags flags={loaded?.flags} flagsTestId="listing-item-flags" />
      {pictures.length ? (
        <Carousel numberOfSlidesShown={1} maxHeight={height} indicatorContainerStyles={styles.dots}>
          {pictures.map((source, index) => (
            <Slide
              key={keys[index]}
              source={source}
              index={index}
              onPress={isTile ? undefined : () => open(index)}
            />
          ))}
        </Carousel>
      ) : (
        <View aria-hidden style={[colours.picture, { height }]}>
          {loaded ? (
            <ProductPicture
              source={sources[0]}
              imageTestID="detail-tile-image"
              style={StyleSheet.absoluteFill}
            />
          ) : (
            <GhostLoaderBasicRectangle width={width} height={height} />
          )}
        </View>
      )}
      {isWhole && (
        <>
          <PDPSocialProofBubblesExperiment
            bubbles={loaded?.socialMessaging?.bubbles}
            style={styles.bubbles}
          />
          <View {...inert(isHeartIdle)} style={[styles.heart, isHeartIdle && { pointerEvents: 'none' }]}>
            <AddToWishListButton product={product} addToWishListButtonTestId="detail" />
          </View>
          <View style={styles.share}>
            <ShareButton
              options={{ message: shareText(name), url: shareUrl }}
              onShare={() => trackTapShareProduct(passedName)}
              accessibilityLabel={shareLabel(name)}
              accessibilityHint={shareHint(name)}
              shareButtonTestId="detail-share-button"
              style={colours.button}
            />
          </View>
        </>
      )}
    </View>
  )
}

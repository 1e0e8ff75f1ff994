/*
 * Draws one slide of the banner carousel and animates it from the carousel's scroll offset. The
 * shared value animatedScrollX feeds four animated styles: a background blended across the
 * banners, a fade for the texts and the picture, and two shifts of different strength, one for the
 * title and one for the subtitle and the button. These styles read the offset themselves, so
 * scrolling needs no React render. The words and colours shown come from the props, while a press
 * reports the title, subtitle and id of the banner at slideIndex in articleBanners.
 */
import { processColor, StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated'
import { Button } from '@/components/Button/Button'
import { Image } from '@/components/Image/Image'
import type { ImageSource } from '@/components/Image/imageSource'
import { Text } from '@/components/Text/Text'
import { TextUnderline } from '@/components/TextUnderline/TextUnderline'
import { Touchable } from '@/components/Touchable/Touchable'
import { screenSize, windowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/** A banner as the content service sends it. */
export type ArticleBanner = {
  /**
   * Any field may be missing or null, so code that reads a banner needs a fallback for each field
   * it uses.
   */
  [
    field in
      | 'id'
      | 'title'
      | 'subtitle'
      | 'image'
      | 'link'
      | 'accessibilityDescription'
      | 'backgroundColor'
      | 'buttonText'
      | 'buttonColor'
      | 'buttonTextColor'
      | 'titleTextColor'
      | 'subtitleTextColor'
      | 'underlineColor'
  ]?: string | null
}

type BannerCarouselArticleProps = {
  titleText: string
  subtitleText: string
  buttonText: string
  /**
   * An empty buttonColor or buttonTextColor leaves the style out, so the button keeps its own
   * look. Empty title, subtitle and underline colours are replaced by brand primary or white
   * instead.
   */
  buttonColor: string
  buttonTextColor: string
  titleTextColor: string
  subtitleTextColor: string
  underlineColor: string
  image: ImageSource
  accessibilityLabel: string
  accessibilityHint: string
  /** All banners of the carousel, which are needed to blend the background from one to the next. */
  articleBanners: ArticleBanner[]
  /**
   * Position of this slide in articleBanners. It also fixes the offset at which the slide is at
   * rest, slideIndex * page, so it has to match the order in which the slides are laid out.
   */
  slideIndex: number
  /**
   * Scroll offset in the same unit as page: 0 at the first slide, one page width more for each
   * further slide.
   */
  animatedScrollX: SharedValue<number>
  bannerCarouselArticleTestId: string
  onSelectItem(title: string, subtitle: string, slideIndex: number, id: string): void
}

/**
 * Sizes are read once, when the module loads, and do not follow later changes. For a width of 400
 * the picture is a square of 260 and the texts get the remaining 140, so the two shares of 0.65
 * and 0.35 must keep adding up to 1.
 */
const width = screenSize().width
const page = windowSize().width
const pictureSize = 0.65 * width

const styles = StyleSheet.create({
  slide: { width, height: pictureSize },
  row: { flexDirection: 'row' },
  texts: {
    width: 0.35 * width,
    height: pictureSize,
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: Spacing.S,
    paddingLeft: SPACING_OUTSIDE,
    paddingRight: Spacing.XS,
  },
  picture: { width: pictureSize, height: pictureSize },
  button: { position: 'absolute', right: SPACING_OUTSIDE, bottom: Spacing.M },
})

/** Returns a parallax style that moves ahead of the page by a fraction of its width. */
const useShift = (offset: SharedValue<number>, slideIndex: number, lead: number) =>
  useAnimatedStyle(() => ({
    transform: [{ translateX: lead * (slideIndex * page - offset.get()) }],
  }))

function useFade(offset: SharedValue<number>, slideIndex: number) {
  // The fade spans 0.3 of a page on either side of the slide's resting place. With a page of 400,
  // slide 1 has the places 280, 400 and 520: at an offset of 340 the opacity is 0.5, and beyond
  // 280 or 520 the clamp holds it at 0.
  const places = [slideIndex - 0.3, slideIndex, slideIndex + 0.3].map((place) => place * page)
  return useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), places, [0, 1, 0], Extrapolation.CLAMP),
  }))
}

/** Blends the background colour by the scroll offset, so that all slides have the same colour at any moment. */
function useGround(offset: SharedValue<number>, banners: ArticleBanner[]) {
  const places = banners.map((_, index) => index * page)
  // An animated style with a colour that cannot be read ends the app on phones.
  const colours = banners.map(({ backgroundColor }) =>
    backgroundColor && typeof processColor(backgroundColor) === 'number'
      ? backgroundColor
      : Colours.MINT_75_TINT,
  )
  // Places and colours hold one entry per banner, in the same order. With three banners and a page
  // of 400, an offset of 600 gives the colour halfway between the second and the third. A single
  // banner has no range to blend over, so its colour is used as it is; an empty list sets no
  // colour.
  return useAnimatedStyle(() => ({
    backgroundColor: colours.length > 1 ? interpolateColor(offset.get(), places, colours) : colours[0],
  }))
}

/** A slide: words on the left, a picture with a button on the right. */
export function BannerCarouselArticle(props: BannerCarouselArticleProps) {
  const { slideIndex, animatedScrollX, articleBanners, bannerCarouselArticleTestId: id } = props
  const ground = useGround(animatedScrollX, articleBanners)
  const fade = useFade(animatedScrollX, slideIndex)
  // Both shifts are 0 when the slide is at rest. With a page of 400 and an offset of 200, slide 1
  // has its title 80 to the right and its subtitle and button 140, so the title seems to settle
  // with less travel.
  const titleShift = useShift(animatedScrollX, slideIndex, 0.4)
  const shift = useShift(animatedScrollX, slideIndex, 0.7)

  // Shared by the slide's pressable and the button, so both report the same thing. A banner that
  // is missing or has null fields is reported with empty strings.
  const select = () => {
    const banner = articleBanners[slideIndex]
    props.onSelectItem(banner?.title ?? '', banner?.subtitle ?? '', slideIndex, banner?.id ?? '')
  }

  return (
    <Animated.View style={[styles.slide, ground]}>
      <Touchable
        touchableTestId={`${id}-touchable`}
        accessibilityRole="button"
        accessibilityLabel={props.accessibilityLabel}
        accessibilityHint={props.accessibilityHint}
        accessibilityIgnoresInvertColors
        activeOpacity={1}
        onPress={select}
        style={styles.row}
      >
        <View style={styles.texts}>
          <Animated.View style={[fade, titleShift]}>
            <TextUnderline
              textTestID={`${id}-title`}
              text={props.titleText}
              fontStyle={FontStyle.HEADING_FOUR}
              textColor={props.titleTextColor || Colours.BRAND_PRIMARY}
              borderBottomColor={props.underlineColor || Colours.WHITE}
              borderBottomWidth={4}
              allowFontScaling={false}
            />
          </Animated.View>
          <Animated.View style={[fade, shift]}>
            <Text
              textTestId={`${id}-subtitle`}
              fontStyle={FontStyle.MEDIUM}
              allowFontScaling={false}
              style={{ color: props.subtitleTextColor || Colours.BRAND_PRIMARY }}
            >
              {props.subtitleText}
            </Text>
          </Animated.View>
        </View>
        <Animated.View style={fade}>
          <Image
            imageTestID="banner-carousel-article-image"
            source={props.image}
            priority="high"
            resizeMode="cover"
            accessible={false}
            accessibilityIgnoresInvertColors
            style={styles.picture}
          />
        </Animated.View>
      </Touchable>
      {/* The button is outside the slide's pressable, because browsers cannot nest buttons. */}
      <Animated.View style={[styles.button, shift]}>
        <Button
          type="secondary"
          touchableTestId="banner-carousel-article-cta"
          activeOpacity={1}
          onPress={select}
          style={!!props.buttonColor && { backgroundColor: props.buttonColor }}
        >
          <Text
            textTestId="banner-carousel-article-cta-text"
            fontStyle={FontStyle.BUTTON}
            style={!!props.buttonTextColor && { color: props.buttonTextColor }}
          >
            {props.buttonText}
          </Text>
        </Button>
      </Animated.View>
    </Animated.View>
  )
}

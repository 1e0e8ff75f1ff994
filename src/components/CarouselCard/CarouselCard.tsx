/*
 * Draws one pressable slide with a picture and optional texts, and fades it by its distance from
 * the carousel's scroll position. The parent owns the shared scroll value; the animated style
 * reads it, so scrolling changes the opacity without rendering the card again. A press reports the
 * slide's index.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { screenSize, windowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { createStyles, useIsDark, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Image } from '../Image/Image'
import type { ImageSource } from '../Image/imageSource'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

type CarouselCardProps = {
  image: ImageSource
  titleText?: string
  previewText?: string
  /** Its page in the carousel, whose scroll offset fades it in and out. */
  slideIndex: number
  /**
   * The offset in the same units as the window width, not a page number.
   */
  animatedScrollX: SharedValue<number>
  /** Without it the card cannot be pressed. */
  onSelectItem?(slideIndex: number): void
  accessibilityLabel?: string
  accessibilityHint?: string
  testId?: string
  containerStyle?: StyleProp<ViewStyle>
  topContainerStyle?: StyleProp<ViewStyle>
  bottomContainerStyle?: StyleProp<ViewStyle>
}

/**
 * Both sizes are read once, when the module loads, so a later rotation or resize changes neither
 * the fade nor the card's measures.
 */
const WIDTH = windowSize().width
const screen = screenSize()

const sheet = createStyles({
  light: {
    marginBottom: Spacing.S,
    backgroundColor: Colours.BACKGROUND,
    shadowColor: Colours.DARK,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 4,
    elevation: 4,
  },
  dark: { paddingBottom: Spacing.S },
  card: { flexGrow: 1, width: screen.width, backgroundColor: Colours.BACKGROUND },
  picture: { height: 0.2 * screen.height },
  texts: { gap: Spacing.S, padding: Spacing.M, backgroundColor: Colours.BACKGROUND_CARD_TEXT },
})

/** A slide for `ReanimatedCarousel`: a picture over a few words. */
export function CarouselCard(props: CarouselCardProps) {
  // The test ID is optional: the checks with && below keep a missing one from turning into the
  // text "undefined-touchable".
  const { titleText, previewText, slideIndex, animatedScrollX, onSelectItem, testId: id } = props
  const styles = useStyles(sheet)
  const isDark = useIsDark()
  // Opacity is 1 when the card's page is in place and reaches 0 half a page away. With a width of
  // 400, card 1 has opacity 1 at offset 400, 0.5 at 500 and 0 from 600 on; the maximum with 0
  // stops it from going negative. This only works if the carousel's pages are as wide as the
  // window.
  const fade = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - (2 * Math.abs(animatedScrollX.get() - slideIndex * WIDTH)) / WIDTH),
  }))
  // The picture needs the final height of its box, and the caller's style may be nested lists.
  // Flattening applies the same order as the box does: on a screen 800 high the result is 160,
  // unless topContainerStyle sets its own height.
  const height = StyleSheet.flatten<StyleProp<ViewStyle>>([styles.picture, props.topContainerStyle])?.height
  // The light and dark styles replace each other, so the dark card has no shadow. If only one of
  // the texts is given, the text area still renders both elements.
  return (
    <Animated.View style={[isDark ? styles.dark : styles.light, fade]}>
      <Touchable
        touchableTestId={id && `${id}-touchable`}
        accessibilityRole="button"
        accessibilityLabel={props.accessibilityLabel}
        accessibilityHint={props.accessibilityHint}
        accessibilityIgnoresInvertColors
        activeOpacity={1}
        disabled={!onSelectItem}
        onPress={() => onSelectItem?.(slideIndex)}
        style={[styles.card, props.containerStyle]}
      >
        <View style={[styles.picture, props.topContainerStyle]}>
          <Image imageTestID={id && `${id}-image`} priority="high" source={props.image} style={{ height }} />
        </View>
        {!!(titleText || previewText) && (
          <View style={[styles.texts, props.bottomContainerStyle]}>
            <Text textTestId={id && `${id}-cta-title`} fontStyle={FontStyle.HEADING_THREE} numberOfLines={2}>
              {titleText}
            </Text>
            <Text textTestId={id && `${id}-cta-preview-text`} numberOfLines={2}>
              {previewText}
            </Text>
          </View>
        )}
      </Touchable>
    </Animated.View>
  )
}

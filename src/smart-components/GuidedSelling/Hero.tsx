/*
 * Draws the opening block of a quiz or results page: a box with title, button, blurb, duration and
 * picture, and a disclaimer below the box. Each part appears only when its value is not empty. The
 * window is measured once, when the module loads, and both the minimum height and the picture size
 * derive from that, so resizing the window later does not change them.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { Image } from '@/components/Image/Image'
import { Text } from '@/components/Text/Text'
import { windowSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { BASE, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { RefreshIcon } from './RefreshIcon'

type HeroProps = {
  title?: string | null
  blurb?: string | null
  disclaimer?: string | null
  /** In minutes. */
  duration?: string | null
  image?: string | null
  backgroundColor?: string | null
  containerStyles?: StyleProp<ViewStyle>
  buttonText?: string | null
  /**
   * The button needs both this and `buttonText`; either one alone draws nothing.
   */
  onPress?: () => void
}

/**
 * For the picture, the width loses the padding of the block and of the box on both sides. In a
 * window 1400 wide and 800 high, half the height is the smaller limit, so the picture is 400.
 */
const window = windowSize()
// The size is capped, so that in a desktop window the picture does not push everything else out of view.
const PICTURE = Math.min(window.width - 2 * (SPACING_OUTSIDE + Spacing.S), window.height / 2)

const styles = StyleSheet.create({
  // This is only a minimum, because long texts and small windows need more height.
  block: { minHeight: window.height - 240, padding: SPACING_OUTSIDE, gap: Spacing.S },
  box: { flexGrow: 1, justifyContent: 'center', gap: Spacing.M, padding: Spacing.S, borderRadius: BASE / 2 },
  centred: { textAlign: 'center' },
  strong: { textAlign: 'center', fontWeight: FontWeight.BOLD },
  link: { justifyContent: 'center', minHeight: 44 },
  linkText: { flexShrink: 1, color: Colours.INTERACTIVE_LIGHT },
  image: { width: '100%', height: PICTURE },
})

/**
 * The duration is text, so only the exact string `1` takes the singular: `1` gives "Takes about 1
 * minute" and `5` gives "Takes about 5 minutes". Each form is a whole sentence, so it can be
 * translated as one.
 */
const durationText = (minutes: string) =>
  minutes === '1'
    ? translateTemplate`Takes about ${minutes} minute`
    : translateTemplate`Takes about ${minutes} minutes`

/** The picture and words that a quiz and its results begin with. */
export function Hero(props: HeroProps) {
  const { title, blurb, disclaimer, duration, image, backgroundColor, buttonText, onPress } = props
  // The backend's background colours are always light, whatever the colour scheme.
  const display = backgroundColor ? 'dark' : undefined
  // The caller's styles follow the block's own, which lets the results page set the minimum height
  // to 0. The disclaimer stands outside the coloured box, so it keeps the default display and
  // follows the colour scheme.
  return (
    <View style={[styles.block, props.containerStyles]}>
      <View style={[styles.box, !!backgroundColor && { backgroundColor }]}>
        {!!title && (
          <Text
            fontStyle={FontStyle.HEADING_TWO}
            display={display}
            accessibilityRole="header"
            style={styles.centred}
          >
            {title}
          </Text>
        )}
        {onPress && !!buttonText && (
          <FauxLink
            fauxLinkTestId="hero-button"
            accessibilityRole="button"
            icon={<RefreshIcon svgTestID="hero-button-icon" size={30} color={Colours.INTERACTIVE_LIGHT} />}
            text={buttonText}
            onPress={onPress}
            style={styles.link}
            textStyle={styles.linkText}
          />
        )}
        {!!blurb && (
          <Text fontStyle={FontStyle.MEDIUM} display={display} style={styles.centred}>
            {blurb}
          </Text>
        )}
        {!!duration && (
          <Text display={display} style={styles.strong}>
            {durationText(duration)}
          </Text>
        )}
        {!!image && (
          <Image
            source={{ uri: image }}
            resizeMode="contain"
            accessible={false}
            imageTestID="hero-image"
            style={styles.image}
          />
        )}
      </View>
      {!!disclaimer && (
        <Text fontStyle={FontStyle.EXTRA_SMALL} style={styles.centred}>
          {disclaimer}
        </Text>
      )}
    </View>
  )
}

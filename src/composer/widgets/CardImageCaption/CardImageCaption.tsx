/*
 * Wraps a picture and a caption in one card that opens a link. The picture area needs a URL and
 * the caption needs a title or a text, so either part can be missing. A button in the caption
 * receives the card's own link and analytics and is marked as lying on a link, so keyboards and
 * screen readers meet one target instead of two. Callers can restyle the card, title and text from
 * outside.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Image } from '@/components/Image/Image'
import { textOf, type PressProperties } from '@/composer/pressOf'
import { presets } from '@/composer/style/presets'
import { useWindowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { ButtonLink } from '../ButtonLink/ButtonLink'
import { CardLink } from '../CardLink/CardLink'
import { Row } from '../Row/Row'
import { TextWidget } from '../Text/TextWidget'
import { Title } from '../Title/Title'

/**
 * `action` is left out because the card underneath can only open a link.
 */
export type CardImageCaptionProperties = Omit<PressProperties, 'action'> & {
  image?: { url?: string; accessibility?: { label?: string } }
  title?: string
  text?: string
  /** The button is shown only when there is also a title or a text. */
  button?: { text?: string }
  /** The background colour of the caption. */
  backgroundColor?: string
  shadowLevel?: number
}

/**
 * The style props are for the widgets that embed this card, and are kept apart from the properties
 * that describe its content.
 */
type CardImageCaptionProps = {
  properties?: CardImageCaptionProperties
  cardStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  titleStyle?: ComponentProps<typeof Title>['style']
  textStyle?: ComponentProps<typeof TextWidget>['style']
}

/**
 * The caption grows, so its background reaches the bottom when the card is stretched beyond its
 * content.
 */
const styles = StyleSheet.create({
  // Layouts choose the background for the light scheme's dark text, so the text stays dark in both schemes.
  onOwnGround: { color: Colours.DARK },
  pictureArea: { backgroundColor: Colours.LIGHT_GREY },
  caption: { flexGrow: 1, paddingTop: Spacing.S, paddingHorizontal: Spacing.M, paddingBottom: Spacing.M },
})

/** A linked picture with a few words and perhaps a button. */
export function CardImageCaption(props: CardImageCaptionProps) {
  // The picture takes 30% of the window's height, so a window 800 high gives a picture 240 high,
  // and the value follows when the window is resized.
  const { height } = useWindowSize()
  const { titleStyle, textStyle, cardStyle, containerStyle } = props
  const { image, title, text, button, backgroundColor, shadowLevel, ...target } = props.properties ?? {}
  const { link, analytics, accessibility } = target
  // An empty result drops the whole picture area, including its grey ground.
  const url = textOf(image?.url)
  // Dark text is forced only when the caption has a background of its own. The caller's
  // `titleStyle` and `textStyle` come later in the style arrays and therefore win, which is how
  // the hero carousel gets white text on dark green.
  const textColour = backgroundColor ? styles.onOwnGround : undefined
  return (
    <CardLink
      properties={{ link, analytics, accessibility, shadowLevel: shadowLevel ?? 1 }}
      words={textOf(text)}
      cardStyle={cardStyle}
      containerStyle={[presets.grow, containerStyle]}
    >
      {!!url && (
        <View style={styles.pictureArea}>
          <Image
            source={{ uri: url }}
            resizeMode="cover"
            priority="high"
            accessibilityIgnoresInvertColors
            accessibilityLabel={image?.accessibility?.label}
            style={{ height: 0.3 * height }}
          />
        </View>
      )}
      {!!(title || text) && (
        <View style={[styles.caption, { backgroundColor }]}>
          {!!title && <Title properties={{ text: title, size: 'h3' }} style={[textColour, titleStyle]} />}
          <Row growArray={[2, 1]}>
            {!!text && <TextWidget properties={{ text }} style={[textColour, textStyle]} />}
            {!!button?.text && (
              <ButtonLink
                isOnLink
                properties={{
                  text: button.text,
                  type: 'primary',
                  size: 'small',
                  link,
                  analytics,
                  accessibility: { ...accessibility, testID: 'card-image-caption-button' },
                }}
              />
            )}
          </Row>
        </View>
      )}
    </CardLink>
  )
}

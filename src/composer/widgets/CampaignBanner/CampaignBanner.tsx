/*
 * Stacks an optional title and subtitle above a picture box of fixed height, with an optional
 * button laid over the picture. The picture's aspect decides how it is fitted into the box, and
 * the box crops what sticks out. Title, subtitle and button are left out when their text or link
 * is empty, but without an image the whole banner disappears. The test IDs of the parts are
 * derived from the banner's own.
 */
import { StyleSheet, View } from 'react-native'
import type { PressProperties } from '@/composer/pressOf'
import type { WidgetProps } from '@/composer/widget'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { ButtonLink } from '../ButtonLink/ButtonLink'
import { ImageWidget, type ImageProperties } from '../Image/ImageWidget'
import { TextWidget, type TextSize } from '../Text/TextWidget'

/**
 * The `Partial` lets the banner be rendered without `properties` or `testID`, which the defaults
 * in its signature then fill in.
 */
type CampaignBannerProps = Partial<
  WidgetProps<{
    backgroundColor: string
    /** The title is spread evenly over `numberOfLines` lines. */
    title: { text?: string; color?: string; size?: TextSize; numberOfLines?: number }
    subtitle: { text?: string; color?: string }
    /** `height` is the height of the picture's box, which crops the picture. */
    image: ImageProperties['image'] & { height?: number }
    button: { text?: string; link?: string }
  }>
> &
  Pick<PressProperties, 'analytics'>

/**
 * Used when the properties give no background colour or an empty one.
 */
export const BACKGROUND_COLOR = '#E8C54F'
export const IMAGE_HEIGHT = 160

/**
 * The button is positioned absolutely, so it adds no height and stays `Spacing.M` above the bottom
 * of the picture box. That box is its parent, so moving the button out of it would change what it
 * is aligned to.
 */
const styles = StyleSheet.create({
  panel: { paddingTop: Spacing.M },
  title: { paddingHorizontal: Spacing.M, marginBottom: Spacing.XS },
  subtitle: { paddingHorizontal: Spacing.M, marginBottom: Spacing.M },
  picture: { justifyContent: 'center', overflow: 'hidden' },
  portrait: { alignItems: 'center' },
  button: { position: 'absolute', bottom: Spacing.M, alignSelf: 'center' },
})

/** A promotion in its own colours. */
export function CampaignBanner({
  properties = {},
  analytics,
  testID = 'campaign-banner',
}: CampaignBannerProps) {
  const { backgroundColor, title, subtitle, image, button } = properties
  // A title or button alone is not enough to show the banner. The component calls no hooks, so it
  // may return early here; a hook added later has to go above this line.
  if (!image) return null

  // A height of 0 also counts as missing and becomes 160, because `||` skips falsy values.
  const height = image.height || IMAGE_HEIGHT
  // An aspect of 0.74 gives portrait, which centres the picture and fits it by height. An aspect
  // of 1.67 is fitted by width, and so is a missing one, which counts as 1.
  const isPortrait = (image.dimensions?.aspect ?? 1) < 1
  return (
    <View testID={testID} style={[styles.panel, { backgroundColor: backgroundColor || BACKGROUND_COLOR }]}>
      {!!title?.text && (
        <TextWidget
          properties={{
            text: title.text,
            size: title.size ?? 'h2',
            align: 'center',
            numberOfLines: title.numberOfLines,
            accessibility: { testID: `${testID}-title` },
          }}
          style={[styles.title, { color: title.color ?? Colours.DARK_GREEN }]}
        />
      )}
      {!!subtitle?.text && (
        <TextWidget
          properties={{
            text: subtitle.text,
            size: 'h4',
            align: 'center',
            accessibility: { testID: `${testID}-subtitle` },
          }}
          style={[styles.subtitle, { color: subtitle.color ?? Colours.OFF_BLACK }]}
        />
      )}
      <View
        testID={`${testID}-image-container`}
        style={[styles.picture, isPortrait && styles.portrait, { height }]}
      >
        <View style={{ maxWidth: '100%' }}>
          <ImageWidget
            properties={{
              image,
              fit: { fitType: { value: isPortrait ? 'fillHeight' : 'fillWidth' }, height },
            }}
            testID={`${testID}-image`}
          />
        </View>
        {!!button?.link && (
          <View style={styles.button}>
            <ButtonLink
              properties={{
                text: button.text,
                link: button.link,
                type: 'secondary',
                analytics,
                accessibility: { testID: `${testID}-button` },
              }}
            />
          </View>
        )}
      </View>
    </View>
  )
}

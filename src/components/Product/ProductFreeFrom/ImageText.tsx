/*
 * Draws a picture clipped to a white circle, with an optional caption centred below it.
 */
import { StyleSheet, View } from 'react-native'
import { portraitWidth } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Image } from '../../Image/Image'
import { getImageSet } from '../../Image/imageSource'
import { Text } from '../../Text/Text'

type ImageTextProps = {
  image?: string | null
  /**
   * Only the first space becomes a line break: "Free from everything" turns into "Free" above
   * "from everything". Without text there is no caption.
   */
  text?: string | null
  /**
   * The label and hint go to the caption, so they do nothing when `text` is missing.
   */
  accessibilityLabel?: string
  accessibilityHint?: string
  imageTextTestId?: string
}

/**
 * Computed once, when the module loads, so later changes of the window do not alter it. A portrait
 * width of 400 gives an image of 34 and a frame of 36.72.
 */
const SIDE = 0.085 * portraitWidth()
/**
 * The circle is 8% wider than the image, but the square's corners still reach past it and are cut
 * off by `overflow`.
 */
const FRAME = 1.08 * SIDE

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: Spacing.XS, minWidth: FRAME },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: FRAME,
    height: FRAME,
    borderRadius: FRAME / 2,
    backgroundColor: Colours.WHITE,
    overflow: 'hidden',
  },
  image: { width: SIDE, height: SIDE },
  text: { textAlign: 'center' },
})

/** A round icon with a caption, whose first word stands on a line of its own. */
export const ImageText = ({ image, text, imageTextTestId: id, ...accessibility }: ImageTextProps) => (
  <View testID={id} style={styles.item}>
    <View style={styles.frame}>
      <Image
        source={getImageSet({ address: image })}
        resizeMode="cover"
        accessibilityIgnoresInvertColors
        imageTestID={id && `${id}-image`}
        style={styles.image}
      />
    </View>
    {!!text && (
      <Text
        {...accessibility}
        textTestId={id && `${id}-text`}
        fontStyle={FontStyle.EXTRA_SMALL}
        numberOfLines={3}
        style={styles.text}
      >
        {text.replace(' ', '\n')}
      </Text>
    )}
  </View>
)

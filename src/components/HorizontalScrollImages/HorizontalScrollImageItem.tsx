/*
 * Draws one picture tile that opens its link when pressed and then tells the caller. Caller styles
 * are laid over the default tile, and the picture takes its size from the merged result. The
 * description serves as label and hint for both the button and the picture.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { openLink } from '@/navigation/service/openLink'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { Image, type ImageProps } from '../Image/Image'
import { Touchable } from '../Touchable/Touchable'

/**
 * Both null and undefined mean that the field is absent.
 */
type Field = string | null

export type ImageStripItem = {
  id?: Field
  image?: Field
  link?: Field
  accessibilityDescription?: Field
}

type HorizontalScrollImageItemProps = {
  item: ImageStripItem
  /** Called after the tile has opened its link. */
  onPress?(item: ImageStripItem): void
  containerStyles?: StyleProp<ViewStyle>
  resizeMode?: ImageProps['resizeMode']
}

const rounded = { borderRadius: BorderRadius.MEDIUM }
/**
 * These are defaults that `containerStyles` can override. With a width of 160 passed in, tile and
 * picture are both 160 by 80.
 */
const tile = {
  ...rounded,
  width: 100,
  height: 80,
  marginVertical: Spacing.XS,
  backgroundColor: Colours.WHITE,
  shadowColor: Colours.DARK,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.3,
  shadowRadius: 1.61,
  elevation: 2,
}

export function HorizontalScrollImageItem(props: HorizontalScrollImageItemProps) {
  const { item, onPress, containerStyles, resizeMode = 'contain' } = props
  const { id, image, link, accessibilityDescription } = item
  // The image has a wrapper of its own, so it needs the tile's actual size: a percentage would not work.
  const { width, height } = StyleSheet.flatten<StyleProp<ViewStyle>>([tile, containerStyles]) ?? tile
  const description = accessibilityDescription ?? ''
  return (
    <View style={[tile, containerStyles]}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={description}
        accessibilityHint={description}
        disabled={!link}
        onPress={() => {
          // The button is already disabled without a link. The check also narrows the type to a
          // string for the calls below.
          if (!link) return
          // The result is not awaited, so `onPress` runs as soon as the opening has been started,
          // whatever comes of it.
          void openLink(link)
          // The caller gets a new object with these four fields, so it should not compare it with
          // its own item by identity.
          onPress?.({ id, image, link, accessibilityDescription })
        }}
      >
        <Image
          imageTestID="horizontal-scroll-image"
          accessibilityLabel={description}
          accessibilityHint={description}
          accessibilityIgnoresInvertColors
          priority="high"
          resizeMode={resizeMode}
          source={{ uri: image ?? '' }}
          style={{ ...rounded, width, height }}
        />
      </Touchable>
    </View>
  )
}

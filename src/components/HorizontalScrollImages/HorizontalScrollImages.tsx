/*
 * Lays out an optional title above a scrolling row of picture tiles, with a placeholder over both
 * while loading. The tiles open their links themselves, and this component just hands them the
 * caller's style and callback.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { GhostLoaderHorizontalScrollImages } from '../GhostLoader/GhostLoaderHorizontalScrollImages'
import { HorizontalScrollList } from '../HorizontalScrollList/HorizontalScrollList'
import { OverlayGhostLoader } from '../OverlayGhostLoader/OverlayGhostLoader'
import { Text } from '../Text/Text'
import { HorizontalScrollImageItem, type ImageStripItem } from './HorizontalScrollImageItem'

export type HorizontalScrollImagesProps = {
  items?: readonly ImageStripItem[] | null
  title?: string | null
  titleFontStyle?: FontStyle
  /**
   * Styles the box around the title. The title's own margins stay inside it.
   */
  titleContainerStyles?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** The style of each tile. */
  imageContainerStyles?: StyleProp<ViewStyle>
  /**
   * Handed to each tile, which calls it after starting to open the link. A tile without a link
   * does not call it.
   */
  onPress?(item: ImageStripItem): void
  /**
   * The placeholder leaves room for a title if there is one. Its size of 80 equals the default
   * tile height and does not follow `imageContainerStyles`.
   */
  loading?: boolean
}

/** Small pictures side by side; each leads somewhere. */
export function HorizontalScrollImages(props: HorizontalScrollImagesProps) {
  const { items, title, titleFontStyle = FontStyle.HEADING_TWO, loading = false } = props
  // Null, undefined and an empty list all render nothing, title included. This comes before
  // `loading` is considered, so the placeholder appears only when there are items.
  if (!items?.length) return null
  return (
    <OverlayGhostLoader
      loading={loading}
      GhostLoaderComponent={<GhostLoaderHorizontalScrollImages containerSize={80} showTitle={!!title} />}
    >
      <View style={props.containerStyle}>
        {!!title && (
          <View style={props.titleContainerStyles}>
            <Text
              textTestId="horizontal-scroll-images-title"
              fontStyle={titleFontStyle}
              style={{ marginHorizontal: SPACING_OUTSIDE, marginBottom: SPACING_OUTSIDE }}
            >
              {title}
            </Text>
          </View>
        )}
        <HorizontalScrollList spacing={Spacing.M}>
          {items.map((item, i) => (
            <HorizontalScrollImageItem
              // The content service may omit the id.
              key={item.id || i}
              item={item}
              containerStyles={props.imageContainerStyles}
              onPress={props.onPress}
            />
          ))}
        </HorizontalScrollList>
      </View>
    </OverlayGhostLoader>
  )
}

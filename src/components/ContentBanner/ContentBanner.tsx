/*
 * Renders a pressable picture across the page, with a placeholder while it loads. The page width
 * sets the height of both, so they take up the same space. With neither a picture nor loading,
 * nothing is rendered.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { usePageWidth } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { GhostLoaderBasicRectangle } from '../GhostLoader/GhostLoaderBasicRectangle'
import { Image } from '../Image/Image'
import type { ImageSource } from '../Image/imageSource'
import { OverlayGhostLoader } from '../OverlayGhostLoader/OverlayGhostLoader'
import { Touchable } from '../Touchable/Touchable'

type ContentBannerProps = {
  onPress(): void
  image?: ImageSource
  loading?: boolean
  containerStyles?: StyleProp<ViewStyle>
}

/** A full-width picture that can be pressed. Without a picture there is no banner. */
export function ContentBanner({ onPress, image, loading, containerStyles }: ContentBannerProps) {
  const width = usePageWidth()
  // The shape is fixed at 3.6 to 1: a width of 360 gives a height of 100.
  const height = width / 3.6
  // This return must stay below the hook, which React needs to run on each render. While loading,
  // a missing picture is allowed and the image gets an empty source list.
  if (!loading && !image) return null
  return (
    <View testID="content-banner" style={containerStyles}>
      <OverlayGhostLoader
        loading={loading}
        GhostLoaderComponent={<GhostLoaderBasicRectangle width={width} height={height} />}
      >
        <Touchable
          touchableTestId="content-banner-touchable"
          accessibilityRole="button"
          accessibilityLabel={translateTemplate`Content banner`}
          accessibilityHint={translateTemplate`Opens content banner`}
          activeOpacity={1}
          onPress={() => onPress()}
        >
          <Image
            imageTestID="content-banner-image"
            source={image ?? []}
            priority="high"
            accessible={false}
            accessibilityIgnoresInvertColors
            style={{ width, height }}
          />
        </Touchable>
      </OverlayGhostLoader>
    </View>
  )
}

import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Gallery } from 'react-native-zoom-toolkit'
import { Indicator } from '@/components/Carousel/Indicator'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { getImageSet, type ImageSource } from '@/components/Image/imageSource'
import { Screen } from '@/components/Screen/Screen'
import { goBack } from '@/navigation/service/navigationService'
import type { RouteParams } from '@/navigation/service/routeParams'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { ZoomablePicture } from './ZoomablePicture'

type ImageCarouselModalProps = { route: { params?: Partial<RouteParams['ImageCarouselModal']> } }

const GAP = 40
const MAX_SCALE = 6

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The dots are rendered above the pictures, but let gestures pass through to them.
  dots: { bottom: Spacing.XL, zIndex: 1, pointerEvents: 'none' },
  // On Android the gallery would also take the press, and may cancel it, if this link had no background, were rendered
  // before the gallery, or reached beyond its edges.
  close: {
    position: 'absolute',
    top: Spacing.XL - Spacing.S,
    padding: Spacing.S,
    borderRadius: BorderRadius.MEDIUM,
  },
})

const drawPicture = (source: ImageSource) => <ZoomablePicture source={source} />

/** A product's pictures, each as large as the screen, to swipe through and to enlarge. */
export function ImageCarouselModal({ route }: ImageCarouselModalProps) {
  const { images = [], selectedIndex = 0 } = route.params ?? {}
  // The first picture is meant for tiles. `selectedIndex` does not count it either.
  const pictures = images.slice(1).map((set) => getImageSet(set))
  const [first] = useState(() => Math.max(0, Math.min(selectedIndex, pictures.length - 1)))
  const [selected, setSelected] = useState(first)
  const { right } = useSafeAreaInsets()
  const backgroundColor = useColour(Colours.BACKGROUND_TRANSLUCENT)
  return (
    <Screen analyticsName="Image Modal" screenTestId="image-carousel-modal-screen" edgeToEdge sideToSide>
      <GestureHandlerRootView style={styles.page}>
        {pictures.length > 0 && (
          <Gallery
            data={pictures}
            renderItem={drawPicture}
            initialIndex={first}
            gap={GAP}
            windowSize={3}
            maxScale={MAX_SCALE}
            tapOnEdgeToItem={false}
            onIndexChange={setSelected}
          />
        )}
        {pictures.length > 1 && (
          <Indicator numberOfSlides={pictures.length} selectedImage={selected} style={styles.dots} />
        )}
      </GestureHandlerRootView>
      <FauxLink
        fauxLinkTestId="image-carousel-modal-close-button"
        accessibilityLabel={translateTemplate`Close`}
        accessibilityHint={translateTemplate`Tap to close`}
        hitSlop={0}
        icon={
          <CrossIcon
            svgTestID="image-carousel-modal-close-button-icon"
            size={30}
            color={useColour(Colours.INTERACTIVE)}
          />
        }
        onPress={goBack}
        style={[styles.close, { backgroundColor, right: right + SPACING_OUTSIDE - Spacing.S }]}
      />
    </Screen>
  )
}

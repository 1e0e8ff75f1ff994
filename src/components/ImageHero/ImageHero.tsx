/*
 * Lays out a coloured panel with a centred title, an optional subtitle and any children, on top of
 * an optional picture. Whether `image` holds an address decides several things together: the
 * picture and its shade, the text shadow, and the measurements handed to the ghost loader. The
 * panel takes its look from its props and keeps no state of its own.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { windowSize } from '@/platform/size'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { GhostLoaderImageHero } from '../GhostLoader/GhostLoaderImageHero'
import { Image } from '../Image/Image'
import { OverlayGhostLoader } from '../OverlayGhostLoader/OverlayGhostLoader'
import { Text } from '../Text/Text'

type ImageHeroProps = PropsWithChildren<{
  title: string
  /**
   * Null and an empty text both leave the line out.
   */
  subtitle?: string | null
  /** Fills the panel. */
  image?: string | null
  /**
   * Also seen behind a picture that is still loading, since the picture starts out transparent and
   * fades in.
   */
  backgroundColor: string
  loading?: boolean
  /** The style of the panel's content. */
  containerStyles?: StyleProp<ViewStyle>
}>

const { width } = windowSize()
/**
 * The height keeps a ratio of 18 to 13: a window 360 wide gives 360 * 13 / 18 = 260. Both values
 * are worked out once, when the module loads.
 */
const ghost = { imageWidth: width, imageHeight: (width * 13) / 18 }

const styles = StyleSheet.create({
  panel: { flexGrow: 1, minHeight: 300, marginBottom: Spacing.M },
  title: { width: '70%', alignSelf: 'center', marginBottom: Spacing.S, textAlign: 'center' },
  subtitle: { width: '80%', alignSelf: 'center', marginBottom: Spacing.M, textAlign: 'center' },
  // The shade keeps the text readable where the picture is light.
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  onPicture: {
    textShadowColor: 'rgba(0, 0, 0, 0.9)',
    textShadowRadius: 4,
    // iOS draws no text shadow without an offset.
    textShadowOffset: { width: 0, height: 0 },
  },
})

/** The top of a campaign page: its title on a colour or a picture, with the children below. */
export function ImageHero(props: ImageHeroProps) {
  // The order of the elements below matters: the shade covers the picture, and the content is
  // drawn over both. The picture and the shade are absolutely positioned, so they take no room
  // from the text. `!!` turns an empty address into false, as React Native does not accept a bare
  // string outside a text component.
  const { title, subtitle, image, backgroundColor, loading, containerStyles, children } = props
  return (
    <View style={[styles.panel, { backgroundColor }]}>
      <OverlayGhostLoader
        loading={loading}
        GhostLoaderComponent={<GhostLoaderImageHero {...(image ? ghost : undefined)} />}
      >
        {!!image && (
          <>
            <Image
              source={{ uri: image }}
              resizeMode="cover"
              accessibilityIgnoresInvertColors
              imageTestID="image-hero-background-image"
              style={StyleSheet.absoluteFill}
            />
            <View style={[StyleSheet.absoluteFill, styles.shade]} />
          </>
        )}
        <View style={containerStyles}>
          <Text
            textTestId="promotion-landing-title"
            accessibilityRole="header"
            fontStyle={FontStyle.HEADING_ONE}
            display="light"
            style={[styles.title, !!image && styles.onPicture]}
          >
            {title}
          </Text>
          {!!subtitle && (
            <Text
              textTestId="promotion-landing-title-text"
              display="light"
              style={[styles.subtitle, !!image && styles.onPicture]}
            >
              {subtitle}
            </Text>
          )}
          {children}
        </View>
      </OverlayGhostLoader>
    </View>
  )
}

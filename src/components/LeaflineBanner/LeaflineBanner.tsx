/*
 * Draws a pressable row with two lines of text beside a picture, inside a wrapper that receives
 * the loading flag and a ghost loader to go with it. The component keeps no state: the caller
 * decides when it is loading and what a press does. One computed height serves the row, the
 * picture and the ghost loader, so that the space taken stays alike when loading ends.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { GhostLoaderLeaflineBanner } from '../GhostLoader/GhostLoaderLeaflineBanner'
import { Image } from '../Image/Image'
import { OverlayGhostLoader } from '../OverlayGhostLoader/OverlayGhostLoader'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

type LeaflineBannerProps = {
  loading?: boolean
  /**
   * Called without arguments, because the arrow function around it drops the press event.
   */
  onPress(): void
  /**
   * Goes to the outer wrapper, not to the coloured row, so it suits margins and placement.
   */
  containerStyles?: StyleProp<ViewStyle>
}

const picture = require('../../../assets/images/banner/help.svg')

/**
 * Worked out once, when the module loads. The ghost loader gets the same value, so change the
 * height here and not in the styles alone.
 */
const HEIGHT = normalizeSize(19) + LineHeight.HEADING_THREE + Spacing.S + Spacing.XS + Spacing.S

/**
 * The row has a minimum height, so larger text can make it grow, while the picture keeps its fixed
 * height.
 */
const styles = StyleSheet.create({
  // The banner and its content have the same colours in both colour schemes.
  banner: { flexDirection: 'row', alignItems: 'center', minHeight: HEIGHT, backgroundColor: '#D1E2AC' },
  texts: { flexShrink: 1, marginHorizontal: SPACING_OUTSIDE },
  title: { color: Colours.BRAND_PRIMARY },
  picture: { flexGrow: 1, flexShrink: 1, height: HEIGHT },
})

/** Leads to the magazine. */
export const LeaflineBanner = ({ loading, onPress, containerStyles }: LeaflineBannerProps) => (
  <OverlayGhostLoader
    loading={loading}
    GhostLoaderComponent={<GhostLoaderLeaflineBanner height={HEIGHT} />}
    containerStyles={containerStyles}
  >
    <Touchable
      touchableTestId="leafline-banner-touchable"
      accessibilityRole="button"
      accessibilityLabel={translateTemplate`Leafline articles banner`}
      accessibilityHint={translateTemplate`Opens the leafline articles`}
      activeOpacity={1}
      onPress={() => onPress()}
      style={styles.banner}
    >
      <View style={styles.texts}>
        <Text
          textTestId="leafline-banner-title-end-text"
          fontStyle={FontStyle.HEADING_THREE}
          style={styles.title}
        >
          {translateTemplate`The Leafline`}
        </Text>
        <Text textTestId="leafline-banner-subtitle" fontStyle={FontStyle.MEDIUM} display="dark">
          {translateTemplate`For expert advice`}
        </Text>
      </View>
      <Image
        imageTestID="article-preview-image"
        source={picture}
        priority="high"
        resizeMode="contain"
        accessible={false}
        accessibilityIgnoresInvertColors
        style={styles.picture}
      />
    </Touchable>
  </OverlayGhostLoader>
)

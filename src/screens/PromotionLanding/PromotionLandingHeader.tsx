import { StyleSheet, View } from 'react-native'
import { GhostLoaderBasicRectangle } from '@/components/GhostLoader/GhostLoaderBasicRectangle'
import { HeaderArrow } from '@/components/Header/HeaderArrow'
import { Image } from '@/components/Image/Image'
import { Logo, RATIO } from '@/components/Logo/Logo'
import { Colours } from '@/theme/colours'
import { LOGO_SIZE, Spacing } from '@/theme/sizes'

type PromotionLandingHeaderProps = {
  logo?: string | null
  backgroundColor?: string | null
  loading?: boolean
}

/** The width of the back button, mirrored on the right so that the logo is centred. */
const BACK_BUTTON_WIDTH = 34 + Spacing.S

const styles = StyleSheet.create({
  // The bar covers the hero, and reaches past the top edge to cover it during a bounce.
  bar: { position: 'absolute', top: -10, left: 0, right: 0, zIndex: 200 },
  middle: { alignItems: 'center', marginRight: BACK_BUTTON_WIDTH },
  logo: { width: LOGO_SIZE * RATIO, height: LOGO_SIZE },
})

/** The bar is transparent while loading, or it would flash black. */
const colourWithoutOwn = (loading?: boolean) => (loading ? 'transparent' : 'rgba(19, 19, 19, 0.8)')

/** A campaign's own bar. */
export const PromotionLandingHeader = ({ logo, backgroundColor, loading }: PromotionLandingHeaderProps) => (
  <HeaderArrow
    headerArrowTestId="promotion-landing-header"
    iconColor={Colours.LIGHT_GREEN}
    containerStyles={[styles.bar, { backgroundColor: backgroundColor || colourWithoutOwn(loading) }]}
  >
    <View style={styles.middle}>
      {loading ? (
        <GhostLoaderBasicRectangle width={LOGO_SIZE} height={LOGO_SIZE} />
      ) : logo ? (
        <Image
          source={{ uri: logo }}
          resizeMode="contain"
          accessibilityIgnoresInvertColors
          imageTestID="promotion-landing-header-logo"
          style={styles.logo}
        />
      ) : (
        <Logo mode="light" />
      )}
    </View>
  </HeaderArrow>
)

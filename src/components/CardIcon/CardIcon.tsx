import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { BorderRadius } from '@/theme/sizes'
import { getCardImageURL } from '@/utils/buildConfiguration'
import { CreditCardIcon } from '../icons/CreditCardIcon'
import { RemoteSvg } from '../icons/ForeignSvg'

type CardIconProps = {
  /** The brand's name according to the payment service. */
  brand: string
  /** The colour of the generic card icon, which is shown for brands without a logo. */
  fallbackColor?: string
  style?: StyleProp<ViewStyle>
}

const size = { width: 40, height: 30 }

const styles = StyleSheet.create({
  box: { ...size, borderRadius: BorderRadius.SMALL, overflow: 'hidden' },
})

const getIconURI = (brand: string) => `${getCardImageURL()}/${encodeURIComponent(brand)}.svg`

/** The logo of a payment card's brand. */
export const CardIcon = ({ brand, fallbackColor = Colours.WHITE, style }: CardIconProps) => (
  <View accessibilityIgnoresInvertColors style={[styles.box, style]}>
    <RemoteSvg
      uri={getIconURI(brand)}
      {...size}
      // Icons scale a numeric size with the window, so this one would outgrow its box on a tablet.
      fallback={<CreditCardIcon size="100%" color={fallbackColor} svgTestID="card-icon-fallback-icon" />}
    />
  </View>
)

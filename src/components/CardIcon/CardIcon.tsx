import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { BorderRadius } from '@/theme/sizes'
import { getCardImageURL } from '@/utils/buildConfiguration'
import { CreditCardIcon } from '../icons/CreditCardIcon'
import { RemoteSvg } from '../icons/ForeignSvg'

type CardIconProps = {
  /** As the payment service names it. */
  brand: string
  /** Of the plain card that stands for a brand without a picture. */
  fallbackColor?: string
  style?: StyleProp<ViewStyle>
}

const size = { width: 40, height: 30 }

const styles = StyleSheet.create({
  box: { ...size, borderRadius: BorderRadius.SMALL, overflow: 'hidden' },
})

const getIconURI = (brand: string) => `${getCardImageURL()}/${encodeURIComponent(brand)}.svg`

/** The sign of a payment card's brand. */
export const CardIcon = ({ brand, fallbackColor = Colours.WHITE, style }: CardIconProps) => (
  <View accessibilityIgnoresInvertColors style={[styles.box, style]}>
    <RemoteSvg
      uri={getIconURI(brand)}
      {...size}
      // An icon scales a size in numbers to the window, and would outgrow the box on a tablet.
      fallback={<CreditCardIcon size="100%" color={fallbackColor} svgTestID="card-icon-fallback-icon" />}
    />
  </View>
)

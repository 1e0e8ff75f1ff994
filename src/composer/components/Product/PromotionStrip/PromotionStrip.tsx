/*
 * Draws a promotion's text centred on a coloured strip, cut off after two lines. The caller's
 * `style` and `textStyle` come last in their arrays, so they override the default padding and
 * colours.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { TextWidget, type TextWidgetProps } from '@/composer/widgets/Text/TextWidget'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'

type PromotionStripProps = {
  text: string
  style?: StyleProp<ViewStyle>
  textStyle?: TextWidgetProps['style']
}

export const PromotionStrip = ({ text, style, textStyle }: PromotionStripProps) => (
  <View
    style={[
      { paddingVertical: Spacing.XS, paddingHorizontal: Spacing.S, backgroundColor: Colours.POMEGRANATE },
      style,
    ]}
  >
    <TextWidget
      properties={{ text, size: 'xs', align: 'center' }}
      numberOfLines={2}
      style={[{ color: Colours.WHITE }, textStyle]}
    />
  </View>
)

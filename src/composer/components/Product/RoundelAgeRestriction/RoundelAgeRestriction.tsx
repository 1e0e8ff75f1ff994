/*
 * Draws a dark circle with white text in it: "16+" when `is16Plus` is true and "18+" otherwise, so
 * a caller that leaves the flag out gets the stricter age. The caller's `style` comes last and can
 * override the circle's own.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'

const AgeRestrictions = { EIGHTEEN: '18+', SIXTEEN: '16+' } as const

type RoundelAgeRestrictionProps = { is16Plus?: boolean; style?: StyleProp<ViewStyle> }

/**
 * Computed once, when the module loads.
 */
const SIZE = normalizeSize(45)

/** A badge with the minimum age for buying a product. */
export const RoundelAgeRestriction = ({ is16Plus, style }: RoundelAgeRestrictionProps) => (
  <View
    style={[
      {
        width: SIZE,
        height: SIZE,
        borderRadius: SIZE / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: Colours.OFF_BLACK,
      },
      style,
    ]}
  >
    <TextWidget
      properties={{ text: is16Plus ? AgeRestrictions.SIXTEEN : AgeRestrictions.EIGHTEEN, size: 'lg' }}
      style={{ color: Colours.WHITE }}
    />
  </View>
)

/*
 * Draws a wrapping row of roundels, one for each promotion with a text. A roundel can be pressed
 * only if there is both a handler and a slug, so a promotion without a slug still shows as a plain
 * label.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { useSeasonalColours } from '@/theme/seasonalColours'
import { Spacing } from '@/theme/sizes'
import { RoundelBasic } from '../Roundel/RoundelBasic'

export type PromotionsProps = {
  promotions: readonly { slug?: string | null; text?: string | null }[]
  /** The index counts all promotions, including those that are not shown. */
  onPressPromotion?: (text: string, slug: string, index: number) => void
  seasonal?: boolean
  /**
   * The row's own styles come later and win, so this cannot change the direction, the wrapping or
   * the gap between rows.
   */
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacing.S },
  roundel: { flexShrink: 1, marginRight: Spacing.S },
})

const promotionLabel = (text: string) => translateTemplate`Promotion ${text}`

/** Roundels for the promotions that have a text. */
export function Promotions({ promotions, onPressPromotion, seasonal = false, style }: PromotionsProps) {
  // The hook runs even when the colours are not seasonal, since hooks cannot be conditional.
  const { colors } = useSeasonalColours()
  // Skipping inside map keeps the original positions: if the first of two promotions has no text,
  // pressing the second reports index 1, not 0.
  return (
    <View testID="promotions" style={[style, styles.row]}>
      {promotions.map(
        ({ text, slug }, index) =>
          !!text && (
            <RoundelBasic
              key={index}
              text={text}
              color={seasonal ? colors.SEASONAL_PROMOTION : undefined}
              accessibilityLabel={promotionLabel(text)}
              accessibilityHint={translateTemplate`Opens listing of products with same promotion`}
              onPress={onPressPromotion && slug ? () => onPressPromotion(text, slug, index) : undefined}
              style={styles.roundel}
            />
          ),
      )}
    </View>
  )
}

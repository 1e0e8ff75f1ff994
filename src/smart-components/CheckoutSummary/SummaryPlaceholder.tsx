import { StyleSheet, View } from 'react-native'
import { GhostLoaderBasicRoundedRectangle } from '@/components/GhostLoader/GhostLoaderBasicRoundedRectangle'
import { normalizeSize } from '@/theme/normalizeSize'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'

const styles = StyleSheet.create({
  cards: { gap: Spacing.M, marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M },
})

/** As high as cards that are not filled in yet. */
const HEIGHT = normalizeSize(95)

export const SummaryPlaceholder = () => (
  <View testID="checkout-summary-placeholder" style={styles.cards}>
    {['customer', 'delivery', 'billing'].map((card) => (
      <GhostLoaderBasicRoundedRectangle key={card} height={HEIGHT} rx={BorderRadius.MEDIUM} />
    ))}
  </View>
)

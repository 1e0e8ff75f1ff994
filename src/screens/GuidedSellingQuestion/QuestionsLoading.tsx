/*
 * Stands in for a question's content while it loads, with six placeholder blocks of equal height.
 * Their order never changes, so the index can be the key.
 */
import { StyleSheet, View } from 'react-native'
import { GhostLoaderBasicRoundedRectangle } from '@/components/GhostLoader/GhostLoaderBasicRoundedRectangle'
import { Spacing, SPACING_GUTTER } from '@/theme/sizes'

const styles = StyleSheet.create({ rows: { width: '100%', padding: SPACING_GUTTER, gap: Spacing.M } })

export const QuestionsLoading = () => (
  <View style={styles.rows}>
    {Array.from({ length: 6 }, (_, i) => (
      <GhostLoaderBasicRoundedRectangle key={i} height={80} />
    ))}
  </View>
)

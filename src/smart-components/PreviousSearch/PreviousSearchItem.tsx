/*
 * Draws one row of the search history with two separate press targets. Pressing the term hands it
 * back to the parent through `onPress`, while pressing the cross removes it through the shared
 * previous-search state. The row holds no state of its own, so it stays on screen until its parent
 * stops rendering it.
 */
import { StyleSheet, View } from 'react-native'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { translateTemplate } from '@/regional/translation'
import { usePreviousSearch } from '@/search/searchState'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'

type PreviousSearchItemProps = {
  term: string
  onPress(term: string): void
  /**
   * Prefix for the test ids in the row: `x` gives `x-item`, `x-touchable-term`, `x-term`,
   * `x-touchable` and `x-icon`.
   */
  previousSearchItemTestId: string
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Spacing.S,
  },
  term: { flex: 1, marginRight: Spacing.M },
})

/**
 * Spoken label for the cross, which has no text of its own. The term `tea` fills the template as
 * `Remove tea`, so a screen reader can tell the crosses of different rows apart.
 */
const removal = (term: string) => translateTemplate`Remove ${term}`

/** A term that was searched before, and a way to forget it. */
export function PreviousSearchItem({ term, onPress, previousSearchItemTestId: id }: PreviousSearchItemProps) {
  const { removeSearchTerm } = usePreviousSearch()
  const interactive = useColour(Colours.INTERACTIVE)
  return (
    <View testID={`${id}-item`} style={styles.row}>
      <Touchable
        touchableTestId={`${id}-touchable-term`}
        accessibilityRole="button"
        hitSlop={{ top: Spacing.S, bottom: Spacing.S }}
        onPress={() => onPress(term)}
        style={styles.term}
      >
        <Text textTestId={`${id}-term`} numberOfLines={2}>
          {term}
        </Text>
      </Touchable>
      <Touchable
        touchableTestId={`${id}-touchable`}
        accessibilityRole="button"
        accessibilityLabel={removal(term)}
        hitSlop={Spacing.S}
        onPress={() => void removeSearchTerm(term)}
      >
        <CrossIcon svgTestID={`${id}-icon`} size={20} color={interactive} />
      </Touchable>
    </View>
  )
}

/*
 * Renders a heading above a scrolling column of earlier search terms, read through
 * `usePreviousSearch`. Each row gets `submitPreviousSearch` as its press handler, while a removal
 * goes from the row straight to the shared state, so no callback for it passes through here. The
 * term is also the React key, so the terms have to be unique.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { wholeLines } from '@/components/Text/wholeLines'
import { translateTemplate } from '@/regional/translation'
import { usePreviousSearch } from '@/search/searchState'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { PreviousSearchItem } from './PreviousSearchItem'

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: SPACING_OUTSIDE, paddingBottom: Spacing.M },
  title: { ...wholeLines, marginBottom: Spacing.S },
})

/** Lists the previous searches on this device, newest first. */
export function PreviousSearchList({ submitPreviousSearch }: { submitPreviousSearch(term: string): void }) {
  const { previousSearches } = usePreviousSearch()
  // An empty history still draws the heading. With `handled`, a tap on a row acts at once while
  // the keyboard is open, instead of only closing it.
  return (
    <View testID="previous-search-list" style={styles.list}>
      <Text
        textTestId="previous-search-list-title"
        fontStyle={FontStyle.HEADING_TWO}
        accessibilityRole="header"
        style={styles.title}
      >
        {translateTemplate`Recent`}
      </Text>
      <ScrollView keyboardShouldPersistTaps="handled">
        {previousSearches.map((term) => (
          <PreviousSearchItem
            key={term}
            term={term}
            previousSearchItemTestId="previous-search-list"
            onPress={submitPreviousSearch}
          />
        ))}
      </ScrollView>
    </View>
  )
}

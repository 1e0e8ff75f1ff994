import type { ReactNode } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { useItemWidth } from '@/theme/useItemWidth'
import { useScreenReaderContext } from '@/utils/screenReader'

export type FlatListHorizontalProps<Item> = {
  data?: readonly Item[]
  renderItem: (entry: { item: Item; index: number }) => ReactNode
  /** Defaults to the item's `id`. */
  keyExtractor?: (item: Item, index: number) => string
  /** How many items are visible at once; 1.8 lets the second one peek in. Without it, items keep their own width. */
  itemsToShow?: number
  /** The space between two items. */
  spacing?: number
  /** The space before the first item and after the last. */
  buffer?: number
  removeClippedSubviews?: boolean
  testID?: string
}

// Items from the backend may lack an id.
const idOf = (item: unknown, index: number) => String((item as { id?: unknown } | null)?.id ?? index)

const styles = StyleSheet.create({ list: { flexGrow: 0 } })

/** A horizontal list that renders only the items near the visible area. */
export function FlatListHorizontal<Item>({
  data,
  renderItem,
  keyExtractor = idOf,
  itemsToShow,
  spacing,
  buffer,
  removeClippedSubviews = true,
  testID = 'flat-list-horizontal',
}: FlatListHorizontalProps<Item>) {
  const width = useItemWidth(itemsToShow)
  const { isScreenReaderEnabled } = useScreenReaderContext()
  return (
    <FlatList
      horizontal
      scrollsToTop={false}
      data={data}
      keyExtractor={keyExtractor}
      renderItem={({ item, index }) => <View style={{ width }}>{renderItem({ item, index })}</View>}
      ItemSeparatorComponent={() => <View style={{ width: spacing || SPACING_GUTTER }} />}
      // A phone shows about three items that have their own width. Where more fit, they follow at once.
      initialNumToRender={Math.ceil(itemsToShow ?? 3)}
      // A page has many such lists, so each renders only one screen width on either side of the visible area.
      windowSize={3}
      // VoiceOver would leave the list at the last item that is attached.
      removeClippedSubviews={removeClippedSubviews && !isScreenReaderEnabled}
      showsHorizontalScrollIndicator={false}
      testID={testID}
      style={styles.list}
      contentContainerStyle={{ paddingVertical: Spacing.S, paddingHorizontal: buffer || SPACING_OUTSIDE }}
    />
  )
}

import type { ReactNode } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { useItemWidth } from '@/theme/useItemWidth'

export type FlatListHorizontalProps<Item> = {
  data?: readonly Item[]
  renderItem: (entry: { item: Item; index: number }) => ReactNode
  /** By default the item's `id`. */
  keyExtractor?: (item: Item, index: number) => string
  /** So many are in view at once; 1.8 lets the second one peek in. Without it items keep their own width. */
  itemsToShow?: number
  /** Between two items. */
  spacing?: number
  /** Before the first and after the last item. */
  buffer?: number
  removeClippedSubviews?: boolean
  testID?: string
}

// Items from outside may lack an id.
const idOf = (item: unknown, index: number) => String((item as { id?: unknown } | null)?.id ?? index)

const styles = StyleSheet.create({ list: { flexGrow: 0 } })

/** Items side by side, of which only those near the view are drawn. */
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
  return (
    <FlatList
      horizontal
      data={data}
      keyExtractor={keyExtractor}
      renderItem={({ item, index }) => <View style={{ width }}>{renderItem({ item, index })}</View>}
      ItemSeparatorComponent={() => <View style={{ width: spacing || SPACING_GUTTER }} />}
      // Of those with a width of their own a phone shows about three; more follow at once where there is room.
      initialNumToRender={Math.ceil(itemsToShow ?? 3)}
      // A page has many such lists: one width of them on either side of the view is enough.
      windowSize={3}
      removeClippedSubviews={removeClippedSubviews}
      showsHorizontalScrollIndicator={false}
      testID={testID}
      style={styles.list}
      contentContainerStyle={{ paddingVertical: Spacing.S, paddingHorizontal: buffer || SPACING_OUTSIDE }}
    />
  )
}

import { Children, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { keyOf } from '@/utils/keyOf'

type HorizontalScrollListProps = {
  children?: ReactNode
  /** After each item but the last. */
  spacing?: number
  /** After the last item. */
  buffer?: number
  /** Of the content that is scrolled. */
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  // As high as its items, also where a column has room left.
  scroller: { flexGrow: 0 },
  // A scroller is cut at whole pixels, and would lose the lower border of an item that ends between two.
  content: { paddingLeft: SPACING_OUTSIDE, paddingBottom: 1 },
})

/** Items side by side. Empty entries among them take no place. */
export function HorizontalScrollList({ children, spacing, buffer, style }: HorizontalScrollListProps) {
  const items = Children.toArray(children)
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      testID="horizontal-scroll-list"
      style={styles.scroller}
      contentContainerStyle={[styles.content, style]}
    >
      {items.map((item, i) => (
        <View
          key={keyOf(item, i)}
          testID="horizontal-scroll-list-item"
          style={{ paddingRight: i < items.length - 1 ? spacing : buffer || SPACING_OUTSIDE }}
        >
          {item}
        </View>
      ))}
    </ScrollView>
  )
}

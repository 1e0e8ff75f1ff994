import { Children, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { keyOf } from '@/utils/keyOf'
import { useOpening } from './useOpening'

type HorizontalScrollListProps = {
  children?: ReactNode
  /** The space after each item but the last. */
  spacing?: number
  /** The space after the last item. */
  buffer?: number
  /** The position of the item that must be in sight when the row opens, such as the chosen one. */
  opensAt?: number
  onScroll?: () => void
  /** The style of the scrolled content. */
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  // The list stays as high as its items, even in a column with room to spare.
  scroller: { flexGrow: 0 },
  // A scroll view clips at whole pixels, which would cut the bottom border off an item of fractional height.
  content: { paddingLeft: SPACING_OUTSIDE, paddingBottom: 1 },
})

/** Items side by side. Empty entries among them take no place. */
export function HorizontalScrollList({
  children,
  spacing,
  buffer,
  opensAt,
  onScroll,
  style,
}: HorizontalScrollListProps) {
  const items = Children.toArray(children)
  const { scroller, measureItem } = useOpening(opensAt)
  return (
    <ScrollView
      {...scroller}
      horizontal
      onScroll={onScroll}
      scrollEventThrottle={16}
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      testID="horizontal-scroll-list"
      style={styles.scroller}
      contentContainerStyle={[styles.content, style]}
    >
      {items.map((item, i) => (
        <View
          key={keyOf(item, i)}
          onLayout={measureItem(i)}
          testID="horizontal-scroll-list-item"
          style={{ paddingRight: i < items.length - 1 ? spacing : buffer || SPACING_OUTSIDE }}
        >
          {item}
        </View>
      ))}
    </ScrollView>
  )
}

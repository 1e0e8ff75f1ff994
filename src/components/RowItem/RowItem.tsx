/*
 * Lays out its children in one row, each in a wrapper view that decides how it gives way when
 * space is short.
 */
import { Children, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { rowEnd } from './rowEnd'

type RowItemProps = {
  /**
   * `Children.toArray` drops null, undefined and booleans, so a conditional child leaves no empty
   * wrapper and `rowEnd` goes to the last one shown. A single child stays shrinkable, because `i >
   * 0` fails.
   */
  children?: ReactNode
  rowItemTestId?: string
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
    paddingVertical: Spacing.S,
    paddingHorizontal: SPACING_OUTSIDE,
  },
  item: { flexShrink: 1 },
})

/** Spreads its children to both ends. */
export const RowItem = ({ children, rowItemTestId: id, style }: RowItemProps) => (
  <View testID={id} style={[styles.row, style]}>
    {Children.toArray(children).map((child, i, { length }) => (
      <View key={i} testID={`${id}-item`} style={i > 0 && i === length - 1 ? rowEnd : styles.item}>
        {child}
      </View>
    ))}
  </View>
)

import { Children, type PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SPACING_GUTTER } from '@/theme/sizes'
import { keyOf } from '@/utils/keyOf'

type RowProps = PropsWithChildren<{
  /** Between two children. */
  spacing?: number
  direction?: 'row' | 'row-reverse'
  /** The flex of every child. */
  grow?: number
  /** The flex of each child by its place; it does not count for a single one. */
  growArray?: number[]
  style?: StyleProp<ViewStyle>
  childStyle?: StyleProp<ViewStyle>
}>

/** Zero leaves a child its own width; as a "flex" browsers would take that from it too. */
const flexOf = (grow: number) => grow !== 0 && { flex: grow }

/** Lays its children side by side, of equal width unless told otherwise. */
export function Row({
  children,
  spacing = SPACING_GUTTER,
  direction = 'row',
  grow = 1,
  growArray,
  style,
  childStyle,
}: RowProps) {
  const items = Children.toArray(children)
  const gap = direction === 'row' ? { marginRight: spacing } : { marginLeft: spacing }
  return (
    <View style={[{ flexDirection: direction, alignItems: 'flex-start' }, style]}>
      {items.map((item, i) => (
        <View
          key={keyOf(item, i)}
          style={[
            flexOf((items.length > 1 ? growArray?.[i] : undefined) ?? grow),
            childStyle,
            i < items.length - 1 && gap,
          ]}
        >
          {item}
        </View>
      ))}
    </View>
  )
}

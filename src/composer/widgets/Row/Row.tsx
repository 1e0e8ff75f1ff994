import { Children, type PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SPACING_GUTTER } from '@/theme/sizes'
import { keyOf } from '@/utils/keyOf'

type RowProps = PropsWithChildren<{
  /** The space between two children. */
  spacing?: number
  direction?: 'row' | 'row-reverse'
  /** The flex of every child. */
  grow?: number
  /** The flex of each child, by index. It is ignored when there is only one child. */
  growArray?: number[]
  style?: StyleProp<ViewStyle>
  childStyle?: StyleProp<ViewStyle>
}>

/**
 * Zero means that a child keeps its own width. It is not passed on, because in browsers `flex: 0` collapses the child.
 */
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

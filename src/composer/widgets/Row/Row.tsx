import { Children, type PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { BrokenWordContext, useBrokenWord } from '@/components/Text/brokenWord'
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

/** Lays its children side by side, of equal width unless told otherwise. Equal ones stack when a word does not fit. */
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
  const [isStacked, onBreak] = useBrokenWord()
  const gap = isStacked
    ? { marginBottom: spacing }
    : direction === 'row'
      ? { marginRight: spacing }
      : { marginLeft: spacing }
  const row = (
    <View style={[isStacked ? undefined : { flexDirection: direction, alignItems: 'flex-start' }, style]}>
      {items.map((item, i) => (
        <View
          key={keyOf(item, i)}
          style={[
            !isStacked && flexOf((items.length > 1 ? growArray?.[i] : undefined) ?? grow),
            childStyle,
            i < items.length - 1 && gap,
          ]}
        >
          {item}
        </View>
      ))}
    </View>
  )
  const isEqual = !growArray && grow > 0 && items.length > 1
  return isEqual ? <BrokenWordContext value={onBreak}>{row}</BrokenWordContext> : row
}

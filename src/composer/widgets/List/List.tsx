/*
 * Wraps each child in a row of its own and puts the separator between neighbours, but not after
 * the last one.
 */
import { Children, Fragment, type PropsWithChildren, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { keyOf } from '@/utils/keyOf'

type ListProps = PropsWithChildren<{
  rowStyle?: StyleProp<ViewStyle>
  /** Rendered between two rows. */
  separator?: ReactNode
}>

/** Stacks its children vertically. */
export function List({ children, rowStyle, separator }: ListProps) {
  // `toArray` drops null, undefined and booleans, so a child such as `condition && <Row />` leaves
  // no empty row and no stray separator. Three rows get two separators, after indices 0 and 1.
  const rows = Children.toArray(children)
  return (
    <View>
      {rows.map((row, i) => (
        <Fragment key={keyOf(row, i)}>
          <View style={rowStyle}>{row}</View>
          {i < rows.length - 1 && separator}
        </Fragment>
      ))}
    </View>
  )
}

import { Children, Fragment, isValidElement, type PropsWithChildren, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

type ListProps = PropsWithChildren<{
  rowStyle?: StyleProp<ViewStyle>
  /** Between two rows. */
  separator?: ReactNode
}>

/** Its children below each other. */
export function List({ children, rowStyle, separator }: ListProps) {
  const rows = Children.toArray(children)
  return (
    <View>
      {rows.map((row, i) => (
        // The row's own: it stays what it is when another one comes before it.
        <Fragment key={isValidElement(row) ? row.key : i}>
          <View style={rowStyle}>{row}</View>
          {i < rows.length - 1 && separator}
        </Fragment>
      ))}
    </View>
  )
}

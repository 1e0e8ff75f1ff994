import { Children, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'

export type ListProps = {
  numberOfColumns?: number
  /** Between the contents of neighbouring cells. */
  gutterSpacing?: number
  /** Below each cell. */
  verticalSpacing?: number
  /** Cells as high as they are wide, where there are several columns. */
  squareItems?: boolean
  style?: StyleProp<ViewStyle>
  listTestId?: string
  /** Each child takes a cell, even one that a condition leaves empty. */
  children?: ReactNode
}

/** A grid across the window. */
export function List(props: ListProps) {
  const {
    numberOfColumns = 2,
    gutterSpacing = SPACING_GUTTER,
    verticalSpacing = Spacing.M,
    listTestId: id,
  } = props
  const hasColumns = numberOfColumns > 1
  const cell = {
    // The half percent to spare keeps rounding from pushing the last cell into the next row.
    width: hasColumns ? (`${99.5 / numberOfColumns}%` as const) : ('100%' as const),
    aspectRatio: hasColumns && props.squareItems ? 1 : undefined,
    paddingHorizontal: hasColumns ? gutterSpacing / 2 : 0,
    paddingBottom: verticalSpacing,
  }
  const marginLeft = hasColumns ? SPACING_OUTSIDE - gutterSpacing / 2 : 0
  return (
    <View testID={id} style={[{ flexDirection: 'row', flexWrap: 'wrap', marginLeft }, props.style]}>
      {Children.map(props.children, (child) => (
        <View testID={id && `${id}-item`} style={cell}>
          {child}
        </View>
      ))}
    </View>
  )
}

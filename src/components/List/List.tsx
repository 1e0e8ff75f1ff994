import { Children, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { windowSize } from '@/platform/size'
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
  /** Each takes a cell, also one that a condition leaves empty. */
  children?: ReactNode
}

const WIDTH = windowSize().width

function cellsInColumns(columns: number, gutter: number, isSquare: boolean | undefined) {
  const inset = SPACING_OUTSIDE - gutter / 2
  // 2 to spare, so that rounding never pushes the last cell into the next row.
  const width = (WIDTH - inset - 2) / columns
  return { inset, cell: { width, height: isSquare ? width : undefined, paddingHorizontal: gutter / 2 } }
}

/** A grid across the window. */
export function List(props: ListProps) {
  const {
    numberOfColumns = 2,
    gutterSpacing = SPACING_GUTTER,
    verticalSpacing = Spacing.M,
    listTestId: id,
  } = props
  const { inset, cell } =
    numberOfColumns === 1
      ? { inset: 0, cell: { width: '100%' } as const }
      : cellsInColumns(numberOfColumns, gutterSpacing, props.squareItems)
  return (
    <View testID={id} style={[{ flexDirection: 'row', flexWrap: 'wrap', marginLeft: inset }, props.style]}>
      {Children.map(props.children, (child) => (
        <View testID={id && `${id}-item`} style={[cell, { paddingBottom: verticalSpacing }]}>
          {child}
        </View>
      ))}
    </View>
  )
}

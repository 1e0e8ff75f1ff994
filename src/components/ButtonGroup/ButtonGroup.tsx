import { Children, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'

type ButtonGroupProps = {
  /** One that a condition leaves out takes no place. */
  children?: ReactNode
  /** The row's own layout wins over it. */
  style?: StyleProp<ViewStyle>
  testID?: string
}

const row = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  rowGap: SPACING_GUTTER,
  alignItems: 'stretch',
  paddingHorizontal: SPACING_OUTSIDE - SPACING_GUTTER / 2,
} as const
const slot = { flexGrow: 1, flexShrink: 1, paddingHorizontal: SPACING_GUTTER / 2 }

/** Buttons side by side, of equal width. Where a label needs more than its share, they stand below each other. */
export function ButtonGroup({ children, style, testID }: ButtonGroupProps) {
  const share = { minWidth: `${Math.floor(100 / Children.toArray(children).length)}%` } as const
  return (
    <View testID={testID} style={[style, row]}>
      {Children.map(children, (button) => button && <View style={[slot, share]}>{button}</View>)}
    </View>
  )
}

import { Children, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { BrokenWordContext, useBrokenWord } from '../Text/brokenWord'

type ButtonGroupProps = {
  /** A child that a condition leaves out takes no space. */
  children?: ReactNode
  /** The row's own layout styles override this. */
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
const slot = { flexGrow: 1, flexBasis: 0, minWidth: 0, paddingHorizontal: SPACING_GUTTER / 2 }
const wholeRow = { flexBasis: '100%' } as const

/** Buttons side by side, of equal width, whose labels wrap. They stack only when a word does not fit its share. */
export function ButtonGroup({ children, style, testID }: ButtonGroupProps) {
  const [isStacked, onBreak] = useBrokenWord()
  return (
    <View testID={testID} style={[style, row]}>
      <BrokenWordContext value={onBreak}>
        {Children.map(
          children,
          (button) => button && <View style={[slot, isStacked && wholeRow]}>{button}</View>,
        )}
      </BrokenWordContext>
    </View>
  )
}

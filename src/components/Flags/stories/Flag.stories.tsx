/*
 * Catalogue entries for one flag: at the left, at the right, and with every prop of the wrapper
 * editable. The wrapper's defaults give a text flag, and a story's own props replace them.
 */
import { color, group, select, text } from '@catalogue'
import { ProductFlagType } from '@/products/products'
import { Colours } from '@/theme/colours'
import { Screen } from '../../Screen/Screen'
import { Flag, type FlagProps } from '../Flag'

/**
 * The choices for the playground's `type` control. `Flag` reads `roundel` only for an image and
 * draws the text for the other types.
 */
const types = {
  override: ProductFlagType.OVERRIDE,
  image: ProductFlagType.IMAGE,
  miniRoundel: ProductFlagType.MINIROUNDEL,
  roundel: ProductFlagType.ROUNDEL,
  comingSoon: ProductFlagType.COMINGSOON,
  newIn: ProductFlagType.NEWIN,
  age16: ProductFlagType.AGE16,
  age18: ProductFlagType.AGE18,
}
/**
 * `as const` keeps the values as the literals 'left' and 'right', which `position` accepts,
 * instead of widening them to string.
 */
const positions = { left: 'left', right: 'right' } as const

const WrappedFlag = (props: FlagProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Flag
      backgroundColor={Colours.MINT}
      color={Colours.BODY}
      text="Flag here"
      roundel="Free"
      type={ProductFlagType.ROUNDEL}
      {...props}
    />
  </Screen>
)

group('Components|Flags/Flag')
  .add('default', () => <WrappedFlag position="left" />)
  .add('right', () => <WrappedFlag position="right" />)
  .add('playground', () => (
    <WrappedFlag
      backgroundColor={color('backgroundColor', Colours.MINT)}
      color={color('color', Colours.BODY)}
      text={text('text', 'Flag here')}
      roundel={text('roundel', 'Free')}
      position={select('position', 'left', positions)}
      type={select('type', ProductFlagType.ROUNDEL, types)}
    />
  ))

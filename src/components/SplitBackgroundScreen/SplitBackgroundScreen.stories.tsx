/*
 * Shows sample text on the two bands of colour, once with fixed colours and once with colours
 * picked in the catalogue. Both stories go through one wrapper that supplies the remaining props.
 */
import { color, group } from '@catalogue'
import { Colours } from '@/theme/colours'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Text } from '../Text/Text'
import { SplitBackgroundScreen } from './SplitBackgroundScreen'

const WrappedSplitBackgroundScreen = (props: {
  bottomBackgroundColor: string
  topBackgroundColor: string
}) => (
  <SplitBackgroundScreen analyticsName={null} splitBackgroundScreenTestId="storybook-test-id" {...props}>
    <Text style={{ paddingHorizontal: SPACING_OUTSIDE, paddingTop: Spacing.M }}>Children here</Text>
  </SplitBackgroundScreen>
)

// In the playground, each colour of the default story is the starting value of its control.
group('Components|SplitBackgroundScreen')
  .add('default', () => (
    <WrappedSplitBackgroundScreen
      bottomBackgroundColor={Colours.KELP}
      topBackgroundColor={Colours.KELP_50_TINT}
    />
  ))
  .add('playground', () => (
    <WrappedSplitBackgroundScreen
      bottomBackgroundColor={color('bottomBackgroundColor', Colours.KELP)}
      topBackgroundColor={color('topBackgroundColor', Colours.KELP_50_TINT)}
    />
  ))

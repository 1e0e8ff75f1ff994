import { color, group } from '@catalogue'
import { Colours } from '@/theme/colours'
import { Screen } from '../Screen/Screen'
import { Divider } from './Divider'

const WrappedDivider = ({ colour }: { colour: string }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Divider colour={colour} />
  </Screen>
)

group('Components|Divider')
  .add('default', () => <WrappedDivider colour={Colours.BORDER} />)
  .add('playground', () => <WrappedDivider colour={color('colour', Colours.BORDER)} />)

import { action, boolean, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { SwitchText } from './SwitchText'

const WrappedSwitchText = (props: { text: string; value: boolean }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <SwitchText switchTextTestId="storybook-test-id" onChange={action('onChange')} {...props} />
  </Screen>
)

group('Components|SwitchText')
  .add('default', () => <WrappedSwitchText text="Text here" value={false} />)
  .add('switched', () => <WrappedSwitchText text="Text here" value />)
  .add('playground', () => (
    <WrappedSwitchText text={text('text', 'Text here')} value={boolean('value', false)} />
  ))

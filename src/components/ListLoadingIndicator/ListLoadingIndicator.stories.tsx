/*
 * Shows the indicator with loading on at first, unlike a plain boolean default. Switching the
 * control off leaves the screen empty, since the indicator then renders nothing.
 */
import { boolean, group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { ListLoadingIndicator } from './ListLoadingIndicator'

const WrappedIndicator = ({ loading }: { loading: boolean }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ListLoadingIndicator loading={loading} />
  </Screen>
)

group('Components|ListLoadingIndicator')
  .add('default', () => <WrappedIndicator loading />)
  .add('playground', () => <WrappedIndicator loading={boolean('loading', true)} />)

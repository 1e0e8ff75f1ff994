/*
 * Catalogue stories for the leafline banner's placeholder, whose height is required: fixed at 20
 * in one, and set by a control in the other.
 */
import { group, number } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderLeaflineBanner } from '../GhostLoaderLeaflineBanner'

const WrappedLoader = ({ height }: { height: number }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderLeaflineBanner height={height} />
  </Screen>
)

group('Components|GhostLoader/GhostLoaderLeaflineBanner')
  .add('default', () => <WrappedLoader height={20} />)
  .add('playground', () => <WrappedLoader height={number('height', 20)} />)

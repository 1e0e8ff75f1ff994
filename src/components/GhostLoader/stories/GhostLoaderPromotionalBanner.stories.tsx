/*
 * Catalogue stories for the promotional banner's placeholder. Both pass a height, starting at 20,
 * so the component's own default for two lines does not appear.
 */
import { group, number } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderPromotionalBanner } from '../GhostLoaderPromotionalBanner'

const WrappedLoader = ({ height }: { height: number }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderPromotionalBanner height={height} />
  </Screen>
)

group('Components|GhostLoader/GhostLoaderPromotionalBanner')
  .add('default', () => <WrappedLoader height={20} />)
  .add('playground', () => <WrappedLoader height={number('height', 20)} />)

/*
 * Catalogue stories for the plain rectangle: one with a height of 20, and a playground that
 * changes the height but leaves the width at its default.
 */
import { group, number } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderBasicRectangle } from '../GhostLoaderBasicRectangle'

const WrappedLoader = ({ height }: { height: number }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderBasicRectangle height={height} />
  </Screen>
)

group('Components|GhostLoader/GhostLoaderBasicRectangle')
  .add('default', () => <WrappedLoader height={20} />)
  .add('playground', () => <WrappedLoader height={number('height', 20)} />)

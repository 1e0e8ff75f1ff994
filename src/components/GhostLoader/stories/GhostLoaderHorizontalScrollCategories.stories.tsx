/*
 * Catalogue stories for the row of pills. The container size sets their height and their rounding,
 * so the playground's one control changes both; it starts at 20.
 */
import { group, number } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderHorizontalScrollCategories } from '../GhostLoaderHorizontalScrollCategories'

const Wrapped = ({ containerSize }: { containerSize: number }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderHorizontalScrollCategories containerSize={containerSize} />
  </Screen>
)

group('Components|GhostLoader/GhostLoaderHorizontalScrollCategories')
  .add('default', () => <Wrapped containerSize={20} />)
  .add('playground', () => <Wrapped containerSize={number('containerSize', 20)} />)

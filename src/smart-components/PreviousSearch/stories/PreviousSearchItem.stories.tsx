/*
 * Registers two catalogue entries for a single previous-search row, one with a fixed term and one
 * whose term can be edited. Presses on the term go to a catalogue action, whereas the cross still
 * calls `removeSearchTerm` from the search state.
 */
import { action, group, text } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { PreviousSearchItem } from '../PreviousSearchItem'

const WrappedPreviousSearchItem = ({ term }: { term: string }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <PreviousSearchItem
      term={term}
      previousSearchItemTestId="storybook-test-id"
      onPress={action('onPress')}
    />
  </Screen>
)

group('Components|PreviousSearch/PreviousSearchItem')
  .add('default', () => <WrappedPreviousSearchItem term="Already searched" />)
  .add('playground', () => <WrappedPreviousSearchItem term={text('term', 'Already searched')} />)

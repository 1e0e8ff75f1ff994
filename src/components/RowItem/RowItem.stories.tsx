/*
 * Shows a row of two texts; the second, as the last item, gets the style that does not shrink.
 */
import { group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { RowItem } from './RowItem'

group('Components|RowItem').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <RowItem rowItemTestId="storybook-test-id">
      <Text>Item 1 in the row</Text>
      <Text>Item 2 in the row</Text>
    </RowItem>
  </Screen>
))

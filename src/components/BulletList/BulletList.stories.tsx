/*
 * Shows the list with three text items on a padded screen.
 */
import { group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { BulletList } from './BulletList'

/**
 * The items are in an array, so React needs a key on each. The text serves, as no two are equal.
 */
const listItems = ['Item 1', 'Item 2', 'Item 3'].map((item) => (
  <Text key={item} textTestId="storybook-test-id">
    {item}
  </Text>
))

group('Components|BulletList').add('default', () => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <BulletList listItems={listItems} />
  </Screen>
))

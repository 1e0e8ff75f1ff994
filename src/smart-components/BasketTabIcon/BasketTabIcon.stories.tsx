/*
 * Registers one catalogue story that puts the tab icon in a padded row; no count is passed, so the
 * icon takes it from basket state.
 */
import { group } from '@catalogue'
import { View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { BasketTabIcon } from './BasketTabIcon'

group('Components|BasketTabIcon').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    {/* The bubble reaches above what it sits on. */}
    <View style={{ flexDirection: 'row', padding: SPACING_OUTSIDE }}>
      <BasketTabIcon />
    </View>
  </Screen>
))

/*
 * Registers the tab icon in the catalogue without props, so the badge's count comes from the app's
 * messages and not from the story.
 */
import { group } from '@catalogue'
import { View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { MeTabIcon } from './MeTabIcon'

group('SmartComponents|MeTabIcon').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    {/* The bubble reaches above what it sits on. */}
    <View style={{ flexDirection: 'row', padding: SPACING_OUTSIDE }}>
      <MeTabIcon />
    </View>
  </Screen>
))

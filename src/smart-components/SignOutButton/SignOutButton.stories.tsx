/*
 * Registers one catalogue entry that shows the sign-out button with padding at its sides, its
 * `onSignOut` wired to a catalogue action.
 */
import { action, group } from '@catalogue'
import { View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { SignOutButton } from './SignOutButton'

group('SmartComponents|SignOutButton').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      <SignOutButton onSignOut={action('onSignOut')} />
    </View>
  </Screen>
))

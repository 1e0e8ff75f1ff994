/*
 * Shows sample content inside `BackgroundObscurity`. The cover appears over it only while the app
 * is not in front.
 */
import { group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { BackgroundObscurity } from './BackgroundObscurity'

group('SmartComponents|BackgroundObscurity').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <BackgroundObscurity>
      <Text>Obscure me!</Text>
    </BackgroundObscurity>
  </Screen>
))

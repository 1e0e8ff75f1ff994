/*
 * Shows the icon button in the catalogue with a short text as its content. The press handler is
 * needed, as the button is disabled without one.
 */
import { action, group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { IconButton } from './IconButton'

group('Components|IconButton').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <IconButton onPress={action('onPress')}>
      <Text textTestId="storybook-test-id">Children content goes here</Text>
    </IconButton>
  </Screen>
))

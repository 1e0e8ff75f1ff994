/*
 * Shows the card icon for one brand inside a screen without an analytics name.
 */
import { group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { CardIcon } from './CardIcon'

group('Components|CardIcon').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <CardIcon brand="mastercard" />
  </Screen>
))

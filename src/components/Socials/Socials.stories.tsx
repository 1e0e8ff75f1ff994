import { group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Socials } from './Socials'

group('Components|Socials').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Socials items={[]} />
  </Screen>
))

/*
 * Shows the address card in the catalogue with the full address, with its short form, and with
 * both the form and the data adjustable. The stories share one sample address and differ in what
 * they pass to `summary`.
 */
import { action, boolean, group, object } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { AddressSummary } from './AddressSummary'

/**
 * Fills every address line, so the full and the short form differ visibly.
 */
const address = {
  contact: { title: 'Ms', firstName: 'Hazel', lastName: 'Thornbury', phoneNumber: '07700900155' },
  address: {
    addressLine1: '14 Meadowsweet Lane',
    addressLine2: 'Upper Floor',
    addressLine3: 'Mill Quarter',
    city: 'Nether Wrenford',
    postalCode: 'ZW3 8QT',
    country: 'GB',
    state: 'Wrenshire',
  },
}

/**
 * Only the playground passes `shown`, to display the edited address.
 */
const summary = (showFullAddress: boolean, shown = address) => (
  <Screen analyticsName={null} screenTestId="storybook-address-summary-container">
    <AddressSummary address={shown} onPress={action('onPress')} showFullAddress={showFullAddress} />
  </Screen>
)

group('Components|AddressSummary')
  .add('default', () => summary(true))
  .add('showFullAddress', () => summary(true))
  .add('hideFullAddress', () => summary(false))
  .add('playground', () => summary(boolean('showFullAddress', true), object('address', address)))

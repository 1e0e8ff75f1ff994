/*
 * Renders `AddressEntry` in the catalogue with fixed and adjustable `isGuest` and `readOnly`, and
 * reports its callbacks as catalogue actions. The stories pass no `formValues`, so the address
 * search is open at first.
 */
import { action, boolean, group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { AddressEntry } from './AddressEntry'

/**
 * The saved-address link needs its callback, a shopper who is not a guest and the country GB, so
 * it is absent from the `isGuest` story.
 */
const WrappedAddressEntry = (props: { isGuest: boolean; readOnly: boolean }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <AddressEntry
      {...props}
      onSubmit={action('onSubmit')}
      onSelectUseSavedAddress={action('onSelectUseSavedAddress')}
    />
  </Screen>
)

group('Components|AddressEntry')
  .add('default', () => <WrappedAddressEntry isGuest={false} readOnly={false} />)
  .add('isGuest', () => <WrappedAddressEntry isGuest readOnly={false} />)
  .add('readOnly', () => <WrappedAddressEntry isGuest={false} readOnly />)
  .add('playground', () => (
    <WrappedAddressEntry isGuest={boolean('isGuest', false)} readOnly={boolean('readOnly', false)} />
  ))

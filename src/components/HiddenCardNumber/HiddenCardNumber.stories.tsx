/*
 * Shows the masked card number in the catalogue, with fixed digits and with editable ones. The
 * digits are a string, so leading zeros as in "0021" survive.
 */
import { group, text } from '@catalogue'
import { useIsDark } from '@/theme/darkMode'
import { Screen } from '../Screen/Screen'
import { HiddenCardNumber } from './HiddenCardNumber'

/**
 * Dark mode is read on render and gives light digits.
 */
const WrappedHiddenCardNumber = ({ lastDigits }: { lastDigits: string }) => (
  <Screen analyticsName={null} screenTestId="storybook-hidden-card-number-container">
    <HiddenCardNumber lastDigits={lastDigits} display={useIsDark() ? 'light' : 'dark'} />
  </Screen>
)

group('Components|HiddenCardNumber')
  .add('default', () => <WrappedHiddenCardNumber lastDigits="4417" />)
  .add('playground', () => <WrappedHiddenCardNumber lastDigits={text('last digits', '0021')} />)

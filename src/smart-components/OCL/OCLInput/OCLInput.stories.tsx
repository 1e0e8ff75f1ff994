/*
 * Registers the card field in the catalogue without a `buttonType`, which leaves the button's look
 * to `ApplyField`.
 */
import { group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { OCLInput } from './OCLInput'

group('SmartComponents|OCLInput').add('default', () => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <OCLInput />
  </Screen>
))

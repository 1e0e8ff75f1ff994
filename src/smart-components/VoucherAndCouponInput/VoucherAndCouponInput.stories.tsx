import { group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { VoucherAndCouponInput } from './VoucherAndCouponInput'

group('SmartComponents|VoucherAndCouponInput').add('default', () => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <VoucherAndCouponInput oclCardNumber="63540000000017" />
  </Screen>
))

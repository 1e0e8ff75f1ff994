/*
 * Shows the list of discounts in the catalogue, once with fixed data and once with values that
 * come from the catalogue's controls. Both stories share a wrapper that supplies the screen and a
 * removal handler that only reports its arguments.
 */
import { action, group, object, text } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { PromotionAndCouponList, type PromotionAndCouponListProps } from './PromotionAndCouponList'

/**
 * The alias places this promotion among the vouchers, so its row can be removed.
 */
const promotions = [{ id: 'App test 1', alias: 'APPTESTS', discount: 1, promotion: 'App test 1' }]
const coupons = [{ id: '9815000134', couponNumber: '9815000134', couponStatus: 'APPLIED', couponValue: 1.34 }]
const oclCardNumber = '635400017'

/**
 * The list's removal prop has to return a promise, which the async wrapper provides around a plain
 * action.
 */
const asyncAction =
  (name: string) =>
  async (...args: unknown[]): Promise<void> =>
    action(name)(...args)

const WrappedPromotionAndCouponList = (
  props: Omit<PromotionAndCouponListProps, 'onRemovePromotionOrCoupon'>,
) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <PromotionAndCouponList {...props} onRemovePromotionOrCoupon={asyncAction('onRemovePromotionOrCoupon')} />
  </Screen>
)

group('Components|PromotionAndCouponList')
  .add('default', () => (
    <WrappedPromotionAndCouponList promotions={promotions} coupons={coupons} oclCardNumber={oclCardNumber} />
  ))
  .add('playground', () => (
    <WrappedPromotionAndCouponList
      coupons={object('coupons', coupons)}
      promotions={object('promotions', promotions)}
      oclCardNumber={text('oclCardNumber', oclCardNumber)}
    />
  ))

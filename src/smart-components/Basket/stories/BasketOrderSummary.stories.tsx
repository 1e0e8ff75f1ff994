/*
 * Shows the order summary on a screen in the catalogue, with and without promotions, with the
 * coupon warning, and with editable values.
 */
import { boolean, group, number, object, text } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { BasketOrderSummary, type BasketOrderSummaryProps } from '../BasketOrderSummary'

const promotions = [
  { id: '0', discount: 20, promotion: 'Buy one get one free', alias: 'Buy one get one half price' },
]
const coupons = [{ id: '0', couponNumber: '981500120', couponStatus: 'ACTIVE', couponValue: 120 }]
const oclCardNumber = '63540000000017'

/**
 * The story's props are spread last, so they replace the defaults. Promotions have no default, so
 * a story without them shows only the coupon.
 */
const WrappedBasketOrderSummary = (props: Partial<BasketOrderSummaryProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-basket-order-summary-container">
    <BasketOrderSummary
      rewardPoints={20}
      oclCardNumber={oclCardNumber}
      coupons={coupons}
      couponsValueExceedsBasketTotal={false}
      {...props}
    />
  </Screen>
)

// The default story counts one promotion and one coupon, so its title says 2 active voucher codes;
// `noPromotions` says 1.
group('Components|Basket/BasketOrderSummary')
  .add('default', () => <WrappedBasketOrderSummary promotions={promotions} />)
  .add('noPromotions', () => <WrappedBasketOrderSummary />)
  .add('couponsValueExceedsBasketTotal', () => (
    <WrappedBasketOrderSummary promotions={promotions} couponsValueExceedsBasketTotal />
  ))
  .add('playground', () => (
    <WrappedBasketOrderSummary
      promotions={object('promotions', promotions)}
      coupons={object('coupons', coupons)}
      rewardPoints={number('rewardsPoints', 20)}
      oclCardNumber={text('oclCardNumber', oclCardNumber)}
      couponsValueExceedsBasketTotal={boolean('couponsValueExceedsBasketTotal', false)}
    />
  ))

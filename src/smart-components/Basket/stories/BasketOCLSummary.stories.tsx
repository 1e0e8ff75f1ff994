/*
 * Shows the loyalty card box on a screen in the catalogue. No status is passed, so a filled number
 * gives the applied card, and clearing it in the playground switches to the box for adding one.
 */
import { group, number, text } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { BasketOCLSummary, type BasketOCLSummaryProps } from '../BasketOCLSummary'

const oclCardNumber = '63540000000025'

const WrappedBasketOCLSummary = (props: BasketOCLSummaryProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <BasketOCLSummary {...props} />
  </Screen>
)

group('Components|Basket/BasketOCLSummary')
  .add('default', () => <WrappedBasketOCLSummary rewardPoints={20} oclCardNumber={oclCardNumber} />)
  .add('playground', () => (
    <WrappedBasketOCLSummary
      rewardPoints={number('rewardPoints', 20)}
      oclCardNumber={text('oclCardNumber', oclCardNumber)}
    />
  ))

/*
 * Shows a summary item in the catalogue, with a fixed value and with an editable one.
 */
import { group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { Text } from '../../Text/Text'
import { OrderSummaryItem } from '../OrderSummaryItem'

/**
 * The child text is there to show where content at the end of the row lands; only `value` differs
 * between the stories.
 */
const WrappedOrderSummaryItem = ({ value }: { value: string }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <OrderSummaryItem valueTestId="storybook-test-id" value={value}>
      <Text textTestId="storybook-test-id">Child content goes here</Text>
    </OrderSummaryItem>
  </Screen>
)

group('Components|OrderSummary/OrderSummaryItem')
  .add('default', () => <WrappedOrderSummaryItem value="Value" />)
  .add('playground', () => <WrappedOrderSummaryItem value={text('value', 'Value')} />)

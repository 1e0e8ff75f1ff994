/*
 * Shows the bare list of options in the catalogue, with benefits, without them and with adjustable
 * values. The handlers only report their calls, so no basket is involved.
 */
import { action, group, object, text } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { PurchaseOptionsList, type PurchaseOptionsListProps } from './PurchaseOptionsList'

const benefits = ['benefit one', 'benefit two']

/**
 * Just the two displayed values are left open to a story; the handlers are fixed here.
 */
const WrappedPurchaseOptionsList = (
  props: Pick<PurchaseOptionsListProps, 'selectedSubscriptionValue' | 'benefits'>,
) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <PurchaseOptionsList
      {...props}
      onPressSubscriptionInput={action('onPressSubscriptionInput')}
      onPressOption={action('onPressOption')}
    />
  </Screen>
)

// A frequency label such as "Monthly" is enough to select the subscription option. Leaving out the
// benefits drops both their heading and their bullets.
group('Components|PurchaseOptionsList')
  .add('default', () => (
    <WrappedPurchaseOptionsList selectedSubscriptionValue="Monthly" benefits={benefits} />
  ))
  .add('hideBenefits', () => <WrappedPurchaseOptionsList selectedSubscriptionValue="Monthly" />)
  .add('playground', () => (
    <WrappedPurchaseOptionsList
      selectedSubscriptionValue={text('selectedSubscriptionValue', 'Monthly')}
      benefits={object('benefits', benefits)}
    />
  ))

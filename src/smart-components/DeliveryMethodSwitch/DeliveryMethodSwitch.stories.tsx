/*
 * Shows the delivery method switch in the catalogue with either method selected, and in a
 * playground where a control picks it. `selected` comes from the story or the control and
 * `onSwitch` goes to an action, so a press does not change the prop.
 */
import { action, group, select } from '@catalogue'
import { DeliveryMethod } from '@/checkout/checkoutRules'
import { Screen } from '@/components/Screen/Screen'
import { DeliveryMethodSwitch } from './DeliveryMethodSwitch'

const methods = { store: DeliveryMethod.STORE, delivery: DeliveryMethod.DELIVERY }

group('Components|DeliveryMethodSwitch')
  .addDecorator((story) => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      {story()}
    </Screen>
  ))
  .add('default', () => (
    <DeliveryMethodSwitch selected={DeliveryMethod.DELIVERY} onSwitch={action('onSwitch')} />
  ))
  .add('selectedStore', () => (
    <DeliveryMethodSwitch selected={DeliveryMethod.STORE} onSwitch={action('onSwitch')} />
  ))
  .add('playground', () => (
    <DeliveryMethodSwitch
      selected={select('selected', DeliveryMethod.DELIVERY, methods)}
      onSwitch={action('onSwitch')}
    />
  ))

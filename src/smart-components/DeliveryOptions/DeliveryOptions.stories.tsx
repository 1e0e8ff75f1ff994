/*
 * Shows the delivery options form in the catalogue with three invented options, of which only the
 * last has days to choose from. The times are drawn at random when the module loads, so the texts
 * differ from one load to the next.
 */
import { action, group } from '@catalogue'
import { createRef } from 'react'
import { Screen } from '@/components/Screen/Screen'
import type { FormHandle } from '@/forms/formHandle'
import { randomId } from '@/platform/randomId'
import type { DeliveryOptionsFormValues } from './choice'
import { DeliveryOptionsForm } from './DeliveryOptionsForm'

/** At any time within a year. */
const soon = () => new Date(Date.now() + 1000 + Math.random() * 365 * 24 * 3_600_000).toISOString()
/**
 * The three times are drawn independently, so their order is random too.
 */
const times = () => ({ cutoff: soon(), timeWindow: { from: soon(), to: soon() } })
const price = (amount: string) => ({ amount, currency: 'GBP' })

/**
 * 'NEXT_DAY_DELIVERY' gets the `optionId` 'next-day-delivery-option-id'.
 */
const option = (id: string, label: string, amount: string) => ({
  id,
  label,
  optionId: `${id.toLowerCase().replaceAll('_', '-')}-option-id`,
  description: [],
  freeForStaff: false,
  isSelected: false,
  price: price(amount),
  subOptions: [],
  ...times(),
})
/**
 * A day costs 3.99 and the standard option 0.99, so choosing a day visibly changes the price.
 */
const day = () => ({ id: randomId(), optionId: randomId(), price: price('3.99'), ...times() })

const options = [
  option('NEXT_DAY_DELIVERY', 'Next day delivery', '4.99'),
  option('OTHER_DAY_DELIVERY', 'Other day delivery', '4.99'),
  {
    ...option('STANDARD_DELIVERY', 'Standard delivery', '0.99'),
    freeForStaff: true,
    subOptions: [day(), day()],
  },
]
/**
 * `subOption` is a fresh random id and matches none of the options or days above.
 */
const formValues = {
  option: 'OTHER_DAY_DELIVERY',
  subOption: randomId(),
  instructions: 'Some delivery instructions',
}
const formRef = createRef<FormHandle<DeliveryOptionsFormValues>>()

group('Forms/DeliveryOptions').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook">
    <DeliveryOptionsForm
      options={options}
      formValues={formValues}
      isStaff={false}
      formRef={formRef}
      onSubmit={action('onSubmit')}
    />
  </Screen>
))

/*
 * Shows the rewards card in the catalogue, once with fixed figures and once as a playground where
 * the texts and figures can be edited. Both start from the same `summary`, so the playground first
 * looks like the default story.
 */
import { boolean, group, number, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { RewardsSummary } from './RewardsSummary'

const WrappedRewardsSummary = (props: ComponentProps<typeof RewardsSummary>) => (
  <StoryFrame>
    <RewardsSummary {...props} />
  </StoryFrame>
)

/**
 * With a voucher count of 0, the card shows the next voucher of '3' and leaves out the available
 * amount of '4'.
 */
const summary = {
  points: 300,
  primaryCard: '1234567',
  availableVoucherCount: 0,
  availableVoucherAmount: '4',
  nextVoucherIncrementAmount: '3',
}

// In the playground, a count above 0 switches the card to the ticket with the current amount.
// "Simulate Error" leaves the summary out, and the balance is then drawn as "-" instead of a
// number.
group('Composer|RewardsSummary')
  .add('default', () => (
    <WrappedRewardsSummary
      properties={{ title: 'Orchard Club', button: { text: 'Manage rewards', link: '/' } }}
      resolveParamValues={{ customer_loyalty_summary_1_0_0: { data: summary } }}
    />
  ))
  .add('playground', () => (
    <WrappedRewardsSummary
      properties={{
        title: text('Title', 'Orchard Club'),
        button: { text: text('Button Text', 'Manage rewards'), link: text('Button Link', '/') },
      }}
      resolveParamValues={
        boolean('Simulate Error', false)
          ? {}
          : {
              customer_loyalty_summary_1_0_0: {
                data: {
                  points: number('Points', summary.points),
                  primaryCard: text('Card Number', summary.primaryCard),
                  availableVoucherCount: number('Available Voucher Count', summary.availableVoucherCount),
                  nextVoucherIncrementAmount: text('Next Voucher', summary.nextVoucherIncrementAmount),
                  availableVoucherAmount: text('Current Voucher', summary.availableVoucherAmount),
                },
              },
            }
      }
    />
  ))

/*
 * Registers two catalogue entries for the loyalty card inside a full screen: one with fixed sample
 * values, and one whose balance and number can be edited, starting from the same sample.
 */
import { group, number, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { Screen } from '@/components/Screen/Screen'
import { AccountOCLCard } from './AccountOCLCard'

const WrappedAccountOCLCard = (props: ComponentProps<typeof AccountOCLCard>) => (
  <Screen analyticsName={null} screenTestId="storybook-account-ocl-card-container">
    <AccountOCLCard {...props} />
  </Screen>
)

const sample = { balance: 20, cardNumber: '63014400101' }

group('Components|Account/AccountOCLCard')
  .add('default', () => <WrappedAccountOCLCard {...sample} />)
  .add('playground', () => (
    <WrappedAccountOCLCard
      balance={number('balance', sample.balance)}
      cardNumber={text('cardNumber', sample.cardNumber)}
    />
  ))

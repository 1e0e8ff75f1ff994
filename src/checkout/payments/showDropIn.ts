import { paymentDropIn } from '@/platform/paymentDropIn'
import type { DropInOptions, Outcomes, PaymentResult } from '@/platform/paymentDropIn/types'
import { translateTemplate } from '@/regional/translation'
import { present } from '@/utils/present'
import type { PaymentMethods } from './usePaymentMethods'

type Options = Omit<DropInOptions, 'clientKey' | 'totalText' | 'countryCode'> & {
  paymentMethods: PaymentMethods
  countryCode?: string
  onSuccess(result: PaymentResult): void
  /** The bank takes its time. */
  onPending(result: PaymentResult): void
  onFailure(failure: Error): void
}

let shownAmount: string | undefined

/** What the latest sheet asks the shopper to pay. */
export const getShownAmount = (): string | undefined => shownAmount

/** Shows the payment sheet and hears its one outcome. After a cancel nobody is called. */
export function showDropIn({ paymentMethods, onSuccess, onPending, onFailure, ...options }: Options): void {
  const heard: { remove(): void }[] = []
  const on = <Event extends keyof Outcomes>(event: Event, act: (outcome: Outcomes[Event]) => void) => {
    // A showing that was left open would tell of this one's outcome too.
    paymentDropIn.clearListeners(event)
    heard.push(
      paymentDropIn.addListener(event, (outcome) => {
        heard.forEach((listener) => listener.remove())
        act(outcome)
      }),
    )
  }
  on('SUCCESS', onSuccess)
  on('PENDING', onPending)
  on('FAIL', ({ message }) => onFailure(new Error(message)))
  on('CANCEL', () => undefined)

  shownAmount = options.amount
  paymentDropIn.show(
    {
      paymentMethods: present(paymentMethods.paymentMethods).map(({ specifics }) => specifics),
      storedPaymentMethods: paymentMethods.storedPaymentMethods,
    },
    {
      ...options,
      clientKey: paymentMethods.clientKey,
      totalText: translateTemplate`Fernhall`,
      countryCode: options.countryCode || 'GB',
    },
  )
}

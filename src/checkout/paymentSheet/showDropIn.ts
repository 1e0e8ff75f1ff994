import { paymentDropIn } from '@/platform/paymentDropIn'
import type { DropInOptions, Outcomes, PaymentResult } from '@/platform/paymentDropIn/types'
import { translateTemplate } from '@/regional/translation'
import { present } from '@/utils/present'
import type { PaymentMethods } from './usePaymentMethods'

type Options = Omit<DropInOptions, 'clientKey' | 'totalText' | 'countryCode'> & {
  paymentMethods: PaymentMethods
  countryCode?: string
  /** Is called before the handler of the outcome. */
  onEnd?(): void
  onSuccess(result: PaymentResult): void
  /** Is called when the bank has not decided yet. */
  onPending(result: PaymentResult): void
  onFailure(failure: Error): void
  onCancel(): void
}

let shownAmount: string | undefined

/** Returns the amount that the most recently opened sheet shows. */
export const getShownAmount = (): string | undefined => shownAmount

/** Shows the payment sheet and calls one handler with its outcome. */
export function showDropIn({
  paymentMethods,
  onEnd,
  onSuccess,
  onPending,
  onFailure,
  onCancel,
  ...options
}: Options): void {
  const subscriptions: { remove(): void }[] = []
  const on = <Event extends keyof Outcomes>(event: Event, act: (outcome: Outcomes[Event]) => void) => {
    // Listeners left from an earlier sheet would report this sheet's outcome too.
    paymentDropIn.clearListeners(event)
    subscriptions.push(
      paymentDropIn.addListener(event, (outcome) => {
        subscriptions.forEach((listener) => listener.remove())
        onEnd?.()
        act(outcome)
      }),
    )
  }
  on('SUCCESS', onSuccess)
  on('PENDING', onPending)
  on('FAIL', ({ message }) => onFailure(new Error(message)))
  on('CANCEL', onCancel)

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

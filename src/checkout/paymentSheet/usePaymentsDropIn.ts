import { useEffect, useRef, useState } from 'react'
import { paymentDropIn } from '@/platform/paymentDropIn'
import type { PaymentResult } from '@/platform/paymentDropIn/types'
import { logError } from '@/utils/log'
import { endSheetAttempt, giveBackAbandoned } from '../paymentOutcome'
import { showDropIn } from './showDropIn'
import { usePaymentMethods, type PaymentMethods } from './usePaymentMethods'

type Options = {
  /** This is empty when a card is only saved and nothing is bought. */
  checkoutId: string
  /** This is undefined until the total is known. */
  amount?: string
  currency: string
  countryCode?: string
  isSubscription: boolean
  allowSavedCards: boolean
  includePaymentTypes?: string[]
  onSuccess(result: PaymentResult): void
  /** Is called when the bank has not decided yet. */
  onPending(result: PaymentResult): void
  onFailure(failure: Error): void
}

/** Rolls back a payment that ended after its screen closed, as nothing will place the order. A saved card is kept. */
function rollBackAbandoned(checkoutId: string, { transactionId }: PaymentResult): void {
  if (!checkoutId) return
  logError({
    scope: 'Payment',
    message: 'Unable to start checkout after payment',
    error: 'The checkout was left before the payment ended',
    meta: { checkoutId, transactionId },
  })
  giveBackAbandoned(checkoutId, transactionId)
}

/** Loads the payment methods and returns a function that shows the payment sheet with them. */
export function usePaymentsDropIn(options: Options) {
  const { checkoutId, amount, currency, countryCode, isSubscription, allowSavedCards } = options
  const { paymentMethods, loading, error, refetch } = usePaymentMethods(
    amount,
    allowSavedCards,
    options.includePaymentTypes,
  )
  // Holds the latest render's handlers, and none after unmounting: on phones the sheet can outlive the screen.
  const handlers = useRef<Options>(undefined)
  useEffect(() => {
    handlers.current = options
  })
  useEffect(
    () => () => {
      handlers.current = undefined
      // The sheet may be showing the cards of a shopper who has signed out.
      paymentDropIn.hide?.()
    },
    [],
  )

  const [isShown, setShown] = useState(false)

  /**
   * Pass the methods or the total if they were just refetched. If either is unknown, it shows nothing and returns
   * false.
   */
  const show = (methods: PaymentMethods | undefined = paymentMethods, total = amount): boolean => {
    if (!methods || !total) {
      const missing = methods ? 'Amount not passed to DropIn' : 'No payment methods available in DropIn'
      const reason = methods
        ? `amount passed to show() is ${total}`
        : `paymentMethods used in usePaymentsDropIn is ${methods}`
      logError({ scope: 'Payment', message: missing, error: reason, meta: { checkoutId } })
      return false
    }
    const unheard = (result: PaymentResult) => rollBackAbandoned(checkoutId, result)
    const endAttempt = () => void (checkoutId && endSheetAttempt(checkoutId))
    setShown(true)
    showDropIn({
      ...{ checkoutId, currency, countryCode, isSubscription, allowSavedCards },
      paymentMethods: methods,
      amount: total,
      onEnd: () => setShown(false),
      onSuccess: (result) => (handlers.current?.onSuccess ?? unheard)(result),
      onPending: (result) => (handlers.current?.onPending ?? unheard)(result),
      onFailure: (failure) => {
        endAttempt()
        handlers.current?.onFailure(failure)
      },
      onCancel: endAttempt,
    })
    return true
  }
  return { show, isShown, paymentMethods, refetch, loading, error }
}

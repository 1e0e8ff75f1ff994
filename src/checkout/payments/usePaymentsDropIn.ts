import { useEffect, useRef } from 'react'
import { paymentDropIn } from '@/platform/paymentDropIn'
import type { PaymentResult } from '@/platform/paymentDropIn/types'
import { logError } from '@/utils/log'
import { takeBack } from '../paymentOutcome'
import { showDropIn } from './showDropIn'
import { usePaymentMethods, type PaymentMethods } from './usePaymentMethods'

type Options = {
  /** Empty when nothing is bought, and a card is only put by. */
  checkoutId: string
  /** None while it is unknown. */
  amount?: string
  currency: string
  countryCode?: string
  isSubscription: boolean
  allowSavedCards: boolean
  includePaymentTypes?: string[]
  onSuccess(result: PaymentResult): void
  /** The bank takes its time. */
  onPending(result: PaymentResult): void
  onFailure(failure: Error): void
}

/** Whoever would have placed the order has gone. A card that was put by without one may stay. */
function takeBackUnheard(checkoutId: string, { transactionId }: PaymentResult): void {
  if (!checkoutId) return
  logError({
    scope: 'Payment',
    message: 'Unable to start checkout after payment',
    error: 'The checkout was left before the payment ended',
    meta: { checkoutId, transactionId },
  })
  void takeBack(checkoutId, transactionId)
}

/** The payment sheet with what it offers. */
export function usePaymentsDropIn(options: Options) {
  const { checkoutId, amount, currency, countryCode, isSubscription, allowSavedCards } = options
  const { paymentMethods, loading, error, refetch } = usePaymentMethods(
    amount,
    allowSavedCards,
    options.includePaymentTypes,
  )
  // Those of the latest render, and none once the screen has gone: phones' sheet lies above it and may outlive it.
  const handlers = useRef<Options>(undefined)
  useEffect(() => {
    handlers.current = options
  })
  useEffect(
    () => () => {
      handlers.current = undefined
      // It shows the cards of who may have signed out.
      paymentDropIn.hide?.()
    },
    [],
  )

  /** Whoever has read the methods or the amount anew gives them. Without both nothing shows, and the answer is false. */
  const show = (methods: PaymentMethods | undefined = paymentMethods, total = amount): boolean => {
    if (!methods || !total) {
      const missing = methods ? 'Amount not passed to DropIn' : 'No payment methods available in DropIn'
      const reason = methods
        ? `amount passed to show() is ${total}`
        : `paymentMethods used in usePaymentsDropIn is ${methods}`
      logError({ scope: 'Payment', message: missing, error: reason, meta: { checkoutId } })
      return false
    }
    const unheard = (result: PaymentResult) => takeBackUnheard(checkoutId, result)
    showDropIn({
      ...{ checkoutId, currency, countryCode, isSubscription, allowSavedCards },
      paymentMethods: methods,
      amount: total,
      onSuccess: (result) => (handlers.current?.onSuccess ?? unheard)(result),
      onPending: (result) => (handlers.current?.onPending ?? unheard)(result),
      onFailure: (failure) => handlers.current?.onFailure(failure),
    })
    return true
  }
  return { show, paymentMethods, refetch, loading, error }
}

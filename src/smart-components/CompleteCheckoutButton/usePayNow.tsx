import { useEffect, useRef, useState } from 'react'
import { DecisionKeys, useBrazeEnabled, useFeatureEnabled } from '@/analytics/experiments'
import { couponsOf, itemsOf, trackAddPaymentInfo, trackTapOnPayNow } from '@/analytics/tracking/checkout'
import { currentShopper } from '@/backend/session'
import { useBasketRecord, type NativeBasket } from '@/basket/basketState'
import { checkBeforePaying } from '@/checkout/checkBeforePaying'
import type { DeliveryMethod } from '@/checkout/checkoutRules'
import { CompleteCheckoutErrorCode, missingSteps } from '@/checkout/completeCheckoutErrorCode'
import { conclude, type Payment } from '@/checkout/payment'
import { useGetCheckoutDataForCheckoutCompletionQuery } from '@/checkout/payment.generated'
import { settleSheetPayment } from '@/checkout/paymentOutcome'
import { getPaymentPage, setPaymentPage } from '@/checkout/paymentPage'
import { usePaymentsDropIn } from '@/checkout/payments/usePaymentsDropIn'
import { areStepsCertain, useWrittenSteps } from '@/checkout/useCheckoutMutations'
import { useCheckoutStatus } from '@/checkout/useCheckoutStatus'
import { useLoseCheckout } from '@/checkout/useLoseCheckout'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { getCurrentRouteName, goBack, navigate } from '@/navigation/service/navigationService'
import { CheckoutStackScreens } from '@/navigation/service/routes'
import { useFocusCheck } from '@/navigation/service/useFocusCheck'
import { paymentDropIn } from '@/platform/paymentDropIn'
import type { PaymentResult } from '@/platform/paymentDropIn/types'
import { useLocalisation } from '@/regional/locales'
import { useRegionConfig } from '@/regional/regionConfig'
import { useAuthentication } from '@/utils/authentication'
import { useLogger } from '@/utils/log'
import { useGetCheckoutDataForCheckoutSummaryQuery } from '../CheckoutSummary/CheckoutSummary.generated'
import { PaymentPage } from '../PaymentPage/PaymentPage'

export type PayNowProps = {
  checkoutId: string
  selectedDeliveryMethod: DeliveryMethod
  /** The checks have passed. */
  onStartPayment(): void
  /** Why it cannot be paid, or was not, with the names of the items that cannot be had any more. */
  onPaymentFailed(errors: CompleteCheckoutErrorCode[], items?: string[]): void
}

/** How long the layout with the payment page's address may take, in milliseconds. */
const PATIENCE = 10_000

/** All that "Pay now" does: the checks, then the retailer's payment page or the payment sheet. */
export function usePayNow(props: PayNowProps) {
  const { checkoutId, selectedDeliveryMethod, onStartPayment, onPaymentFailed } = props
  const missing = missingSteps(useCheckoutStatus(checkoutId), selectedDeliveryMethod)
  // Another way of delivery may be chosen while the checks run.
  const latestMissing = useRef(missing)
  useEffect(() => void (latestMissing.current = missing))
  const { data, previousData } = useGetCheckoutDataForCheckoutCompletionQuery({
    variables: { checkoutId },
    fetchPolicy: 'cache-only',
  })
  // The summary on the same screen asks for it, and lets the shopper try again.
  const { loading: isCheckoutLoading } = useGetCheckoutDataForCheckoutSummaryQuery({
    variables: { checkoutId },
  })
  // A new step may lack fields until the checkout has been read again. Until then it would also count as missing.
  const checkout = (data ?? previousData)?.checkout ?? null
  const { isWriting, doubt } = useWrittenSteps(checkoutId)
  const basketId = checkout?.basketId
  const { basket: current, isLoading } = useBasketRecord()
  const basket = current?.id === basketId ? current : undefined
  // The flag chooses between page and sheet, so it has no say in a build without a sheet.
  const isAtPage = useFeatureEnabled(DecisionKeys.ENABLE_WEB_PAYMENT) || !paymentDropIn.isAvailable
  const { isBrazeEnabled } = useBrazeEnabled()
  const { isLoggedIn } = useAuthentication()
  const { hasOCL } = useLoyalty()
  const { countryCode } = useLocalisation().locales
  const { currency } = useRegionConfig().regionConfig
  const isOnScreen = useFocusCheck()
  const loseCheckout = useLoseCheckout()
  const log = useLogger()
  const [isBusy, setBusy] = useState(false)
  const [payment, setPayment] = useState<Payment>()

  const info = (message: string, more?: object) =>
    log.info({ scope: 'Checkout', message, meta: { checkoutId, basketId, ...more } })

  const fail = (errors: CompleteCheckoutErrorCode[], items?: string[]) => {
    setBusy(false)
    onPaymentFailed(errors, items)
  }

  const attempt = (paid: NativeBasket | undefined): Payment => ({
    checkoutId,
    basketId: basketId ?? '',
    basket: paid,
    checkout,
    shopper: currentShopper(),
    guest: isBrazeEnabled && !isLoggedIn ? { enableOcl: hasOCL } : undefined,
    onSettling: () => setBusy(true),
    onFailed: (error) => fail(error === undefined ? [] : [error]),
  })

  const settle = (result: PaymentResult, isPending: boolean) => {
    info(isPending ? 'Payment pending' : 'Payment success', { transactionId: result.transactionId })
    const paid = payment?.basket
    trackAddPaymentInfo(paid?.total, couponsOf(paid), result.paymentDetails.paymentMethod, itemsOf(paid))
    void conclude(payment ?? attempt(basket), settleSheetPayment(checkoutId, result, { isPending }))
  }

  const dropIn = usePaymentsDropIn({
    checkoutId,
    allowSavedCards: Boolean(checkout?.customer?.ochId),
    amount: basket?.total?.toString(),
    isSubscription: Boolean(basket?.hasSubscription),
    currency: currency ?? '',
    countryCode,
    onSuccess: (result) => settle(result, false),
    onPending: (result) => settle(result, true),
    onFailure: ({ message }) => {
      log.warn({
        scope: 'Checkout',
        message: 'Payment failed',
        meta: { checkoutId, basketId, error: message },
      })
      fail([CompleteCheckoutErrorCode.PAYMENT_FAILED])
    },
  })

  const openPage = (next: Payment) => {
    const show = (uri: unknown) => <PaymentPage uri={uri} payment={next} onOpen={() => clearTimeout(timer)} />
    const timer = setTimeout(() => {
      const isWaiting = getCurrentRouteName() === CheckoutStackScreens.CHECKOUT_PAYMENT
      // The shopper may have gone back, and even have pressed again.
      if (!isWaiting || getPaymentPage() !== show) return
      setPaymentPage(undefined)
      goBack()
      fail([CompleteCheckoutErrorCode.PAYMENT_TIMEOUT])
    }, PATIENCE)
    setPaymentPage(show)
    navigate(CheckoutStackScreens.CHECKOUT_PAYMENT)
  }

  const pay = async () => {
    if (!basketId) return
    info('Starting checkout validation')
    trackTapOnPayNow()
    setBusy(true)
    info('Validating basket')
    const check = await checkBeforePaying(checkoutId, basketId)
    if ('orderId' in check) {
      // What was paid for is what was last seen of the basket, which the order has used up.
      const { orderId } = check
      info('Found the order of an earlier payment', { orderId })
      return conclude(attempt(basket ?? payment?.basket), { is: 'ordered', orderId })
    }
    if ('lost' in check) {
      setBusy(false)
      return loseCheckout(check.lost)
    }
    const errors = [...latestMissing.current]
    if ('error' in check) errors.push(check.error)
    if (!('basket' in check) || errors.length) {
      info('Stopping checkout validation', { errorCode: errors.join() })
      return fail(errors, 'items' in check ? check.items : [])
    }
    info('Finished checkout validation')
    let methods = dropIn.paymentMethods
    if (dropIn.error) {
      info('Refetching payment methods')
      methods = await dropIn.refetch()
      if (!methods) {
        log.warn({
          scope: 'Checkout',
          message: 'Failed to refetch payment methods',
          meta: { checkoutId, basketId },
        })
        return fail([CompleteCheckoutErrorCode.SUBMIT_CHECKOUT_FAILED])
      }
    }

    setBusy(false)
    // The shopper may have gone elsewhere meanwhile, or have changed a step that is not certain yet.
    if (!isOnScreen() || !areStepsCertain(checkoutId)) return undefined
    onStartPayment()
    const next = attempt(check.basket)
    setPayment(next)
    if (isAtPage) {
      info('WebView Payment started')
      openPage(next)
    } else {
      // The total may have changed since the button was drawn.
      const isShown = dropIn.show(methods, check.basket.total?.toString())
      if (!isShown) return fail([CompleteCheckoutErrorCode.SUBMIT_CHECKOUT_FAILED])
      info('Payment started')
    }
  }

  return {
    pay,
    isBusy: isBusy || isWriting || dropIn.loading || isLoading || (!data && isCheckoutLoading),
    isPayable: Boolean(checkout) && !doubt,
  }
}

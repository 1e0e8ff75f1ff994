import { useEffect, useRef, useState } from 'react'
import { DecisionKeys, useBrazeEnabled, useFeatureEnabled } from '@/analytics/experiments'
import { couponsOf, itemsOf, trackAddPaymentInfo, trackTapOnPayNow } from '@/analytics/tracking/checkout'
import { countChanges, useIsChanging } from '@/backend/changes'
import { getShopperGeneration } from '@/backend/session'
import { useBasketRecord, type NativeBasket } from '@/basket/basketState'
import { checkBeforePaying, type Check } from '@/checkout/checkBeforePaying'
import type { DeliveryMethod } from '@/checkout/checkoutRules'
import { isTooLate } from '@/checkout/chosenDay'
import { blamesPayment, CompleteCheckoutErrorCode, missingSteps } from '@/checkout/completeCheckoutErrorCode'
import { explainFailure } from '@/checkout/explainFailure'
import { concludePayment, type Payment } from '@/checkout/payment'
import { useGetCheckoutDataForCheckoutCompletionQuery } from '@/checkout/payment.generated'
import { openPayment } from '@/checkout/paymentJournal'
import { settleSheetPayment } from '@/checkout/paymentOutcome'
import { getPaymentPage, setPaymentPage } from '@/checkout/paymentPage'
import { usePaymentsDropIn } from '@/checkout/paymentSheet/usePaymentsDropIn'
import { areStepsConfirmed, useUnconfirmedWrite } from '@/checkout/useCheckoutMutations'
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
import { useGetCheckoutDataForCheckoutSummaryQuery } from '@/smart-components/CheckoutSummary/CheckoutSummary.generated'
import { PaymentPage } from '@/smart-components/PaymentPage/PaymentPage'
import { useAuthentication } from '@/utils/authentication'
import { useLogger } from '@/utils/log'

type PayNowProps = {
  checkoutId: string
  selectedDeliveryMethod: DeliveryMethod
  /** The checks have passed. */
  onStartPayment(): void
  /** Called with the reasons why the order cannot be or was not paid, and the names of any unavailable items. */
  onPaymentFailed(errors: CompleteCheckoutErrorCode[], items?: string[]): void
}

/** How long to wait for the layout that holds the payment page's address, in milliseconds. */
const PAYMENT_LAYOUT_TIMEOUT = 10_000

/** No payment or order is accepted for a day that has passed. The shopper's card is all right then. */
function blameDay(errors: CompleteCheckoutErrorCode[]): CompleteCheckoutErrorCode[] {
  const { DELIVERY_OR_COLLECTION_DETAILS_INCOMPLETE, CHOSEN_DAY_IS_GONE } = CompleteCheckoutErrorCode
  const others = errors.filter((error) => !blamesPayment(error))
  return [...new Set([...others, DELIVERY_OR_COLLECTION_DETAILS_INCOMPLETE, CHOSEN_DAY_IS_GONE])]
}

/**
 * Implements "Pay now": runs the checks, then opens the retailer's payment page or the payment sheet. It belongs to the
 * screen, because the button moves when a phone is rotated and would forget that a payment is under way.
 */
export function usePayNow(props: PayNowProps) {
  const { checkoutId, selectedDeliveryMethod, onStartPayment, onPaymentFailed } = props
  const missing = missingSteps(useCheckoutStatus(checkoutId), selectedDeliveryMethod)
  // The shopper may choose another delivery method while the checks run.
  const latestMissing = useRef(missing)
  useEffect(() => void (latestMissing.current = missing))
  const { data, previousData } = useGetCheckoutDataForCheckoutCompletionQuery({
    variables: { checkoutId },
    fetchPolicy: 'cache-only',
  })
  // The summary on the same screen runs this query too, and offers the retry if it fails.
  const { loading: isCheckoutLoading } = useGetCheckoutDataForCheckoutSummaryQuery({
    variables: { checkoutId },
  })
  // A newly saved step may lack fields until the checkout is refetched. Without `previousData` it would count as
  // missing.
  const checkout = (data ?? previousData)?.checkout ?? null
  const isChanging = useIsChanging('basket', `checkout ${checkoutId}`)
  const { unconfirmedWrite } = useUnconfirmedWrite(checkoutId)
  const basketId = checkout?.basketId
  const { basket: current, isLoading } = useBasketRecord()
  const basket = current?.id === basketId ? current : undefined
  // The flag chooses between the page and the sheet, so it is ignored in a build without a sheet.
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
    onPaymentFailed(isTooLate(checkoutId) ? blameDay(errors) : errors, items)
  }

  const attempt = (paid: NativeBasket | undefined): Payment => ({
    checkoutId,
    basketId: basketId ?? '',
    basket: paid,
    checkout,
    shopperGeneration: getShopperGeneration(),
    guest: isBrazeEnabled && !isLoggedIn ? { enableOcl: hasOCL } : undefined,
    onSettling: () => setBusy(true),
    onFailed: (error) => (error === undefined ? fail([]) : void failToPay(paid, error)),
  })

  /** Leaves a checkout that was ordered after all, or can never be paid. Returns false if it can still be paid. */
  const endCheckout = async (result: Check): Promise<boolean> => {
    if (result.is === 'payable' || result.is === 'failed') return false
    if (result.is === 'paid') {
      info('Found the outcome of an earlier payment', { outcome: result.outcome.is })
      // The order has consumed the basket, so the last known basket is what was paid for.
      const paid = result.basketId === basketId ? (basket ?? payment?.basket) : undefined
      const earlier = { ...attempt(paid), checkoutId: result.checkoutId, basketId: result.basketId }
      await concludePayment(earlier, result.outcome)
      return true
    }
    setBusy(false)
    if (result.is === 'lost') loseCheckout(result.lost)
    return true
  }

  const failToPay = async (paid: NativeBasket | undefined, code: CompleteCheckoutErrorCode) => {
    setBusy(true)
    const { error, items, isBasketGone } = await explainFailure(code, checkoutId, paid)
    // It may have been ordered, and nobody may hear of a failure then.
    const check = isBasketGone && basketId ? await checkBeforePaying(checkoutId, basketId) : undefined
    if (check && (await endCheckout(check))) return
    // The basket comes back once a payment that was pending has been given back.
    fail([check?.is === 'payable' ? code : error], items)
  }

  const settle = (result: PaymentResult, isPending: boolean) => {
    info(isPending ? 'Payment pending' : 'Payment success', { transactionId: result.transactionId })
    const paid = payment?.basket
    trackAddPaymentInfo(paid?.total, couponsOf(paid), result.paymentDetails.paymentMethod, itemsOf(paid))
    void concludePayment(payment ?? attempt(basket), settleSheetPayment(checkoutId, result, { isPending }))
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
      void failToPay(payment?.basket ?? basket, CompleteCheckoutErrorCode.PAYMENT_FAILED)
    },
  })

  const openPage = (next: Payment) => {
    const open = () => {
      clearTimeout(timer)
      // The page loads only after this, so nobody can have paid before.
      openPayment(checkoutId, next.basketId)
    }
    const show = (uri: unknown) => <PaymentPage uri={uri} payment={next} onOpen={open} />
    const timer = setTimeout(() => {
      const isWaiting = getCurrentRouteName() === CheckoutStackScreens.CHECKOUT_PAYMENT
      // The shopper may have gone back, and even have pressed again.
      if (!isWaiting || getPaymentPage() !== show) return
      setPaymentPage(undefined)
      goBack()
      fail([CompleteCheckoutErrorCode.PAYMENT_TIMEOUT])
    }, PAYMENT_LAYOUT_TIMEOUT)
    setPaymentPage(show)
    navigate(CheckoutStackScreens.CHECKOUT_PAYMENT)
  }

  /** Runs the checks, and again if the basket or a step has changed meanwhile: the sheet must show what is due now. */
  const check = async (id: string) => {
    for (;;) {
      const changes = countChanges('basket', `checkout ${checkoutId}`)
      const result = await checkBeforePaying(checkoutId, id)
      let methods = dropIn.paymentMethods
      if (result.is === 'payable' && !latestMissing.current.length && !methods) {
        info('Refetching payment methods')
        methods = await dropIn.refetch()
      }
      if (changes === countChanges('basket', `checkout ${checkoutId}`) || !isOnScreen())
        return { result, methods }
    }
  }

  const payOnce = async () => {
    if (!basketId) return
    info('Starting checkout validation')
    trackTapOnPayNow()
    setBusy(true)
    info('Validating basket')
    const { result, methods } = await check(basketId)
    if (await endCheckout(result)) return
    const errors = [...latestMissing.current]
    if (result.is === 'failed') errors.push(result.error)
    if (result.is !== 'payable' || errors.length) {
      info('Stopping checkout validation', { errorCode: errors.join() })
      return fail(errors, result.is === 'failed' ? result.items : [])
    }
    info('Finished checkout validation')
    if (dropIn.error && !methods) {
      log.warn({
        scope: 'Checkout',
        message: 'Failed to refetch payment methods',
        meta: { checkoutId, basketId },
      })
      return fail([CompleteCheckoutErrorCode.SUBMIT_CHECKOUT_FAILED])
    }
    setBusy(false)
    // Meanwhile the shopper may have left the screen, or changed a step whose save is not confirmed yet.
    if (!isOnScreen() || !areStepsConfirmed(checkoutId)) return undefined
    onStartPayment()
    const next = attempt(result.basket)
    setPayment(next)
    if (isAtPage) {
      info('WebView Payment started')
      openPage(next)
    } else {
      // The total may have changed since the button was rendered.
      const isShown = dropIn.show(methods, result.basket.total?.toString())
      if (!isShown) return fail([CompleteCheckoutErrorCode.SUBMIT_CHECKOUT_FAILED])
      info('Payment started')
    }
  }

  /** A second press may come before the button shows that it is busy. */
  const isRunning = useRef(false)
  const pay = async () => {
    if (isRunning.current) return
    isRunning.current = true
    await payOnce().finally(() => {
      isRunning.current = false
    })
  }

  return {
    pay,
    /** The checks are running, the payment sheet is open, or the outcome is awaited. */
    isPaying: isBusy || dropIn.isShown,
    isBusy: isBusy || isChanging || dropIn.loading || isLoading || (!data && isCheckoutLoading),
    isPayable: Boolean(checkout) && !unconfirmedWrite,
  }
}

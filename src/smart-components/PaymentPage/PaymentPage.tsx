import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { concludePayment, type Payment } from '@/checkout/payment'
import { notePayment } from '@/checkout/paymentJournal'
import { settlePagePayment, type Outcome, type PageEnd } from '@/checkout/paymentOutcome'
import { setPaymentPage } from '@/checkout/paymentPage'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'
import { useTopic } from '@/events/useTopic'
import { forgetLastOpened } from '@/navigation/service/navigationService'
import { openLink, reportsPayment } from '@/navigation/service/openLink'
import { useLeaveScreen } from '@/navigation/service/useLeaveScreen'
import { device } from '@/platform/device'
import { onceInForeground } from '@/platform/onForeground'
import { WebPage } from '@/platform/webPage'
import { originOf } from '@/platform/webPage/originOf'
import type { WebPageProps } from '@/platform/webPage/types'
import { useRegionConfig } from '@/regional/regionConfig'
import { useAuthentication } from '@/utils/authentication'
import { useAuth0Client } from '@/utils/identity'
import { useLogger } from '@/utils/log'
import { useOnMount } from '@/utils/useOnMount'
import { statusOf } from './statusOf'

type PaymentPageProps = {
  uri: unknown
  payment: Payment
  /** Called on mount. From then on this component ends the payment itself. */
  onOpen(): void
}

/** How long the page may take to begin to load, and then to be ready, in milliseconds. */
const PAGE_LOAD_TIMEOUT = 10_000

const isWebAddress = (url: string) => /^https?:\/\//i.test(url)

/** Names an outcome for the log. */
function nameOf(outcome: Outcome): string {
  if (outcome.is === 'failed') return outcome.error === undefined ? 'cancelled' : 'failed'
  return outcome.is === 'ordered' ? 'success' : 'pending'
}

/** Shows the retailer's payment page for a checkout, and follows the payment to its outcome. */
export function PaymentPage({ uri, payment, onOpen }: PaymentPageProps) {
  const { checkoutId, basketId, basket } = payment
  const site = originOf(useRegionConfig().regionConfig.sitePrefix)
  const { getCredentials } = useAuth0Client()
  const { refreshAuth } = useAuthentication()
  const leaveScreen = useLeaveScreen()
  const log = useLogger()
  const [idToken, setIdToken] = useState('')
  const [hasBegun, setBegun] = useState(false)
  const [isReady, setReady] = useState(false)
  const [hasEnded, setEnded] = useState(false)
  /** Only the first outcome counts. */
  const isOpen = useRef(true)
  const isOnScreen = useRef(true)
  // These are refs because the page's next event, or a link, can arrive before the next render.
  const wasReady = useRef(false)
  const loadStarts = useRef(0)
  /** The page has tried to go somewhere since it was ready, as it does when the shopper pays. */
  const mayBePaid = useRef(false)
  /** The page is loading something of which no text has arrived yet. */
  const isAwaitingAnswer = useRef(false)

  const tell = (message: string, more?: object) => ({
    scope: 'Payment',
    message: `Webview Payment ${message}`,
    meta: { checkoutId, ...more },
  })

  const end = (how: PageEnd) => {
    if (!isOpen.current) return
    isOpen.current = false
    setEnded(true)
    // After one press on "Pay", a refusal means that the bank has nothing more to decide. If there were two, the page may have
    // refused the second while the first is at the bank. Android may report only one of them.
    const wasSentOnce = device.os === 'ios' && loadStarts.current <= 2 // The first load was the page's own.
    if (how === 'refused' && wasSentOnce) notePayment(checkoutId, { state: undefined })
    const onFailed: Payment['onFailed'] = (error) => {
      if (isOnScreen.current) leaveScreen()
      payment.onFailed(error)
    }
    const settled = settlePagePayment(checkoutId, how, { wasReady: wasReady.current })
    void settled.then((outcome) =>
      log.info({
        scope: 'Payment',
        message: `WebView Payment ${nameOf(outcome)}`,
        meta: { checkoutId, basketId },
      }),
    )
    void concludePayment({ ...payment, onFailed }, settled)
  }

  /**
   * Ends a page that can no longer say what has become of the payment. While the shopper is in their bank's app, which may
   * be why the system has ended the page, the link by which they come back can still say it.
   */
  const endUnclear = () => onceInForeground(() => end('unclear'))

  /** Anybody can send a link that says "paid" or "pending", and both take the basket away. */
  const endByLink = (how: 'paid' | 'pending') => {
    if (mayBePaid.current) return end(how)
    log.warn(tell('link ignored, as nobody can have paid yet'))
    // The page's own link may follow at once and read the same.
    forgetLastOpened()
  }

  const noteNavigation = () => {
    if (!isOpen.current || !wasReady.current || mayBePaid.current) return
    mayBePaid.current = true
    notePayment(checkoutId, { state: 'unclear' })
  }

  const startLoad = () => {
    setBegun(true)
    // Android does not ask before a form's POST, and calls this once the answer has come. The first load does not count: its
    // start travels by another channel than the page's messages there, and "READY" can overtake it.
    loadStarts.current += 1
    if (loadStarts.current > 1) noteNavigation()
  }

  const hear = (message: string) => {
    const status = statusOf(message)
    if (status === 'COMPLETE') return end('paid')
    if (status === 'ERROR') return end('refused')
    if (status === undefined) {
      log.error(tell('onMessage error during parsing of the message'))
      return end('unclear')
    }
    if (status === 'READY') {
      wasReady.current = true
      setReady(true)
    }
    const isKnown = status === 'READY' || status === 'INITIAL'
    log.info(isKnown ? tell(`onMessage ${status} status`) : tell('onMessage unhandled status', { status }))
  }

  const mayLoad: WebPageProps['onShouldStartLoadWithRequest'] = ({ url }, load) => {
    // This comes first, because the address may itself be the link that ends the payment. Nobody has paid by "Cancel".
    if (!url.endsWith('payments?status=cancelled')) noteNavigation()
    if (isWebAddress(url) && !reportsPayment(url)) return true
    // A bank's app, or the way back from there.
    void openLink(url, { mayAct: 'payments', loadHere: load })
    return false
  }

  // The shopper's credentials may only be sent to the retailer's own site.
  const isOwnPage = typeof uri === 'string' && site !== undefined && originOf(uri) === site
  // The first address is kept: the layout may be refetched, and a new address would reload the page mid-payment.
  const [address] = useState(isOwnPage ? uri : undefined)
  const total = basket?.total

  const close = useEffectEvent(() => {
    // The shopper may just have pressed "Pay", which Android has not reported yet.
    if (isAwaitingAnswer.current) noteNavigation()
    end('cancelled')
  })
  useOnMount(onOpen)
  useOnMount(
    () =>
      void getCredentials().then((credentials) => {
        setIdToken(credentials?.idToken ?? '')
        // The session has ended without the app noticing. Refreshing the auth state closes the checkout.
        if (credentials === null) void refreshAuth()
      }),
  )
  useEffect(
    () => () => {
      isOnScreen.current = false
      setPaymentPage(undefined)
      close()
    },
    [],
  )
  const refusePage = useEffectEvent(() => {
    const page = typeof uri === 'string' ? originOf(uri) : undefined
    log.error(tell("refused, because it is not on the region's site", { page, site }))
    end('unclear')
  })
  useEffect(() => {
    if (!address) refusePage()
  }, [address])
  // Links can also report the outcome, but only while this page is mounted.
  useTopic('handlePaymentSuccess', () => endByLink('paid'))
  useTopic('handlePendingPayment', () => endByLink('pending'))
  useTopic('handleCancelPayment', () => end('cancelled'))
  useTopic('handlePaymentError', () => end('refused'))

  const giveUp = useEffectEvent(() => {
    log.warn(tell('10 seconds timeout'))
    end('late')
  })
  useEffect(() => {
    if (isReady) return undefined
    const timer = setTimeout(() => giveUp(), PAGE_LOAD_TIMEOUT)
    return () => clearTimeout(timer)
  }, [hasBegun, isReady])

  return (
    <OverlayLoader overlayLoaderTestId="webview-overlay-loader" opacity={0.8} loading={!isReady || hasEnded}>
      {!!address && !!idToken && typeof total === 'number' && (
        <WebPage
          testID="payment-page"
          source={{
            uri: address,
            headers: {
              'x-fhx-bid': basketId,
              'x-fhx-cid': checkoutId,
              'x-fhx-frontend-total': String(total),
              'x-fhx-composer': 'true',
              'x-fhx-mobile-token': idToken,
              'platform-id': device.os,
            },
          }}
          enableApplePay
          incognito
          nestedScrollEnabled
          onLoadStart={startLoad}
          onLoadProgress={({ nativeEvent }) => void (isAwaitingAnswer.current = nativeEvent.progress < 0.11)}
          onError={(event) => {
            const { url, description } = event.nativeEvent
            log.error({ ...tell('onError'), error: description })
            // While the app is busy, Android's web view may try a link to the bank's app itself. `mayLoad` gets the
            // link all the same, so the shopper is approving the payment there.
            if (isWebAddress(url)) endUnclear()
            else event.preventDefault?.()
          }}
          // The page is not reloaded, because that could charge the shopper twice.
          onLost={endUnclear}
          onMessage={({ nativeEvent }) => {
            if (originOf(nativeEvent.url) === site) hear(nativeEvent.data)
          }}
          onShouldStartLoadWithRequest={mayLoad}
        />
      )}
    </OverlayLoader>
  )
}

import { useState } from 'react'
import { getPaymentPage } from '@/checkout/paymentPage'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'

type WebPaymentProps = { properties?: { uri?: string } }

/** Shows the retailer's payment page. It shows only a loader when no checkout is being paid. */
export function WebPayment({ properties }: WebPaymentProps) {
  const [show] = useState(() => getPaymentPage())
  if (show) return show(properties?.uri)
  return <OverlayLoader overlayLoaderTestId="webview-overlay-loader" opacity={0.8} loading />
}

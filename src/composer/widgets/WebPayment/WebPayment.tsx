import { useState } from 'react'
import { getPaymentPage } from '@/checkout/paymentPage'
import { OverlayLoader } from '@/components/Overlay/OverlayLoader'

type WebPaymentProps = { properties?: { uri?: string } }

/** The retailer's page for paying. Without a checkout that is being paid it stays a loader. */
export function WebPayment({ properties }: WebPaymentProps) {
  const [show] = useState(() => getPaymentPage())
  if (show) return show(properties?.uri)
  return <OverlayLoader overlayLoaderTestId="webview-overlay-loader" opacity={0.8} loading />
}

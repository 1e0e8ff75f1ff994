import { apiRequestBlob } from '@/backend/request'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { share } from '@/platform/share'
import { logError } from '@/utils/log'
import { logSink } from '@/utils/logSink'

export const OrderVatReceiptStatus = AsyncStatus
export type OrderVatReceiptStatus = AsyncStatus

type OrderOfShopper = { ochId: string; orderId: string }

/** Downloads the receipt and returns the file's location. */
export const getOrderVatReceipt = ({ ochId, orderId }: OrderOfShopper): Promise<string> =>
  apiRequestBlob({
    request: { method: 'POST', path: '/orders/vat-receipt', body: { ochId, orderId } },
    file: { name: `receipt-${orderId}.pdf` },
  }).catch((failure: unknown) => {
    logSink.error('Failed to get VAT receipt', { orderId })
    throw failure
  })

async function shareReceipt(ochId: string, orderId: string) {
  const url = await getOrderVatReceipt({ ochId, orderId })
  // This is not awaited: what the shopper does in the share sheet does not matter here.
  share({ url }).catch((failure: unknown) =>
    logError({ scope: 'Order', message: 'The VAT receipt was not shared', error: failure }),
  )
}

/** Hands an order's VAT receipt to the system's share sheet. */
export function useOrderVatReceipt() {
  const [shareOrderVatReceipt, { status }] = useAsyncStatus(shareReceipt)
  const shareOrderVatReceiptStatus: OrderVatReceiptStatus = status
  return { shareOrderVatReceipt, shareOrderVatReceiptStatus }
}

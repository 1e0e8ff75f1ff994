/*
 * Puts a closable head above the payment widget, which opens the checkout's payment path.
 */
import { closeHead } from '../blocks'
import { webpayment } from '../campaignWidgets'
import type { Page } from '../page'

export const payment: Page = {
  name: 'Payment',
  content: ({ say, at }) => [
    closeHead(say(['Payment', 'Betalen'])),
    webpayment({ uri: at('/site/checkout/payment') }),
  ],
}

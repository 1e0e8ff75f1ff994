/*
 * Builds the payment page with the site's id in the query, so the address names the site.
 */
import { closeHead } from '../blocks'
import { webpayment } from '../campaignWidgets'
import type { Page } from '../types'

export const payment: Page = {
  name: 'Payment',
  content: ({ say, at, site }) => [
    closeHead(say(['Payment', 'Betalen'])),
    webpayment({ uri: at(`/site/checkout/payment?site=${site.id}`) }),
  ],
}

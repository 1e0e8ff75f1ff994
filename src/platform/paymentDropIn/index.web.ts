import { dropInListeners } from './listeners'
import { closeSheet, openSheet } from './sheet'
import type { PaymentDropIn } from './types'

/** This replaces the payment service's sheet in the browser, and makes real payments against the sandbox. */
export const paymentDropIn: PaymentDropIn = {
  ...dropInListeners,
  isAvailable: true,
  show: openSheet,
  hide: closeSheet,
}

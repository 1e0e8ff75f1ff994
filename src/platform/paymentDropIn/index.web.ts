import { dropInListeners } from './listeners'
import { closeSheet, openSheet } from './sheet'
import type { PaymentDropIn } from './types'

/** Stands for the payment service's sheet, and really pays at the sandbox. */
export const paymentDropIn: PaymentDropIn = {
  ...dropInListeners,
  isAvailable: true,
  show: openSheet,
  hide: closeSheet,
}

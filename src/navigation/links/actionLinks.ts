import { eventBus } from '@/events/eventBus'
import type { PathInfo } from './PathInfo'

// These links open no screen. They emit an event, and its listener does the rest before `emit` returns.

export const emits = (topic: 'initLogin' | 'register' | 'logout') => (): undefined => {
  eventBus.emit(topic)
}

/** Reports how a payment on a web page ended. Anybody can forge such a link, so it proves nothing. */
export function reportPayment(link: PathInfo): undefined {
  const status = link.getParameter('status')
  if (status === 'success') eventBus.emit('handlePaymentSuccess', link.getParameter('transactionId'))
  else if (status === 'pending') eventBus.emit('handlePendingPayment')
  else if (status === 'cancelled') eventBus.emit('handleCancelPayment')
  else eventBus.emit('handlePaymentError')
}

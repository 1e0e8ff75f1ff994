import { createListeners, type Listeners } from '../store'
import type { Outcomes, PaymentDropIn } from './types'

const listeners = new Map<keyof Outcomes, Listeners<never>>()
const listenersOf = (event: keyof Outcomes) => {
  const known = listeners.get(event) ?? createListeners<never>()
  listeners.set(event, known)
  return known
}

/** Keeps the listeners for a sheet that the native shell does not provide. */
export const dropInListeners: Pick<PaymentDropIn, 'addListener' | 'clearListeners'> = {
  addListener: (event, listener) => ({ remove: listenersOf(event).subscribe(listener) }),
  clearListeners: (event) => listenersOf(event).clear(),
}

export const tellOutcome = <Event extends keyof Outcomes>(event: Event, outcome: Outcomes[Event]): void =>
  listenersOf(event).notify(outcome as never)

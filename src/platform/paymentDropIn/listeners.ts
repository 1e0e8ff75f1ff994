import type { Outcomes, PaymentDropIn } from './types'

type Hear = (outcome: never) => void

const listeners = new Map<keyof Outcomes, Set<Hear>>()
const of = (event: keyof Outcomes) => {
  const known = listeners.get(event) ?? new Set()
  listeners.set(event, known)
  return known
}

/** For a sheet that is not the shell's. */
export const dropInListeners: Pick<PaymentDropIn, 'addListener' | 'clearListeners'> = {
  addListener(event, hear) {
    of(event).add(hear)
    return { remove: () => void of(event).delete(hear) }
  },
  clearListeners: (event) => of(event).clear(),
}

export const tellOutcome = <Event extends keyof Outcomes>(event: Event, outcome: Outcomes[Event]): void =>
  [...of(event)].forEach((hear) => hear(outcome as never))

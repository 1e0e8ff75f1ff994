import { useSyncExternalStore } from 'react'
import { eventBus } from '@/events/eventBus'

type Gate = {
  /** False until the first check of the session has ended, for guests too. */
  isSettled: boolean
  /** None for guests. */
  idToken?: string
}

let gate: Gate = { isSettled: false }
const listeners = new Set<() => void>()

/** From the start of the app on: the session may be checked long before a layout is shown. */
export const followIdToken = () =>
  eventBus.subscribe('refetchLayoutOnIdTokenChange', (idToken) => {
    if (gate.isSettled && gate.idToken === idToken) return
    gate = { isSettled: true, idToken }
    listeners.forEach((listener) => listener())
  })

const listen = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Whose layouts are to be shown. One for all screens, so that nobody has to ask for it again. */
export const useIdToken = (): Gate => useSyncExternalStore(listen, () => gate)

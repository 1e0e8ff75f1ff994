import { jwtDecode } from 'jwt-decode'
import { useSyncExternalStore } from 'react'
import { eventBus } from '@/events/eventBus'

type Gate = {
  /** False until the first check of the session has ended, for guests too. */
  isSettled: boolean
  /** None for guests. */
  shopper?: string
}

let gate: Gate = { isSettled: false }
let knownToken: string | undefined
const listeners = new Set<() => void>()
const renewalListeners = new Set<() => void>()

function shopperOf(idToken: string): string {
  try {
    return jwtDecode(idToken).sub ?? idToken
  } catch {
    return idToken
  }
}

/** From the start of the app on: the session may be checked long before a layout is shown. */
export const followIdToken = () =>
  eventBus.subscribe('refetchLayoutOnIdTokenChange', (idToken) => {
    if (gate.isSettled && idToken === knownToken) return
    knownToken = idToken
    const shopper = idToken ? shopperOf(idToken) : undefined
    const isRenewal = gate.isSettled && shopper === gate.shopper
    if (!isRenewal) gate = { isSettled: true, shopper }
    for (const tell of isRenewal ? renewalListeners : listeners) tell()
  })

const addTo = (set: Set<() => void>) => (listener: () => void) => {
  set.add(listener)
  return () => void set.delete(listener)
}
const listen = addTo(listeners)

/** Whose layouts are to be shown. One for all screens, so that nobody has to ask for it again. */
export const useShopperOfLayouts = (): Gate => useSyncExternalStore(listen, () => gate)

/** Tells of a new token for the same shopper: what was asked for with the one before may be a guest's. */
export const onTokenRenewed = addTo(renewalListeners)

import { jwtDecode } from 'jwt-decode'
import { useSyncExternalStore } from 'react'
import { eventBus } from '@/events/eventBus'
import { createListeners, createStore } from '@/platform/store'

// Tells the composer's screens whose layouts to fetch, by following the id token.
// - `isSettled` is false until it is known whether there is an id token. Screens wait for it, so that a signed-in
//   shopper does not get a guest's layout first.
// - `shopper` changes only when the person does. Screens put it in their query key, which keeps people's layouts apart.
// - A new token for the same shopper leaves that state alone and calls the `onTokenRenewed` listeners instead.

type LayoutShopper = {
  /** This is false until it is known whether there is an id token. */
  isSettled: boolean
  /** The id token's subject. A guest has none. */
  shopper?: string
}

const layoutShopper = createStore<LayoutShopper>({ isSettled: false })
let lastToken: string | undefined
const renewalListeners = createListeners()

function shopperOf(idToken: string): string {
  try {
    return jwtDecode(idToken).sub ?? idToken
  } catch {
    return idToken
  }
}

/** Call this when the app starts, because the session may be checked long before a layout is shown. */
export const followIdToken = () =>
  eventBus.subscribe('refetchLayoutOnIdTokenChange', (idToken) => {
    const before = layoutShopper.get()
    if (before.isSettled && idToken === lastToken) return
    lastToken = idToken
    const shopper = idToken ? shopperOf(idToken) : undefined
    if (before.isSettled && shopper === before.shopper) renewalListeners.notify()
    else layoutShopper.set({ isSettled: true, shopper })
  })

/** Returns the id token to request layouts with. It is empty for a guest, and undefined until it is known who is there. */
export const getLayoutToken = (): string | undefined =>
  layoutShopper.get().isSettled ? (lastToken ?? '') : undefined

/** Returns whose layouts to show. All screens share this state, so one that mounts later knows it at once. */
export const useLayoutShopper = (): LayoutShopper =>
  useSyncExternalStore(layoutShopper.subscribe, layoutShopper.get)

/** Reports a new token for the same shopper. Refetch then: an expired token may have got a guest's layout. */
export const onTokenRenewed = renewalListeners.subscribe

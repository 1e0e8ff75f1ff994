import { useEffect, useState, type PropsWithChildren } from 'react'
import { eventBus } from '@/events/eventBus'
import { CheckoutContext } from './checkoutState'

/** Knows which checkout is under way. Nothing of it is kept: each start of the app begins without one. */
export function CheckoutProvider({ children }: PropsWithChildren) {
  const [checkoutId, setCheckoutId] = useState<string | null>(null)
  useEffect(() => eventBus.subscribe('logout', () => setCheckoutId(null)).unsubscribe, [])
  return <CheckoutContext value={{ checkoutId, setCheckoutId }}>{children}</CheckoutContext>
}

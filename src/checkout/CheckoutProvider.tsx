import { useState, type PropsWithChildren } from 'react'
import { useTopic } from '@/events/useTopic'
import { CheckoutContext } from './checkoutState'

/** Knows which checkout is under way. Nothing of it is kept: each start of the app begins without one. */
export function CheckoutProvider({ children }: PropsWithChildren) {
  const [checkoutId, setCheckoutId] = useState<string | null>(null)
  useTopic('logout', () => setCheckoutId(null))
  return <CheckoutContext value={{ checkoutId, setCheckoutId }}>{children}</CheckoutContext>
}

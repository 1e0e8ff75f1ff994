import { useState, type PropsWithChildren } from 'react'
import { useTopic } from '@/events/useTopic'
import { CheckoutContext } from './checkoutState'

/** Holds the id of the current checkout. It is not stored, so the app always starts without one. */
export function CheckoutProvider({ children }: PropsWithChildren) {
  const [checkoutId, setCheckoutId] = useState<string | null>(null)
  useTopic('logout', () => setCheckoutId(null))
  return <CheckoutContext value={{ checkoutId, setCheckoutId }}>{children}</CheckoutContext>
}

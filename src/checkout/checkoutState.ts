import { createContext, use } from 'react'
import { syncNoop } from '@/utils/noop'

export type CheckoutState = { checkoutId: string | null; setCheckoutId(checkoutId: string | null): void }

export const defaultContext: CheckoutState = { checkoutId: null, setCheckoutId: syncNoop() }

export const CheckoutContext = createContext(defaultContext)
export const useCheckoutState = (): CheckoutState => use(CheckoutContext)

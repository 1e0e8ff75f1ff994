import { createContext, use } from 'react'
import { syncNoop } from '@/utils/noop'

/** The current checkout, which lasts no longer than this run of the app. An empty id counts as none. */
export type CheckoutState = { checkoutId: string | null; setCheckoutId(checkoutId: string | null): void }

export const defaultContext: CheckoutState = { checkoutId: null, setCheckoutId: syncNoop() }

export const CheckoutContext = createContext(defaultContext)
export const useCheckoutId = (): CheckoutState => use(CheckoutContext)

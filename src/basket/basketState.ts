import { createContext, use } from 'react'
import type { GetBasketQuery } from '@/backend/documents/GetBasket.generated'
import { asyncNoop, syncNoop } from '@/utils/noop'

export type NativeBasket = NonNullable<GetBasketQuery['nativeBasket']>
export type NativeBasketItem = NonNullable<NonNullable<NativeBasket['items']>[number]>
export type BasketPromotion = NonNullable<NonNullable<NativeBasket['promotions']>[number]>

export type BasketState = {
  basketId: string | null
  basketItems: NativeBasketItem[]
  basketTotal: number
  basketShippingPrice: number
  basketPromotions: BasketPromotion[]
  defaultDeliveryOption: string | null
  updateBasketId(basketId: string | null): void
  /** Forgets the basket and begins a new one. With an id it does so only while that basket is the current one. */
  resetBasket(basketId?: string | null): void
}

export const defaultContext: BasketState = {
  basketId: null,
  basketItems: [],
  basketTotal: 0,
  basketShippingPrice: 0,
  basketPromotions: [],
  defaultDeliveryOption: null,
  updateBasketId: syncNoop(),
  resetBasket: syncNoop(),
}

export const BasketContext = createContext(defaultContext)
export const useBasketState = (): BasketState => use(BasketContext)

/** The whole basket and its loading state, for the screens that show it. */
export type BasketRecord = {
  /** This is the last complete basket, so it does not disappear for a moment during a change. */
  basket: NativeBasket | undefined
  /** False while a write has left the cached basket incomplete: `basket` is then the one from before that write. */
  isComplete: boolean
  /** There is no basket to show yet, but one is being opened or read. */
  isLoading: boolean
  /** The basket is being read, so its totals may be about to change. */
  isReading: boolean
  /** The latest read has failed. It is repeated after a while. */
  hasFailed: boolean
  /** Reads the basket again. It resolves even if the read fails. */
  readAgain(): Promise<void>
}

export const BasketRecordContext = createContext<BasketRecord>({
  basket: undefined,
  isComplete: false,
  isLoading: false,
  isReading: false,
  hasFailed: false,
  readAgain: asyncNoop(),
})
export const useBasketRecord = (): BasketRecord => use(BasketRecordContext)

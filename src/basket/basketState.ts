import { createContext, use } from 'react'
import type { GetBasketQuery } from '@/backend/documents/GetBasket.generated'
import { syncNoop } from '@/utils/noop'

type NativeBasket = NonNullable<GetBasketQuery['nativeBasket']>

export type BasketState = {
  basketId: string | null
  basketItems: NonNullable<NativeBasket['items']>
  basketTotal: number
  basketShippingPrice: number
  basketPromotions: NonNullable<NativeBasket['promotions']>
  defaultDeliveryOption: string | null
  updateBasketId(basketId: string | null): void
  /** Forgets the basket and begins a new one. */
  resetBasket(): void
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

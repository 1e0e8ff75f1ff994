import { useEffect, useState, useSyncExternalStore, type PropsWithChildren } from 'react'
import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { useCached } from '@/backend/useCached'
import { useCheckoutId } from '@/checkout/checkoutState'
import { useAuthentication } from '@/utils/authentication'
import { present } from '@/utils/present'
import { useOnMount } from '@/utils/useOnMount'
import { BasketContext, BasketRecordContext } from './basketState'
import {
  beginBasket,
  subscribeToBasketStatus,
  getBasketStatus,
  readBasket,
  readBasketIfIdle,
  resetBasket,
  updateBasketId,
} from './currentBasket'
import { useEarlierBaskets } from './useEarlierBaskets'

/** Provides the app's one basket (see currentBasket.ts) to the screens. */
export function BasketProvider({ children }: PropsWithChildren) {
  const { basketId, isOpening, isReading, hasFailed } = useSyncExternalStore(
    subscribeToBasketStatus,
    getBasketStatus,
  )
  const { setCheckoutId } = useCheckoutId()
  const whole = useCached(GetBasketDocument, basketId ? { basketId } : undefined)?.nativeBasket
  // An answer to a change may lack fields until the basket has been read again.
  const [latest, setLatest] = useState(whole)
  if (whole && whole !== latest) setLatest(whole)
  const known = whole ?? latest
  // An empty one is not worth keeping: the answer may be the first product.
  const basket = known?.id === basketId && (whole || known?.items?.length) ? known : undefined

  useOnMount(() => beginBasket())
  useEarlierBaskets(basket, basketId)
  const { user } = useAuthentication()
  // A basket that could not be read for a guest may be the shopper's who is known by now. If none could be opened, one may be
  // needed now for what the shopper's earlier basket holds.
  useEffect(() => {
    if (!whole) readBasketIfIdle()
  }, [basketId, whole, user?.id])
  // A checkout belongs to the basket that it was created for.
  useEffect(() => setCheckoutId(null), [basketId, setCheckoutId])

  return (
    <BasketContext
      value={{
        basketId,
        basketItems: present(basket?.items),
        basketTotal: basket?.total ?? 0,
        basketShippingPrice: basket?.shipping?.price ?? 0,
        basketPromotions: present(basket?.promotions),
        defaultDeliveryOption: basket?.defaultDeliveryOption ?? null,
        updateBasketId,
        resetBasket,
      }}
    >
      <BasketRecordContext
        value={{
          basket,
          isComplete: Boolean(whole),
          // Without a failure, a basket that is not known yet is about to be read.
          isLoading: !basket && (isOpening || isReading || Boolean(basketId && !hasFailed)),
          isReading,
          hasFailed,
          readAgain: async () => void (await readBasket()),
        }}
      >
        {children}
      </BasketRecordContext>
    </BasketContext>
  )
}

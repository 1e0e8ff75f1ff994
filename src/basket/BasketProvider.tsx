import { useEffect, useSyncExternalStore, type PropsWithChildren } from 'react'
import { useGetBasketQuery } from '@/backend/documents/GetBasket.generated'
import { useCheckoutId } from '@/checkout/checkoutState'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { present } from '@/utils/present'
import { useOnMount } from '@/utils/useOnMount'
import { BasketContext, BasketRecordContext } from './basketState'
import {
  beginBasket,
  followStanding,
  getStanding,
  leaveBasket,
  readBasket,
  readUnlessUnderWay,
  resetBasket,
  updateBasketId,
} from './currentBasket'

/** The one basket of the app, as screens see it. */
export function BasketProvider({ children }: PropsWithChildren) {
  const { basketId, isOpening, isReading, hasFailed } = useSyncExternalStore(followStanding, getStanding)
  const { setCheckoutId } = useCheckoutId()
  // Whatever changes the basket leaves it in the cache.
  const { data, previousData } = useGetBasketQuery({
    variables: { basketId: basketId ?? '' },
    skip: !basketId,
    fetchPolicy: 'cache-only',
  })
  // An answer to a change may lack fields until the basket has been read again.
  const known = (data ?? previousData)?.nativeBasket
  const basket = known && known.id === basketId ? known : undefined

  useOnMount(beginBasket)
  useOnShopperGone(() => {
    setCheckoutId(null)
    leaveBasket()
  })
  useEffect(() => {
    if (basketId && !data) readUnlessUnderWay()
  }, [basketId, data])
  // A checkout holds the contents of the basket that it was begun with.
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
        value={{ basket, isLoading: !basket && (isOpening || isReading), hasFailed, readAgain: readBasket }}
      >
        {children}
      </BasketRecordContext>
    </BasketContext>
  )
}

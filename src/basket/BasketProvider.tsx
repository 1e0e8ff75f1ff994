import { useEffect, useState, useSyncExternalStore, type PropsWithChildren } from 'react'
import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { graphqlClient } from '@/backend/graphqlClient'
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

/** The basket as the cache has it, where whoever changes it leaves it; nothing while a part of it is missing there. */
function useWholeBasket(basketId: string | null) {
  const question = { query: GetBasketDocument, variables: { basketId: basketId ?? '' }, optimistic: true }
  const follow = (onChange: () => void) =>
    basketId ? graphqlClient.cache.watch({ ...question, callback: onChange }) : () => undefined
  return useSyncExternalStore(follow, () => {
    const known = basketId ? graphqlClient.cache.diff(question) : undefined
    return known?.complete ? known.result.nativeBasket : undefined
  })
}

/** The one basket of the app, as screens see it. */
export function BasketProvider({ children }: PropsWithChildren) {
  const { basketId, isOpening, isReading, hasFailed } = useSyncExternalStore(followStanding, getStanding)
  const { setCheckoutId } = useCheckoutId()
  const whole = useWholeBasket(basketId)
  // An answer to a change may lack fields until the basket has been read again.
  const [latest, setLatest] = useState(whole)
  if (whole && whole !== latest) setLatest(whole)
  const known = whole ?? latest
  const basket = known && known.id === basketId ? known : undefined

  useOnMount(beginBasket)
  useOnShopperGone(() => {
    setCheckoutId(null)
    leaveBasket()
  })
  useEffect(() => {
    if (basketId && !whole) readUnlessUnderWay()
  }, [basketId, whole])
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

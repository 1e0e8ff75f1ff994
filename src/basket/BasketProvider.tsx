import {
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useSyncExternalStore,
  type PropsWithChildren,
} from 'react'
import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { useCheckoutId } from '@/checkout/checkoutState'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { useAuthentication } from '@/utils/authentication'
import { present } from '@/utils/present'
import { useOnMount } from '@/utils/useOnMount'
import { BasketContext, BasketRecordContext } from './basketState'
import {
  beginBasket,
  subscribeToBasketStatus,
  getBasketStatus,
  leaveBasket,
  readBasket,
  readBasketIfIdle,
  resetBasket,
  updateBasketId,
} from './currentBasket'

/** Watches the basket in the Apollo cache. Returns undefined while any of its fields is missing there. */
function useWholeBasket(basketId: string | null) {
  const basketQuery = { query: GetBasketDocument, variables: { basketId: basketId ?? '' }, optimistic: true }
  const subscribe = (onChange: () => void) =>
    basketId ? graphqlClient.cache.watch({ ...basketQuery, callback: onChange }) : () => undefined
  return useSyncExternalStore(subscribe, () => {
    const known = basketId ? graphqlClient.cache.diff(basketQuery) : undefined
    return known?.complete ? known.result.nativeBasket : undefined
  })
}

/** Provides the app's one basket (see currentBasket.ts) to the screens. */
export function BasketProvider({ children }: PropsWithChildren) {
  const { basketId, isOpening, isReading, hasFailed } = useSyncExternalStore(
    subscribeToBasketStatus,
    getBasketStatus,
  )
  const { setCheckoutId } = useCheckoutId()
  const whole = useWholeBasket(basketId)
  // An answer to a change may lack fields until the basket has been read again.
  const [latest, setLatest] = useState(whole)
  if (whole && whole !== latest) setLatest(whole)
  const known = whole ?? latest
  const basket = known && known.id === basketId ? known : undefined

  useOnMount(beginBasket)
  /** Remembers the last shopper who left, and the basket they had. */
  const lastShopper = useRef<{ userId: string; basketId: string | null }>(undefined)
  useOnShopperGone((userId) => {
    lastShopper.current = { userId, basketId: getBasketStatus().basketId }
    setCheckoutId(null)
    leaveBasket()
  })
  const { user, loading } = useAuthentication()
  // A session can expire by itself, so a shopper who signs in again gets their basket back, unless the new one has been
  // filled by then. Nobody else gets it.
  const restoreOwnBasket = useEffectEvent(() => {
    const { userId, basketId: own } = lastShopper.current ?? {}
    if (!userId || userId !== user?.id) return
    lastShopper.current = undefined
    if (!own || basket?.items?.length) return
    updateBasketId(own)
    // Read now: a read of the guest's basket may be in flight, and `readBasketIfIdle` would then do nothing.
    void readBasket()
  })
  useEffect(() => {
    if (!loading) restoreOwnBasket()
  }, [loading, user?.id])
  useEffect(() => {
    if (basketId && !whole) readBasketIfIdle()
  }, [basketId, whole])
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
          isLoading: !basket && (isOpening || isReading),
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

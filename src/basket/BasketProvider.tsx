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
  /** Of the shopper who has gone. */
  const left = useRef<{ userId: string; basketId: string | null }>(undefined)
  useOnShopperGone((userId) => {
    left.current = { userId, basketId: getStanding().basketId }
    setCheckoutId(null)
    leaveBasket()
  })
  const { user, loading } = useAuthentication()
  // Nobody else finds that basket, but whoever comes back goes on with it, unless a new one has been filled by then. A
  // session may have ended by itself.
  const comeBack = useEffectEvent(() => {
    const { userId, basketId: own } = left.current ?? {}
    if (!userId || userId !== user?.id) return
    left.current = undefined
    if (!own || basket?.items?.length) return
    updateBasketId(own)
    // At once: a read that is under way is of the guest's basket, and would put this one off.
    void readBasket()
  })
  useEffect(() => {
    if (!loading) comeBack()
  }, [loading, user?.id])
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
        value={{
          basket,
          isComplete: Boolean(whole),
          isLoading: !basket && (isOpening || isReading),
          hasFailed,
          readAgain: readBasket,
        }}
      >
        {children}
      </BasketRecordContext>
    </BasketContext>
  )
}

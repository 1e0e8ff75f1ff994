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
import { retryPause } from '@/backend/timeLimit'
import { useCheckoutId } from '@/checkout/checkoutState'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useTopic } from '@/events/useTopic'
import { MainStackScreens } from '@/navigation/service/routes'
import { useIsRouteOpen } from '@/navigation/service/useIsRouteOpen'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { useAuthentication } from '@/utils/authentication'
import { present } from '@/utils/present'
import { getUserData } from '@/utils/storedUser'
import { useOnMount } from '@/utils/useOnMount'
import { BasketContext, BasketRecordContext } from './basketState'
import { rememberLeftBasket, settle, thingsIn } from './leftBasket'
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
import { endReturns, returnLeftBaskets } from './returnLeftBaskets'

/** A returned basket may come with several reasons why something is missing, so its notice stays longer than others. */
const RETURN_NOTICE_TIMEOUT = 5000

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
  const { notify } = useInAppNotification()
  const whole = useWholeBasket(basketId)
  // An answer to a change may lack fields until the basket has been read again.
  const [latest, setLatest] = useState(whole)
  if (whole && whole !== latest) setLatest(whole)
  const known = whole ?? latest
  // An empty one is not worth keeping: the answer may be the first product.
  const basket = known?.id === basketId && (whole || known?.items?.length) ? known : undefined

  useOnMount(() => {
    const endBasket = beginBasket()
    return () => {
      endBasket()
      endReturns()
    }
  })
  const { user, loading } = useAuthentication()
  /**
   * The id of the basket while a shopper is signed in. If the sign-in lapses, a new basket may have replaced it before we
   * hear of that, because a guest is told that the shopper's basket does not exist.
   */
  const own = useRef<string>(undefined)
  useOnShopperGone((userId, _, hasSignedOut) => {
    const leftId = own.current ?? getBasketStatus().basketId
    own.current = undefined
    if (leftId) rememberLeftBasket(userId, leftId, hasSignedOut)
    setCheckoutId(null)
    leaveBasket(hasSignedOut)
  })
  useEffect(() => {
    if (user ?? getUserData()) own.current = basketId ?? undefined
  }, [user, basketId])
  // A session can expire by itself, so a shopper who signs in again gets their products back. Nobody else gets them.
  const isAtCheckout = useIsRouteOpen(MainStackScreens.CHECKOUT)
  const [failedReturns, setFailedReturns] = useState(0)
  const returnOwnBasket = useEffectEvent(() => {
    // During a sign-out the context still holds the shopper, so the stored record decides.
    returnLeftBaskets(getUserData()?.id).then(
      () => setFailedReturns(0),
      () => setFailedReturns((count) => count + 1),
    )
  })
  useEffect(() => {
    if (!loading && basketId && !isAtCheckout) returnOwnBasket()
  }, [loading, user?.id, basketId, isAtCheckout])
  useEffect(() => {
    if (!failedReturns || isAtCheckout) return undefined
    const timer = setTimeout(() => returnOwnBasket(), retryPause(failedReturns))
    return () => clearTimeout(timer)
  }, [failedReturns, isAtCheckout])
  // What the shopper has had in this basket does not come back from an earlier one after they have removed or ordered it.
  useEffect(() => {
    const userId = getUserData()?.id
    if (userId && !loading && basket?.id === getBasketStatus().basketId) settle(userId, thingsIn(basket))
  }, [loading, user?.id, basket])
  useTopic('basketReturned', (message) => notify({ message, timeout: RETURN_NOTICE_TIMEOUT }))
  // A basket that could not be read for a guest may be the shopper's who is known by now.
  useEffect(() => {
    if (basketId && !whole) readBasketIfIdle()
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

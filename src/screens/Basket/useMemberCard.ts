import { useEffect, useEffectEvent, useRef } from 'react'
import type { NativeBasket } from '@/basket/basketState'
import { useAddOCLCard } from '@/basket/useNativeBasketMutations'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { NativeBasketOCLCardStatus } from '@/smart-components/Basket/BasketOCLSummary'

/** Adds the shopper's loyalty card to a basket that has none. It does so only once, so a removed card stays removed. */
export function useMemberCard(basket: NativeBasket | undefined): void {
  const { oclCard, areCardsKnown, refetchOclCards } = useLoyalty()
  const { addOCLCard } = useAddOCLCard()
  const put = useRef('')

  // The cards may not have been read after the sign-in, and a member's order would earn no points.
  useOnFocus(() => {
    if (!areCardsKnown) refetchOclCards().catch(() => undefined)
  })

  const hasRoom =
    Boolean(basket?.items?.length) &&
    !basket?.oclCard?.cardNumber &&
    basket?.oclCard?.cardStatus !== NativeBasketOCLCardStatus.REMOVED
  const add = useEffectEvent((cardNumber: string, sign: string) => {
    if (put.current === sign) return
    put.current = sign
    // The shopper did not ask for this, so a failure is silent. The card can still be added by hand.
    addOCLCard(cardNumber).catch(() => undefined)
  })
  const basketId = basket?.id
  useEffect(() => {
    if (hasRoom && oclCard && basketId) add(oclCard, `${basketId} ${oclCard}`)
  }, [hasRoom, oclCard, basketId])
}

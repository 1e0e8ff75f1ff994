import { useEffect, useEffectEvent, useRef } from 'react'
import type { NativeBasket } from '@/basket/basketState'
import { useAddOCLCard } from '@/basket/useNativeBasketMutations'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { NativeBasketOCLCardStatus } from '@/smart-components/Basket/BasketOCLSummary'

/** Puts the shopper's loyalty card on a basket that has none, once: one that was taken off stays off. */
export function useMemberCard(basket: NativeBasket | undefined): void {
  const { oclCard } = useLoyalty()
  const { addOCLCard } = useAddOCLCard()
  const put = useRef('')

  const hasRoom =
    Boolean(basket?.items?.length) &&
    !basket?.oclCard?.cardNumber &&
    basket?.oclCard?.cardStatus !== NativeBasketOCLCardStatus.REMOVED
  const add = useEffectEvent((cardNumber: string, sign: string) => {
    if (put.current === sign) return
    put.current = sign
    // Unasked, so nothing is said when it fails. The shopper can add the card by hand.
    addOCLCard(cardNumber).catch(() => undefined)
  })
  const basketId = basket?.id
  useEffect(() => {
    if (hasRoom && oclCard && basketId) add(oclCard, `${basketId} ${oclCard}`)
  }, [hasRoom, oclCard, basketId])
}

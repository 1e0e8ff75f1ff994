import { useEffect, useEffectEvent, useState } from 'react'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { eventBus } from '@/events/eventBus'
import type { BasketItemChange } from '@/events/topics'
import { translateTemplate } from '@/regional/translation'

/** Milliseconds for which a button says how an add went. */
export const RESET_TO_IDLE_TIMEOUT = 2000

const addedText = (name: string) => translateTemplate`${name} added to basket`
const nameless = (qty: number) => (qty === 1 ? translateTemplate`item` : translateTemplate`items`)

/**
 * Adds a product through the event bus, where the basket listens, and tells how that went. Answers name the product
 * only, so all that show it hear of each.
 */
export function useBasket(skuId: string, { resetIdleTimeout = RESET_TO_IDLE_TIMEOUT } = {}) {
  const { notify } = useInAppNotification()
  const [loading, setLoading] = useState(false)
  const [success, setSuccess] = useState(false)
  const [error, setError] = useState(false)

  const show = (setShown: (isShown: boolean) => void) => {
    setLoading(false)
    setShown(true)
    setTimeout(() => setShown(false), resetIdleTimeout)
  }
  const succeed = useEffectEvent((answer: BasketItemChange & { name?: string }) => {
    if (answer.skuId !== skuId) return
    show(setSuccess)
    notify({ message: addedText(answer.name || nameless(answer.qty)) })
  })
  const fail = useEffectEvent((answer: BasketItemChange) => {
    if (answer.skuId === skuId) show(setError)
  })
  useEffect(() => {
    const subscriptions = [
      eventBus.subscribe('basketUpdateSuccess', (answer) => succeed(answer)),
      eventBus.subscribe('basketUpdateError', (answer) => fail(answer)),
    ]
    return () => subscriptions.forEach((subscription) => subscription.unsubscribe())
  }, [])

  return {
    loading,
    success,
    error,
    increment(item: BasketItemChange) {
      if (item.skuId !== skuId) return
      setLoading(true)
      eventBus.emit('incrementBasketItem', { skuId, qty: item.qty })
    },
    /** Nobody answers it, so there is nothing to wait for. */
    decrement(item: BasketItemChange) {
      if (item.skuId === skuId) eventBus.emit('decrementBasketItem', { skuId, qty: item.qty })
    },
  }
}

import { useEffect, useState } from 'react'
import { addedText } from '@/basket/addingRules'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { eventBus } from '@/events/eventBus'
import type { BasketItemChange } from '@/events/topics'
import { useTopic } from '@/events/useTopic'
import { translateTemplate } from '@/regional/translation'

/** How long a button shows the result of adding a product, in milliseconds. */
export const RESET_TO_IDLE_TIMEOUT = 2000

const nameless = (qty: number) => (qty === 1 ? translateTemplate`item` : translateTemplate`items`)

/**
 * Adds a product through the event bus, where the basket listens, and returns the status. The reply names only the
 * product, so every component that shows that product receives it.
 */
export function useBasket(skuId: string, { resetIdleTimeout = RESET_TO_IDLE_TIMEOUT } = {}) {
  const { notify } = useInAppNotification()
  const [status, setStatus] = useState<'idle' | 'loading' | 'success' | 'error'>('idle')

  useEffect(() => {
    if (status !== 'success' && status !== 'error') return
    const timer = setTimeout(() => setStatus('idle'), resetIdleTimeout)
    return () => clearTimeout(timer)
  }, [status, resetIdleTimeout])

  useTopic('basketUpdateSuccess', (answer) => {
    if (answer.skuId !== skuId) return
    setStatus('success')
    notify({ message: addedText(answer.name || nameless(answer.qty)) })
  })
  useTopic('basketUpdateError', (answer) => {
    if (answer.skuId === skuId) setStatus('error')
  })

  return {
    loading: status === 'loading',
    success: status === 'success',
    error: status === 'error',
    increment(item: BasketItemChange) {
      if (item.skuId !== skuId) return
      setStatus('loading')
      eventBus.emit('incrementBasketItem', { skuId, qty: item.qty })
    },
    /** This event gets no reply, so there is nothing to wait for. */
    decrement(item: BasketItemChange) {
      if (item.skuId === skuId) eventBus.emit('decrementBasketItem', { skuId, qty: item.qty })
    },
  }
}

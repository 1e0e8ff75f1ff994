import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { eventBus } from '@/events/eventBus'
import { useTopic } from '@/events/useTopic'
import { buildAddToBasketMessage, handleBasketMaxQty, outcomeOf, wasAdded } from './addingRules'
import { getBasketQuantities, useAddToBasket } from './useAddToBasket'

/** Adds the products that composer widgets request over the event bus, and emits the result there. */
export function useBasketOrchestrator(): void {
  const { addToBasket } = useAddToBasket()
  const { notify } = useInAppNotification()

  useTopic('incrementBasketItem', async (item) => {
    const { skuId, qty } = item
    // A layout may emit the topic with any payload.
    if (typeof skuId !== 'string' || !(qty > 0)) return eventBus.emit('basketUpdateError', item)
    const limit = handleBasketMaxQty({ skuId, qty, basketItems: getBasketQuantities() })
    if (limit.maxQtyExceeded) {
      notify({ message: limit.message })
      return eventBus.emit('basketUpdateError', item)
    }
    const answer = await addToBasket([{ skuId, quantity: qty }])
    const line = answer?.items?.find((entry) => entry?.id === skuId)
    const isAdded = line && wasAdded(answer, skuId)
    if (isAdded) eventBus.emit('basketUpdateSuccess', { ...item, name: line.name ?? '' })
    else eventBus.emit('basketUpdateError', item)
    // This notice comes after the widget's own "added", because only part of the quantity may have been added.
    const outcome = outcomeOf(answer, skuId)
    if (outcome)
      notify({ message: buildAddToBasketMessage(outcome, line?.name), variant: isAdded ? 'info' : 'error' })
  })
}

export function Conductor() {
  useBasketOrchestrator()
  return null
}

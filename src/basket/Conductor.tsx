import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { eventBus } from '@/events/eventBus'
import { useTopic } from '@/events/useTopic'
import { buildAddToBasketMessage, handleBasketMaxQty, outcomeOf, wasAdded } from './addingRules'
import { getBasketQuantities, useAddToBasket } from './useAddToBasket'

/** Adds what widgets of the content service ask for over the event bus, and answers there. */
export function useBasketOrchestrator(): void {
  const { addToBasket } = useAddToBasket()
  const { notify } = useInAppNotification()

  useTopic('incrementBasketItem', async (item) => {
    const { skuId, qty } = item
    // A layout may emit the topic with any record.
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
    // Afterwards: the widget has said that the product was added, which may be true of a part of it only.
    const outcome = outcomeOf(answer, skuId)
    if (outcome)
      notify({ message: buildAddToBasketMessage(outcome, line?.name), variant: isAdded ? 'info' : 'error' })
  })
}

export function Conductor() {
  useBasketOrchestrator()
  return null
}

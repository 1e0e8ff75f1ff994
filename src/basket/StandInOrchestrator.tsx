import { useEffect } from 'react'
import { GetProductsDocument } from '@/backend/documents/GetProducts.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { eventBus } from '@/events/eventBus'
import type { BasketItemChange } from '@/events/topics'

/** Finds out what the product is called, and puts it into no basket. */
async function answer({ skuId, qty }: BasketItemChange) {
  const input = { config: 'plp-mobile', skuIds: [skuId] }
  const variables = { input, pageNumber: 1, pageSize: 1 }
  const { data } = await graphqlClient.query({ query: GetProductsDocument, variables })
  const name = data?.searchResults?.products?.[0]?.name ?? ''
  eventBus.emit('basketUpdateSuccess', { skuId, qty, name })
}

/** In place of the basket, until there is one: each add that a widget asks for has to be answered. */
export function StandInOrchestrator() {
  useEffect(
    () =>
      eventBus.subscribe('incrementBasketItem', (item) => {
        answer(item).catch(() => eventBus.emit('basketUpdateError', item))
      }).unsubscribe,
    [],
  )
  return null
}

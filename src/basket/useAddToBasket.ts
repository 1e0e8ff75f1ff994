import type { NativeBasketItemInput } from '@/backend/generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { present } from '@/utils/present'
import { AddToBasketDocument, BasketQuantitiesFragmentDocument } from './addToBasket.generated'
import { buildAddToBasketMessage, failedStatusOf, toInput, wasAdded, type AddedBasket } from './addingRules'
import { changeBasket, getIDForBasketData, getBasketStatus } from './currentBasket'

/** Reads the basket's lines from the cache, without subscribing the caller to changes. */
export function getBasketQuantities() {
  const { basketId } = getBasketStatus()
  const id = getIDForBasketData(basketId ?? '')
  return graphqlClient.readFragment({ id, fragment: BasketQuantitiesFragmentDocument })?.items ?? []
}

/** Makes the button's status fail, and carries the response, if any, so that the caller can explain why. */
class NothingAdded extends Error {
  constructor(readonly answer?: AddedBasket) {
    super('Nothing was added to the basket')
  }
}

/**
 * Of several products that are added in quick succession, only the first is shown before the basket has been read. The
 * number on the basket's tab keeps up with them.
 */
function raiseCount({ id, totalItems }: AddedBasket): void {
  graphqlClient.cache.modify({
    id: getIDForBasketData(id ?? ''),
    fields: { totalItems: (known: number | null) => Math.max(known ?? 0, totalItems ?? 0) },
  })
}

async function add(items: NativeBasketItemInput[]): Promise<AddedBasket> {
  const skus = present(items.map(({ skuId }) => skuId))
  const answer = await changeBasket(AddToBasketDocument, skus, () => ({ items: items.map(toInput) }))
  raiseCount(answer)
  if (answer && items.some(({ skuId }) => wasAdded(answer, skuId))) return answer
  throw new NothingAdded(answer ?? undefined)
}

/**
 * Adds products. The status is for the caller's button, and fails if none of them was added. `addToBasket` never
 * rejects. It resolves to the basket, so that the caller can report on each product, or to undefined after an error
 * that it has already shown to the shopper.
 */
export function useAddToBasket() {
  const { notify } = useInAppNotification()
  const [run, { status: addToBasketStatus }] = useAsyncStatus(add)
  const addToBasket = (items: NativeBasketItemInput[]): Promise<AddedBasket | undefined> =>
    run(items).catch((failure: unknown) => {
      if (failure instanceof NothingAdded && failure.answer) return failure.answer
      notify({ message: buildAddToBasketMessage(failedStatusOf(failure)), variant: 'error' })
      return undefined
    })
  return { addToBasket, addToBasketStatus }
}

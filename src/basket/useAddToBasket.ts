import {
  NativeBasketItemStatusAvailability as Outcome,
  type NativeBasketItemInput,
} from '@/backend/generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { translateTemplate } from '@/regional/translation'
import { syncNoop } from '@/utils/noop'
import { present } from '@/utils/present'
import {
  AddToBasketDocument,
  BasketQuantitiesFragmentDocument,
  type BasketQuantitiesFragment,
} from './addToBasket.generated'
import { buildAddToBasketMessage, failedStatusOf, toInput, wasAdded, type AddedBasket } from './addingRules'
import type { NativeBasket } from './basketState'
import { changeBasket, getBasketStatus, getIDForBasketData, isNewBasket, Unconfirmed } from './currentBasket'

type Lines = BasketQuantitiesFragment['items']

/** Reads the basket's lines from the cache, without subscribing the caller to changes. A new basket has none. */
function readLines(): Lines | undefined {
  const { basketId } = getBasketStatus()
  const id = getIDForBasketData(basketId ?? '')
  const basket = graphqlClient.readFragment({ id, fragment: BasketQuantitiesFragmentDocument })
  return basket?.items ?? (isNewBasket() ? [] : undefined)
}

export const getBasketQuantities = () => readLines() ?? []

const quantityIn = (lines: Lines | undefined, skuId: string) =>
  lines?.find((line) => line?.id === skuId)?.quantity ?? 0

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

/**
 * Sends products to the basket. If the answer was lost, the quantities before and after tell which were added. `check` runs
 * just before they are sent, and may throw.
 */
export function sendProducts(
  items: NativeBasketItemInput[],
  check = syncNoop(),
  limit?: number,
): Promise<AddedBasket> {
  const skus = present(items.map(({ skuId }) => skuId))
  let before: Lines | undefined
  const getVariables = () => {
    check()
    before = getBasketStatus().hasFailed ? undefined : readLines()
    return { items: items.map(toInput) }
  }
  const findDone = (basket: NativeBasket) => {
    if (!before) throw new Unconfirmed()
    const isAdded = (skuId: string) => quantityIn(basket.items, skuId) > quantityIn(before, skuId)
    const status = skus.map((skuId) => ({ skuId, status: isAdded(skuId) ? Outcome.Added : Outcome.Error }))
    return skus.some(isAdded) ? { ...basket, status } : undefined
  }
  return changeBasket(AddToBasketDocument, skus, getVariables, findDone, { limit, fitsAnyBasket: true })
}

async function add(items: NativeBasketItemInput[]): Promise<AddedBasket> {
  const answer = await sendProducts(items)
  raiseCount(answer)
  if (answer && items.some(({ skuId }) => wasAdded(answer, skuId))) return answer
  throw new NothingAdded(answer ?? undefined)
}

const explain = (failure: unknown) =>
  failure instanceof Unconfirmed
    ? translateTemplate`The product may not have been added. Please look in your basket before you try again`
    : buildAddToBasketMessage(failedStatusOf(failure))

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
      notify({ message: explain(failure), variant: 'error' })
      return undefined
    })
  return { addToBasket, addToBasketStatus }
}

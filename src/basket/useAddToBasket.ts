import { CombinedGraphQLErrors } from '@apollo/client/errors'
import type { NativeBasketItemInput } from '@/backend/generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { AddToBasketDocument, BasketQuantitiesFragmentDocument } from './addToBasket.generated'
import { buildAddToBasketMessage, toInput, wasAdded, type AddedBasket } from './addingRules'
import { changeBasket, getIDForBasketData, getStanding } from './currentBasket'

/** The basket's lines at this moment, for who need not be drawn anew when they change. */
export function getBasketQuantities() {
  const { basketId } = getStanding()
  const id = getIDForBasketData(basketId ?? '')
  return graphqlClient.readFragment({ id, fragment: BasketQuantitiesFragmentDocument })?.items ?? []
}

/** The reason that the backend gives for a failed add, if any. */
const failedStatusOf = (failure: unknown) =>
  CombinedGraphQLErrors.is(failure)
    ? failure.errors.map(({ extensions }) => extensions?.failedStatus as string | undefined).find(Boolean)
    : undefined

/** With the answer, if there was one: the status fails, but the caller has to say why. */
class NothingAdded extends Error {
  constructor(readonly answer?: AddedBasket) {
    super('Nothing was added to the basket')
  }
}

async function add(items: NativeBasketItemInput[]): Promise<AddedBasket> {
  const answer = await changeBasket(AddToBasketDocument, { items: items.map(toInput) })
  if (answer && items.some(({ skuId }) => wasAdded(answer, skuId))) return answer
  throw new NothingAdded(answer ?? undefined)
}

/**
 * Adds products, with a status for the caller's own button, which fails when none of them came into the basket. The call
 * always resolves: with the basket, so that the caller can say what became of each product, or with nothing after a
 * failure, of which the shopper has been told by then.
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

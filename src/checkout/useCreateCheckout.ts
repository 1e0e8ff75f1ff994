import { graphqlClient } from '@/backend/graphqlClient'
import { getStanding, isBasketGone, readBasket } from '@/basket/currentBasket'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { useCheckoutId } from './checkoutState'
import { CreateCheckoutDocument, type CreateCheckoutMutationVariables } from './createCheckout.generated'

/** Whose order it is to be. */
type Identity = NonNullable<CreateCheckoutMutationVariables['identity']>

async function create(basketId: string, identity: Identity): Promise<string> {
  const variables = { basketId, identity }
  const { data } = await graphqlClient
    .mutate({ mutation: CreateCheckoutDocument, variables })
    .catch((failure: unknown) => {
      // A read puts a new basket in the place of one that is gone.
      if (isBasketGone(failure)) void readBasket()
      throw failure
    })
  const checkoutId = data?.createCheckout?.id
  if (!checkoutId) throw new Error('The new checkout has no id')
  // With another basket, or another shopper, nobody may go on with it.
  if (getStanding().basketId !== basketId) throw new Error('Another basket is in use by now')
  return checkoutId
}

let underWay: { key: string; creation: Promise<string> } | undefined

/** Two starts at once share one checkout. */
function createOnce(basketId: string, identity: Identity): Promise<string> {
  const key = `${basketId} ${identity.customerId}`
  if (underWay?.key === key) return underWay.creation
  const creation = create(basketId, identity).finally(() => {
    if (underWay?.creation === creation) underWay = undefined
  })
  underWay = { key, creation }
  return creation
}

/** Begins a checkout, which is the app's from then on. It rejects when that has failed; the caller says so. */
export function useCreateCheckout() {
  const { setCheckoutId } = useCheckoutId()
  const [run, { status: createCheckoutStatus }] = useAsyncStatus(createOnce)
  const createCheckout = async (basketId: string, identity: Identity): Promise<string> => {
    const checkoutId = await run(basketId, identity)
    setCheckoutId(checkoutId)
    return checkoutId
  }
  return { createCheckout, createCheckoutStatus }
}

import { inTurn } from '@/backend/changes'
import { sendWrite } from '@/backend/sendWrite'
import { writeAnswer } from '@/backend/writeAnswer'
import { getBasketStatus, readBasket } from '@/basket/currentBasket'
import { isRecordGone } from '@/basket/fetchBasket'
import { EARLIER_PRODUCTS } from '@/basket/earlierBaskets'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { useCheckoutId } from './checkoutState'
import { CreateCheckoutDocument, type CreateCheckoutMutationVariables } from './createCheckout.generated'

/** Identifies the customer who will place the order. */
type Identity = NonNullable<CreateCheckoutMutationVariables['identity']>

const checkBasket = (basketId: string) => {
  if (getBasketStatus().basketId !== basketId) throw new Error('Another basket is in use by now')
}

async function create(basketId: string, identity: Identity): Promise<string> {
  checkBasket(basketId)
  const variables = { basketId, identity }
  const { record, data } = await sendWrite(CreateCheckoutDocument, variables).catch((failure: unknown) => {
    // Reading a basket that is gone replaces it with a new one.
    if (isRecordGone(failure)) void readBasket()
    throw failure
  })
  if (data) writeAnswer({ query: CreateCheckoutDocument, variables, data })
  const checkoutId = record.id
  if (!checkoutId) throw new Error('The new checkout has no id')
  // If the basket or the shopper has changed meanwhile, this checkout must not be used.
  checkBasket(basketId)
  return checkoutId
}

let inFlight: { key: string; creation: Promise<string> } | undefined

/** Concurrent calls for the same basket and customer share one checkout. */
function createOnce(basketId: string, identity: Identity): Promise<string> {
  const key = `${basketId} ${identity.customerId}`
  if (inFlight?.key === key) return inFlight.creation
  const creation = inTurn([EARLIER_PRODUCTS], () => create(basketId, identity)).finally(() => {
    if (inFlight?.creation === creation) inFlight = undefined
  })
  inFlight = { key, creation }
  return creation
}

/** Creates a checkout and makes it the current one. On failure it rejects, and the caller shows the error. */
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

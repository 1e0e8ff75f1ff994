import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { getStanding, isBasketGone, readBasket } from '@/basket/currentBasket'
import { AsyncStatus, useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { messageOf, useLogger } from '@/utils/log'
import { CreateCheckoutDocument } from './createCheckout.generated'
import { useCheckoutId } from './checkoutState'

/** Whose order it is to be. */
type CheckoutShopper = Pick<UserData, 'id' | 'ochId' | 'email' | 'firstName' | 'lastName'>

async function create(basketId: string, user: CheckoutShopper): Promise<string> {
  const identity = {
    email: user.email,
    customerId: user.id,
    ochId: user.ochId,
    emailMarketingConsent: false,
    contact: { firstName: user.firstName ?? '', lastName: user.lastName ?? '' },
  }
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
function createOnce(basketId: string, user: CheckoutShopper): Promise<string> {
  const key = `${basketId} ${user.id}`
  if (underWay?.key === key) return underWay.creation
  const creation = create(basketId, user).finally(() => {
    if (underWay?.creation === creation) underWay = undefined
  })
  underWay = { key, creation }
  return creation
}

/** Begins the checkout of a basket, or goes on with the one that was begun. The caller tells the shopper of a failure. */
export function useCheckoutInit() {
  const { checkoutId, setCheckoutId } = useCheckoutId()
  const [run, { status: checkoutInitStatus }] = useAsyncStatus(createOnce)
  const log = useLogger()

  const startCheckout = async (basketId: string, user: CheckoutShopper): Promise<string> => {
    if (checkoutId) return checkoutId
    const created = await run(basketId, user).catch((failure: unknown) => {
      log.error({
        scope: 'Checkout',
        message: `Starting checkout failure: ${messageOf(failure)}`,
        error: failure,
        meta: { checkoutId: '', basketId },
      })
      throw failure
    })
    setCheckoutId(created)
    return created
  }
  return { startCheckout, checkoutInitStatus, isLoading: checkoutInitStatus === AsyncStatus.LOADING }
}

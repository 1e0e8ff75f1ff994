import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { getIDForCheckoutData } from './checkoutRules'
import { GetCheckoutOrderDetailsDocument } from './orderDetails.generated'

/** Reads an order's number and e-mail address from the cache, if it holds both. */
export const readOrder = (checkoutId: string) =>
  graphqlClient.readQuery({ query: GetCheckoutOrderDetailsDocument, variables: { checkoutId } })?.checkout

/** Clears an ordered checkout, so that the next one starts empty, and evicts the list of orders, which is now stale. */
export function forgetCheckout(checkoutId: string): void {
  checkoutItemsVar({ billingAddress: null, billingContact: null })
  const { cache } = graphqlClient
  cache.evict({ id: getIDForCheckoutData(checkoutId) })
  cache.evict({ id: 'ROOT_QUERY', fieldName: 'orders' })
  cache.gc()
}

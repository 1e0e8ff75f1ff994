import { graphqlClient } from '@/backend/graphqlClient'
import { checkoutItemsVar } from '@/backend/localState'
import { getIDForCheckoutData } from './checkoutRules'
import { GetCheckoutOrderDetailsDocument } from './orderDetails.generated'

/** Number and e-mail address of an order, as far as the cache holds both. */
export const readOrder = (checkoutId: string) =>
  graphqlClient.readQuery({ query: GetCheckoutOrderDetailsDocument, variables: { checkoutId } })?.checkout

/** After an order nothing of its checkout may be there for the next one. The list of orders has grown. */
export function forgetCheckout(checkoutId: string): void {
  checkoutItemsVar({ billingAddress: null, billingContact: null })
  const { cache } = graphqlClient
  cache.evict({ id: getIDForCheckoutData(checkoutId) })
  cache.evict({ id: 'ROOT_QUERY', fieldName: 'orders' })
  cache.gc()
}

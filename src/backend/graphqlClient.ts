import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client'
import { ServerError } from '@apollo/client/errors'
import { BaseHttpLink } from '@apollo/client/link/http'
import { RetryLink } from '@apollo/client/link/retry'
import { mergeMap, of } from 'rxjs'
import { getAPIUrl, getGQLEndpoint } from '@/utils/buildConfiguration'
import { cacheTypePolicies, possibleTypes } from './cacheTypePolicies'
import { checkoutItemsVar } from './localState'
import { request, type RequestOptions } from './request'

/** What the backend answers for one shopper only. Whoever asks for more of that adds the field here. */
const shopperFields = [
  'checkout',
  'checkoutDeliveryAddresses',
  'oclCards',
  'oclCoupons',
  'oclPoints',
  'order',
  'orders',
  'paymentMethods',
  'subscriptionOrder',
  'subscriptionOrdersUpcoming',
  'subscriptionsOrdersGrouped',
  'userData',
]

const cache = new InMemoryCache({ typePolicies: cacheTypePolicies, possibleTypes })
let signOuts = 0

/** Before somebody else signs in, or nobody. What a guest sees stays in the cache. */
export function forgetShopper(): void {
  signOuts++
  checkoutItemsVar({ billingAddress: null, billingContact: null })
  // Without a broadcast: screens that are about to close would ask for it again, now as a guest.
  shopperFields.forEach((fieldName) => cache.evict({ id: 'ROOT_QUERY', fieldName, broadcast: false }))
  cache.gc()
}

/** What was asked before a sign-out and is answered after it would show the next shopper the last one's. */
const lateAnswers = new ApolloLink((operation, forward) => {
  const ask = (): ReturnType<typeof forward> => {
    const before = signOuts
    return forward(operation).pipe(
      mergeMap((answer) => (signOuts === before || operation.operationType !== 'query' ? of(answer) : ask())),
    )
  }
  return ask()
})

/** Three sends at most, and never of a mutation: an order could be placed twice. */
const retries = new RetryLink({
  attempts: (sends, { operationType }, error) => {
    const isRefused = ServerError.is(error) && error.statusCode < 500
    return operationType === 'query' && sends < 3 && !isRefused
  },
})

const transport = new BaseHttpLink({
  uri: getAPIUrl() + getGQLEndpoint(),
  fetch: (uri, options) => request(String(uri), options as RequestOptions),
})

/** For another region empty it with `clearStore`, which also drops the answers still on their way. */
export const graphqlClient = new ApolloClient({
  link: ApolloLink.from([lateAnswers, retries, transport]),
  cache,
})

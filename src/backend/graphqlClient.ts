import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client'
import { ServerError } from '@apollo/client/errors'
import { BaseHttpLink } from '@apollo/client/link/http'
import { RetryLink } from '@apollo/client/link/retry'
import { finalize } from 'rxjs'
import { getAPIUrl, getGQLEndpoint } from '@/utils/buildConfiguration'
import { cacheTypePolicies } from './cacheTypePolicies'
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

const cache = new InMemoryCache({ typePolicies: cacheTypePolicies })
let signOuts = 0

function evictShopper() {
  // Without a broadcast: screens that are about to close would ask for it again, now as a guest.
  shopperFields.forEach((fieldName) => cache.evict({ id: 'ROOT_QUERY', fieldName, broadcast: false }))
  cache.gc()
}

/** At sign-out. What a guest sees stays in the cache. */
export function forgetShopper(): void {
  signOuts++
  checkoutItemsVar({ billingAddress: null, billingContact: null })
  evictShopper()
}

/** An answer that was on its way during a sign-out would wait in the cache for the next shopper. */
const lateAnswers = new ApolloLink((operation, forward) => {
  const before = signOuts
  return forward(operation).pipe(
    finalize(() => {
      if (signOuts !== before) evictShopper()
    }),
  )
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

import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client'
import { ServerError } from '@apollo/client/errors'
import { BaseHttpLink } from '@apollo/client/link/http'
import { RetryLink } from '@apollo/client/link/retry'
import { catchError, map, mergeMap, of, throwError, timeout } from 'rxjs'
import { getAPIUrl, getGQLEndpoint } from '@/utils/buildConfiguration'
import { cacheTypePolicies, possibleTypes } from './cacheTypePolicies'
import { NoAnswer } from './failures'
import { checkoutItemsVar, collectionCacheItemsVar, noCollection } from './localState'
import { request, type RequestOptions } from './request'
import { currentShopper, endSignIn } from './session'
import { READ_LIMIT } from './timeLimit'

/** What the backend answers for one shopper only. Whoever asks for more of that adds the field here. */
const shopperFields = [
  'checkout',
  'checkoutDeliveryAddresses',
  'cms',
  'cmsUsps',
  'guidedSelling',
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

// Without a broadcast: screens that are about to close would ask for it again, now as a guest.
const evict = (fieldName: string) => cache.evict({ id: 'ROOT_QUERY', fieldName, broadcast: false })

/**
 * Before somebody else signs in, or nobody. What a guest sees stays in the cache, and with `keepsStore` so does the store
 * that was chosen for a product.
 */
export function forgetShopper({ keepsStore = false } = {}): void {
  void endSignIn()
  checkoutItemsVar({ billingAddress: null, billingContact: null })
  if (!keepsStore) {
    // The store was found around a point that may be the shopper's own address.
    collectionCacheItemsVar(noCollection)
    evict('checkoutCollectionOptions')
  }
  shopperFields.forEach(evict)
  cache.gc()
}

/** What was asked for one shopper and is answered, or refused, for the next would show that one what is not theirs. */
const lateAnswers = new ApolloLink((operation, forward) => {
  const ask = (): ReturnType<typeof forward> => {
    const shopper = currentShopper()
    return forward(operation).pipe(
      map((answer) => of(answer)),
      catchError((failure: unknown) => of(throwError(() => failure))),
      mergeMap((outcome) =>
        operation.operationType !== 'query' || shopper === currentShopper() ? outcome : ask(),
      ),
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

/** For all sends of a read together. A write has one send, and `request` ends that. */
const timeLimit = new ApolloLink((operation, forward) =>
  operation.operationType === 'query'
    ? forward(operation).pipe(timeout({ first: READ_LIMIT, with: () => throwError(() => new NoAnswer()) }))
    : forward(operation),
)

const transport = new BaseHttpLink({
  uri: getAPIUrl() + getGQLEndpoint(),
  fetch: (uri, options) => request(String(uri), options as RequestOptions),
})

/** For another region empty it with `clearStore`, which also drops the answers still on their way. */
export const graphqlClient = new ApolloClient({
  link: ApolloLink.from([lateAnswers, timeLimit, retries, transport]),
  cache,
})

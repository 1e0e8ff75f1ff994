import { ApolloClient, ApolloLink } from '@apollo/client'
import { ServerError } from '@apollo/client/errors'
import { BaseHttpLink } from '@apollo/client/link/http'
import { RetryLink } from '@apollo/client/link/retry'
import { getMainDefinition } from '@apollo/client/utilities'
import { catchError, map, mergeMap, of, tap, throwError, timeout } from 'rxjs'
import { getAPIUrl, getGQLEndpoint } from '@/utils/buildConfiguration'
import { answerTimes } from './answerTimes'
import { createCache } from './cacheTypePolicies'
import { isChanging, leaveChanges } from './changes'
import { NoAnswer } from './failures'
import { checkoutItemsVar, collectionCacheItemsVar, noCollection } from './localState'
import { request, type RequestOptions } from './request'
import { getShopperGeneration, endSignIn } from './session'
import { READ_LIMIT } from './timeLimit'

/** These query fields hold one shopper's data and are evicted when the shopper changes. Add any new such field here. */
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

const cache = createCache()

// Evicts without a broadcast, because screens that are about to close would refetch the field as a guest.
const evict = (fieldName: string) => cache.evict({ id: 'ROOT_QUERY', fieldName, broadcast: false })

/**
 * Removes the shopper from the session and the cache, on sign-out and before a sign-in. Public data stays cached. With
 * `isGuest` it is the same person who signs in: the store that was chosen for a product stays too, and the changes that
 * wait for earlier ones still go out.
 */
export function forgetShopper({ isGuest = false } = {}): void {
  void endSignIn()
  checkoutItemsVar({ billingAddress: null, billingContact: null })
  if (!isGuest) {
    leaveChanges()
    // The store was found around a point that may be the shopper's own address.
    collectionCacheItemsVar(noCollection)
    evict('checkoutCollectionOptions')
  }
  shopperFields.forEach(evict)
  cache.gc()
}

/**
 * The app changes these while they are on screen, each by changes of what is named here (see changes.ts). The basket is
 * not listed: only its latest read counts anyway.
 */
const changingFields: Record<string, 'checkout' | 'cards' | undefined> = {
  checkout: 'checkout',
  checkoutDeliveryAddresses: 'checkout',
  paymentMethods: 'cards',
}

/** How many changes have been answered or have failed. What the app reads because of such an answer is up to date. */
const answeredChanges = { checkout: 0, cards: 0 }
function countAnswer(): void {
  if (isChanging('checkout')) answeredChanges.checkout++
  if (isChanging('cards')) answeredChanges.cards++
}
const countAnswersAbout = ({ query }: ApolloLink.Operation): number =>
  getMainDefinition(query).selectionSet.selections.reduce((count, field) => {
    const changed = 'name' in field && changingFields[field.name.value]
    return changed ? count + answeredChanges[changed] : count
  }, 0)

/**
 * Sends a query again if its answer is out of date when it comes:
 * - The shopper changed while it was in flight, and nobody may get another's data or error.
 * - A change of what it is about was answered meanwhile, and the backend may have read the record before that (see
 *   changes.ts).
 */
const lateAnswers = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'query')
    return forward(operation).pipe(tap({ next: countAnswer, error: countAnswer }))
  const ask = (): ReturnType<typeof forward> => {
    const generation = getShopperGeneration()
    const before = countAnswersAbout(operation)
    const isCurrent = () => generation === getShopperGeneration() && before === countAnswersAbout(operation)
    return forward(operation).pipe(
      map((answer) => of(answer)),
      catchError((failure: unknown) => of(throwError(() => failure))),
      mergeMap((outcome) => (isCurrent() ? outcome : ask())),
    )
  }
  return ask()
})

/** Sends a query up to three times. A mutation is never retried, because an order could be placed twice. */
const retries = new RetryLink({
  attempts: (sends, { operationType }, error) => {
    const isRefused = ServerError.is(error) && error.statusCode < 500
    return operationType === 'query' && sends < 3 && !isRefused
  },
})

/** Limits the time of a query with all its retries. A mutation is sent once, and `request` limits that. */
const timeLimit = new ApolloLink((operation, forward) =>
  operation.operationType === 'query'
    ? forward(operation).pipe(timeout({ first: READ_LIMIT, with: () => throwError(() => new NoAnswer()) }))
    : forward(operation),
)

/**
 * A query whose answer has neither data nor errors has failed. Apollo would pass on what is cached as the answer, or none,
 * which looks like a record that is gone.
 */
const emptyAnswers = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data, errors }) => {
      if (operation.operationType === 'query' && !data && !errors?.length)
        throw new Error('The query was answered with nothing')
    }),
  ),
)

const transport = new BaseHttpLink({
  uri: getAPIUrl() + getGQLEndpoint(),
  fetch: (uri, options) => request(String(uri), options as RequestOptions),
})

/** When the region changes, empty this client with `clearStore`, which also drops the responses still in flight. */
export const graphqlClient = new ApolloClient({
  link: ApolloLink.from([answerTimes, lateAnswers, timeLimit, retries, emptyAnswers, transport]),
  cache,
})

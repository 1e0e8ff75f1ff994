import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { isNotFound } from '@/backend/failures'
import { graphqlClient } from '@/backend/graphqlClient'
import type { NativeBasket } from './basketState'

/** What a read has found: the basket, or why it could not be read. */
export type BasketRead =
  { basket: NativeBasket; failure?: undefined } | { basket?: undefined; failure: unknown }

/** Whether the backend says that a basket or a checkout no longer exists, or does not belong to this shopper. */
export const isRecordGone = (failure: unknown): boolean =>
  CombinedGraphQLErrors.is(failure) && failure.errors.some(isNotFound)

/**
 * Fetches any basket without caching it. Errors for parts of it do not matter, unless they took a line or the total
 * away, because the rest would then look like a smaller order.
 */
export async function fetchBasket(basketId: string): Promise<BasketRead> {
  try {
    const { data, error } = await graphqlClient.query({
      query: GetBasketDocument,
      variables: { basketId },
      fetchPolicy: 'no-cache',
      errorPolicy: 'all',
      // An identical read that is already in flight may have been answered before the last change.
      context: { queryDeduplication: false },
    })
    const basket = data?.nativeBasket
    const isWhole = !error || (basket?.items?.every(Boolean) && typeof basket.total === 'number')
    if (basket && isWhole) return { basket }
    return { failure: error ?? new Error('The basket was answered as none') }
  } catch (failure) {
    return { failure }
  }
}

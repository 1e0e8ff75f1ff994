import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client'
import { useQuery as useApolloQuery } from '@apollo/client/react'
import { useEffect, useEffectEvent, useState } from 'react'
import { HOUR, isOutdated, useFreshnessCheck, useIsOutdated } from '@/utils/freshness'
import { isEqual } from '@/utils/isEqual'
import { getAnswerTime, queryKey } from './answerTimes'
import { graphqlClient } from './graphqlClient'

export type QueryOptions<Data, Variables extends OperationVariables> = useApolloQuery.Options<
  Data,
  Variables
> & {
  /** After how many milliseconds the answer is out of date: an hour, unless this says otherwise. */
  outdatedAfter?: number
}

export type QueryResult<Data, Variables extends OperationVariables> = useApolloQuery.Result<
  Data,
  Variables,
  'empty' | 'complete'
> & {
  /** The answer that is shown is out of date or has failed, and a new one is on its way. */
  isRenewing: boolean
}

/** The basket and the checkout read these again themselves. A second reader could disturb a payment. */
const readElsewhere = ['checkout', 'checkoutDeliveryAddresses', 'nativeBasket', 'paymentMethods']

const operationOf = ({ definitions }: DocumentNode) => {
  const [operation] = definitions
  return operation?.kind === 'OperationDefinition' ? operation : undefined
}

const isReadElsewhere = (query: DocumentNode) =>
  operationOf(query)?.selectionSet.selections.some(
    (field) => field.kind === 'Field' && readElsewhere.includes(field.name.value),
  )

/**
 * Apollo's `useQuery`, for the generated hooks. When the page opens and when the shopper returns to it, an answer that is
 * out of date or has failed is asked for again. Nobody sees that: until the new answer arrives, and if none does, the
 * result stays as it is.
 */
export function useQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  given?: QueryOptions<Data, Variables>,
): QueryResult<Data, Variables> {
  const { outdatedAfter = isReadElsewhere(query) ? Infinity : HOUR, ...options }: Partial<typeof given> =
    given ?? {}
  const result = useApolloQuery(query, options as never) as useApolloQuery.Result<Data, Variables, 'complete'>
  const { data, error, loading, previousData } = result
  const { fetchPolicy, skip = false, context } = options
  const isCached = fetchPolicy !== 'no-cache'
  const isWatched = !skip && fetchPolicy !== 'cache-only' && outdatedAfter !== Infinity
  const variables = options.variables as Variables | undefined
  const key = queryKey(operationOf(query)?.name?.value, variables)

  // An answer that is not cached belongs to this hook alone, which keeps the one that replaces it.
  const [replaced, setReplaced] = useState<{ answer: unknown; by: Data }>()
  const latest = (answer: unknown) => (answer && answer === replaced?.answer ? replaced.by : undefined)
  const replacement = latest(error ?? data)
  const isOwnOutdated = useIsOutdated(replacement ? replaced : (data as object | undefined))
  // If the first answer comes again, Apollo keeps its identity, and the replacement would hide it.
  const refetch: typeof result.refetch = (changed) => {
    const request = result.refetch(changed)
    request.then(
      () => setReplaced(undefined),
      () => undefined,
    )
    return request
  }

  const [renewedKey, setRenewedKey] = useState<string>()
  const isRenewing = isWatched && renewedKey === key
  useFreshnessCheck(
    () => {
      const isOld = isCached ? isOutdated(getAnswerTime(key), outdatedAfter) : isOwnOutdated(outdatedAfter)
      if (isWatched && !loading && ((error && !replacement) || isOld)) setRenewedKey(key)
    },
    isWatched ? key : undefined,
  )

  // Apollo's own `refetch` cannot be cancelled, and hides what other pages write into the cache until it has ended.
  const renew = useEffectEvent(() => {
    const answer = error ?? data
    const request = graphqlClient.watchQuery({
      query,
      variables,
      context,
      fetchPolicy: isCached ? 'network-only' : 'no-cache',
    } as never)
    return request.subscribe((next) => {
      if (next.loading) return
      setRenewedKey(undefined)
      if (isCached || next.error || !next.data) return
      // An equal answer keeps its identity, so that nothing that depends on that runs again.
      const shown = replacement ?? data
      setReplaced({ answer, by: shown && isEqual(next.data, shown) ? shown : (next.data as Data) })
    })
  })
  // The request ends with the page, or when the page turns to something else: another shopper may be next.
  useEffect(() => {
    if (!isRenewing) return undefined
    const request = renew()
    return () => request.unsubscribe()
  }, [isRenewing, key])

  return {
    ...result,
    ...(replacement && { data: replacement, error: undefined }),
    previousData: latest(previousData) ?? previousData,
    refetch,
    isRenewing,
  } as QueryResult<Data, Variables>
}

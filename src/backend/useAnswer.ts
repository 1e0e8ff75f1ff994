import type { TypedDocumentNode } from '@apollo/client'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useFreshnessCheck, useIsOutdated } from '@/utils/freshness'
import { graphqlClient } from './graphqlClient'
import { whenQuiet } from './whenQuiet'

type Answer<Data> = { owner?: string; isFetching?: boolean; result?: { data?: Data }; error?: Error }

type Options = {
  /** The answer counts until the app is started again. Otherwise it is fetched again once it is out of date. */
  isFetchedOnce?: boolean
}

/**
 * Runs a query once for each `owner`, such as a user id. Without an owner it starts nothing by itself.
 * - It never returns the data or the error of a previous owner, and only the latest request counts. The first fetch may
 *   be answered from the cache, so a query for one shopper must have its root field in `shopperFields`.
 * - It waits until the first page has loaded (`whenQuiet`), unless `fetchNow` is called.
 * - It does not watch the cache: the data changes only with the owner, through `refetch`, and when it is out of date.
 *   Nobody sees the latter: until the new answer arrives, and if none does, the result stays as it is.
 *
 * Use it in providers that wrap all screens. Apollo's `useQuery` slows down every start there, even while it is
 * skipped, and a skipped query still returns the previous shopper's data.
 */
export function useAnswer<Data>(
  query: TypedDocumentNode<Data, Record<string, never>>,
  owner?: string,
  { isFetchedOnce = false }: Options = {},
) {
  const [answer, setAnswer] = useState<Answer<Data>>({})
  const latestRequest = useRef(0)

  const runQuery = async (
    fetchPolicy: 'cache-first' | 'network-only',
    isSilent = false,
  ): Promise<Data | undefined> => {
    const requestNumber = ++latestRequest.current
    const update = (change: Answer<Data>) => {
      if (requestNumber === latestRequest.current)
        setAnswer((last) => ({ ...(last.owner === owner && last), owner, ...change }))
    }
    if (!isSilent) update({ isFetching: true })
    const response = graphqlClient.query({ query, fetchPolicy })
    response.then(
      (result) => update({ isFetching: false, result, error: undefined }),
      (error: Error) => isSilent || update({ isFetching: false, error }),
    )
    return (await response).data
  }
  const startedFor = useRef<string>(undefined)
  const start = () => {
    if (owner === undefined || startedFor.current === owner) return
    startedFor.current = owner
    void runQuery('cache-first').catch(() => undefined)
  }
  const startLatest = useEffectEvent(start)
  useEffect(() => {
    if (owner === undefined) return undefined
    let isCancelled = false
    void whenQuiet().then(() => isCancelled || startLatest())
    return () => {
      isCancelled = true
      startedFor.current = undefined
    }
  }, [owner])

  const isForOwner = owner !== undefined && answer.owner === owner
  const isOld = useIsOutdated(answer.result)
  useFreshnessCheck(() => {
    if (isFetchedOnce || !isForOwner || answer.isFetching) return
    if (answer.error || isOld()) void runQuery('network-only', true).catch(() => undefined)
  })
  return {
    data: isForOwner ? answer.result?.data : undefined,
    error: isForOwner ? answer.error : undefined,
    isLoading: owner !== undefined && (!isForOwner || Boolean(answer.isFetching)),
    /** Starts the first fetch without waiting, for a page that shows the data. */
    fetchNow: start,
    /** Fetches from the network again. On failure it rejects, and the previous data stays. */
    refetch: () => runQuery('network-only'),
  }
}

import type { OperationVariables, TypedDocumentNode } from '@apollo/client'
import type { DeepPartial } from '@apollo/client/utilities'
import { useMemo, useSyncExternalStore } from 'react'
import { graphqlClient } from './graphqlClient'

/**
 * Holds what the cache last announced. When a shopper leaves, their data is evicted without a word, and pages that are
 * about to close go on showing it.
 */
function follow<Data>(query: TypedDocumentNode<Data>, variables: string, returnPartialData: boolean) {
  const request = {
    query,
    variables: JSON.parse(variables) as OperationVariables,
    returnPartialData,
    optimistic: true,
  }
  let latest = graphqlClient.cache.diff(request).result
  return {
    getLatest: () => latest,
    subscribe: (onChange: () => void) =>
      graphqlClient.cache.watch({
        ...request,
        // Something may have been cached since the component was rendered.
        immediate: true,
        callback: ({ result }) => {
          latest = result
          onChange()
        },
      }),
  }
}

const nothing = { getLatest: () => undefined, subscribe: () => () => undefined }

function useCache<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables | undefined,
  returnPartialData: boolean,
) {
  // Memoised by hand, by the text of the variables, because a caller may pass a new object in each render.
  const text = variables && JSON.stringify(variables)
  const { subscribe, getLatest } = useMemo(
    () => (text ? follow(query as TypedDocumentNode<Data>, text, returnPartialData) : nothing),
    [query, text, returnPartialData],
  )
  return useSyncExternalStore(subscribe, getLatest) ?? undefined
}

/**
 * Returns what is cached for a query, and follows it without sending a request. While any field is missing, it returns
 * undefined. Pass no variables if there is nothing to read yet: at the start of the app, even a look would run many modules.
 *
 * Unlike a query with the policy "cache-only", it follows at once. Such a query hears of another query's answer a moment
 * late, so for a frame the page would show what is new beside what is out of date.
 */
export const useCached = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables | undefined,
) => useCache(query, variables, false) as Data | undefined

/** Like `useCached`, but any field may be missing. */
export const useCachedParts = <Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables,
) => useCache(query, variables, true) as DeepPartial<Data> | undefined

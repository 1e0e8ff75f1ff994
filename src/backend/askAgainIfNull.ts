import type { OperationVariables, TypedDocumentNode } from '@apollo/client'
import { graphqlClient } from './graphqlClient'

/**
 * Returns the options of a page's query, for its hook or for `graphqlClient.query`. The query is answered from the cache,
 * except where that holds null: the backend may have been unable to answer, and the page would stay empty until the app
 * restarts. So it asks again each time the page opens, and once only, however often it gets null.
 */
export function askAgainIfNull<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables = {} as Variables,
) {
  const known = graphqlClient.readQuery<Data>({ query: query as TypedDocumentNode<Data>, variables })
  const isNull = known !== null && Object.values(known as object).includes(null)
  return { variables, fetchPolicy: isNull ? ('network-only' as const) : ('cache-first' as const) }
}

import { graphqlClient } from './graphqlClient'

/** Puts the answer to a mutation into the cache that was sent with "no-cache", as not every answer may count. */
export function writeAnswer(answer: Parameters<typeof graphqlClient.writeQuery>[0]): void {
  const id = 'ROOT_MUTATION'
  graphqlClient.writeQuery({ ...answer, id })
  // Else it would keep the records that it names alive when they are dropped.
  graphqlClient.cache.evict({ id })
}

import { graphqlClient } from './graphqlClient'

/** Caches the response to a mutation that was sent with "no-cache", once the caller has decided that it counts. */
export function writeAnswer(answer: Parameters<typeof graphqlClient.writeQuery>[0]): void {
  const id = 'ROOT_MUTATION'
  graphqlClient.writeQuery({ ...answer, id })
  // Otherwise the mutation's entry would keep the records that it refers to from being garbage-collected.
  graphqlClient.cache.evict({ id })
}

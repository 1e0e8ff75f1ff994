import type { OperationVariables, TypedDocumentNode } from '@apollo/client'
import { NoRecord } from './failures'
import { graphqlClient } from './graphqlClient'

type Written<Data> = {
  /** What the mutation has returned: its first and only field. */
  record: NonNullable<Data[keyof Data]>
  /**
   * The whole response, for the cache: see `writeAnswer`. It is missing if there are errors beside the record, because
   * some of its fields are then null only for that reason. Read the record again instead.
   */
  data?: Data
  /** Holds the errors beside the record. They may say that only a part of the write was carried out. */
  error?: Error
}

async function readLate<Result>(response: Response, onLate: (record: Result) => void): Promise<void> {
  const answer = (await response.json().catch(() => null)) as { data?: object | null } | null
  const [record] = Object.values(answer?.data ?? {}) as (Result | null)[]
  if (record) onLate(record)
}

/**
 * Sends a mutation, once. Every write of the app goes through here, because it decides what the response means:
 * - It was carried out if its record has come back, also with errors beside it. Only then this resolves.
 * - The backend has refused it if `isRequestRefused(failure)`.
 * - After any other failure nobody knows. Read the truth where it can be read, and never send the write again before.
 *
 * The response is not cached, so that a late or incomplete one cannot overwrite what is newer.
 *
 * `onLate` gets the record if it comes only after this has rejected with `NoAnswer`, which it also does when `signal` aborts.
 */
export async function sendWrite<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  onLate?: (record: Written<Data>['record']) => void,
  signal?: AbortSignal,
): Promise<Written<Data>> {
  const { data, error } = await graphqlClient.mutate<Data>({
    mutation: mutation as TypedDocumentNode<Data>,
    variables,
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
    context: {
      fetchOptions: {
        signal,
        onLate: onLate && ((response: Response) => void readLate(response, onLate)),
      },
    },
  })
  const [record] = Object.values(data ?? {}) as Data[keyof Data][]
  if (!data || !record) throw error ?? new NoRecord()
  return { record, data: error ? undefined : (data as Data), error }
}

import { ApolloLink, type OperationVariables } from '@apollo/client'
import { canonicalStringify } from '@apollo/client/utilities'
import { tap } from 'rxjs'

/** Holds when the backend last answered each query. An answer may stay in the cache for longer than any page. */
const times = new Map<string, number>()

/** Identifies a query together with its variables. */
export const queryKey = (name: string | undefined, variables: OperationVariables | undefined): string =>
  `${name} ${canonicalStringify(variables ?? {})}`

export const getAnswerTime = (key: string): number | undefined => times.get(key)

export const answerTimes = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ errors }) => {
      if (operation.operationType === 'query' && !errors)
        times.set(queryKey(operation.operationName, operation.variables), Date.now())
    }),
  ),
)

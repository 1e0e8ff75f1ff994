import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors'

/** The request timed out or was aborted. A write may still have been carried out, with only its response lost. */
export class NoAnswer extends Error {
  constructor() {
    super('No answer came in time')
  }
}

/** The server responded with an error status. */
export class RequestFailed extends Error {
  constructor(
    readonly status: number,
    message = `Request failed with status code ${status}`,
  ) {
    super(message)
  }
}

/** Whether a failed read should be retried. A status below 500 and a timeout are final. */
export const isWorthAnotherTry = (failure: unknown): boolean =>
  !(failure instanceof NoAnswer) && !(failure instanceof RequestFailed && failure.status < 500)

/** Whether the backend has definitely rejected a request. After any other failure it may have carried it out. */
export const isRequestRefused = (failure: unknown): boolean =>
  CombinedGraphQLErrors.is(failure)
    ? !failure.errors.some(({ extensions }) => /^(5\d\d|INTERNAL_SERVER_ERROR)$/.test(`${extensions?.code}`))
    : ServerError.is(failure) && failure.statusCode < 500

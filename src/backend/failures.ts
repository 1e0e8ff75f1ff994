import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors'

/** Says nothing about what was asked for: a write may have been carried out, and only its answer is lost. */
export class NoAnswer extends Error {
  constructor() {
    super('No answer came in time')
  }
}

/** An answer that says no. */
export class RequestFailed extends Error {
  constructor(
    readonly status: number,
    message = `Request failed with status code ${status}`,
  ) {
    super(message)
  }
}

/** Whether a read may do better at another try: not after a refusal, nor when its time is up. */
export const isWorthAnotherTry = (failure: unknown): boolean =>
  !(failure instanceof NoAnswer) && !(failure instanceof RequestFailed && failure.status < 500)

/** The backend has said no. After any other failure it may have done what it was asked for. */
export const isRefusal = (failure: unknown): boolean =>
  CombinedGraphQLErrors.is(failure)
    ? !failure.errors.some(({ extensions }) => /^(5\d\d|INTERNAL_SERVER_ERROR)$/.test(`${extensions?.code}`))
    : ServerError.is(failure) && failure.statusCode < 500

import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors'
import type { GraphQLFormattedError } from 'graphql'

/** The request timed out or was aborted. A write may still have been carried out, with only its response lost. */
export class NoAnswer extends Error {
  constructor() {
    super('No answer came in time')
  }
}

/** The backend has answered a write with neither its record nor an error, so nobody knows whether it was carried out. */
export class NoRecord extends Error {
  constructor() {
    super('The write was answered without its record')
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

/** Other names, such as GATEWAY_TIMEOUT, come from a service on the way and do not say what the backend has done. */
const refusalNames =
  /^(BAD_REQUEST|BAD_USER_INPUT|CONFLICT|FORBIDDEN|GONE|GRAPHQL_PARSE_FAILED|GRAPHQL_VALIDATION_FAILED|NOT_FOUND|UNAUTHENTICATED|UNAUTHORIZED|UNPROCESSABLE_ENTITY)$/

/** Whether a status or an error code is a refusal. 408 and 429 only say that the backend is slow or busy. */
export const isRefusalCode = (code: unknown): boolean =>
  (/^4\d\d$/.test(`${code}`) && !/^(408|429)$/.test(`${code}`)) || refusalNames.test(`${code}`)

const sessionHeaders = [
  'x-fhx-app-auth',
  'session-id',
  'user-id',
  'user-cookie',
  'user-confirm',
  'order-id',
  'basket-items',
  'luc',
]

/**
 * Whether the backend has sent a response, and not a proxy, a firewall or a hotel's network on the way to it. It may
 * leave out any of the session's headers, but not all of them.
 */
export const isFromBackend = ({ headers }: Response): boolean =>
  sessionHeaders.some((name) => headers.get(name))

/**
 * Whether an error is about the record that was asked for. A longer path names one of its parts, such as the product of
 * a basket's line, which means that there is a record.
 */
export const isAboutWholeRecord = ({ path }: GraphQLFormattedError): boolean => (path?.length ?? 0) < 2

/** Whether the record that was asked for does not exist, or belongs to somebody else. */
export const isNotFound = (error: GraphQLFormattedError): boolean =>
  error.extensions?.code === 404 && isAboutWholeRecord(error)

/**
 * Whether the backend has definitely refused a write. After any other failure it may have carried the write out, so
 * nobody may be told that it failed where that matters. Find out by reading.
 */
export const isRequestRefused = (failure: unknown): boolean => {
  if (CombinedGraphQLErrors.is(failure))
    return failure.errors.every((error) => isRefusalCode(error.extensions?.code) && isAboutWholeRecord(error))
  return ServerError.is(failure) && isRefusalCode(failure.statusCode) && isFromBackend(failure.response)
}

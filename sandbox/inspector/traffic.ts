import type { IncomingHttpHeaders } from 'node:http'
import type { SandboxRequest } from '../core/answers'
import { seeded } from '../core/seeded'

type RequestRecord = {
  at: string
  method: string
  path: string
  operationName?: string
  /** The variables of a GraphQL operation. For other requests it is the JSON body, or else the query string. */
  variables: unknown
  headers: IncomingHttpHeaders
  /** The status is missing until the request has been answered. */
  status?: number
}

/** A call that the app made on an outside service. */
type EventRecord = { at: string; service: string; call: string; arguments: unknown[] }

/** Both lists have the newest entry last. */
export const requests = seeded<RequestRecord[]>(() => [])
export const events = seeded<EventRecord[]>(() => [])

function keep<T>(list: T[], record: T) {
  if (list.push(record) > 5000) list.shift()
  return record
}

/** Hides passwords, because people read these records and scripts print them. */
const withoutSecrets = (key: string, value: unknown) => (/password/i.test(key) ? '(not recorded)' : value)

function parsed(body: string): unknown {
  try {
    return JSON.parse(body, withoutSecrets)
  } catch {
    return undefined // a form or nothing at all
  }
}

export function recordRequest({ method, path, query, headers, body }: SandboxRequest) {
  const sent = parsed(body)
  const operation =
    path === '/api/graphql' ? (sent as Pick<RequestRecord, 'operationName' | 'variables'>) : undefined
  return keep<RequestRecord>(requests.current, {
    at: new Date().toISOString(),
    method,
    path,
    operationName: operation?.operationName,
    variables: operation ? operation.variables : (sent ?? Object.fromEntries(query)),
    headers,
  })
}

export const recordEvent = (service: string, call: string, ...args: unknown[]) =>
  keep(events.current, { at: new Date().toISOString(), service, call, arguments: args })

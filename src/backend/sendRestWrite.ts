import { ServerError } from '@apollo/client/errors'
import { isFromBackend, NoRecord } from './failures'
import { apiRequest } from './request'

/** Returns the parsed JSON, or null if it cannot be parsed. */
export function parseBody<Body>(text: string): Body | null {
  try {
    return JSON.parse(text) as Body
  } catch {
    return null
  }
}

/**
 * Sends a write to the REST API, once, and returns the body of the response, if it has one. As with `sendWrite`, this
 * only resolves if the backend itself reports success, and `isRequestRefused` tells whether it has refused.
 */
export async function sendRestWrite<Body>(
  method: 'POST' | 'PUT',
  path: string,
  payload: object,
  failureMessage = 'The write failed',
): Promise<Body | null> {
  const response = await apiRequest(path, { method, body: JSON.stringify(payload) })
  const bodyText = await response.text()
  if (!response.ok) throw new ServerError(failureMessage, { response, bodyText })
  // A firewall or a hotel's network may respond with a 200 and a page of its own.
  if (!isFromBackend(response)) throw new NoRecord()
  return parseBody(bodyText)
}

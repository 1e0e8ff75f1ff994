import { ServerError } from '@apollo/client/errors'
import { isFromBackend, NoRecord } from './failures'
import { apiRequest, parseBody } from './request'

/**
 * Sends a write to the REST API, once, and returns the body of the response, if it has one. As with `sendWrite`, this
 * only resolves if the backend itself reports success, and `isRequestRefused` tells whether it has refused. A success is
 * the backend's own if it has a session header or a JSON body.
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
  const body = parseBody<Body>(bodyText)
  // A firewall or a hotel's network may respond with a 200 and a page of its own.
  if (body === null && !isFromBackend(response)) throw new NoRecord()
  return body
}

import type { IncomingHttpHeaders } from 'node:http'
import type { Session } from '../signIn/session'
import type { Shopper } from '../users/shoppers'
import type { Site } from '../regions/sites'

export type SandboxRequest = {
  method: string
  path: string
  query: URLSearchParams
  headers: IncomingHttpHeaders
  body: string
  /** The origin at which the caller reached the sandbox. Addresses in answers start with it. */
  origin: string
  site: Site
  session: Session
  /** The signed-in shopper, if there is one. */
  shopper?: Shopper
}

export type Answer = { status: number; headers?: Record<string, string>; body?: string }

export type Route = (request: SandboxRequest) => Answer | Promise<Answer>

export const json = (value: unknown, status = 200): Answer => ({
  status,
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(value),
})

export const redirect = (address: string): Answer => ({ status: 303, headers: { location: address } })

import type { IncomingHttpHeaders } from 'node:http'
import type { Session } from '../session'
import type { Shopper } from '../shoppers'
import type { Site } from '../sites'

export type SandboxRequest = {
  method: string
  path: string
  query: URLSearchParams
  headers: IncomingHttpHeaders
  body: string
  /** Where the caller reached the sandbox; addresses in answers start with it. */
  origin: string
  site: Site
  session: Session
  /** Who is signed in. */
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

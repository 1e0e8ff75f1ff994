import { requestsManager } from '.'
import type { ShellRequest } from './types'

type Handler = (payload: never) => Promise<unknown>

const handlers = new Map<string, Handler>()

/** A request whose name has no registered handler gets no answer. */
function answer({ name, payload, id }: ShellRequest): void {
  const handler = handlers.get(name)
  if (!handler || !requestsManager) return
  const { respond, ResponseTypes } = requestsManager
  handler(payload as never).then(
    (result) => respond(id, ResponseTypes.SUCCESS, result),
    (failure: unknown) => {
      const message = failure instanceof Error ? failure.message : String(failure)
      respond(id, ResponseTypes.FAIL, { message })
    },
  )
}

/** Registers the handler for the native shell's requests of this name, replacing any earlier one. */
export function registerRequest(name: string, handler: Handler): void {
  if (!handlers.size) requestsManager?.addListener(requestsManager.Events.REQUEST, answer)
  handlers.set(name, handler)
}

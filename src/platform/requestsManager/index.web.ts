import { createListeners } from '../store'
import type { RequestsManager, ShellRequest } from './types'

const listeners = createListeners<ShellRequest>()
const waiting = new Map<unknown, { resolve(result: unknown): void; reject(failure: Error): void }>()
let lastId = 0

/** A browser has no native shell, so the shell's stand-ins send their requests through this function. */
export const askScript = <Result>(name: string, payload: unknown): Promise<Result> =>
  new Promise((resolve, reject) => {
    const id = ++lastId
    waiting.set(id, { resolve: resolve as (result: unknown) => void, reject })
    listeners.notify({ name, payload, id })
  })

export const requestsManager: RequestsManager | undefined = {
  Events: { REQUEST: 'request' },
  ResponseTypes: { SUCCESS: 'success', FAIL: 'fail' },
  respond(id, type, result) {
    const asked = waiting.get(id)
    waiting.delete(id)
    if (type === 'success') asked?.resolve(result)
    else asked?.reject(new Error((result as { message: string }).message))
  },
  addListener: (_, hear) => void listeners.subscribe(hear),
}

import { origin } from './origin'

const waiting: string[] = []

/**
 * How long calls are collected before they are sent, in milliseconds. This batches them and keeps them out of start-up.
 */
const BATCH_DELAY = 500

/** Arguments that cannot be serialised, such as a circular object, must not lose the rest of the batch. */
function written(service: string, call: string, args: unknown[]): string {
  try {
    return JSON.stringify({ service, call, arguments: args })
  } catch (failure) {
    return JSON.stringify({ service, call, arguments: [String(failure)] })
  }
}

/** Sends the queued calls now. */
export async function sendRecords(): Promise<void> {
  if (!waiting.length) return
  const body = `[${waiting.splice(0).join()}]`
  // A store build has no sandbox to record this, so no shopper's action may wait for it or fail because of it.
  await fetch(`${origin()}/reports/events`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body,
  })
    .then((answer) => answer.text()) // the browser never frees a response that is not read
    .catch(() => undefined)
}

/** Reports a call to the sandbox, for an outside service whose vendor library is not in this build. */
export function record(service: string, call: string, ...args: unknown[]): void {
  if (!origin()) return
  if (waiting.push(written(service, call, args)) === 1) setTimeout(() => void sendRecords(), BATCH_DELAY)
}

import { origin } from './origin'

const waiting: string[] = []

/** In milliseconds: many calls go out as one, and a start does without them. */
const PAUSE = 500

/** What cannot be written down, a circular record for example, must not lose the rest. */
function written(service: string, call: string, args: unknown[]): string {
  try {
    return JSON.stringify({ service, call, arguments: args })
  } catch (failure) {
    return JSON.stringify({ service, call, arguments: [String(failure)] })
  }
}

/** Sends what waits to be told, at once. */
export async function sendRecords(): Promise<void> {
  if (!waiting.length) return
  const body = `[${waiting.splice(0).join()}]`
  // Whoever records is not there in a store build; nothing that a shopper does may wait for it or fail by it.
  await fetch(`${origin()}/reports/events`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body,
  })
    .then((answer) => answer.text()) // the browser never lets go of one that nobody reads
    .catch(() => undefined)
}

/** Tells the sandbox what an outside service without a vendor library in this build was asked to do. */
export function record(service: string, call: string, ...args: unknown[]): void {
  if (!origin()) return
  if (waiting.push(written(service, call, args)) === 1) setTimeout(() => void sendRecords(), PAUSE)
}

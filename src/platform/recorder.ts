import { origin } from './origin'

type Call = { service: string; call: string; arguments: unknown[] }

const waiting: Call[] = []

async function send() {
  const calls = waiting.splice(0)
  // Whoever records is not there in a store build; nothing that a shopper does may wait for it or fail by it.
  await fetch(`${origin()}/reports/events`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(calls),
    keepalive: true,
  }).catch(() => undefined)
}

/** Tells the sandbox what an outside service without a vendor library in this build was asked to do. */
export function record(service: string, call: string, ...args: unknown[]): void {
  if (!origin()) return
  if (waiting.push({ service, call, arguments: args }) === 1) setTimeout(() => void send(), 0)
}

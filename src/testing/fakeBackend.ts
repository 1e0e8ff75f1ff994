import { graphqlClient } from '@/backend/graphqlClient'
import { sendRecords } from '@/platform/recorder'

type Answer = { status?: number; headers?: Record<string, string>; body?: unknown }
export type Answers = Record<string, Answer | ((request: Sent) => Answer | Promise<Answer>)>

export type Sent = {
  url: string
  name: string
  method: string
  headers: Record<string, string>
  body: unknown
}

/**
 * The backend sends these headers with every response, and repeats the app token. Set `session-id` to '' for a page of a
 * proxy or a firewall, which has none of them.
 */
const sessionHeaders = (sent: Sent['headers'] = {}) => ({
  'session-id': 'session-1',
  'user-id': 'guest-1',
  'x-fhx-app-auth': (sent['x-fhx-app-auth'] ?? '').replace('Bearer ', ''),
})

/** The app's providers always send these operations. They are recorded only when the test supplies an answer. */
const atStart = ['CMSGlobal', 'CreateEmptyBasket', 'GetUserOCLCards', 'GetUserOclPoints']

/** These default answers prevent a failed read, which would be retried. */
const usual: Answers = { CMSGlobal: { body: { data: { cmsGlobal: null } } } }

// The GraphQL client sends the same query only once at a time. If this test's query still waited to be sent again, the
// next test would wait for it too, and in vain, because its timer is stopped.
afterEach(() => graphqlClient.stop())

/**
 * Replaces `fetch`: it answers by GraphQL operation or path, and records what was sent. A request without an answer
 * fails like a lost connection, except for the reports to outside services.
 */
export function fakeBackend(answers: Answers = {}) {
  const sent: Sent[] = []
  globalThis.fetch = jest.fn(async (url: string, options: RequestInit = {}) => {
    // Only JSON bodies are parsed; forms are not.
    const body: unknown = /^[[{]/.test(`${options.body}`) ? JSON.parse(`${options.body}`) : undefined
    const name = (body as { operationName?: string } | undefined)?.operationName ?? new URL(url).pathname
    const request = {
      url,
      name,
      method: options.method ?? 'GET',
      headers: options.headers as Record<string, string>,
      body,
    }
    const answer = answers[name] ?? usual[name] ?? (name.startsWith('/reports/') ? {} : undefined)
    if (answers[name] || !atStart.includes(name)) sent.push(request)
    // Phones throw a plain Error here, not a browser's TypeError.
    if (!answer) throw new Error(`fetch failed: ${name}`)
    const {
      status = 200,
      headers = {},
      body: answered = {},
    } = typeof answer === 'function' ? await answer(request) : answer
    return new Response(typeof answered === 'string' ? answered : JSON.stringify(answered), {
      status,
      headers: { ...(headers['session-id'] !== '' && sessionHeaders(request.headers)), ...headers },
    })
  }) as typeof fetch

  const sentTo = (name: string) => sent.filter((request) => request.name === name)
  return {
    sent,
    /** Returns the requests sent to an operation or path. */
    sentTo,
    /** Returns the variables of each call of an operation, in order. */
    variablesOf: <Variables = object>(operation: string) =>
      sentTo(operation).map(({ body }) => (body as { variables: Variables }).variables),
    /** Returns the calls made to outside services, each as "service call" followed by its arguments. */
    told: async () => {
      // A report may still be waiting on a promise that has already resolved.
      await new Promise((resolve) => setTimeout(resolve, 0))
      await sendRecords()
      return sent
        .filter(({ name }) => name === '/reports/events')
        .flatMap(({ body }) => body as { service: string; call: string; arguments: unknown[] }[])
        .map(({ service, call, arguments: args }) => [`${service} ${call}`, ...args])
    },
  }
}

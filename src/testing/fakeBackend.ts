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

/** The session that the backend keeps: an answer without these headers would end it. */
const sessionHeaders = { 'session-id': 'session-1', 'user-id': 'guest-1' }

/** What the app's providers always ask for. It is kept only where a test answers it. */
const atStart = ['CMSGlobal', 'CreateEmptyBasket', 'GetUserOCLCards', 'GetUserOclPoints']

/** Answered unless a test does: a read that fails is tried again, also after the test. */
const usual: Answers = { CMSGlobal: { body: { data: { cmsGlobal: null } } } }

/**
 * Stands at the network's edge: answers by GraphQL operation or path, and keeps what was sent. What has no answer
 * fails like a cut line, but for the events that outside services are told.
 */
export function fakeBackend(answers: Answers = {}) {
  const sent: Sent[] = []
  globalThis.fetch = jest.fn(async (url: string, options: RequestInit = {}) => {
    // A form is no record.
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
    // On phones it is a plain error, and not a browser's TypeError.
    if (!answer) throw new Error(`fetch failed: ${name}`)
    const {
      status = 200,
      headers = {},
      body: answered = {},
    } = typeof answer === 'function' ? await answer(request) : answer
    return new Response(typeof answered === 'string' ? answered : JSON.stringify(answered), {
      status,
      headers: { ...sessionHeaders, ...headers },
    })
  }) as typeof fetch

  const sentTo = (name: string) => sent.filter((request) => request.name === name)
  return {
    sent,
    /** By operation or path. */
    sentTo,
    /** What an operation was sent with, time after time. */
    variablesOf: <Variables = object>(operation: string) =>
      sentTo(operation).map(({ body }) => (body as { variables: Variables }).variables),
    /** What outside services were told, as "service call" and its arguments. */
    told: async () => {
      // What is told may wait for an answer that is there already.
      await new Promise((resolve) => setTimeout(resolve, 0))
      await sendRecords()
      return sent
        .filter(({ name }) => name === '/reports/events')
        .flatMap(({ body }) => body as { service: string; call: string; arguments: unknown[] }[])
        .map(({ service, call, arguments: args }) => [`${service} ${call}`, ...args])
    },
  }
}

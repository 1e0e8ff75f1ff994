import { parse } from 'graphql'
import { readdirSync, readFileSync } from 'node:fs'
import { createServer, request, type IncomingHttpHeaders, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { buffer } from 'node:stream/consumers'

const folder = join(__dirname, '../../src/backend/documents')

/** The app's shared GraphQL documents, parsed as one. */
export const documents = parse(
  readdirSync(folder)
    .filter((file) => file.endsWith('.graphql'))
    .map((file) => readFileSync(join(folder, file), 'utf8'))
    .join('\n'),
)

type Sent = { headers?: Record<string, string>; body?: string | Buffer }
type Received = { status?: number; headers: IncomingHttpHeaders; content: Buffer; text: string }

/** Serves on a free port while the file's tests run. The global `fetch` is of no use there, as it needs a phone. */
export async function served(listener: RequestListener) {
  const server = createServer(listener)
  afterAll(() => server.close())
  await new Promise<void>((listening) => server.listen(0, listening))
  const { port } = server.address() as AddressInfo

  /** Sends the path unchanged and does not follow redirects. */
  const ask = (method: string, path: string, { headers, body }: Sent = {}) =>
    new Promise<Received>((resolve, reject) => {
      request({ port, method, path, headers, agent: false }, (response) => {
        buffer(response).then(
          (content) =>
            resolve({ status: response.statusCode, headers: response.headers, content, text: `${content}` }),
          reject,
        )
      })
        .on('error', reject)
        .end(body)
    })
  return { ask, origin: `http://localhost:${port}` }
}

import { createServer, request, type IncomingHttpHeaders, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { buffer } from 'node:stream/consumers'

type Sent = { headers?: Record<string, string>; body?: string | Buffer }
type Received = { status?: number; headers: IncomingHttpHeaders; content: Buffer; text: string }

/** Serves on a free port while the file's tests run. The global `fetch` is the phone's there, and needs one. */
export async function served(listener: RequestListener) {
  const server = createServer(listener)
  afterAll(() => server.close())
  await new Promise<void>((listening) => server.listen(0, listening))
  const { port } = server.address() as AddressInfo

  /** The path goes out as it is, and redirects are not followed. */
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

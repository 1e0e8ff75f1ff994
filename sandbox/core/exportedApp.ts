/*
 * Answers web requests from a folder that holds an exported app. An address is decoded and
 * normalised, then matched to a file, to the app's page or to a refusal. The content is compressed
 * if its type and the browser allow it, and is kept in memory for later requests.
 */
import { readFile, stat } from 'node:fs/promises'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { extname, join, posix } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

/**
 * This also decides what looks like a file: a missing path with one of these endings is refused
 * instead of getting the page.
 */
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.wasm': 'application/wasm',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
}
/**
 * Only "text" must stand at the start; the others match anywhere, as in "image/svg+xml". Types
 * such as PNG and WOFF do not match and go out as they are.
 */
const compressible = /^text|json|svg|ttf|otf|wasm/

/**
 * The keys double as the names sent in the content-encoding header.
 */
const compressors = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: promisify<Buffer, Buffer>(gzip),
}

/** Returns a path that ".." cannot lead out of the root, or undefined for a malformed address. */
function pathOf(url = '') {
  // Decoding comes first, so that "%2e%2e" and "%2f" count as ".." and "/". The leading slash
  // makes normalize drop any ".." that would climb higher: "/../a.txt" becomes "/a.txt".
  try {
    // Windows takes a "\" for a "/".
    return posix.normalize(`/${decodeURIComponent(url.split('?')[0] ?? '')}`.replaceAll('\\', '/'))
  } catch {
    return undefined
  }
}

/**
 * Gives undefined for a folder and for a path that cannot be read, so callers need not catch
 * anything.
 */
const changedAt = (file: string) =>
  stat(file).then(
    (found) => (found.isFile() ? found.mtimeMs : undefined),
    () => undefined,
  )

/** Serves an exported app: its files, and its page at every address that does not look like a file's. */
export function exportedApp(folder: string) {
  // Holds promises, not buffers, so requests that arrive during a read share it.
  const contents = new Map<string, Promise<Buffer>>()

  const contentOf = (file: string, version: number, encoding?: keyof typeof compressors) => {
    // The time of the last change is part of the key, so a file that is exported again is read
    // anew.
    const key = `${file} ${version} ${encoding}`
    const content =
      contents.get(key) ?? readFile(file).then(encoding ? compressors[encoding] : (plain) => plain)
    contents.set(key, content)
    return content
  }

  return async ({ url, method = '', headers }: IncomingMessage, res: ServerResponse) => {
    const refuse = (reason: string) =>
      res.writeHead(404, { 'content-type': 'text/plain; charset=utf-8' }).end(`${reason}\n`)

    const path = pathOf(url)
    if (!path || !['GET', 'HEAD'].includes(method)) return refuse('There is nothing at this address.')
    const named = join(folder, path)
    const isFile = Boolean(await changedAt(named))
    if (!isFile && extname(path) in types) return refuse('There is no such file.')
    const file = isFile ? named : join(folder, 'index.html')
    const version = await changedAt(file)
    if (!version) return refuse('The app has not been exported yet: "npm start" does it.')

    const type = types[extname(file)] ?? 'application/octet-stream'
    // A missing header becomes the text "undefined", which matches neither encoding.
    const accepted = compressible.test(type) ? `${headers['accept-encoding']}` : ''
    const encoding = /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : undefined
    const content = await contentOf(file, version, encoding)
    res
      .writeHead(200, {
        'content-type': type,
        'content-length': content.length,
        // These files have a hash of their content in their name, so they can be cached for good.
        'cache-control':
          isFile && /^\/(_expo\/static|assets)\//.test(path)
            ? 'public, max-age=31536000, immutable'
            : 'no-cache',
        vary: 'accept-encoding',
        ...(encoding && { 'content-encoding': encoding }),
      })
      .end(content)
  }
}

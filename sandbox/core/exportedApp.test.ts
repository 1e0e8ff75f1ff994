/** @jest-environment node */
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { brotliDecompressSync, gunzipSync } from 'node:zlib'
import { exportedApp } from './exportedApp'
import { served } from './testing'

/**
 * Only the folder "web" is served. The text file beside it really exists, so a path that climbed
 * out of the folder would return its content and fail the test.
 */
const around = mkdtempSync(join(tmpdir(), 'exported-'))
mkdirSync(join(around, 'web/assets'), { recursive: true })
writeFileSync(join(around, 'secret.txt'), 'secret')
writeFileSync(join(around, 'web/index.html'), 'the page')
writeFileSync(join(around, 'web/assets/app.1f.js'), 'the script')

/**
 * This is a promise that the tests share, and each awaits it.
 */
const server = served(exportedApp(join(around, 'web')))

// The columns are path, status, text and cache header. An ending such as ".5l" is not a known file
// type, so that address gets the page, while a missing ".js" gets a 404. "/%" cannot be decoded,
// but "/%00" can, and then simply names no file.
it.each([
  ['/', 200, 'the page', 'no-cache'],
  ['/shop/dr.hauschka-0.5l?page=2', 200, 'the page', 'no-cache'],
  ['/assets/app.1f.js', 200, 'the script', 'public, max-age=31536000, immutable'],
  ['/assets/gone', 200, 'the page', 'no-cache'],
  ['/assets/gone.js', 404, 'There is no such file.\n', undefined],
  ['/../secret.txt', 404, 'There is no such file.\n', undefined],
  ['/..%2fsecret.txt', 404, 'There is no such file.\n', undefined],
  ['/assets/%2e%2e/..%2f%2e%2e/secret.txt', 404, 'There is no such file.\n', undefined],
  ['/%', 404, 'There is nothing at this address.\n', undefined],
  ['/%00', 200, 'the page', 'no-cache'],
])('answers to %s with %i', async (path, status, text, caching) => {
  const { ask } = await server
  const answer = await ask('GET', path)
  expect([answer.status, answer.text, answer.headers['cache-control']]).toEqual([status, text, caching])
})

// Brotli wins although gzip comes first in the header.
it('compresses as the browser accepts it', async () => {
  const { ask } = await server
  const as = (accepted: string) =>
    ask('GET', '/assets/app.1f.js', { headers: { 'accept-encoding': accepted } })
  expect(`${brotliDecompressSync((await as('gzip, deflate, br')).content)}`).toBe('the script')
  expect(`${gunzipSync((await as('gzip')).content)}`).toBe('the script')
})

/*
 * Checks that `layoutUrl` encodes each segment of a path exactly once and refuses paths that could
 * leave the layout service.
 */
import { layoutUrl } from './layoutUrl'

const base = 'http://localhost/api/composer'

it.each([
  ['', base],
  ['/', base],
  ['shop', `${base}/shop`],
  ['//my-account/region', `${base}/my-account/region`],
  ['help-center/Q&A 100%?', `${base}/help-center/Q%26A%20100%25%3F`],
  ['preview/caf%C3%A9', `${base}/preview/caf%C3%A9`],
  ['https://other.example/x', `${base}/https%3A//other.example/x`],
])('builds the address of the layout for the path "%s"', (path, url) => {
  expect(layoutUrl(path)).toBe(url)
})

// An encoded slash hides the ".." inside one segment, so it shows only after decoding.
it.each(['..', 'preview/../../rest/x', '%2e%2E/rest', 'a/..%2frest', 'a/..%5Crest', './x'])(
  'refuses the layout path "%s", which would lead to another service',
  (path) => {
    expect(() => layoutUrl(path)).toThrow('must not leave')
  },
)

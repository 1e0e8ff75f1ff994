import '@expo/metro-runtime'
import type * as App from './src/app/start'

// Not while the bundle itself is running: for the first error that is thrown in there, and a library always throws one,
// the browser would read the whole bundle a second time.
queueMicrotask(() => {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would run with the bundle
  const { start }: typeof App = require('./src/app/start')
  start()
})

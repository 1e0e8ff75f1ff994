import '@expo/metro-runtime'
import type * as App from './src/app/start'

// The start waits until the bundle has finished running. A library always throws (and catches) an error, and the first
// error thrown inside the running bundle makes the browser parse the whole bundle again.
queueMicrotask(() => {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would run with the bundle
  const { start }: typeof App = require('./src/app/start')
  start()
})

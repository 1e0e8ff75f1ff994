import { continueWith } from './run.mjs'
import { installPackages } from './setUp.mjs'

await installPackages()
const port = process.env.PORT || '8080'
console.log(`With hot reload at http://localhost:${port}`)
process.env.FERNHALL_ENV = 'development'
// Expo Go lacks the app's native code, so the command must not offer it.
await continueWith(process.execPath, [
  'node_modules/expo/bin/cli',
  'start',
  '--dev-client',
  '--scheme',
  'fernhall',
  '--port',
  port,
])

import { continueWith } from './run.mjs'
import { installPackages } from './setUp.mjs'

await installPackages()
const port = process.env.PORT || '8080'
console.log(`With hot reload at http://localhost:${port}`)
process.env.FERNHALL_ENV = 'development'
await continueWith(process.execPath, ['node_modules/expo/bin/cli', 'start', '--port', port])

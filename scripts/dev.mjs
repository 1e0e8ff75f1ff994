import { spawn } from 'node:child_process'
import { installPackages } from './setUp.mjs'

installPackages()
const port = process.env.PORT || '8080'
console.log(`With hot reload at http://localhost:${port}`)
const bundler = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--port', port], {
  stdio: 'inherit',
  env: { ...process.env, FERNHALL_ENV: 'development' },
})
bundler.on('close', (code) => process.exit(code ?? 0))
// A signal to this process is passed on to the bundler.
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => bundler.kill(signal))

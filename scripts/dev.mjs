import { spawn } from 'node:child_process'
import { installPackages } from './setUp.mjs'

installPackages()
const port = process.env.PORT || '8080'
console.log(`With hot reload at http://localhost:${port}`)
spawn('npx', ['expo', 'start', '--port', port], {
  stdio: 'inherit',
  env: { ...process.env, FERNHALL_ENV: 'development' },
  shell: process.platform === 'win32',
}).on('close', (code) => process.exit(code ?? 0))

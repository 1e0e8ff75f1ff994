import { connect, createServer } from 'node:net'
import { installPackages, stop } from './setUp.mjs'

const port = Number(process.env.PORT || 8080)
const stopAsTaken = () =>
  stop(`Port ${port} is in use: stop the program that holds it, or choose another with PORT.`)

// The port is checked first, so that nobody waits for a build only to learn that it is taken. A browser tries "::1" before
// our own address, and there another program may listen without being in our way.
await new Promise((free) => {
  connect({ port, host: '::1', timeout: 1000 })
    .on('connect', stopAsTaken)
    .on('error', free)
    .on('timeout', free)
})
await new Promise((free) => {
  const probe = createServer()
  probe.on('error', ({ code, message }) =>
    code === 'EADDRINUSE' ? stopAsTaken() : stop(`Port ${port} cannot be used: ${message}`),
  )
  probe.listen(port, process.env.HOST || '127.0.0.1', () => probe.close(free))
})

await installPackages()
const { buildWeb } = await import('./bundles.mjs')
const building = setTimeout(() => console.log('Building the app …'), 500)
await buildWeb().catch(({ message }) => stop(message))
clearTimeout(building)

const { load } = await import('./load.mjs')
load('../sandbox/serve.ts')

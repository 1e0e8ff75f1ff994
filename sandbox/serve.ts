import { existsSync } from 'node:fs'
import { createServer } from 'node:http'
import { join } from 'node:path'
import { exportedApp } from './core/exportedApp'
import { sandbox } from './handler'

const port = Number(process.env.PORT || 8080)
// Anybody who reaches the sandbox can sign in as its shoppers, so by default only this machine can reach it.
const host = process.env.HOST || '127.0.0.1'
const name = ['127.0.0.1', '0.0.0.0', '::'].includes(host) ? 'localhost' : host
const build = join(__dirname, '../build/web')
const app = exportedApp(build)

if (!existsSync(build)) {
  console.error('There is no browser build yet. Run "npm start" until it prints its address.')
  process.exit(1)
}

createServer((req, res) => {
  sandbox(req, res, () => app(req, res)).catch((error: Error) => {
    console.error(error.message) // for example, a file was deleted while it was being read
    res.destroy()
  })
})
  .on('error', (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use: stop the program that holds it, or choose another with PORT.`
        : `The server cannot start: ${error.message}`,
    )
    process.exit(1)
  })
  .listen(port, host, () => console.log(`Fernhall is open at http://${name}:${port}`))

import { createServer } from 'node:http'
import { join } from 'node:path'
import { exportedApp } from './core/exportedApp'
import { sandbox } from './handler'

const port = Number(process.env.PORT || 8080)
const app = exportedApp(join(__dirname, '../build/web'))

createServer((req, res) => {
  sandbox(req, res, () => app(req, res)).catch((error: Error) => {
    console.error(error.message) // a file that went while it was read, for example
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
  .listen(port, () => console.log(`Fernhall is open at http://localhost:${port}`))

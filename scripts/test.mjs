import { createServer } from 'node:net'
import { installBrowser, installPackages } from './setUp.mjs'

const isQuick = process.argv.includes('--quick')

await installPackages()
if (!isQuick) installBrowser()
const { run } = await import('./run.mjs')
const { buildPhones, buildWeb, checkRefusal } = await import('./bundles.mjs')
const { checkNativeProject } = await import('./nativeProjects.mjs')

const freePort = () =>
  new Promise((resolve) => {
    const server = createServer().listen(0, () => {
      const { port } = server.address()
      server.close(() => resolve(String(port)))
    })
  })

const web = isQuick ? undefined : buildWeb()
web?.catch(() => undefined) // the web build's own task reports the failure

const tasks = {
  types: () => run('tsc', ['--noEmit']),
  lint: () => run('eslint', ['.']),
  'import circles': () => run('tsx', ['scripts/cycles.ts']),
  format: () => run('prettier', ['--check', '--log-level', 'warn', '.']),
  'generated files': () => run('tsx', ['scripts/generate.ts', '--check']),
  'unit tests': () => run('jest', ['--maxWorkers=50%']),
  ...(!isQuick && {
    'browser build': () => web,
    'phone bundles': () => buildPhones(),
    'open addresses': checkRefusal,
    'android project': () => checkNativeProject('android'),
    'ios project': () => checkNativeProject('ios'),
    'android, services': () => checkNativeProject('android', 'sample'),
    'ios, services': () => checkNativeProject('ios', 'sample'),
    journeys: async () => {
      await web
      return run('playwright', ['test'], { PORT: await freePort() })
    },
  }),
}

/** Extracts the summary line from a test runner's output. */
const summary = (output) =>
  typeof output === 'string' ? (/^\s*(?:Tests:\s+)?(\d+ passed.*)$/m.exec(output)?.[1] ?? '') : ''

let failed = 0
await Promise.all(
  Object.entries(tasks).map(async ([name, task]) => {
    const start = Date.now()
    const say = (mark, text) =>
      console.log(`${mark} ${name.padEnd(16)} ${((Date.now() - start) / 1000).toFixed(1)} s  ${text}`)
    try {
      say('ok  ', summary(await task()))
    } catch (error) {
      failed++
      say('FAIL', `\n\n${error.message}\n`)
    }
  }),
)
console.log(`\nchecks: ${Object.keys(tasks).length - failed} passed, ${failed} failed`)
process.exitCode = failed ? 1 : 0

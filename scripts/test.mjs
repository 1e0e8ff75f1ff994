import { createServer } from 'node:net'
import { installBrowser, installPackages, stop } from './setUp.mjs'

const isQuick = process.argv.includes('--quick')

// Lint and the unit tests take these characters for patterns. Browsers name a second download "… (1)".
if (/[()[\]*?]/.test(process.cwd()))
  stop(
    'The checks need a folder without brackets, "*" or "?" in its path: rename or move it, then try again.',
  )

await installPackages()
if (!isQuick) await installBrowser()
const { default: pMap } = await import('p-map')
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

let web
const unitTests = { 'unit tests': () => run('jest', ['--maxWorkers=50%']) }

/**
 * The checks, in the order in which they begin. Two run at once: that keeps the cores busy, and more would fill the
 * memory of a laptop. The order keeps those apart that need the most: the browser build, the phone bundles and the unit
 * tests. Lint needs much too, so it begins while the browser build is still small.
 *
 * The quick checks need less, so three run at once. The longest, the unit tests, begin first.
 */
const tasks = {
  ...(isQuick && unitTests),
  lint: () => run('eslint', ['.']),
  ...(!isQuick && {
    'browser build': () => (web = buildWeb()),
    'open addresses': checkRefusal,
    'android project': () => checkNativeProject('android'),
    'ios project': () => checkNativeProject('ios'),
    'android, services': () => checkNativeProject('android', 'sample'),
    'ios, services': () => checkNativeProject('ios', 'sample'),
  }),
  'import circles': () => run('tsx', ['scripts/cycles.ts']),
  'generated files': () => run('tsx', ['scripts/generate.ts', '--check']),
  types: () => run('tsc', ['--noEmit']),
  format: () => run('prettier', ['--check', '--log-level', 'warn', '.']),
  ...(!isQuick && {
    'phone bundles': () => buildPhones(),
    journeys: async () => {
      await web
      return run('playwright', ['test'], { PORT: await freePort() })
    },
    ...unitTests,
  }),
}

function leaveOut(reason, ...names) {
  for (const name of names.filter((each) => each in tasks)) {
    delete tasks[name]
    console.log(`left out: ${name}, because ${reason}`)
  }
}
const { platform, arch } = process
if (platform === 'linux' && arch !== 'x64')
  leaveOut("the phones' compiler does not run on Linux with an ARM processor", 'phone bundles')
if (platform === 'win32') leaveOut('Expo does not make it on Windows', 'ios project', 'ios, services')

/** Extracts the summary line from a test runner's output. */
const summary = (output) =>
  typeof output === 'string' ? (/^\s*(?:Tests:\s+)?(\d+ passed.*)$/m.exec(output)?.[1] ?? '') : ''

let failed = 0
await pMap(
  Object.entries(tasks),
  async ([name, task]) => {
    const start = Date.now()
    const say = (mark, text) =>
      console.log(`${mark} ${name.padEnd(16)} ${((Date.now() - start) / 1000).toFixed(1)} s  ${text}`)
    try {
      say('ok  ', summary(await task()))
    } catch (error) {
      failed++
      say('FAIL', `\n\n${error.message}\n`)
    }
  },
  { concurrency: isQuick ? 3 : 2 },
)
console.log(`\nchecks: ${Object.keys(tasks).length - failed} passed, ${failed} failed`)
process.exitCode = failed ? 1 : 0

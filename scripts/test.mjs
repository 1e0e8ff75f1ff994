import { cpSync, mkdirSync, rmSync, symlinkSync } from 'node:fs'
import { createServer } from 'node:net'
import { installBrowser, installPackages } from './setUp.mjs'

const isQuick = process.argv.includes('--quick')

installPackages()
if (!isQuick) installBrowser()
const { run } = await import('./run.mjs')
const { buildPhones, buildWeb } = await import('./bundles.mjs')
const { writeSampleKeys } = await import('./sampleKeys.mjs')

/** The native projects, made anew in a copy of what they are made of, so that none of it ends up in the repository. */
async function generateNativeProject(system, environment = 'development') {
  const folder = `build/prebuild-${system}-${environment}`
  rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder, { recursive: true })
  for (const file of [
    'package.json',
    'app.config.ts',
    'native',
    'config',
    'assets',
    'src/platform/manifest.json',
  ])
    cpSync(file, `${folder}/${file}`, { recursive: true })
  symlinkSync('../../node_modules', `${folder}/node_modules`)
  writeSampleKeys(`${folder}/config`)
  await run('npx', ['expo', 'prebuild', folder, '--no-install', '-p', system], {
    EXPO_NO_GIT_STATUS: '1',
    FERNHALL_ENV: environment,
  })
}

const freePort = () =>
  new Promise((resolve) => {
    const server = createServer().listen(0, () => {
      const { port } = server.address()
      server.close(() => resolve(String(port)))
    })
  })

const web = isQuick ? undefined : buildWeb()
web?.catch(() => undefined) // told by the task of its own

const tasks = {
  types: () => run('npx', ['tsc', '--noEmit']),
  lint: () => run('npx', ['eslint', '.']),
  'import circles': () => run('npx', ['tsx', 'scripts/cycles.ts']),
  format: () => run('npx', ['prettier', '--check', '--log-level', 'warn', '.']),
  'generated files': () => run('npx', ['tsx', 'scripts/generate.ts', '--check']),
  'unit tests': () => run('npx', ['jest', '--maxWorkers=50%']),
  ...(!isQuick && {
    'browser build': () => web,
    'phone bundles': () => buildPhones(),
    'android project': () => generateNativeProject('android'),
    'ios project': () => generateNativeProject('ios'),
    'android, services': () => generateNativeProject('android', 'sample'),
    'ios, services': () => generateNativeProject('ios', 'sample'),
    journeys: async () => {
      await web
      return run('npx', ['playwright', 'test'], { PORT: await freePort() })
    },
  }),
}

/** The line in which a test runner sums up. */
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

import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { run } from './run.mjs'
import { spreadSharedModules } from './sharedModules.mjs'

// A bundle is built from these files, leaving out the tests.
const inputs = [
  'src',
  'storybook',
  'public',
  'assets',
  'config',
  'native',
  'index.ts',
  'index.web.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'tsconfig.json',
  'package.json',
  'package-lock.json',
  'scripts/bundles.mjs',
  'scripts/sharedModules.mjs',
  'scripts/measure/bareStart.tsx',
]

function hashInputs() {
  const hash = createHash('sha256')
  const add = (path) => {
    if (!existsSync(path) || /\.test\.|src\/testing/.test(path)) return
    if (statSync(path).isDirectory())
      readdirSync(path)
        .sort()
        .forEach((name) => add(join(path, name)))
    else hash.update(path).update(readFileSync(path))
  }
  inputs.forEach(add)
  return hash.digest('hex')
}

/**
 * A browser compiles a function when it is first called, which takes half of a start. This line, which must come first,
 * has it compile the whole script beforehand, on another thread.
 */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n'

function compileAhead(folder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8')
  for (const [, address] of page.matchAll(/<script src="([^"]+)"/g)) {
    const file = join(folder, address)
    writeFileSync(file, COMPILE_AHEAD + readFileSync(file, 'utf8'))
  }
}

/** Builds the production app for the browser, unless nothing has changed since the last build. */
export async function buildWeb(folder = 'build/web', env = {}) {
  const mark = `${folder}.inputs`
  const hash = hashInputs() + JSON.stringify(env)
  if (existsSync(folder) && existsSync(mark) && readFileSync(mark, 'utf8') === hash) return
  rmSync(mark, { force: true })
  // The build goes into a folder of its own first, as a server may be serving the previous one.
  const next = `${folder}.next`
  await run('expo', ['export', '-p', 'web', '--output-dir', next], {
    FERNHALL_ENV: 'sandbox',
    // Tree shaking removes a fifth of what a browser has to load.
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
    ...env,
  })
  spreadSharedModules(next)
  compileAhead(next)
  rmSync(folder, { recursive: true, force: true })
  renameSync(next, folder)
  writeFileSync(mark, hash)
}

const HERMES = 'c61fbc03'

/** Checks that a release for phones is refused while its configuration leaves its addresses open. */
export async function checkRefusal() {
  const release = run('expo', ['export', '-p', 'ios', '--output-dir', 'build/refused'], {
    FERNHALL_ENV: 'sandbox',
  })
  const output = await release.catch(({ message }) => message)
  if (!output.includes('A release for phones needs full addresses')) throw new Error(output)
}

/**
 * Builds both phones' bundles and returns their files by system. It fails when one is not bytecode, which would start
 * far slower, or has no id, without which its crash reports would be unreadable.
 */
export async function buildPhones(folder = 'build/phones', env = {}) {
  rmSync(folder, { recursive: true, force: true })
  await run('expo', ['export', '-p', 'ios', '-p', 'android', '--output-dir', folder], {
    FERNHALL_ENV: 'sandbox',
    // These bundles are only measured, so they may lack addresses that a release needs.
    FERNHALL_TRIAL: '1',
    ...env,
  })
  return ['ios', 'android'].map((system) => {
    const place = join(folder, '_expo/static/js', system)
    const file = join(place, readdirSync(place)[0])
    const bundle = readFileSync(file)
    if (bundle.subarray(0, 4).toString('hex') !== HERMES) throw new Error(`${file} is no Hermes bytecode`)
    if (!bundle.includes('sentry-dbid-')) throw new Error(`${file} has no id for crash reports`)
    return file
  })
}

import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { chromium } from './chromium.mjs'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))

/** Exits with one sentence that says what to do. */
export function stop(sentence) {
  console.error(sentence)
  process.exit(1)
}

/** React Native needs at least these minor versions of Node, by major version. */
const oldest = { 20: 19, 22: 13, 24: 3 }

/** Installs the packages when the lock file is not the one that was installed last. */
export function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number)
  if (major < 25 && !(minor >= oldest[major])) {
    stop(`Node ${process.versions.node} does not do: install 20.19, 22.13, 24.3 or a newer one of these.`)
  }

  const mark = 'node_modules/.installed-lock'
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex')
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return
  console.log('Installing packages …')
  // No package here needs its install script; those that have one would download tools for release builds.
  const { status } = spawnSync(
    'npm',
    ['ci', '--ignore-scripts', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'],
    {
      stdio: 'inherit',
      shell: process.platform === 'win32',
    },
  )
  if (status !== 0) stop('The packages could not be installed: see above.')
  writeFileSync(mark, lock)
}

/** Journeys need a browser, which no package brings. */
export function installBrowser() {
  if (chromium()) return
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/etc/debian_version')
  if (!isDebianRoot) stop('The journeys need Chromium or Chrome: install one, or name its file in CHROMIUM.')
  console.log('Installing Chromium …')
  const install =
    'apt-get update -qq && apt-get install -y -qq --no-install-recommends chromium fonts-liberation'
  const { status, stderr } = spawnSync('sh', ['-c', install], {
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    encoding: 'utf8',
  })
  if (status !== 0) stop(`Chromium could not be installed:\n${stderr}`)
}
